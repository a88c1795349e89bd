/*
 * Keeps the latest finished training in one shared instance. Two independent calls fill it: init
 * copies the result and initTrain the station count, so neither disturbs the other's fields.
 */
import type { GeneralRecord } from './records';

/** A hero's finished training. */
class GeneralFinishTrainVo {
  id = 0;
  type = 1;
  rewardExp = 0;
  rewardSkill = 0;
  generalInfo?: GeneralRecord;
  timeType = 1;
  usingTrainStationNum = 0;

  init(record: Omit<GeneralFinishTrainVo, 'usingTrainStationNum' | 'init' | 'initTrain'>): void {
    this.id = record.id;
    this.type = record.type;
    this.rewardExp = record.rewardExp;
    this.rewardSkill = record.rewardSkill;
    // Shares the record's object, so later changes to it show here.
    this.generalInfo = record.generalInfo;
    this.timeType = record.timeType;
  }

  initTrain(record: Pick<GeneralFinishTrainVo, 'usingTrainStationNum'>): void {
    this.usingTrainStationNum = record.usingTrainStationNum;
  }
}

export type { GeneralFinishTrainVo };
export default new GeneralFinishTrainVo();
