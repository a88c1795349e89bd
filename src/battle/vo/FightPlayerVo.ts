/*
 * Holds one side of a battle, built from its record with a `FightUnitVo` for each unit, and
 * answers questions about the side as a whole.
 */
import FightUnitVo, { HERO } from './FightUnitVo';
import type { SideRecord } from './records';

/** One side of a battle. */
export default class FightPlayerVo {
  playerId = 0;
  nick = '';
  /** `Generals` row of its portrait. */
  head?: number;
  level?: number;
  /** It is the one that attacks. */
  isAttack = false;
  fightUnitVos: FightUnitVo[] = [];

  init(record: SideRecord): void {
    this.playerId = record.playerId ?? 0;
    this.nick = record.nick ?? '';
    this.head = record.head;
    this.level = record.level;
    this.isAttack = !!record.attack;
    // `playerId` is set above because each unit is given it here.
    this.fightUnitVos = (record.fightUnitVos ?? []).map(unit => {
      const vo = new FightUnitVo();
      vo.init(unit, this.playerId);
      return vo;
    });
  }

  findHeroUnit(): FightUnitVo | undefined {
    return this.fightUnitVos.find(unit => unit.unitType === HERO);
  }

  getFightUnitTotalHp(): { hp: number; hpMax: number } {
    const total = { hp: 0, hpMax: 0 };
    for (const { hp, hpMax } of this.fightUnitVos) {
      // Units copy their health from the record unchecked, so a missing value counts as 0 instead
      // of turning the sum into NaN.
      total.hp += hp || 0;
      total.hpMax += hpMax || 0;
    }
    return total;
  }
}
