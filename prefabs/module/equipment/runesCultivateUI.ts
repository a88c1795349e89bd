/*
 * Builds the rune cultivation panel: the rune now and next on top, three tabs, and below them
 * three parts that fill the same area. The level part feeds runes into a bar, the grade part pays
 * a price, and the third is an empty column to be filled later. RunesCultivateUI has to show one
 * part at a time, or they would lie over each other.
 */
import { prefab } from '~/engine';
import RunesCultivateUI from '~/gear/runes/RunesCultivateUI';
import { bar, button, check, column, label, list, modal, row, tabs } from '~/ui/kit';
import { attributes } from '~/ui/kit/Attributes';
import { growthStep } from '~/ui/kit/GrowthStep';
import { nowNext } from '~/ui/kit/NowNext';
import { nothing } from '~/ui/kit/nothing';
import { CELL, CELLS } from '~/ui/kit/places';
import Lang from '~/words/Lang';

/**
 * Five cells, each with its gap, so that the food list shows whole cells. The tabs, bars and steps
 * take the same width to line up with it.
 */
const WIDTH = 5 * (CELL + CELLS);
/**
 * Stretches a part over its whole parent; the tab parts rely on it to share one area, and the two
 * bars to lie exactly on each other.
 */
const everywhere = { at: { left: 0, right: 0, top: 0, bottom: 0 } };
const corner = { look: 'Blue', h: 52, size: 22, minW: 108 } as const;
/**
 * The label for a finished level or grade, pinned 14 above the bottom and out of the flow, so
 * showing or hiding it moves nothing else.
 */
const atTop = (name: '@levelTop' | '@gradeTop') =>
  label<RunesCultivateUI>(name, Lang[100737], {
    size: 26,
    quality: 5,
    align: 'center',
    at: { left: 0, right: 0, bottom: 14 },
  });

/**
 * The green bar comes first and the gold one is laid over it without a frame of its own, so the
 * green shows only where it reaches further than the gold. The 'feeding' column grows and so keeps
 * the bar and step at the bottom.
 */
export default prefab(
  RunesCultivateUI,
  modal<RunesCultivateUI>(
    '符文培养',
    { w: 608, h: 800, pad: [62, 24, 24, 24] },
    column<RunesCultivateUI>({ align: 'center', margin: [0, 0, 8, 0] }, nowNext('faces')),
    tabs('tabs', [Lang[101151], Lang[101152], Lang[103078]], 'openTab', { w: WIDTH }),
    column<RunesCultivateUI>(
      { grow: 1 },
      column<RunesCultivateUI>(
        { name: 'levelPart', ...everywhere, gap: 8, justify: 'end', align: 'center' },
        column<RunesCultivateUI>(
          { name: 'feeding', grow: 1, w: WIDTH, gap: 8 },
          list('foods', 'module/equipment/runeLevelItem', { w: WIDTH, grow: 1 }),
          row<RunesCultivateUI>({ h: 40 }, check('oneKey', Lang[101153], 'oneKeyChoice')),
          nothing('noFood', Lang[101079]),
        ),
        column<RunesCultivateUI>(
          { w: WIDTH, h: 28 },
          bar('ahead', 'Green', { ...everywhere }),
          bar('fed', 'Gold', { ...everywhere, bare: true }),
          label('fedText', '', { size: 18, align: 'center', at: { left: WIDTH / 2, top: 1 } }),
        ),
        growthStep('levelStep', { w: WIDTH, lines: 2 }),
        atTop('@levelTop'),
      ),
      column<RunesCultivateUI>(
        { name: 'gradePart', ...everywhere, gap: 14, align: 'center' },
        column<RunesCultivateUI>(
          { grow: 1, justify: 'center' },
          attributes('gradeLines', { w: WIDTH, lines: 1 }),
        ),
        label('gradeText', '', { size: 24, quality: 5, align: 'center' }),
        growthStep('gradeStep', { w: WIDTH, price: true }),
        atTop('@gradeTop'),
      ),
      column({ name: 'otherPanel', ...everywhere }),
    ),
    button('', '重生', 'rebirth', { ...corner, at: { left: 24, bottom: 28 } }),
    button('@change', '更换', 'changeRune', { ...corner, at: { right: 24, bottom: 28 } }),
  ),
);
