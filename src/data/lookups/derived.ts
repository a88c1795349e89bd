import type {
  CityRankRow,
  MagicWeaponEnhanceRow,
  MatrixStoneRow,
  ShopRow,
  StrongerRow,
  TaskRow,
} from '../rows';
import { byKey } from './makers';
import { LEGION_SHOP } from './shops';
import { convertObject, type Key, store } from './store';

/** Opens the legion and its shop. */
const LEGION = 6;

const add = (total: number, value: number | string | undefined) => total + (Number(value) || 0);
const occupation = byKey('Occupations');
const boxReward = byKey('HelpBoxRewards');
const corpsLog = byKey('CorpsLogs');

/** Rows that take a little thought. */
export const derived = {
  /** 0 or less reads the first row. */
  getOccupationXmlInfoById: (id: number) => occupation(id > 0 ? id : 1),
  gethelpBoxReward: () => boxReward(1),
  getCorpsLogsById: (id: Key) => corpsLog(id)?.text,
  getGeneralShieldsById: (level: Key = 0) => store.table('GeneralShields')?.[level],
  getCitysById: (id: Key, cross = false) =>
    convertObject(store.table(cross ? 'CrossCorpsBattleCitys' : 'Citys'), id),
  getCitysByGroup: (cross = false) => [...store.rows(cross ? 'CrossCorpsBattleCitys' : 'Citys')],

  /** A task, or a game function in the shape of one. */
  getTasksById(id: Key): TaskRow | undefined {
    const task = store.table('Tasks')?.[id];
    if (task) return task;
    const row = convertObject(store.table('FunctionOpens'), id);
    return (
      row && (Object.assign(row, { type: 3, activityValue: 0, order: row.finishNum }) as unknown as TaskRow)
    );
  },

  /** The row that names a chapter: its last stage. */
  getCityName: (chapter: number) => store.table('InstanceCitys')?.[400100 + 5 * chapter],

  getAllFunctionOpenByShow: () =>
    store
      .rows('FunctionOpens')
      .filter(row => row.show === 1)
      .sort((a, b) => a.finishNum - b.finishNum),

  getAllByDifficult: (difficulty: Key) =>
    [...store.matching('HistoryDungeons', ['difficulty'], [difficulty])].sort((a, b) => b.id - a.id),

  /** The first advice of each category. */
  getStrongersByType(type: number): StrongerRow[] {
    const groups = new Map<string, StrongerRow>();
    for (const row of store.rows('Strongers')) {
      if (row.type === type && !groups.has(row.group)) groups.set(row.group, row);
    }
    return [...groups.values()];
  },

  /** Rows stand in order of their type: the first greater one ends the search. */
  getCityRanksByType(type: number, cross = false): CityRankRow[] {
    const rows = store.rows(cross ? 'CrossCorpsBattleCityRanks' : 'CityRanks');
    const end = rows.findIndex(row => row.type > type);
    return rows.slice(0, end < 0 ? undefined : end).filter(row => Number(row.type) === Number(type));
  },

  getAllShopItemsByType,

  /** The function that opens a shop: its first good names it. */
  shopFunction: (type: number) =>
    type === LEGION_SHOP ? LEGION : getAllShopItemsByType(type, true)?.functionID,

  /** Big boxes stand among the other rows: one of them, all others, or the others of an id. */
  getActivityElevenInfoById(id: Key, bigBox = false, all = false) {
    const rows = store.rows('ActivityElevens');
    const same = (row: { id: number }) => row.id === Number(id);
    if (bigBox) return rows.find(row => row.isBigBox === 1 && same(row));
    return rows.filter(row => row.isBigBox !== 1 && (all || same(row)));
  },

  /** Titles of the stones in order of appearance, with the stones of each in `dic`. */
  getMatrixStoneSep(): string[] & { dic: Record<string, MatrixStoneRow[]> } {
    const dic: Record<string, MatrixStoneRow[]> = {};
    for (const row of store.rows('MatrixStones')) {
      dic[row.title] ??= [];
      dic[row.title].push(row);
    }
    return Object.assign(Object.keys(dic), { dic });
  },

  getMaxPlayerLevel: () => store.rows('PlayerLevels').length,
  /** The table starts at level 0. */
  getLastEmblemLevel: () => store.rows('EmblemLevels').length - 1,
  getEliteDungeonsNumber: () => store.rows('EliteDungeons').length,
  getTitlesLong: () => store.rows('Titles').reduce((top, row) => Math.max(top, row.id), 0),

  /** Maps of a group: its id followed by 01, 02 … up to the first gap. */
  getOnhookMapCountByMapId(mapId: Key): number {
    const maps = store.table('OnhookMaps');
    let count = 0;
    while (count < 49 && maps?.[`${mapId}${String(count + 1).padStart(2, '0')}`]) count++;
    return count;
  },

  getTalentCountByStar: (star: Key) =>
    store.matching('TalentLevels', ['star'], [star]).filter(row => row.level !== 0).length,

  /** Experience that raising a hero to a level has taken. */
  getGeneralExpCost: (star: Key, level: number) =>
    store
      .matching('GeneralLevels', ['star'], [star])
      .reduce((total, row) => (row.level < level ? add(total, row.levelUpExp) : total), 0),

  /** Coins that raising a skill to a level has taken. */
  getGeneralLvCost: (level: number) =>
    store
      .rows('PlayerLevels')
      .reduce((total, row) => (row.roleLevel < level ? add(total, row.skillExpend.split('_')[2]) : total), 0),

  /** In percent, as text; `item` is the agent that is added. */
  getStoneSuccessRate(level: Key, item?: { xmlInfo: { usePara: Key } }): string {
    const change = store
      .matching('MatrixStones', ['level'], [level])
      .reduce((sum, row) => add(sum, row.change), 0);
    const rate = (change + 100 * (Number(item?.xmlInfo.usePara) || 0)) / 100;
    return Math.min(100, rate).toFixed(2);
  },

  /** The last row of a tier, 0 when it has none. */
  getMaxPointByType: (type: Key, _ignored?: unknown) =>
    store.matching('MagicTrains', ['type'], [type]).at(-1) ?? (0 as const),

  getTitleGiftsByTitleId: (title: Key) => store.matching('TitleGifts', ['titleId'], [title]).at(-1) ?? [],

  getMagicWeaByStarAndLevel,
};

function getAllShopItemsByType(type?: number, firstOnly?: false): ShopRow[];
function getAllShopItemsByType(type: number | undefined, firstOnly: true): ShopRow | null;
function getAllShopItemsByType(type?: number, firstOnly = false): ShopRow[] | ShopRow | null {
  const rows = store.rows('Shops').filter(row => !type || row.shopType === type);
  return firstOnly ? (rows[0] ?? null) : rows;
}

/** One level of a star's magic weapons; without a level all of them. */
function getMagicWeaByStarAndLevel(star: Key, level: Key): MagicWeaponEnhanceRow | null;
function getMagicWeaByStarAndLevel(star: Key): MagicWeaponEnhanceRow[] | null;
function getMagicWeaByStarAndLevel(star: Key, level?: Key) {
  const rows = store.matching('MagicWeaponEnhances', ['star'], [star]);
  if (level !== undefined) return rows.find(row => row.level === Number(level)) ?? null;
  return rows.length ? [...rows] : null;
}
