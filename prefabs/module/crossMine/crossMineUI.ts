/*
 * Builds the mine map: a header to turn pages and show score, rank and bonus, ten mines joined by
 * rails, and a row of sign buttons. The mine middles are worked out once, and both the rails and
 * the mines are placed from them, so changing the pattern moves both. The path snakes: right along
 * one line, left along the next.
 */
import CrossMineUI from '~/contests/mine/CrossMineUI';
import MineSpot from '~/contests/mine/MineSpot';
import { prefab } from '~/engine';
import { column, flow, iconButton, label, page, row, skin, sprite, tapArea, title, use } from '~/ui/kit';
import { signButton } from '~/ui/kit/signButton';
import Lang from '~/words/Lang';

/**
 * Size of one mine's box; the middles, the map height and the left edges are derived from it.
 */
const SPOT = { w: 190, h: 164 };
/** Between the lines, and from one mine's middle to the next one's. */
const PITCH = 162;
/**
 * Distance between middles along a line; a column of 0.5 therefore lands halfway between two mines
 * above.
 */
const STEP = 204;
/** Middles of the mines from left to right, line after line: each touches the one before. */
const columns = [
  [0, 1, 2],
  [1.5, 0.5],
  [0, 1, 2],
  [1.5, 0.5],
];
/**
 * The first line gives x of 100, 304 and 508 at y 70, the second 406 and 202 at y 232. The extra 5
 * leaves an equal margin on both sides of the 608 map. The 70 is taken off again when a mine is
 * placed.
 */
const middles = columns.flatMap((line, i) =>
  line.map(at => ({ x: SPOT.w / 2 + 5 + STEP * at, y: 70 + PITCH * i })),
);

const spot = prefab(
  MineSpot,
  tapArea(
    '',
    'enter',
    { ...SPOT, align: 'center', pressed: 0.95 },
    sprite('ore', '', { w: 158, h: 113 }),
    label('ore_name', '', { size: 20, align: 'center', at: { left: 0, right: 0, top: 24 } }),
    skin(
      'tip',
      {
        name: 'plate',
        at: { left: 0, right: 0, top: 116 },
        h: 48,
        dir: 'row',
        pad: [0, 12],
        gap: 4,
        align: 'center',
      },
      label('holder', '', { size: 18, w: 132, h: 42, lineHeight: 20, wrap: true, align: 'center' }),
      label('room', '', { size: 18, quality: 5, w: 30, h: 26, fit: true }),
    ),
    sprite('mark', '', { w: 48, h: 48, at: { right: 8, top: -4 } }),
  ),
);

/**
 * Makes the rail from mine i to the next one, so i must stop one short of the last mine; the
 * caller ensures that with slice(1).
 */
const track = (i: number) => {
  const [from, to] = [middles[i]!, middles[i + 1]!];
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const long = Math.hypot(dx, dy);
  // The rail is laid flat around the midpoint, then turned. From (508, 70) to (406, 232) it is
  // about 191 long and turned about 122 degrees, with left near 361 and top 136.
  return sprite<CrossMineUI>('tracks[]', 'crossMine/rail', {
    w: long,
    h: 30,
    rotation: (Math.atan2(dy, dx) * 180) / Math.PI,
    at: { left: (from.x + to.x - long) / 2, top: (from.y + to.y) / 2 - 15 },
  });
};

const fact = (caption: string, name: 'score' | 'rank' | 'bonus', justify: 'start' | 'center' | 'end') =>
  flow<CrossMineUI>(
    { h: 32, w: 190, gap: 2, justify, align: 'center' },
    label('', caption, { size: 20 }),
    label(name, '', { size: 20, quality: 5 }),
  );

/**
 * The map is 3 * 162 + 164 = 650 high, which fits four lines exactly.
 */
export default prefab(
  CrossMineUI,
  page(
    '',
    {
      underBar: true,
      behind: [
        sprite('cave', 'crossMine/cave_1', {
          cover: true,
          at: { left: -2, right: -2, top: -2, bottom: -2 },
        }),
      ],
    },
    skin(
      'panelInset',
      { h: 104, pad: [6, 16], gap: 4 },
      row(
        { h: 52, justify: 'center', align: 'center', gap: 14 },
        iconButton('@left', 'ui:arrowLeft', 'turn', { arg: -1 }),
        title('title', '', { size: 34, w: 190 }),
        label('pageNumber', '', { size: 22, w: 44, align: 'center' }),
        iconButton('@right', 'ui:arrowRight', 'turn', { arg: 1 }),
      ),
      row(
        { h: 32, justify: 'between', align: 'center' },
        fact(Lang[100831], 'score', 'start'),
        fact(Lang[100411], 'rank', 'center'),
        fact(Lang[100835], 'bonus', 'end'),
      ),
    ),
    column(
      { grow: 1, justify: 'center' },
      column(
        { h: PITCH * 3 + SPOT.h, w: 608 },
        middles.slice(1).map((_, i) => track(i)),
        middles.map(({ x, y }) =>
          use<CrossMineUI, MineSpot>('spots[]', () => spot, { at: { left: x - SPOT.w / 2, top: y - 70 } }),
        ),
      ),
    ),
    row(
      { h: 100, justify: 'center', gap: 8 },
      signButton('ranking', '排行', 'showRanking'),
      signButton('scroll', '战报', 'showLog'),
      signButton('shop', '商店', 'showShop'),
      signButton('book', '规则', 'showRules'),
    ),
  ),
);
