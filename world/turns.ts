import { configured } from '~/data/configured';
import type { Turns } from './shared/runs';

/** Turns of modes that come back by themselves; things and diamonds give more of them. */
const turns = (mode: string, most: number, every: number) => (): Turns => ({
  mode,
  most: configured(most),
  every: configured(every),
});

export const revoltTurns = turns('revolt', 10_062, 10_063);
export const wildBossTurns = turns('wildBoss', 10_171, 10_172);
export const contestTurns = turns('integralArena', 10_181, 10_182);
export const gloryTurns = turns('gloryTeam', 10_204, 10_205);
export const runeTurns = turns('runes', 10_075, 10_072);
export const treasureTurns = turns('treasures', 10_071, 10_072);
export const mineTurns = turns('mines', 10_200, 10_201);
export const raidTurns = turns('raids', 10_240, 10_241);
