import gameRoleDataManager from '~/data/gameRoleDataManager';
import { gradeOf, type ItemInfo, imageOf, infoOf, kindOf } from '~/data/itemKinds';
import packageData from '~/data/packageData';
import type RoleVo from '~/data/player/RoleVo';
import { stores } from '~/data/stores';
import Lang from '~/words/Lang';

export { gradeOf, imageOf };

/** A reward or cost read from a table's text. */
export interface Reward {
  type: number;
  itemId: number;
  num: number;
  xmlInfo?: ItemInfo;
  status: number;
  intensifyLevel: number;
  reincarnateLevel: number;
  generalXmlId: number;
  secondaryAttr1: number;
}

function read(entry: string): Reward {
  const fields = entry.split('_').map(Number);
  const [type, itemId, num] = fields.length === 2 ? [undefined, fields[0], fields[1]] : fields;
  const id = itemId ?? Number.NaN;
  const extra = fields.length === 4 ? fields[3]! : 0;
  return {
    // Not the row's own `type`: that of shoes, say, tells where they are worn
    type: type ?? kindOf(id) ?? 0,
    itemId: id,
    num: num ?? Number.NaN,
    xmlInfo: infoOf(id, type),
    status: 0,
    intensifyLevel: extra % 10,
    reincarnateLevel: Math.trunc(extra / 10),
    generalXmlId: id,
    secondaryAttr1: extra,
  };
}

/** Reward records of "id_count", "kind_id_count" and "kind_id_count_extra" texts; empty ones are skipped. */
export const getTableAwardList = (entries: readonly string[]): Reward[] => entries.filter(Boolean).map(read);
export { getTableAwardList as newGetTableAwardList };

/** Whether everything of a list is held in the needed number. */
export function getItemEnoughByArray(list: readonly Reward[]): boolean {
  return list.every(({ xmlInfo, itemId, num }) => xmlInfo && packageData.checkItemEnough(itemId, num));
}

/** The row of an id, or with the flag its kind. */
export function getItemInfoByXmlId(id: number | string): ItemInfo | undefined;
export function getItemInfoByXmlId(id: number | string, kindOnly: true): number | undefined;
export function getItemInfoByXmlId(id: number | string, kindOnly?: boolean): ItemInfo | number | undefined {
  return kindOnly ? kindOf(Number(id)) : infoOf(Number(id));
}

/** What a shop can charge in: how much is held, its item, and what is said when it is short. */
interface Currency {
  field?: keyof RoleVo;
  itemId?: number;
  short: string;
}

const currencies: Record<number, Currency> = {
  1: { field: 'gold', itemId: 10002, short: Lang[100324] },
  2: { field: 'honor', itemId: 10006, short: Lang[100325] },
  3: { field: 'corpsContribution', itemId: 10015, short: Lang[100326] },
  4: { field: 'btPoint', itemId: 10010, short: Lang[100327] },
  5: { field: 'feats', itemId: 10005, short: Lang[100328] },
  6: { field: 'devil', itemId: 10009, short: Lang[100329] },
  8: { field: 'emperorPoint', itemId: 10011, short: Lang[100330] },
  11: { field: 'secretAreaScore', itemId: 10019, short: Lang[100331] },
  25: { field: 'gloryScore', itemId: 10024, short: Lang[100332] },
  31: { field: 'scoreArenaCoins', itemId: 10020, short: Lang[100333] },
  51: { field: 'luckCoins', short: Lang[100334] },
  63: { itemId: 20266, short: Lang[105350] },
};

export function getMoneyNumByType(type: number): number {
  const currency = currencies[type];
  if (!currency) return 0;
  const { field, itemId } = currency;
  return Math.trunc(
    Number(field ? gameRoleDataManager.roleVo[field] : packageData.getItemNumByXmlId(itemId!)) || 0,
  );
}
export const getItemXmlIdByType = (type: number): number | '' => currencies[type]?.itemId ?? '';
export const notStringByType = (type: number): string => currencies[type]?.short ?? '';

/** Notes what was bought in the legion's shop; balances follow the server's word. */
export function reduceMoneyByType(type: number, _amount: number, orderId?: number): void {
  if (type === 3 && orderId !== undefined) stores.legionData?.upDataShopItemListById?.(orderId);
}
