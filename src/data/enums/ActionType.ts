import config from '~/boot/config';

/** Animations of battle units and hero figures; figures made of prefabs name three of them differently. */
const ActionType = {
  IDLE: 'idle',
  ATTACK1: config.isPiracy ? 'attack1' : 'attack',
  ATTACK2: config.isPiracy ? 'attack2' : 'skill',
  JUMP: 'jump',
  OK: 'ok',
  READY: 'ready',
  START: 'start',
  DAMAGE: config.isPiracy ? 'damage' : 'hit',
  RUN: 'run',
} as const;

export default ActionType;
