import modelData from '~/data/modelData';
import type DamageResultVo from '../vo/DamageResultVo';
import type FightActionVo from '../vo/FightActionVo';
import type RoundVo from '../vo/RoundVo';

/** Skills whose damage is known to its targets before the blow falls: plain ones, special ones, those of pets. */
const routed = new Set([1, 3, 6]);
/** Always stands for the first effect that its skill has left. */
const FIRST_EFFECT = 530_622;

interface Played {
  roundList: readonly RoundVo[];
  /** The round after the one at play. */
  curRoundIndex: number;
}

/** Takes a damage ahead of its blow; a death of it waits for so many tenths of a second. */
export type Take = (damage: DamageResultVo, deathDelay?: number) => void;

/**
 * The record tells a skill's damage some rounds after the skill, when its effect is due. The blow itself falls when
 * the animation says so, so the damage is handed to its targets beforehand and waits there for the blow.
 */
export function routeDamages({ roundList, curRoundIndex }: Played, action: FightActionVo, take: Take): void {
  const skill = action.actionType === 'skill' ? modelData.getSkillXmlInfo(action.skillId) : undefined;
  if (!skill || !routed.has(skill.type)) return;
  const ids = String(skill.effects).split(',');
  const delays = String(skill.effectsDelay).split(',');
  for (const effect of action.effects ?? []) {
    if (modelData.getEffectsById(effect.id)?.isBuff) continue;
    const at = effect.id === FIRST_EFFECT ? 0 : ids.indexOf(String(effect.id));
    // A missing effect takes the last entry away and brings nothing
    const [delay] = delays.splice(at, 1);
    ids.splice(at, 1);
    if (at < 0) continue;
    const due = curRoundIndex + (Number.parseInt(delay, 10) || 0);
    for (const later of roundList[due]?.fightActions ?? []) {
      if (later.attUnitId !== action.attUnitId) continue;
      const isMine = (damage: DamageResultVo) =>
        damage.effectId === effect.id && effect.tarIds.includes(damage.unitId);
      const mine = later.damages.filter(isMine);
      later.damages = later.damages.filter(damage => !isMine(damage));
      for (const damage of mine) {
        take(damage, damage.isDead ? deathDelay(roundList, curRoundIndex, due, damage.unitId) : undefined);
      }
    }
  }
}

/** Rounds until the last one, before the damage is due, in which somebody else still strikes the unit. */
function deathDelay(rounds: readonly RoundVo[], now: number, due: number, unitId: number): number {
  for (let round = due - 1; round > now; round--) {
    if (rounds[round]?.checkHasUnitIdBeAttack(unitId)) return round - now;
  }
  return 0;
}
