import modelData from '~/data/modelData';
import type { ItemRow } from '~/data/rows';
import type { AbstractItemVo } from '~/net/messages.generated';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse, UNKNOWN } from '../refusal';
import { give, giveOne, payOne } from '../things';

const MOST_AT_ONCE = 50;
const OPEN = 1;
const JOIN = 5;
const OPEN_ONE = 91;
const CHOOSE = 102;

/** What a chest named "hero_5" may hold: the table, and the column that the number stands for. */
const pools = {
  hero: ['Generals', 'star'],
  equip: ['Equipments', 'star'],
  rune: ['Runes', 'star'],
  gem: ['Gems', 'level'],
} as const;

/** Gives things out of a pool, each drawn by itself. */
function draw(me: Player, pool: keyof typeof pools, grade: number, num: number): AbstractItemVo[] {
  const [table, column] = pools[pool];
  const all: { id: number; star: number; level?: number }[] = Object.values(modelData.data?.[table] ?? {});
  const rows = all.filter(row => row[column] === grade && (pool !== 'hero' || row.id < 1000));
  if (!rows.length) refuse(UNKNOWN);
  return Array.from({ length: num }, () => giveOne(me, rows[Math.floor(Math.random() * rows.length)].id, 1));
}

/** What so many of an item turn into. */
function use(me: Player, { id, useEffect, usePara, star }: ItemRow, num: number): AbstractItemVo[] {
  if (useEffect === CHOOSE) {
    // A negative number names the place of the chosen thing, counted from 1
    const choice = usePara.split(',')[-num - 1] ?? refuse();
    payOne(me, id, 1);
    return give(me, choice);
  }
  if (num < 1) refuse();
  payOne(me, id, num);
  if (useEffect === JOIN) {
    const heroes = num / Number(usePara);
    if (!Number.isInteger(heroes) || heroes > MOST_AT_ONCE) refuse();
    return draw(me, 'hero', star, heroes);
  }
  if (num > (useEffect === OPEN_ONE ? 1 : MOST_AT_ONCE)) refuse();
  const [, pool, grade] = /^([a-z]+)_(\d+)$/.exec(usePara) ?? [];
  if (pool) return draw(me, pool as keyof typeof pools, Number(grade), num);
  // Plain numbers are turns and points of modes
  if (!usePara.includes('_') || (useEffect !== OPEN && useEffect !== OPEN_ONE)) refuse(UNKNOWN);
  return give(me, usePara, num);
}

/** Using and throwing away what lies in the bag. */
export const bag: Handlers = {
  useItemSend(me, { itemId, num }, world) {
    const row = modelData.getItemXmlInfo(itemId) ?? refuse();
    const { gainTime } = me.backpackList.find(item => item.itemId === itemId) ?? refuse();
    const { needPlayerLevel = 0, needVipLv = 0, validity } = row;
    if (me.level < needPlayerLevel || me.vipLv < needVipLv) refuse();
    if (validity && gainTime + validity <= world.seconds()) refuse();
    return { itemVoList: use(me, row, num) };
  },

  discardItem(me, { itemId, num }) {
    if (num < 1 || !me.backpackList.some(item => item.itemId === itemId)) refuse();
    payOne(me, itemId, num);
    return undefined;
  },
};
