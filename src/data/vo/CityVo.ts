/*
 * Holds the state of a single city at a time, in the one instance that the module exports.
 * initCity overwrites that instance from a record, and clearInfo changes it in place, so
 * references to it stay valid.
 */
import timeUtil from '../timeUtil';

/** Who holds a city, and who is stationed there. */
class CityVo {
  /**
   * A fresh object starts at 2, while clearInfo sets 0, so the two can be told apart.
   */
  status = 2;
  garrisonGeneral = 0;
  garrisonTime = 0;
  occupyUserId = 0;
  occupyGeneral = 0;
  occupyTime = 0;
  lastEarningsTime = 0;
  occupyUserName = '';
  occupyHeadIcon = 0;
  trainStationNum = 0;

  /**
   * Copies without defaults: a field that is undefined in the record becomes undefined here.
   */
  initCity(record: Omit<CityVo, 'initCity' | 'clearInfo'>): void {
    this.status = record.status;
    this.garrisonGeneral = record.garrisonGeneral;
    this.garrisonTime = record.garrisonTime;
    this.occupyUserId = record.occupyUserId;
    this.occupyGeneral = record.occupyGeneral;
    this.occupyTime = record.occupyTime;
    this.lastEarningsTime = record.lastEarningsTime;
    this.occupyUserName = record.occupyUserName;
    this.occupyHeadIcon = record.occupyHeadIcon;
    this.trainStationNum = record.trainStationNum;
  }

  /** The city is free again, its earnings count from now. */
  clearInfo(): void {
    this.status = 0;
    this.garrisonGeneral = 0;
    this.garrisonTime = 0;
    this.occupyUserId = 0;
    this.occupyGeneral = 0;
    this.occupyTime = 0;
    this.lastEarningsTime = timeUtil.getCurTime();
  }
}

export type { CityVo };
export default new CityVo();
