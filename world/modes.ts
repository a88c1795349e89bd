import { arenaNights } from './commands/arena';
import { crossWildBoss } from './commands/crossWildBosses';
import { gloryTeam } from './commands/glory';
import { integralArena } from './commands/integral';
import { revolt } from './commands/revolt';
import { wildBoss } from './commands/wildBosses';
import { worldBoss } from './commands/worldBoss';
import { beast } from './events/beast';
import { lords } from './shared/hunters';
import { leagues } from './shared/leagues';
import { legionDays } from './shared/legionDays';
import { mines, mineWeek } from './shared/mines';
import type { Mode } from './shared/phases';
import { siege } from './shared/siege';
import { crossWar, homeWar } from './shared/wars';
import { heroKing } from './tournaments/heroKing';
import { peakBattle } from './tournaments/peakBattle';

/** Every mode whose phases follow from the clock; `/control/phase` sets them. */
export const modes: readonly Mode[] = [
  // One a line, whoever comes next
  arenaNights,
  beast,
  crossWildBoss,
  gloryTeam,
  integralArena,
  heroKing,
  leagues,
  legionDays,
  lords,
  mines,
  mineWeek,
  peakBattle,
  revolt,
  wildBoss,
  siege,
  homeWar.mode,
  crossWar.mode,
  worldBoss,
];
