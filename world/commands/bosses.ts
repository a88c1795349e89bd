import modelData from '~/data/modelData';
import type { Handlers } from '../handler';
import { moments } from '../shared/moments';
import { type Mode, phaseOf, startingAt } from '../shared/phases';

const LIFE = 1_000_000_000;
/** Seconds from one attack of the others to the next. */
const PAUSE = 5;

const config = (id: number): string => String(modelData.getConfigById(id)?.value ?? '');

/** The boss that all players fight together. */
export const worldBoss: Mode = {
  name: 'worldBoss',
  round: startingAt(() => config(10064).split('|')),
  phases: () => ({ fight: Number(config(10065)), awards: Number(config(10066)), rest: 0 }),
};

export const bosses: Handlers = {
  getWorldBossInfo(_, __, world) {
    const { begun, next, round } = phaseOf(world, worldBoss);
    const end = Math.min(world.seconds(), begun + worldBoss.phases().fight);
    const hits = moments(`worldBoss ${round}`, PAUSE, begun, end);
    // Up to a hundredth of its life at once: it falls before the time is over
    const lost = hits.reduce((sum, { chance }) => sum + Math.floor((chance() * LIFE) / 75), 0);
    return { bossId: 1, activityTime: begun, nextTime: next, maxHP: LIFE, curHP: Math.max(0, LIFE - lost) };
  },
};
