import type { ResultRecord } from './records';

type Soldiers = Readonly<Record<string, number | undefined>>;

/** How a battle ended. */
export default class FightResultVo {
  /** 0: the attacker won; 2: time ran out. */
  winResult = 1;
  atkAwardExp = 0;
  atkAwardGeneralExp = 0;
  /** Share of the wounded that is saved, in percent. */
  atkCureRatio = 0;
  atkSolidierInfo: Soldiers = {};
  defAwardExp = 0;
  defAwardGeneralExp = 0;
  defCureRatio = 0;
  defSolidierInfo: Soldiers = {};

  init(record: ResultRecord): void {
    this.winResult = record.winResult ?? 1;
    this.atkAwardExp = record.atkAwardExp ?? 0;
    this.atkAwardGeneralExp = record.atkAwardGeneralExp ?? 0;
    this.atkCureRatio = record.atkCureRatio ?? 0;
    this.atkSolidierInfo = record.atkInjurySoldierMap ?? {};
    this.defAwardExp = record.defAwardExp ?? 0;
    this.defAwardGeneralExp = record.defAwardGeneralExp ?? 0;
    this.defCureRatio = record.defCureRatio ?? 0;
    this.defSolidierInfo = record.defInjurySoldierMap ?? {};
  }
}
