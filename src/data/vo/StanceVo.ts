import { magics } from '~/data/bag/stores';
import type MagicVo from './MagicVo';
import type { StanceRecord } from './records';

const partnerPlaces = 6;
const magicPlaces = 4;

/** One slot of the formation: the hero in it and what it wears, as ids of the bag. 0 is an empty place everywhere. */
export default class StanceVo {
  location = 0;
  generalId = 0;
  /** By position; position p holds equipment of type p + 1. */
  equipment: number[] = [];
  gem: number[] = [];
  rune: number[] = [];
  /** Cell of the battle grid, 1 to 9, row by row. */
  formation = 0;
  relice = 0;
  /** The six battle partners. */
  friendList: number[] = Array(partnerPlaces).fill(0);
  magic: (MagicVo | 0)[] = Array(magicPlaces).fill(0);
  /** By gem type less 1; -1 is not activated. */
  gemSoul: number[] = [];
  magicWeapon = 0;

  init(record: StanceRecord): void {
    this.updateData(record);
  }

  updateData(record: StanceRecord): void {
    this.location = record.location;
    this.generalId = record.generalId ?? 0;
    this.equipment = [...(record.equipment ?? [])];
    this.gem = [...(record.gem ?? [])];
    this.rune = [...(record.rune ?? [])];
    this.formation = record.formation ?? 0;
    this.relice = record.relic ?? 0;
    this.friendList = Array.from({ length: partnerPlaces }, (_, place) => record.battlePartner?.[place] ?? 0);
    record.magic?.forEach((id, place) => {
      this.magic[place] = magics.find(id) ?? 0;
    });
    this.gemSoul = [...(record.gemSoul ?? [])];
    this.magicWeapon = record.magicWeapon ?? 0;
  }
}
