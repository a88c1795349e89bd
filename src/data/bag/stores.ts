import { maker } from '~/data/kit/maker';
import { Store } from '~/data/kit/store';
import DragonBallVo from '~/data/vo/DragonBallVo';
import EquipVo from '~/data/vo/EquipVo';
import GemVo from '~/data/vo/GemVo';
import HeroVo from '~/data/vo/HeroVo';
import ItemVo from '~/data/vo/ItemVo';
import MagicVo from '~/data/vo/MagicVo';
import MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import RelicVo from '~/data/vo/RelicVo';
import RuneVo from '~/data/vo/RuneVo';
import type {
  DragonBallRecord,
  EquipmentRecord,
  GemRecord,
  GeneralRecord,
  ItemRecord,
  MagicRecord,
  MagicWeaponRecord,
  RelicRecord,
  RuneRecord,
} from '~/data/vo/records';

/** All that the player owns, kind by kind. */

interface Owned<Data> {
  id: number;
  xmlId: number;
  xmlInfo: unknown;
  init(record: Data): void;
  updateData(record: Data): void;
}

interface OwnedRecord {
  id?: number;
  xmlId?: number;
  equipmentId?: number;
  generalXmlId?: number;
}

/** A store of things with ids of their own. What the tables don't know is left out. */
function ownedStore<Vo extends Owned<Data>, Data extends OwnedRecord>(Kind: new () => Vo) {
  const make = maker(Kind);
  return new Store<Vo, Data>({
    key: vo => vo.id,
    keyOf: record => record.id ?? 0,
    make,
    change(vo, record) {
      const kind = Number(record.generalXmlId || record.equipmentId || record.xmlId || vo.xmlId);
      if (kind === vo.xmlId) vo.updateData(record);
      // It has become something else
      else if (make(record)) vo.init(record);
    },
  });
}

/** Items are found by their kind: there is one stack of each. */
const itemStore = () =>
  new Store<ItemVo, ItemRecord>({
    key: item => item.xmlId,
    keyOf: record => record.itemId,
    make: record => {
      const item = new ItemVo();
      item.init(record);
      return item.xmlInfo && item;
    },
    change: (item, record) => item.update(record),
  });

export const items = itemStore();
/** Emblem fragments have a bag of their own. */
export const fragments = itemStore();
export const equips = ownedStore<EquipVo, EquipmentRecord>(EquipVo);
export const heroes = ownedStore<HeroVo, GeneralRecord>(HeroVo);
export const runes = ownedStore<RuneVo, RuneRecord>(RuneVo);
export const gems = ownedStore<GemVo, GemRecord>(GemVo);
export const relics = ownedStore<RelicVo, RelicRecord>(RelicVo);
export const magics = ownedStore<MagicVo, MagicRecord>(MagicVo);
export const dragonBalls = ownedStore<DragonBallVo, DragonBallRecord>(DragonBallVo);
export const magicWeapons = ownedStore<MagicWeaponVo, MagicWeaponRecord>(MagicWeaponVo);
