/*
 * One level of the pass: its number, then the free rewards and the paid rewards side by side. Both
 * halves come from the same function, and GatePassRewardItem picks the mark that shows beside
 * each.
 */
import { Column } from '~/data/events/pass';
import { prefab } from '~/engine';
import GatePassRewardItem from '~/events/packs/GatePassRewardItem';
import { LEVEL_LINE } from '~/events/packs/GatePassUI';
import { button, column, dot, label, row, sprite } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { BETWEEN, CELLS } from '~/ui/kit/places';
import { stamp } from '~/ui/kit/stamp';

/**
 * LEVEL_LINE is shared with the page's class, so the gap is taken out of it and not added to it.
 */
const HEIGHT = LEVEL_LINE - BETWEEN;
/**
 * Two halves, the level of 56, two gaps of 10 and the padding of 18 make 606, which just fits the
 * row of 608.
 */
const HALF = 256;
/**
 * Width kept for the mark; the rewards get what is left, 160 less CELLS.
 */
const BESIDE = 96;
const side = { at: { right: 0, top: 16 }, w: BESIDE, h: 46 } as const;
const word = { size: 20, align: 'center', color: 0xb9c4e4, at: { right: 0, top: 24 }, w: BESIDE } as const;

/** What a column brings, and beside it the one mark that fits. */
const half = (arg: Column) =>
  column<GatePassRewardItem>(
    { w: HALF, h: 76 },
    rewardStrip('rewards[]', { size: 76, w: HALF - BESIDE - CELLS }),
    button(
      '@claimButtons[]',
      '领取',
      'claim',
      { minW: BESIDE, size: 22, arg, ...side },
      dot('', { hidden: false }),
    ),
    stamp('已领取', { name: 'taken[]', scale: 0.7, at: { right: -14, top: 10 } }),
    label('@below[]', '未达成', word),
    arg === Column.PAID && label('@locked', '未解锁', word),
  );

/**
 * The free half is made first, so it comes first under each name ending in []. Swapping the halves
 * would swap those entries too.
 */
export default prefab(
  GatePassRewardItem,
  column(
    { w: 608, h: LEVEL_LINE },
    row(
      { h: HEIGHT, pad: [10, 10, 14, 8], gap: 10, align: 'center' },
      sprite('ground', 'ui:card', { at: { left: 0, right: 0, top: 0, bottom: 0 } }),
      label('level', '', { size: 24, quality: 5, w: 56, align: 'center' }),
      half(Column.FREE),
      half(Column.PAID),
    ),
  ),
);
