import type { CorpsBossRow } from '~/data/rows';
import { CONTRIBUTION, neat, table, things } from './kit';
import { legionBosses } from './TeamNPCs';

const CONTRACT_EXP = 10_018;
/** Boxes with a card of a contract, better ones further up. */
const CONTRACTS = 20_851;
const BEST = 5;

/** A ladder for roles of level 25 up to 175. */
export default table<CorpsBossRow>(
  legionBosses.map(([name], i) => ({
    id: i + 1,
    name,
    bossTeamId: i + 1,
    level: 25 + 8 * i,
    fixReward: things(
      [2, CONTRIBUTION, 60 + 20 * i],
      [2, CONTRACT_EXP, neat(40 * (i + 1))],
      [2, CONTRACTS + Math.min(BEST, Math.floor(i / 2)), 1],
    ),
  })),
);
