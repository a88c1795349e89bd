import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import ItemXmlId from '~/data/ItemXmlId';
import { momentOf } from '~/data/kit/days';
import summonVo from '~/data/player/SummonVo';
import type { ItemRow } from '~/data/rows';
import { write } from '~/data/stores';
import wildBossData from '~/data/stores/WildBossData';
import timeUtil from '~/data/timeUtil';
import type ItemVo from '~/data/vo/ItemVo';
import Lang from '~/words/Lang';

// What using a thing of the bag asks for, and what it gives besides things.

/** Uses of items that the bag tells apart. */
const JOINED = 5;
const ONE_AT_A_TIME = 91;
const CHOICE = 102;
const MOST_AT_ONCE = 50;

export const isJoined = ({ useEffect }: ItemRow): boolean => useEffect === JOINED;
export const isChoice = ({ useEffect }: ItemRow): boolean => useEffect === CHOICE;

/** Something new comes out of it: it has a red dot. */
export const isToOpen = ({ num, xmlInfo }: ItemVo): boolean =>
  num > 0 &&
  xmlInfo.useFlag === 1 &&
  !isJoined(xmlInfo) &&
  gameRoleDataManager.roleVo.level >= (xmlInfo.needPlayerLevel ?? 0);

/** How many are used with one press, of one or of all; 0 where they don't make a whole set. */
export function amountOf({ num, xmlInfo }: Pick<ItemVo, 'num' | 'xmlInfo'>, all: boolean): number {
  if (isJoined(xmlInfo)) {
    const set = Number.parseInt(xmlInfo.usePara, 10);
    return set * Math.min(Math.floor(num / set), all ? MOST_AT_ONCE : 1);
  }
  return all && xmlInfo.useEffect !== ONE_AT_A_TIME ? Math.min(num, MOST_AT_ONCE) : 1;
}

/** When a thing goes off; 0 for never. */
export const endOf = ({ gainTime, xmlInfo }: ItemVo): number =>
  xmlInfo.validity ? gainTime + xmlInfo.validity : 0;

/** What speaks against using so many now. */
export function objection(item: ItemVo, amount: number): string | undefined {
  const { level, vipLv } = gameRoleDataManager.roleVo;
  const { needVipLv = 0, usableTime } = item.xmlInfo;
  const now = timeUtil.getCurTime();
  if (item.xmlId === ItemXmlId.SHILIAN && level < ItemXmlId.MOJUN) return Lang[100704];
  if (!amount) return Lang[100705];
  if (endOf(item)) {
    if (vipLv < needVipLv && !config.isCloseCharge) return Lang[100706];
    if (endOf(item) < Math.floor(now)) return Lang[100707];
  }
  return usableTime && momentOf(usableTime) > now ? Lang[102278] : undefined;
}

/** Turns and points are no things: what is told of so many, and the count that others show. */
const counted: { readonly [id: number]: ((num: number) => string) | undefined } = {
  [ItemXmlId.SHILIAN](num) {
    const { revoltData } = summonVo;
    if (revoltData) revoltData.revoltTimes += num;
    return `${Lang[100708]}${num}]`;
  },
  [ItemXmlId.XUYUAN]: num => `${Lang[100709]}${num}]`,
  [ItemXmlId.VIPEXP]: num => Lang[100710] + num,
  [ItemXmlId.ARENA](num) {
    write(summonVo, { arenaRemainDareTimes: summonVo.arenaRemainDareTimes + num });
    return Lang[103100] + num;
  },
  [ItemXmlId.WILDBOSS](num) {
    const { wildbosslist } = wildBossData;
    wildbosslist.times = (wildbosslist.times ?? 0) + num;
    return Lang[104362] + num;
  },
  [ItemXmlId.HEROKINGITEM]: () => Lang[105017],
};

/** Counts what so many of an item gave, and answers what is told of it. */
export const gained = ({ id, usePara }: ItemRow, amount: number): string | undefined =>
  counted[id]?.(Number.parseInt(usePara, 10) * amount);

/** What is told when the server refuses. */
export const refusals = (row: ItemRow) => ({
  [-6000]: Lang[100712],
  [-1000]: isJoined(row) ? Lang[100705] : Lang[100713],
  [-1002]: Lang[100714],
  [-2000]: Lang[100715],
  [-1]: Lang[105090],
  [-2]: Lang[105090],
  [-3]: Lang[105019],
  [-4]: Lang[105214],
  2: Lang[105018],
});
