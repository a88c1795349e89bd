/*
 * Builds the main country view: a large backdrop with six tappable places on it. The places stand
 * in a 640 by 1136 column centred over the 720 by 1400 picture, so their coordinates count from
 * that column's corner. A tap passes the index of the place to onPlace, which makes the order of
 * the table part of the contract with MainCountryUI.
 */
import MainCountryUI from '~/city/MainCountryUI';
import { Catcher, prefab, type Tree, tree } from '~/engine';
import { column, dot, label, skin, sprite, tapArea } from '~/ui/kit';

/** The great places: name, middle and size of the building in the picture. */
const places = [
  ['竞技场', 160, 420, 210, 190],
  ['副 本', 480, 430, 210, 190],
  ['跨服玩法', 150, 660, 210, 190],
  ['公 会', 490, 670, 210, 190],
  ['历 练', 160, 900, 210, 190],
  ['限时活动', 480, 910, 210, 190],
] as const;

/**
 * Turns a table entry into a tap area with its sign at the bottom. The first entry gives left 160
 * - 210 / 2 = 55 and top 420 - 190 + 30 = 260, so the area ends at 450, 30 below y. The dots share
 * one name in table order, like the args. The cast to never keeps the compiler from checking that
 * name.
 */
const place = ([name, x, y, w, h]: (typeof places)[number], i: number): Tree<MainCountryUI> =>
  tapArea(
    '',
    'onPlace',
    {
      arg: i,
      w,
      h,
      at: { left: x - w / 2, top: y - h + 30 },
      justify: 'end',
      align: 'center',
      pressed: 0.96,
    },
    skin(
      'sign',
      { h: 56, minW: 170, pad: [0, 34, 6, 34], justify: 'center' },
      label('', name, { size: 24, align: 'center', outline: 3 }),
      dot('@redList[]' as never, { at: { right: 12, top: -4 } }),
    ),
  );

/** The country: every place in the picture can be tapped. */
export default prefab(
  MainCountryUI,
  column(
    { justify: 'center', align: 'center' },
    tree(
      '',
      { at: { left: 0, right: 0, top: 0, bottom: 0 }, justify: 'center', align: 'center' },
      [{ type: Catcher }],
      [sprite('@backdrop', 'bg/mainCityBg', { w: 720, h: 1400 })],
    ),
    column({ w: 640, h: 1136 }, ...places.map(place)),
  ),
);
