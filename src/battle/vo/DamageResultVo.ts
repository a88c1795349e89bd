import type { DamageRecord } from './records';

/** What one blow or one healing does to one unit. */
export default class DamageResultVo {
  /** Who takes it. */
  unitId = 0;
  /** `Effects` row that carries it; 0 for what comes back from a blow. */
  effectId = 0;
  isDead = false;
  miss = false;
  crit = false;
  /** Health lost; less than nothing heals. */
  hp = 0;
  /** Rage lost. */
  spSub = 0;
  /** Health that the blow costs the one who struck it, `refUnitId`, and whether that kills. */
  reflect = 0;
  refUnitId = 0;
  refDead = false;
  /** It is what came back from a blow. */
  isReflect = false;
  /** Place in the record: health is counted in this order, whenever the blows land. */
  order = 0;

  init(record: DamageRecord): void {
    this.unitId = record.unitId ?? 0;
    this.effectId = record.effectId ?? 0;
    this.isDead = !!record.isDead;
    this.miss = !!record.miss;
    this.crit = !!record.crit;
    this.hp = record.hp ?? 0;
    this.spSub = record.spSub ?? 0;
    this.reflect = record.reflect ?? 0;
    this.refUnitId = record.refUnitId ?? 0;
    this.refDead = !!record.refDead;
  }

  /** What the one who struck takes from its own blow; nothing when nothing comes back. */
  reflected(): DamageResultVo | undefined {
    if (!this.reflect) return undefined;
    const back = new DamageResultVo();
    back.unitId = this.refUnitId;
    back.hp = this.reflect;
    back.isDead = this.refDead;
    back.isReflect = true;
    back.order = this.order + 0.5;
    return back;
  }
}
