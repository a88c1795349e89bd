/*
 * Turns one action of a battle record into something that can be played. `init` copies the record
 * and notes in the shared context what the battle will need, and `playAction` later sends the
 * action to the units it names. A skill is played in two steps: the unit starts its attack, and
 * its node's events then tell this object when the blow falls and when the attack is over. Units
 * are looked up by id at the moment of playing, and ids that find nobody are skipped.
 */
import FightEvents from '~/data/enums/FightEvents';
import modelData from '~/data/modelData';
import BulletUnit from '../BulletUnit';
import type FightContext from '../FightContext';
import type FightUnit from '../FightUnit';
import DamageResultVo from './DamageResultVo';
import EffectVo from './EffectVo';
import { PET } from './FightUnitVo';
import type { ActionRecord } from './records';

export const HERO_SHIELD = 539_001;

/** One thing that a unit does, and how it is played. */
export default class FightActionVo {
  /** "run", "skill", "spChange", "damage", "addBuff" or "clearBuff". */
  actionType = '';
  /** Who acts. */
  attUnitId = 0;
  skillId = 0;
  /** Whom a "run" leads to. */
  tarUnitId = 0;
  /** Rage after a "spChange". */
  sp = 0;
  /** Those that were not handed to their targets ahead. */
  damages: DamageResultVo[] = [];
  /**
   * Stays undefined when the record has none, so readers must allow for that.
   */
  effects?: EffectVo[];
  /** Effects that a "clearBuff" ends. */
  clearBuffs: number[] = [];
  fightContext!: FightContext;

  init(record: ActionRecord, context: FightContext): void {
    this.fightContext = context;
    this.actionType = record.type ?? '';
    this.attUnitId = record.attId ?? 0;
    this.skillId = record.skillId ?? 0;
    this.tarUnitId = record.tarId ?? 0;
    this.sp = record.sp ?? 0;
    this.clearBuffs = [...(record.clearBuffs ?? [])];
    // Id 0 means no skill and is not noted.
    if (this.skillId) {
      context.fightSkills.add(this.skillId);
      context.fightSkillUnitIds.add(this.attUnitId);
    }
    this.damages = (record.damages ?? []).map(damage => {
      const vo = new DamageResultVo();
      vo.init(damage);
      // The counter belongs to the context and runs on across actions, so actions must be set up
      // in the order of the record. Whole numbers leave room for what comes back from a blow:
      // damage 7 gives 7.5, which sorts before 8.
      vo.order = context.damageCount++;
      return vo;
    });
    this.effects = record.effects?.map(effect => {
      const vo = new EffectVo();
      vo.init(effect);
      if (vo.id === HERO_SHIELD) context.isHaveHeroShield = true;
      return vo;
    });
  }

  checkHasUnitIdBeAttack(unitId: number): boolean {
    return !!this.effects?.some(({ tarIds }) => tarIds.includes(unitId));
  }

  /** Plays it and answers who acts. */
  playAction(): FightUnit | undefined {
    const { fightContext: context } = this;
    const unit = context.findFightUnitOnlyByUnitId(this.attUnitId);
    // Damage is dealt even when the one who acts is dead or not found; other actions need a living
    // unit.
    if (this.actionType === 'damage') this.deal(unit);
    else if (unit && !unit.isDead) this.act(unit);
    return unit;
  }

  private act(unit: FightUnit): void {
    const { fightContext: context } = this;
    switch (this.actionType) {
      case 'run': {
        const target = context.findFightUnitOnlyByUnitId(this.tarUnitId);
        if (target) unit.moveToPos(target);
        break;
      }
      case 'skill':
        // A blow that the next one overtakes lands now
        unit.finishBlow();
        // Listening starts before the attack does, so that no event of it is missed, and after
        // `finishBlow`, so that what the earlier blow still sends does not reach this action.
        unit.node.on(FightEvents.attack_action_over, this.attackActionOverHandler, this);
        unit.node.on(FightEvents.attack_hp, this.hpEventHandler, this);
        if (unit.fightUnitVo.unitType === PET) unit.petSkillAttack(this);
        else unit.attack(this);
        break;
      case 'spChange':
        unit.modifySp(this.sp);
        break;
      case 'addBuff':
        this.eachTarget((target, id) => target.addBuff(id));
        break;
      case 'clearBuff':
        unit.removeBuff(this.clearBuffs);
    }
  }

  /** Damage of one who has fallen meanwhile counts, without numbers. */
  private deal(unit: FightUnit | undefined): void {
    // `splice(0)` empties the list while handing it over, so playing the action again deals
    // nothing twice.
    for (const damage of this.damages.splice(0)) {
      const target = this.fightContext.findFightUnitOnlyByUnitId(damage.unitId);
      if (unit?.isDead) target?.attUnitIsDeadDamageHandler(damage);
      else target?.addDamageResultVo(damage);
    }
  }

  /**
   * A unit reached by two effects is visited twice, once with each effect id.
   */
  private eachTarget(fn: (target: FightUnit, effectId: number) => void): void {
    for (const { id, tarIds } of this.effects ?? []) {
      for (const tarId of tarIds) {
        const target = this.fightContext.findFightUnitOnlyByUnitId(tarId);
        if (target) fn(target, id);
      }
    }
  }

  attackActionOverHandler(unit: FightUnit): void {
    // `off` has to name the same handler and the same `this` as `on` did; otherwise this action
    // would go on answering the unit's later blows.
    unit.node.off(FightEvents.attack_action_over, this.attackActionOverHandler, this);
    unit.node.off(FightEvents.attack_hp, this.hpEventHandler, this);
  }

  /** The blow falls: targets are hurt, at once or when what flies to them arrives. */
  hpEventHandler(unit: FightUnit): void {
    const { fightContext: context } = this;
    this.eachTarget((target, effectId) => {
      const row = modelData.getEffectsById(effectId);
      // The order of the cases matters: a buff is put on at once even if its row names a bullet,
      // and an effect without a row still hurts directly.
      if (row?.isBuff) target.addBuff(effectId);
      else if (row && row.bullet > 0) {
        const bullet = new BulletUnit();
        bullet.init(effectId, row.bullet, unit, target, context);
        bullet.emitBullet(() => target.hurt(effectId));
      } else target.hurt(effectId);
    });
  }
}
