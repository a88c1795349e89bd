/*
 * Makes one box for each threshold in needs, through forRuns.
 */
import type { CrossActivityPriceTaskBoxRow } from '~/data/rows';
import { forRuns, supplies } from './festival';
import { DIAMONDS, items, table } from './kit';

/**
 * Rewards follow the place, not the need: the box at 100 gives 100 diamonds, the one at 1000 gives
 * 400.
 */
const needs = [100, 300, 600, 1000];

/** Boxes on the bar of the festival's points. */
export default table<CrossActivityPriceTaskBoxRow>(
  forRuns(30_301, needs.length, (groupId, i, id) => ({
    id,
    groupId,
    need: needs[i]!,
    award: items(supplies(groupId, 5 * (i + 1)), [DIAMONDS, 100 * (i + 1)], [20_016, 2 * i]),
  })),
);
