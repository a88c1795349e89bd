/*
 * Builds the window for one mine: its picture, server and yields, three miner places in a row, the
 * turns line and the fight button. Each place is a small prefab with its own MinerPlace class,
 * embedded three times under miners[].
 */
import CrossMineFightUI from '~/contests/mine/CrossMineFightUI';
import MinerPlace from '~/contests/mine/MinerPlace';
import { mineTurnsLine } from '~/contests/mine/mineTurnsLine';
import { prefab } from '~/engine';
import { bar, button, column, flow, label, modal, row, skin, sprite, tapArea, use } from '~/ui/kit';
import { stamp } from '~/ui/kit/stamp';
import Lang from '~/words/Lang';

/**
 * Three places take 552 of the 576 panel, so justify between leaves 12 on either side of the
 * middle one.
 */
const W = 184;
/**
 * Also the height of the panel that holds the places, so both change together.
 */
const H = 296;
const full = { left: 0, right: 0, top: 0, bottom: 0 } as const;

/**
 * The free and filled views cover the same box, so one has to be hidden while the other shows. The
 * hero node has no size and stands at the middle of its 160 wide column, a bare point to attach a
 * figure to. The stamp's left is (184 - 132) / 2 = 26.
 */
const place = prefab(
  MinerPlace,
  column(
    { w: W, h: H },
    column(
      { name: 'free', at: full, justify: 'center', align: 'center', gap: 12 },
      skin('slotEmpty', { w: 92, h: 92 }),
      label('', '空位', { size: 20, align: 'center', color: 0xb9c4e4 }),
    ),
    tapArea(
      '@filled',
      'look',
      { at: full, pressed: 0.97 },
      skin(
        'card',
        { at: full, pad: [10, 8, 14, 8], gap: 4, align: 'center' },
        column({ h: 168, w: 160 }, column({ name: 'hero', w: 0, h: 0, at: { left: 80, bottom: 4 } })),
        label('who', '', { size: 20, w: 164, h: 28, fit: true, align: 'center' }),
        flow(
          { h: 28, gap: 4, align: 'center' },
          label('vip', '', { size: 18, quality: 5 }),
          sprite('', 'icon/power', { w: 24, h: 24 }),
          label('power', '', { size: 18 }),
        ),
        bar('life', 'Green', { w: 156, h: 26, text: 'share' }),
      ),
      skin(
        'tag',
        { name: 'mine', w: 56, h: 32, pad: [0, 14, 4, 8], justify: 'center', at: { left: -4, top: 8 } },
        label('', '我', { size: 18, align: 'center' }),
      ),
      stamp('已击败', { name: 'beaten', isOut: true, at: { left: (W - 132) / 2, top: 80 } }),
    ),
  ),
);

/**
 * The heading is empty here and named title, so the class can set it. The button's left of 188
 * centres 200 in 576, and the stamp's 222 centres 132 in the same width.
 */
export default prefab(
  CrossMineFightUI,
  modal(
    '',
    { w: 632, title: 'title', pad: [60, 28, 28, 28] },
    row(
      { h: 96, gap: 16, align: 'center' },
      sprite('ore', 'crossMine/ore_1', { w: 130, h: 93 }),
      column(
        { grow: 1, gap: 4 },
        label('server', '', { size: 24, quality: 5 }),
        label('yields', '', { size: 20 }),
        label('', Lang[100808], { size: 18, color: 0xb9c4e4 }),
      ),
    ),
    skin(
      'panelInset',
      { dir: 'row', w: 576, h: H, justify: 'between' },
      [0, 1, 2].map(() => use<CrossMineFightUI, MinerPlace>('miners[]', () => place)),
    ),
    mineTurnsLine(),
    label('follows', '', { size: 20, quality: 2, h: 28, align: 'center' }),
    column(
      { h: 62 },
      button('@fightButton', '', 'fight', { caption: 'caption', w: 200, at: { left: 188, top: 0 } }),
      stamp('采矿中', { name: 'joined', at: { left: 222, top: 2 } }),
    ),
  ),
);
