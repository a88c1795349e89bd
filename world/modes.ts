import { arenaNights } from './commands/arena';
import { worldBoss } from './commands/bosses';
import { lords } from './shared/hunters';
import type { Mode } from './shared/phases';
import { peakBattle } from './tournaments/peakBattle';

/** Every mode whose phases follow from the clock; `/control/phase` sets them. */
export const modes: readonly Mode[] = [
  // One a line, whoever comes next
  arenaNights,
  lords,
  peakBattle,
  worldBoss,
];
