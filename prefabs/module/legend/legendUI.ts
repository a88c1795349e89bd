/*
 * Builds the legend page: balances on top, the stage list in the middle and a row of buttons
 * below. The difficulty button calls `showChoices`, and the choices wait in a hidden `chooser`
 * panel above that row.
 */
import legendUI from '~/contests/legends/legendUI';
import { prefab } from '~/engine';
import { button, dot, flow, gap, label, list, page, row, skin, sprite } from '~/ui/kit';

/**
 * The order matters, as the position plus one is the value given to `switchTo`: 普通 sends 1 and 困难
 * sends 3.
 */
const DIFFICULTIES = ['普通', '精英', '困难'];
/**
 * Icon and name are passed separately because they do not match: `diamonds` goes with 'icon/gold'.
 * Inside, 140 less 20 of padding, a 30 icon and a gap of 6 leaves the label's 84.
 */
const coin = (icon: string, name: 'diamonds' | 'coins') =>
  skin<legendUI>(
    'panelInset',
    { dir: 'row', w: 140, h: 40, pad: [0, 10], gap: 6, align: 'center' },
    sprite('', icon, { w: 30, h: 30 }),
    label(name, '', { size: 20, w: 84, h: 28, fit: true }),
  );

/**
 * The first difficulty has no lock, so `locks[]` holds two entries and its first belongs to
 * difficulty 2.
 */
export default prefab(
  legendUI,
  page(
    '传说之路',
    { ground: 'bg/legend/legend_bg' },
    row(
      { h: 48, gap: 10, align: 'center' },
      coin('icon/gold', 'diamonds'),
      coin('icon/money', 'coins'),
      gap(),
      flow(
        { w: 110, h: 44, gap: 6, justify: 'end', align: 'center' },
        skin('star', { w: 34, h: 34 }),
        label('stars', '', { size: 26, quality: 5 }),
      ),
    ),
    list('list', 'module/legend/legendItem'),
    row(
      { h: 64, gap: 10, align: 'center' },
      button('', '普通', 'showChoices', { look: 'Blue', caption: 'difficulty' }),
      gap(),
      button('', '未满星', 'whichOnHaveThreeStar', { look: 'Blue' }),
      button('', '排行', 'checkpointRunk', { look: 'Blue' }),
      button('', '商店', 'showLegendShopUI', { look: 'Blue' }, dot('shopDot')),
    ),
    skin(
      'panel',
      { name: 'chooser', hidden: true, at: { left: 16, bottom: 90 }, w: 180, pad: 16, gap: 12, z: 5 },
      DIFFICULTIES.map((text, i) =>
        button<legendUI>(
          '',
          text,
          'switchTo',
          { arg: i + 1, w: 148, look: 'Blue' },
          i > 0 && skin('lock', { name: 'locks[]', at: { right: -8, top: -8 }, scale: 0.8 }),
        ),
      ),
    ),
  ),
);
