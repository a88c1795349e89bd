import type { GeneralKingRewardRow } from '~/data/rows';
import { rounds, Stage } from '../tournaments/kingStages';
import { COINS, DIAMONDS, items, table } from './kit';

const TICKET = 20_016;
const BREACH = 20_102;

/** Stages to which some of a group have risen, then those of the finals. */
const risen = [
  ...rounds.flatMap(({ isLast }, i) => (isLast ? i + 2 : [])),
  Stage.SEMIS,
  Stage.FINAL,
  Stage.OVER,
];

/** The king, the other of the final, the last four, the last eight. */
const places: [diamonds: number, tickets: number, stones: number][] = [
  [3000, 30, 200],
  [2000, 20, 150],
  [1200, 12, 100],
  [800, 8, 60],
];

/** What a server's people get when one of theirs rises, and what the last eight earn. */
export default table<GeneralKingRewardRow>([
  ...risen.map((param, i) => ({
    id: i + 1,
    type: 1,
    param,
    reward: items([COINS, 20_000 * (i + 1)], [DIAMONDS, 10 * (i + 1)]),
  })),
  ...places.map(([diamonds, tickets, stones], i) => ({
    id: risen.length + i + 1,
    type: 2,
    param: 0,
    reward: items([DIAMONDS, diamonds], [TICKET, tickets], [BREACH, stones]),
  })),
]);
