import modelData from '~/data/modelData';
import type { EquipMasterRow, Table } from '~/data/rows';
import type EquipVo from './EquipVo';
import type GemVo from './GemVo';
import type HeroVo from './HeroVo';
import type MagicVo from './MagicVo';
import type MagicWeaponVo from './MagicWeaponVo';
import { BEARER_STAR } from './MagicWeaponVo';
import type RelicVo from './RelicVo';
import type RuneVo from './RuneVo';
import type TeamVo from './TeamVo';

/** Places for equipment; only a hero with all of them filled has master levels. */
const equipmentPlaces = 6;

/** The last level that the weakest piece reaches. */
export function masterLevel(weakest: number, levels: Table<EquipMasterRow> = {}): number {
  const reached = Object.values(levels).filter(row => weakest >= row.equipLevel);
  return Math.max(0, ...reached.map(row => row.level));
}

/** A hero of a team with its gear and partners. Empty places are left out of the lists. */
export default class BattleHeroVo {
  /** Combat power, once it was computed. */
  power = 0;
  equipmentVoList: EquipVo[] = [];
  runeVoList: RuneVo[] = [];
  gemVoList: GemVo[] = [];
  relic?: RelicVo;
  /** Battle partners, and beside them the place of each, 0 to 5. */
  fightPartner: HeroVo[] = [];
  battlePartnerLocation: number[] = [];
  rageGem?: GemVo;
  /** By place, 0 for an empty one. */
  magicList: (MagicVo | 0)[] = [];
  /** Gem souls by gem type less 1. */
  gemSoulArray: number[] = [];
  private weapon?: MagicWeaponVo;

  constructor(
    public teamVo: TeamVo,
    /** Slot of the formation, 0 to 4. */
    public location: number,
    /** Cell of the battle grid, 1 to 9; 0 outside a formation. */
    public formation: number,
    public heroVo: HeroVo,
  ) {}

  /** It stays with the slot, and serves nobody who couldn't take it up himself. */
  get magicWeapon(): MagicWeaponVo | undefined {
    return this.heroVo.xmlInfo.star >= BEARER_STAR ? this.weapon : undefined;
  }
  set magicWeapon(weapon: MagicWeaponVo | undefined) {
    this.weapon = weapon;
  }

  addBattlePartner(hero: HeroVo, place: number): void {
    this.fightPartner.push(hero);
    this.battlePartnerLocation.push(place);
  }

  /** The lowest of something over the six pieces; 0 while one is missing. */
  private weakest(level: (equip: EquipVo) => number): number {
    return this.equipmentVoList.length === equipmentPlaces ? Math.min(...this.equipmentVoList.map(level)) : 0;
  }

  getEquipMasterLv(): number {
    return masterLevel(
      this.weakest(equip => equip.LV),
      modelData.getAllEquipMasterModel(),
    );
  }

  getEquipEnhanceMasterLv(): number {
    return masterLevel(
      this.weakest(equip => equip.enchantLevel),
      modelData.getAllEquipEnchanceMasterModel(),
    );
  }

  getEquipEnchantmentMasterLv(): number {
    return this.weakest(equip => equip.enchantmentLv);
  }
}
