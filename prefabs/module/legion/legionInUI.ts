/*
 * Lays out the legion hall: a header with flag, level, progress and power, a notice strip, six
 * large tiles in two rows and a row of six smaller signs. Tiles, signs and the help button all
 * call clickHandler, and the arg alone tells it which was tapped. The help button has 1, the tiles
 * 2 to 7 and the signs 8 to 13, so a number must stay unique and match the handler.
 */
import { prefab, type Tree } from '~/engine';
import LegionInUI from '~/legion/home/LegionInUI';
import { legionFlag } from '~/legion/LegionFlag';
import {
  bar,
  column,
  digits,
  dot,
  flow,
  iconButton,
  label,
  page,
  row,
  skin,
  sprite,
  tapArea,
} from '~/ui/kit';
import { signButton } from '~/ui/kit/signButton';

/**
 * Stretches the progress bar over its 26 high column, so T_exp can lie on top of it.
 */
const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };
/**
 * Used for both the tap area and the card within it, so the touchable area matches the picture.
 * Three tiles take 3 * 194 = 582 across, and the row spreads what is left between them.
 */
const TILE = { w: 194, h: 200 };

/** A great place of the hall. */
const place = (arg: number, sign: string, text: string, red?: 'build_red'): Tree<LegionInUI> =>
  tapArea(
    '',
    'clickHandler',
    { arg, ...TILE, pressed: 0.96 },
    skin(
      'card',
      { ...TILE, justify: 'center', align: 'center', gap: 8 },
      sprite('', `sign/${sign}`, { w: 96, h: 96 }),
      label('', text, { size: 22, align: 'center' }),
      !!red && dot(red, { at: { top: -4, right: -4 } }),
    ),
  );

/**
 * Makes a small sign of the bottom row. Without a red name, !!red && dot(red) gives false in place
 * of a dot, so the sign simply has no marker. The union type limits the marker to the two names
 * the hall uses here.
 */
const way = (arg: number, sign: string, text: string, red?: 'managerRed' | 'luckyBag_red') =>
  signButton<LegionInUI>(sign, text, 'clickHandler', { arg }, !!red && dot(red));

/**
 * The tile args follow the handler's numbering and not the order on screen: the first row reads 2,
 * 7, 3 and the second 6, 5, 4. Moving a tile is therefore harmless as long as its arg moves with
 * it.
 */
export default prefab(
  LegionInUI,
  page(
    '',
    { underBar: true, ground: 'bg/legion/legion_bg', gap: 14 },
    skin(
      'cardLight',
      { dir: 'row', h: 190, pad: [16, 20], gap: 20, align: 'center' },
      legionFlag('flag', { w: 108 }),
      column(
        { grow: 1, gap: 6 },
        flow(
          { h: 36, gap: 12, justify: 'start', align: 'center' },
          label('T_name', '', { size: 26 }),
          label('T_lv', '', { size: 22, quality: 5 }),
        ),
        column(
          { h: 26 },
          bar('progressBar', 'Gold', FULL),
          label('T_exp', '', { size: 18, align: 'center', at: { left: 0, right: 0, top: 0 } }),
        ),
        row(
          { h: 30, gap: 12 },
          label('T_leader', '', { size: 20, grow: 1, h: 30, fit: true }),
          label('T_member', '', { size: 20, w: 150, h: 30, fit: true }),
        ),
        flow(
          { h: 36, gap: 8, justify: 'start', align: 'center' },
          sprite('', 'icon/power', { w: 34, h: 34 }),
          digits('T_fightNum', 'tavrin_mainCity', 'main_fight_num-', '', { spacing: -5 }),
        ),
      ),
      iconButton('', 'ui:btnHelp', 'clickHandler', { arg: 1, at: { right: 12, top: 12 } }),
    ),
    skin(
      'panelInset',
      { h: 92, pad: [10, 16], dir: 'row', gap: 12, align: 'center' },
      sprite('', 'sign/notice', { w: 48, h: 48 }),
      label('T_notice', '', { size: 20, grow: 1, h: 72, fit: true, wrap: true }),
    ),
    row(
      { justify: 'between' },
      place(2, 'donate', '公会捐献', 'build_red'),
      place(7, 'dungeon', '公会副本'),
      place(3, 'boss', '公会BOSS'),
    ),
    row(
      { justify: 'between' },
      place(6, 'help', '英雄支援'),
      place(5, 'war', '领地战'),
      place(4, 'world', '跨服领地战'),
    ),
    row(
      { justify: 'between' },
      way(8, 'officer', '管理', 'managerRed'),
      way(9, 'book', '日志'),
      way(10, 'ranking', '排行'),
      way(11, 'bag', '福袋', 'luckyBag_red'),
      way(12, 'shop', '商店'),
      way(13, 'crown', '第一会长'),
    ),
  ),
);
