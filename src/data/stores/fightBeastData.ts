import attrData from '../attr/AttrData';
import { getOneEquipDragonBall } from '../bag/gearLists';
import gameRoleDataManager from '../gameRoleDataManager';
import { canGrow, growth } from '../growth';
import { fedPet } from '../growth/pet';
import { player } from '../growth/player';
import { maker } from '../kit/maker';
import { down, order, up } from '../kit/order';
import { offers } from '../kit/socket';
import { Store } from '../kit/store';
import modelData from '../modelData';
import packageData from '../packageData';
import type { ItemRow, PetPartnerRow, PetRow } from '../rows';
import { ballSockets } from '../sockets';
import type DragonBallVo from '../vo/DragonBallVo';
import FightBeastVo from '../vo/FightBeastVo';
import { owner } from '../vo/owner';
import type { PetRecord } from '../vo/records';

/** Another player whose pets are looked at. */
interface Viewed {
  teamInfo?: { petId?: number; petList?: readonly { level: number }[] };
}

/** What a list of pets needs of each. */
type Listed = Pick<FightBeastVo, 'petId' | 'level' | 'evoLevel' | 'xmlInfo' | 'state'>;

/** An item with its count, as panels list it. */
export interface Counted {
  type: number;
  itemId: number;
  num: number;
  xmlInfo: ItemRow;
  status: number;
}

const rank = order<Listed>(
  down(pet => pet.state),
  up(pet => pet.xmlInfo.star),
);

const role = () => gameRoleDataManager.roleVo;
/** The first forms of all kinds; the id of such a row is the kind's. */
const kinds = () => Object.values(modelData.getAllPets() ?? {}).filter(row => !row.evoLevel);
const isHeld = (id: number, num: number) => packageData.getItemNumByXmlId(id) >= num;

/** Every kind of pet, owned or not. A pet stays the same object as long as the game runs. */
class Pets {
  private readonly pets = new Store<FightBeastVo, PetRecord>({
    key: pet => pet.id,
    keyOf: record => record.petId,
    make: maker(FightBeastVo),
    change: (pet, record) => pet.updateData(record),
  });

  readonly petList = this.pets.list;
  readonly dic = this.pets.dic;

  initpetList(records: readonly PetRecord[] = []): void {
    const owned = new Set(records.map(record => record.petId));
    this.pets.match([...records, ...kinds().flatMap(({ id }) => (owned.has(id) ? [] : { petId: id }))]);
  }

  updateInfo(records: readonly PetRecord[]): void {
    records.forEach(this.pets.add);
  }

  addContractListData(record: PetRecord, _row?: PetRow): void {
    this.pets.add(record);
  }

  /** By kind, or by the row of its present form; a form that no pet has is shown as a pet that isn't owned. */
  findPetVoById(id: number | string): FightBeastVo {
    const wanted = Number(id);
    const known = this.pets.find(wanted) ?? this.petList.find(pet => pet.petId === wanted);
    if (known) return known;
    const pet = new FightBeastVo();
    pet.init({ petId: wanted }, modelData.getPetById(wanted));
    return pet;
  }

  // Lists and counts, of the player or of another one

  battleModify(_pet?: FightBeastVo, _isCount = true, viewed?: Viewed) {
    const list = viewed ? (viewed.teamInfo?.petList ?? []) : this.petList;
    const battlePet = viewed ? viewed.teamInfo?.petId : role().petId;
    return {
      countActivate: list.filter(pet => pet.level > 0).length,
      countBattle: battlePet ? 1 : 0,
      total: list.length,
    };
  }

  /** The pet that fights comes first, then the activated ones, the plain before the rare. */
  beastRank<Pet extends Listed>(list: Pet[], viewed?: Viewed): Pet[] {
    if (viewed)
      for (const pet of list) pet.xmlInfo = modelData.getPetByIdAndLv(pet.petId, pet.evoLevel) ?? pet.xmlInfo;
    const battlePet = viewed ? viewed.teamInfo?.petId : role().petId;
    for (const pet of list) pet.state = pet.xmlInfo.typeId === battlePet ? 2 : pet.level > 0 ? 1 : 0;
    return list.sort(rank);
  }

  /** The pets of these ids, the least star first. */
  getFetterStarByIdList(ids: readonly number[]): FightBeastVo[] {
    return ids.map(id => this.findPetVoById(id)).sort((a, b) => a.intensifyLevel - b.intensifyLevel);
  }

  /** Is a bond activated? */
  whichHaveLog(bond: number): boolean {
    return role().petPartnerIds.includes(bond);
  }

  getMapsList(): PetPartnerRow[] {
    return Object.values(modelData.getAllPetPartners() ?? {});
  }

  getBeastPower(): number {
    return Math.max(0, ...this.petList.map(pet => attrData.getPetPower(pet)));
  }

  /** How many kinds are not activated yet. */
  getPetActivatedNum(): number {
    return this.petList.filter(pet => !pet.level).length;
  }

  getPetEquipDragonBallList(id: number): DragonBallVo[] {
    return getOneEquipDragonBall(this.findPetVoById(id).dragoBallList);
  }

  // Food

  /** All items of a use, also those that the player lacks. */
  getItemsInfo(useEffect: number): Counted[] {
    return modelData.getItemsByUseEffect(useEffect).map(row => {
      const num = packageData.getItemNumByXmlId(row.id);
      return { type: row.type, itemId: row.id, num, xmlInfo: row, status: 0 };
    });
  }

  /** Experience that food is worth. */
  reduceItemAndReturnExp(items: readonly { itemId: number; num: number }[]): number {
    return items.reduce((sum, { itemId, num }) => {
      const worth = Number.parseInt(String(modelData.getItemXmlInfo(itemId)?.usePara), 10) || 0;
      return sum + num * worth;
    }, 0);
  }

  /** What a pet would become with more experience. */
  returnLvAndExpByExp(
    pet: FightBeastVo,
    added: number,
    callback: (after: { exp: number; level: number }) => void,
  ): void {
    callback(fedPet(pet, added));
  }

  // Dots

  /** One for each tab: activation or dragon balls, level, star, evolution, bonds. */
  getRedListByPetVo(pet: FightBeastVo): boolean[] {
    const { xmlInfo } = pet;
    if (!pet.level) return [isHeld(xmlInfo.fragmentId, xmlInfo.needNum), false, false, false, false];
    return [
      this.canWearBall(pet),
      ...[growth.petLevel, growth.petStar, growth.petEvolution].map(way => canGrow(way, pet, player)),
      this.canBond(),
    ];
  }

  mainPetRed(): boolean {
    return this.petList.some(pet => this.getRedListByPetVo(pet).includes(true));
  }

  private canBond(): boolean {
    return this.getMapsList().some(
      ({ id, partner }) =>
        !this.whichHaveLog(id) && this.getFetterStarByIdList(partner).every(({ level }) => level > 0),
    );
  }

  /** Is there an open place that is empty, and a free ball of a type that the pet doesn't wear? */
  private canWearBall({ id: location }: FightBeastVo): boolean {
    return Array.from({ length: ballSockets.positions }, (_, position) => ({ location, position })).some(
      place => ballSockets.isOpen(place) && !ballSockets.worn(place) && offers(ballSockets, place).length > 0,
    );
  }
}

export type { Pets as FightBeastData };

const pets = new Pets();
owner.pet = kind => pets.dic.get(kind);
export default pets;
