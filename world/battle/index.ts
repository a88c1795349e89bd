import type { Random } from '~/data/attr/battleRules';
import { seeded } from '~/engine/random';
import type { AtkResidueHp } from '~/net/messages.generated';
import { Battle, type BattleRecord } from './Battle';
import type { Side } from './units';

export { foes, sideOfStage, titan } from './stages';
export { type Hero, type Side, sideOf } from './units';
export type { BattleRecord };

const SECONDS = 30;
/** Bosses whose life is shown as a share that runs down with time: of the world, and across servers. */
const SHARED = [7, 30];

/** Seconds in which such a boss would fall, at the pace of this battle. */
function lifeTime(battle: Battle): number {
  const foes = battle.units.filter(unit => unit.side === 1);
  const sum = (key: 'hp' | 'hpMax') => foes.reduce((total, unit) => total + unit[key], 0);
  const lost = 1 - sum('hp') / sum('hpMax');
  return Math.ceil(battle.rounds.length / 10 / Math.max(lost, 0.001));
}

/** Computes a whole battle. The same sides, type and seed give the same record. */
export function fight(
  fightType: number,
  attacker: Side,
  defender: Side,
  seed: number | Random,
): BattleRecord & { fightResult: { winResult: number; atkResidueHpList: AtkResidueHp[] } } {
  const battle = new Battle([attacker, defender], typeof seed === 'number' ? seeded(seed) : seed);
  const attFightPlayerVo = battle.lineUp(0);
  const defFightPlayerVo = battle.lineUp(1);
  const winResult = battle.run();
  return {
    time: SECONDS,
    fightType,
    attFightPlayerVo,
    defFightPlayerVo,
    ...(SHARED.includes(fightType) && { wildBossLifeTime: lifeTime(battle) }),
    roundList: battle.rounds.map((fightActions, roundIndex) => ({ roundIndex, fightActions })),
    fightResult: { winResult, atkResidueHpList: battle.left() },
  };
}

/** The damage that the attacker did, for modes that count it: the sum of what the blows say. */
export function damageIn({ defFightPlayerVo, roundList = [] }: BattleRecord): number {
  const foes = new Set(defFightPlayerVo?.fightUnitVos?.map(({ id }) => id));
  const blows = roundList.flatMap(({ fightActions = [] }) =>
    fightActions.flatMap(({ damages = [] }) => damages),
  );
  return blows.reduce((sum, { unitId, hp = 0 }) => sum + (foes.has(unitId) ? Math.max(0, hp) : 0), 0);
}

/** Life that is left of the defenders, by their tiles. */
export function defendersLeft({ defFightPlayerVo, roundList = [] }: BattleRecord): Record<number, number> {
  const units = new Map(defFightPlayerVo?.fightUnitVos?.map(unit => [unit.id, { ...unit }]));
  for (const { fightActions = [] } of roundList)
    for (const { damages = [] } of fightActions)
      for (const { unitId, hp = 0 } of damages) {
        const unit = units.get(unitId);
        if (unit) unit.hp = Math.min(unit.hpMax ?? 0, Math.max(0, (unit.hp ?? 0) - hp));
      }
  const heroes = [...units.values()].filter(({ heroId }) => heroId);
  return Object.fromEntries(heroes.map(({ pos, hp = 0 }) => [Number(pos), hp]));
}
