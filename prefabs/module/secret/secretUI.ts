/*
 * Lays out the main page of the secret area: three star totals, three stages side by side, the
 * condition to meet, the bonuses held and a row of actions. A stage is a prefab with its own
 * class, SecretStage, placed three times inside tap areas. A tap sends the stage's place to the
 * page's choose method, so the stage draws itself while the page handles the choice.
 */
import SecretStage from '~/contests/secretArea/SecretStage';
import SecretUI from '~/contests/secretArea/SecretUI';
import { bonusBoard } from '~/contests/secretArea/secretBonuses';
import { prefab } from '~/engine';
import { button, column, flow, gap, label, page, row, skin, sprite, tapArea, use } from '~/ui/kit';
import { stamp } from '~/ui/kit/stamp';

/**
 * Used for the stage, its tap area and the offsets inside. Three stages and two gaps of 10 take
 * 608 across.
 */
const WIDTH = 196;
const HEIGHT = 384;
/**
 * Pins a node to the four edges of its parent.
 */
const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

/**
 * Parts are centred by hand from the width: the stone and the stamp, taken as 132 wide, and the
 * sign at 64 give left offsets of 32 and 66. The hero column has no size or content here; it is a
 * point at the middle, 88 above the bottom, from which a figure can be hung. The lit stars lie
 * exactly over the unlit ones, so hiding one uncovers the empty star beneath.
 */
const stage = prefab(
  SecretStage,
  column(
    { w: WIDTH, h: HEIGHT },
    skin('card', FULL),
    skin('selected', { name: 'frame', at: { left: -3, right: -3, top: -3, bottom: -3 } }),
    label('title', '', { size: 24, quality: 5, align: 'center', at: { left: 0, right: 0, top: 12 } }),
    sprite('', 'legend/stone', { at: { left: (WIDTH - 132) / 2, bottom: 48 } }),
    column({ name: 'hero', w: 0, h: 0, at: { left: WIDTH / 2, bottom: 88 } }),
    sprite('@sign', 'sign/fight', { w: 64, h: 64, at: { left: (WIDTH - 64) / 2, top: 44 }, z: 2 }),
    row(
      { name: 'places', at: { left: 0, right: 0, bottom: 12 }, h: 30, gap: 4, justify: 'center' },
      [0, 1, 2].map(() =>
        skin<SecretStage>(
          'starOff',
          { w: 30, h: 30 },
          skin('star', { name: 'stars[]', w: 30, h: 30, at: { left: 0, top: 0 } }),
        ),
      ),
    ),
    stamp('已通关', { name: 'passed', at: { left: (WIDTH - 132) / 2, top: 52 }, z: 2 }),
  ),
);

/**
 * The caption is fixed and the number is found by name; equal growth shares the width among the
 * three.
 */
const total = (text: string, name: 'best' | 'total' | 'usable') =>
  column<SecretUI>(
    { grow: 1, h: 64, gap: 2, align: 'center' },
    label('', text, { size: 20, align: 'center' }),
    flow(
      { h: 32, gap: 6, align: 'center' },
      skin('star', { w: 28, h: 28 }),
      label(name, '', { size: 24, quality: 5 }),
    ),
  );

/**
 * The stages start hidden, but the tap areas around them have a size of their own, so the row
 * keeps its shape until they are shown. Places run from 0 to 2 in the order of the stages, which
 * lets the number sent to choose serve as an index.
 */
export default prefab(
  SecretUI,
  page(
    '',
    { underBar: true, ground: 'bg/secret/secret_bg' },
    skin(
      'panelInset',
      { dir: 'row', h: 84, pad: [10, 8], align: 'center' },
      total('历史最高：', 'best'),
      total('本轮累计：', 'total'),
      total('当前可用：', 'usable'),
    ),
    row(
      { gap: 10 },
      [0, 1, 2].map(place =>
        tapArea<SecretUI>(
          '',
          'choose',
          { w: WIDTH, h: HEIGHT, arg: place, pressed: 0.97 },
          use('stages[]', () => stage, { hidden: true }),
        ),
      ),
    ),
    skin(
      'tip',
      { h: 50, w: 460, self: 'center', justify: 'center', align: 'center' },
      label('condition', '', { size: 22, w: 430, h: 32, align: 'center', fit: true }),
    ),
    skin(
      'panel',
      { pad: [14, 20, 16, 20], gap: 4 },
      label('', '当前属性加成', { size: 22, quality: 5 }),
      bonusBoard('bonuses[]', 568),
    ),
    gap(),
    label('resets', '', { size: 20, align: 'right' }),
    row(
      { h: 64, align: 'center' },
      button('', '奖励预览', 'showRewards', { look: 'Blue', size: 24 }),
      gap(),
      button('', '排行', 'showRanking', { look: 'Blue', minW: 96 }),
      gap(),
      button('', '商店', 'openShop', { look: 'Blue', minW: 96 }),
      gap(),
      button('', '重置', 'reset', { look: 'Blue', minW: 96 }),
      gap(),
      button('', '三星扫荡', 'sweep', { size: 24 }),
    ),
  ),
);
