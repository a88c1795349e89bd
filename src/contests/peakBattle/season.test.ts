/*
 * Checks the week's timetable to the second, then the two searches in the knock-out groups.
 * guessIn and ownBout run over the same three groups, in which the backed players differ by line
 * or by group, so that reading a wrong line gives another answer.
 */
import { expect, test } from 'vitest';
import type { TopBattlefieldKnockoutGroupVo } from '~/net/messages.generated';
import { guessIn, ownBout } from './bouts';
import { decidedAt, OVER, Stage, stageAt } from './season';

/** A Sunday, 23:00. */
const BASE = new Date('2026-03-01T23:00:00').getTime() / 1000;
/**
 * Without an offset the text is read as local time, as it is for BASE; the division gives the
 * seconds that stageAt counts in.
 */
const at = (text: string) => new Date(text).getTime() / 1000;

test.each([
  ['2026-03-01T23:59:59', Stage.BEFORE, undefined],
  ['2026-03-02T00:00:00', Stage.SCORE, undefined],
  ['2026-03-06T22:59:59', Stage.SCORE, undefined],
  ['2026-03-06T23:00:00', Stage.KNOCKOUT, 32],
  ['2026-03-07T12:05:09', Stage.KNOCKOUT, 32],
  ['2026-03-07T12:05:10', Stage.KNOCKOUT, 16],
  ['2026-03-07T16:05:20', Stage.KNOCKOUT, 8],
  ['2026-03-07T20:05:30', Stage.KNOCKOUT, 4],
  ['2026-03-08T12:05:40', Stage.KNOCKOUT, 2],
  ['2026-03-08T20:05:49', Stage.KNOCKOUT, 2],
  ['2026-03-08T20:05:50', Stage.KNOCKOUT, OVER],
])('at %s the stage is %i, round %s', (time, status, peakStatus) => {
  expect(stageAt(BASE, at(time))).toEqual({ status, peakStatus });
  // A running round is decided later than the moment asked. For OVER decidedAt gives 0, which is
  // not later; rows before the knock-out have no round to ask about.
  if (peakStatus) expect(decidedAt(BASE, peakStatus) > at(time)).toBe(peakStatus !== OVER);
});

/** Places in a line are filled from the first on, 0 leaves one empty; `backed` is whom the player backed there. */
const line = (ids: number[], backed = 0) =>
  ids.flatMap((userId, location) =>
    userId ? { userId, location, userName: '', serverId: 1, betOnFlag: userId === backed } : [],
  );
const group = (groupId: number, ...lines: ReturnType<typeof line>[]): TopBattlefieldKnockoutGroupVo => {
  const [line1 = [], line2 = [], line3 = [], line4 = []] = lines;
  return { groupId, line1, line2, line3, line4 };
};
const eight = [11, 12, 13, 14, 15, 16, 17, 18];
/**
 * Group 0 holds the last four: its second line answers for 4 players left, its third for 2. In the
 * other groups the first three lines answer for 32, 16 and 8.
 */
const groups = [
  group(0, [], line([14, 22], 22), line([14, 22], 14), line([14])),
  group(1, line(eight, 13), line([11, 14, 0, 17]), line([14, 17], 17)),
  group(2, line([21, 22, 23, 24]), line([22], 22)),
];

test.each([
  [32, { userId: 13, groupId: 1, positionIndex: 1 }],
  [16, { userId: 22, groupId: 2, positionIndex: 4 }],
  [8, { userId: 17, groupId: 1, positionIndex: 6 }],
  [4, { userId: 22, groupId: 0, positionIndex: 4 }],
  [2, { userId: 14, groupId: 0, positionIndex: 6 }],
  [OVER, undefined],
])('the guess with %i players left is looked for in their line alone', (left, guess) => {
  const found = guessIn(structuredClone(groups), left);
  if (guess) expect(found).toMatchObject(guess);
  else expect(found).toBeUndefined();
});

// The index runs on through the lines: from 0 in the first, from 4 in the second, 6 in the third.
// Player 18 stands at place 7, so his bout is 3. Player 17 has the empty place 2 beside his place
// 3, so he has no bout yet.
test.each([
  ['first round', 32, 18, { groupId: 1, index: 3 }],
  ['won once', 16, 14, { groupId: 1, index: 4 }],
  ['lost before', 16, 12, undefined],
  ['without a rival yet', 16, 17, undefined],
  ['last two of a group', 8, 17, { groupId: 1, index: 6 }],
  ['semi-final', 4, 22, { groupId: 0, index: 4 }],
  ['final', 2, 14, { groupId: 0, index: 6 }],
  ['after the final', OVER, 14, undefined],
  ['not in the knock-out', 32, 99, undefined],
])('own bout: %s', (_, left, userId, bout) => {
  expect(ownBout(groups, left, userId)).toEqual(bout);
});

test('the final group counts only where it stands first', () => {
  expect(ownBout(groups.toReversed(), 4, 22)).toBeUndefined();
});
