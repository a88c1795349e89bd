import type { loginBack, syncItemInfo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import * as equipLists from './bag/equipLists';
import * as gearLists from './bag/gearLists';
import * as gemLists from './bag/gemLists';
import * as heroLists from './bag/heroLists';
import { countOf } from './bag/pieces';
import * as runeLists from './bag/runeLists';
import {
  dragonBalls,
  equips,
  fragments,
  gems,
  heroes,
  items,
  magics,
  magicWeapons,
  relics,
  runes,
} from './bag/stores';
import gameRoleDataManager from './gameRoleDataManager';
import ItemXmlId from './ItemXmlId';
import { join } from './kit/join';
import type { FunctionOpenRow } from './rows';
import { stores } from './stores';
import timeUtil from './timeUtil';
import type DragonBallVo from './vo/DragonBallVo';
import ItemVo from './vo/ItemVo';
import type MagicWeaponVo from './vo/MagicWeaponVo';
import { owner } from './vo/owner';
import type { EquipmentRecord, GeneralRecord, ItemRecord } from './vo/records';

/** Items of this use are emblem fragments. */
const emblemFragment = 200;
const meltingCard = 8;

const role = () => gameRoleDataManager.roleVo;

/** All that the player owns, as the server last told. Lists of it for panels stand in `bag/`. */
class Package {
  readonly itemList = items.list;
  /** Emblem fragments. */
  readonly gadList = fragments.list;
  readonly equipList = equips.list;
  readonly generalList = heroes.list;
  readonly runeList = runes.list;
  readonly gemList = gems.list;
  readonly relicList = relics.list;
  readonly magicList = magics.list;
  readonly dragonBallList = dragonBalls.list;
  readonly magicWeaponList = magicWeapons.list;
  /** Functions that have opened and wait for their notice. */
  funcOpenList: FunctionOpenRow[] = [];

  // Items

  initItemList(records: readonly ItemRecord[] = []): void {
    items.fill();
    fragments.fill();
    for (const record of records) this.addItemVo(record);
  }

  addItemVo(record: ItemRecord): void {
    const holder = [items, fragments].find(store => store.find(record.itemId));
    const item = holder ? holder.add(record) : this.addNewItem(record);
    const hub = gameContext.mainCity;
    if (!item?.num || !hub) return;
    if (item.xmlInfo.useEffect === emblemFragment) {
      hub.refreshSoldierBagRed?.(true);
    } else {
      hub.refreshSummonRed?.();
      hub.refreshBagRed?.();
    }
  }

  private addNewItem(record: ItemRecord): ItemVo | undefined {
    const item = new ItemVo();
    item.init(record);
    if (!item.xmlInfo) return undefined;
    (item.xmlInfo.useEffect === emblemFragment ? fragments : items).put(item);
    return item;
  }

  /** Removes an item, whichever of the two bags holds it. */
  removeItemVo(itemId: number): void {
    if (!items.remove(itemId)) this.removeGadVo(itemId);
  }

  removeGadVo(itemId: number): void {
    if (fragments.remove(itemId)) gameContext.mainCity?.refreshSoldierBagRed?.(false);
  }

  findItemVoByXmlId = items.find;

  getItemList(): ItemVo[] {
    return items.list;
  }

  /** How many of an item or currency the player has. */
  getItemNumByXmlId(xmlId: number | string): number {
    const id = Number(xmlId);
    return role()?.amountOf(id) ?? items.find(id)?.num ?? 0;
  }

  checkItemEnough(xmlId: number | string, needed: number): boolean {
    return this.getItemNumByXmlId(xmlId) >= needed;
  }

  getGadListCount(): number {
    return countOf(fragments.list);
  }

  /** Takes used emblem fragments out. */
  reduceGadItem(itemId: number, count: number): void {
    const item = fragments.find(itemId);
    if (!item) return;
    item.num -= count;
    if (item.num <= 0) this.removeGadVo(itemId);
    else gameContext.mainCity?.refreshSoldierBagRed?.(false);
  }

  /** Notes an item that was given as a reward; its count comes with the next synchronisation. */
  addOneItem(record: { itemId: number; num: number }, _mode?: number): void {
    if (record.itemId === ItemXmlId.PRESTIGE) role()?.addPrestige(record.num);
    try {
      gameContext.mainCity?.refreshPetRed?.();
    } catch (error) {
      console.error(`error:${(error as Error).stack}`);
    }
  }

  /** The items that have not expired. */
  getNoOverdueItem(): ItemVo[] {
    const now = Math.floor(timeUtil.getCurTime());
    return items.list.filter(
      ({ gainTime, xmlInfo }) => !xmlInfo.validity || gainTime + xmlInfo.validity > now,
    );
  }

  /** The cards for melting stones, marked as items for lists in which they stand beside the stones. */
  getAllMeltCard(): ItemVo[] {
    const cards = items.list.filter(item => item.xmlInfo.useEffect === meltingCard);
    for (const card of cards) card.type = 2;
    return cards;
  }

  // Equipment

  initEquipList = equips.fill;
  addEquipVo = equips.add;
  updateEquipVo = equips.add;
  removeEquipById = equips.remove;
  findEquipVoById = equips.find;

  addEquipList(records: readonly EquipmentRecord[]): void {
    records.forEach(equips.add);
    const hub = gameContext.mainCity;
    if (!hub?.red_general?.active) hub?.refreshGeneralRed?.();
  }

  // Heroes

  initGeneralList(records: readonly GeneralRecord[] = []): void {
    heroes.fill(records);
    const hub = gameContext.mainCity;
    if (!hub?.red_general?.active) hub?.refreshGeneralRed?.();
    if (!hub?.red_compound?.active) hub?.refreshCompoundRed?.();
  }

  addGeneralVo = heroes.add;
  updateGeneralVo = heroes.add;
  removeGeneralVoById = heroes.remove;
  findGeneralVoById = heroes.find;

  // Gear

  initRuneList = runes.fill;
  addRuneVo = runes.add;
  updateRuneVo = runes.add;
  removeRuneVoById = runes.remove;
  getRuneVoById = runes.find;

  initGemList = gems.fill;
  addGemVo = gems.add;
  updateGemVo = gems.add;
  removeGemById = gems.remove;
  findGemVoById = gems.find;

  initrelicList = relics.fill;
  addReliceVo = relics.add;
  findReliceById = relics.find;

  removeReliceList(records: readonly { id: number }[]): void {
    for (const { id } of records) relics.remove(id);
  }

  initMagicList = magics.fill;
  addMagicVo = magics.add;
  updateMagicVo = magics.add;
  removeMagicById = magics.remove;
  findMagicById = magics.find;

  initDragonBallList = dragonBalls.fill;
  addDragonBallVo = dragonBalls.add;
  updateDragonBallVo = dragonBalls.add;
  removeDragonBallById = dragonBalls.remove;

  /** 0 is an empty socket. */
  findDragonBallById(id: number): DragonBallVo | 0 | undefined {
    return id === 0 ? 0 : dragonBalls.find(id);
  }

  initMagicWeaponList = magicWeapons.fill;
  addMagicWeaponVo = magicWeapons.add;
  updateMagicWeaponVo = magicWeapons.add;
  removeMagicWeaponById = magicWeapons.remove;

  /** 0 is an empty socket. */
  findMagicWeaponById(id: number): MagicWeaponVo | 0 | undefined {
    return id === 0 ? 0 : magicWeapons.find(id);
  }

  // Everything at once

  /** Brings the bag to a newer login reply. What is still owned stays the same object. */
  matchLogin(body: Partial<loginBack>): void {
    const kept = new Set(body.backpackList?.map(record => record.itemId));
    for (const { xmlId } of [...items.list, ...fragments.list])
      if (!kept.has(xmlId)) this.removeItemVo(xmlId);
    for (const record of body.backpackList ?? []) this.addItemVo(record);
    equips.match(body.equipmentList);
    heroes.match(body.generalList);
    runes.match(body.runeList);
    gems.match(body.gemList);
    relics.match(body.relicList);
    magics.match(body.magicList);
    dragonBalls.match(body.dragonBallList);
    magicWeapons.match(body.magicWeaponList);
  }

  /** Takes the server's changes to the bag and to the role's currencies. */
  syncPileInfo({ changeList = [], delList = [], propList = [] }: Partial<syncItemInfo>): void {
    for (const record of changeList) kinds[record.type]?.change(record);
    for (const record of delList) kinds[record.type]?.remove(record.id, record.itemId);
    if ([...changeList, ...delList].some(({ type }) => type === 3 || type === 4)) this.refreshHeroRed();
    role()?.syncPlayerAttr(propList);
  }

  /** Heroes or equipment have changed: looks again at the dots that are not shown yet. */
  private refreshHeroRed(): void {
    const hub = gameContext.mainCity;
    if (!hub?.red_general?.active) hub?.refreshGeneralRed?.();
    if (!hub?.red_compound?.active) hub?.refreshCompoundRed?.();
    if (!hub?.red_fairyDead?.active) hub?.refreshFairyDead?.();
    stores.SummonData?.refreshRed();
  }

  /** Shows the next function that has opened; its notice takes it out of the list. */
  showFuncList(): void {
    const [next] = this.funcOpenList;
    if (next) uicreator.showNewFuncPanel(next, 0);
  }
}

type Changed = syncItemInfo['changeList'][number];

/** What a synchronisation does with each kind of thing. */
const kinds: {
  [type: number]: { change(record: Changed): void; remove(id: number, itemId: number): void } | undefined;
} = {
  2: {
    change: record => packageData.addItemVo(record),
    remove: (id, itemId) => packageData.removeItemVo(itemId || id),
  },
  3: { change: equips.add, remove: equips.remove },
  4: { change: heroes.add, remove: heroes.remove },
  5: { change: runes.add, remove: runes.remove },
  6: { change: gems.add, remove: gems.remove },
  7: {
    change: record => stores.heroContractData?.addContractListData(record, undefined, true),
    remove: () => {},
  },
  9: { change: relics.add, remove: relics.remove },
  10: {
    change: record => stores.LawMasterData?.addStoneList(record),
    remove: id => stores.LawMasterData?.removeStoneVoById(id),
  },
  11: { change: magics.add, remove: magics.remove },
  12: { change: dragonBalls.add, remove: dragonBalls.remove },
  13: { change: magicWeapons.add, remove: magicWeapons.remove },
};

// The collection remembers all that was ever owned
equips.added = ({ xmlId }) => stores.SummonVo?.initEquipLogList([xmlId]);
heroes.added = ({ xmlId }) => stores.SummonVo?.initGeneralLogList([xmlId]);
relics.added = ({ xmlId }) => stores.SummonVo?.initRelicLogList([xmlId]);
magicWeapons.added = ({ xmlId }) => stores.SummonVo?.initMagicLogList([xmlId]);

const packageData = join(new Package(), equipLists, gemLists, runeLists, heroLists, gearLists);

owner.bag = packageData;
owner.role = role;
owner.assistants = () => stores.AssistantData?.helpBattleGeneralId ?? [];
owner.functionOpen = id => timeUtil.functionOpen(id).isOpen;

export type PackageData = typeof packageData;
export default packageData;
