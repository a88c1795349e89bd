import type { UnitRecord } from './records';

export const HERO = 1;
export const PET = 2;
const USUAL_LEVEL = 10;

/** A unit on the field. Health and rage change while the battle is played. */
export default class FightUnitVo {
  id = 0;
  /** Whose it is. */
  playerId = 0;
  unitType = HERO;
  /** Tile of its side, 0 to 8; a pet stands beside tile 4. */
  pos = '0';
  heroId!: number;
  petId!: number;
  hp = 2000;
  hpMax = 2000;
  sp = 0;
  spMax = 10;
  lv = USUAL_LEVEL;

  init(record: UnitRecord, playerId: number): void {
    this.id = record.id!;
    this.playerId = playerId;
    this.unitType = record.unitType!;
    this.pos = record.pos!;
    this.heroId = record.heroId!;
    this.petId = record.petId!;
    this.hp = record.hp!;
    this.hpMax = record.hpMax!;
    this.sp = record.sp!;
    this.spMax = record.spMax!;
    this.lv = record.lv || USUAL_LEVEL;
  }
}
