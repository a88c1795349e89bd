import Lang, { type TextId } from '~/words/Lang';
import { copies, isFree, pieces } from '../bag/pieces';
import { maker } from '../kit/maker';
import { down, order } from '../kit/order';
import { Store } from '../kit/store';
import modelData from '../modelData';
import packageData from '../packageData';
import type { ItemRow, MatrixMasterRow, MatrixStoneRow } from '../rows';
import LawMasterVo from '../vo/LawMasterVo';
import type { MatrixStoneRecord } from '../vo/records';

const SLOTS = 9;
/** Titles of stones, in the order of the panels; at most two of each are set. */
export const TITLES: readonly TextId[] = [100023, 100024, 100025, 100026, 100020, 100021, 100093, 100019];
const MOST_OF_TITLE = 2;
const TOP_LEVEL = 11;
/** Four stones make one of the next level. */
const COMPOSED = 4;
/** The agents that help melting. */
const AGENTS = [20156, 20157, 20158, 20159];

const status = down((stone: LawMasterVo) => stone.status);
const level = down((stone: LawMasterVo) => stone.xmlInfo.level);
const star = down((stone: LawMasterVo) => stone.xmlInfo.star);
const byLevel = order(status, level, star);
const byStar = order(status, star);

const isMelted = (stone: LawMasterVo) => stone.secondaryAttr1 > 0;
/** May four of them make the next level? */
const isMaterial = (stone: LawMasterVo) =>
  isFree(stone) && !isMelted(stone) && stone.xmlInfo.level !== TOP_LEVEL;

/** The matrix stones, and the nine slots in which some are set. */
class MatrixStones {
  private readonly stones = new Store<LawMasterVo, MatrixStoneRecord>({
    key: stone => stone.id,
    keyOf: record => record.id ?? 0,
    make: maker(LawMasterVo),
    change: (stone, record) => stone.updataVo(record),
  });

  readonly matrixStoneList = this.stones.list;
  /** Stone ids by slot, 0 for an empty one. */
  equipMatrixStone: number[] = Array(SLOTS).fill(0);

  initMatrixStoneList(records: readonly MatrixStoneRecord[] = []): void {
    this.stones.match(records);
  }

  initEquipMatrixStone(ids: readonly number[]): void {
    this.equipMatrixStone = ids.length ? [...ids] : Array(SLOTS).fill(0);
  }

  /** Sets a stone, which leaves its place before, or with 0 empties the slot. */
  setStone(slot: number, id: number): void {
    this.equipMatrixStone = this.equipMatrixStone.map((set, at) => (at === slot ? id : set === id ? 0 : set));
  }

  addStoneList(record?: MatrixStoneRecord): void {
    if (record) this.stones.add(record);
  }

  sysUpdataVo(records?: readonly MatrixStoneRecord[]): void {
    for (const record of records ?? []) this.addStoneList(record);
  }

  removeStoneVoById = this.stones.remove;
  findStoneVoById = this.stones.find;

  findStoneVoByXmlId(xmlId: number): LawMasterVo | undefined {
    return this.stones.list.find(stone => stone.xmlId === xmlId);
  }

  // Lists, piece by piece

  getStoneList(freeOnly = false): LawMasterVo[] {
    return pieces(this.stones.list.filter(stone => !freeOnly || isFree(stone)).sort(byLevel));
  }

  /** What can be melted, alone or with a partner; or what has been melted and is free. */
  getStoneSmeltList(partner?: LawMasterVo | 0, meltedOnly = false): LawMasterVo[] | undefined {
    const free = this.stones.list.filter(isFree);
    if (meltedOnly) return free.filter(isMelted).sort(byStar);
    if (partner === undefined) return undefined;
    const fitting = free.filter(
      stone =>
        !isMelted(stone) &&
        (!partner || (stone.xmlInfo.level === partner.xmlInfo.level && (stone !== partner || stone.num > 1))),
    );
    return pieces(fitting).sort(byStar);
  }

  /** The stones that may go into a slot. */
  replaceableStoneList(slot: number, freeOnly = false): LawMasterVo[] {
    const titles = this.getCanEquipStoneTitle(this.setIn(slot));
    const fitting = this.stones.list.filter(
      stone => titles.includes(stone.xmlInfo.title) && (!freeOnly || isFree(stone)),
    );
    return pieces(fitting.sort(byStar));
  }

  /** One piece of the stack in hand is left out. */
  getNeedStoneList(state?: number, unmeltedOnly = false, ofLevel = 0, inHand = 0): LawMasterVo[] {
    const fitting = this.stones.list.filter(
      stone =>
        (state === undefined || stone.status === state) &&
        (!unmeltedOnly || !isMelted(stone)) &&
        (!ofLevel || stone.xmlInfo.level === ofLevel),
    );
    return fitting.flatMap(stone => copies(stone, stone.num - (stone.id === inHand ? 1 : 0)));
  }

  // Counts and limits

  /** How many stones of a kind can be used to make the next level. */
  getNumByStatusAndxmlId(xmlId: number): number {
    const material = this.stones.list.filter(stone => stone.xmlId === xmlId && isMaterial(stone));
    return material.reduce((sum, { num }) => sum + num, 0);
  }

  private setIn(slot: number): LawMasterVo | undefined {
    return this.findStoneVoById(this.equipMatrixStone[slot] ?? 0);
  }

  /** The titles that may still be set. A stone can always make room for another of its own title. */
  getCanEquipStoneTitle(replaced?: LawMasterVo): string[] {
    const set = this.equipMatrixStone.map((_, slot) => this.setIn(slot)?.xmlInfo.title);
    return TITLES.map(id => Lang[id] as string).filter(
      title =>
        title === replaced?.xmlInfo.title || set.filter(other => other === title).length < MOST_OF_TITLE,
    );
  }

  /** The bonus of the lowest stone, 0 while a slot is empty. For another player's slots, pass their stones. */
  getStoneLimitLevel(
    stones: readonly (LawMasterVo | 0 | undefined)[] = this.equipMatrixStone.map((_, slot) =>
      this.setIn(slot),
    ),
  ): MatrixMasterRow | 0 | undefined {
    const levels = stones.map(stone => (stone ? stone.xmlInfo.level : 0));
    if (levels.includes(0)) return 0;
    return levels.length ? modelData.getMatrixMastersById(Math.min(...levels)) : undefined;
  }

  /** How surely stones of a level melt, in percent. */
  getStoneLevelPercent(level: number): number {
    return Math.min(100, Number(modelData.getStoneSuccessRate(level)));
  }

  /** The agents of the bag; one that the player lacks stands there with a count of 0. */
  getNeedCard(): { xmlId: number; xmlInfo: ItemRow | undefined; num: number }[] {
    return AGENTS.map(id => packageData.findItemVoByXmlId(id) ?? this.getOneInfo(id));
  }

  getOneInfo(xmlId: number) {
    return { xmlId, xmlInfo: modelData.getItemXmlInfo(xmlId), num: 0 };
  }

  // Dots

  compoundRedOne(xmlId: number): boolean {
    return this.getNumByStatusAndxmlId(xmlId) >= COMPOSED;
  }

  /** For rows of one title, or for the title itself. */
  compoundRedOneType(group: readonly MatrixStoneRow[] | string, _byTitle = false): boolean {
    const rows = typeof group === 'string' ? (modelData.getMatrixStoneSep().dic[group] ?? []) : group;
    return rows.some(row => this.compoundRedOne(row.id));
  }

  compoundRedAll(): boolean {
    return this.stones.list.some(stone => this.compoundRedOne(stone.xmlId));
  }

  /** Is there a better stone for a slot, or is the candidate one? */
  isHaveBatterStone(id?: number, candidate?: LawMasterVo): boolean {
    const set = this.findStoneVoById(id ?? 0);
    const titles = this.getCanEquipStoneTitle();
    const isBetter = (stone: LawMasterVo) =>
      isFree(stone) &&
      titles.includes(stone.xmlInfo.title) &&
      (!set || stone.xmlInfo.star > set.xmlInfo.star);
    return candidate ? isBetter(candidate) : this.stones.list.some(isBetter);
  }

  getAllStoneRed(): boolean {
    return this.compoundRedAll() || this.equipMatrixStone.some(id => this.isHaveBatterStone(id));
  }
}

export type { MatrixStones as LawMasterData };
export default new MatrixStones();
