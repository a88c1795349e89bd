/*
 * Gives every group of secret stages three rewards, at 4, 6 and 9 stars. Group count and stage
 * lists derive from the constants of SecretAreas: 27 stages in threes make 9 groups and 27 rows.
 */
import type { SecretAreaRewardRow } from '~/data/rows';
import { DIAMONDS, items, range, table } from './kit';
import { PER_GROUP, SECRET_STAGES } from './SecretAreas';

/** Stars of a group that are rewarded. */
const steps = [4, 6, 9];

/**
 * Group 2 gets ids 4 to 6 and countInstance "4|5|6", the stages whose stars count. Diamonds have a
 * nonzero amount only at the last step, and item 20111 has amount 0 at the first.
 */
export default table<SecretAreaRewardRow>(
  range(1, SECRET_STAGES / PER_GROUP).flatMap(group =>
    steps.map((needStar, i) => ({
      id: steps.length * (group - 1) + i + 1,
      group,
      needStar,
      reward: items([20_110, (i + 1) * (3 + group)], [20_111, i * group], [DIAMONDS, i === 2 ? 20 : 0]),
      countInstance: range(PER_GROUP * (group - 1) + 1, PER_GROUP * group).join('|'),
    })),
  ),
);
