/*
 * Lets players use, convert and throw away what lies in the bag. Using an item first checks the
 * player's level, VIP level and the item's validity, then `use` takes the item away and picks one
 * of four results by its row: a chosen reward, heroes for pieces, a change to some counter, or
 * things from a chest. Chests whose parameter names a pool go through `draw`; the others give the
 * parameter itself. Refusals end a command at once, so the order of the checks decides which code
 * the player gets.
 */
import { isThere } from '~/data/draws';
import ItemXmlId from '~/data/ItemXmlId';
import modelData from '~/data/modelData';
import type { ItemRow } from '~/data/rows';
import type { AbstractItemVo } from '~/net/messages.generated';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse, UNKNOWN } from '../refusal';
import { rowNamed } from '../rows';
import { anyOf } from '../shared/odds';
import { countRun, runsToday, spendTurns } from '../shared/runs';
import { tables } from '../tables';
import { give, giveOne, payOne } from '../things';
import { useCharms } from '../tournaments/heroKing';
import { revoltTurns, wildBossTurns } from '../turns';
import { raiseVip } from '../vip';
import type { World } from '../world';
import { wishesOf } from './wishing';

const MOST_AT_ONCE = 50;
const OPEN = 1;
const JOIN = 5;
const OPEN_ONE = 91;
const CHOOSE = 102;
/** Emblem fragments, and the supplies that they become. */
const FRAGMENT = 200;
const SUPPLIES = 20_116;

/** Why something can't be used. */
const TOO_MANY_TODAY = -1002;
const LEVEL = -2000;
const NOT_TO_USE = -6000;

/** Things that are no things themselves: turns, points, a charm. */
const counts: { readonly [id: number]: (me: Player, num: number, now: number, world: World) => void } = {
  [ItemXmlId.XUYUAN](me, num, now) {
    wishesOf(me, now).levyNum += num;
    turns('wish')(me, num);
  },
  // A negative spend puts turns back, so three items worth one turn each call `spendTurns` with
  // -3.
  [ItemXmlId.SHILIAN]: (me, num, now) => spendTurns(me, revoltTurns(), now, -num),
  [ItemXmlId.WILDBOSS]: (me, num, now) => spendTurns(me, wildBossTurns(), now, -num),
  [ItemXmlId.ARENA](me, num) {
    me.playerLog!.arenaRemainDareTimes += num;
  },
  [ItemXmlId.VIPEXP]: raiseVip,
  [ItemXmlId.HEROKINGITEM]: (me, num, _, world) => useCharms(me, num, world),
};

/**
 * Makes an adder for one mode; the sum stands under the mode's name in `own.gained` and starts
 * from 0.
 */
function turns(mode: string) {
  return (me: Player, num: number): void => {
    me.own.gained[mode] = (me.own.gained[mode] ?? 0) + num;
  };
}

/** Neither a rare one nor a changed form. */
const isPlain = ({ id, srcId, rarity }: { id: number; srcId: number; rarity?: number }) =>
  srcId === id && !rarity;

/**
 * The grade is a star for most pools and a level for gems, always the number after the underscore.
 */
type Pool = (grade: number) => { id: number }[];
const hero = (star: number) =>
  Object.values(tables.Generals).filter(row => row.star === star && row.id < 1000);
const equip = (star: number) => Object.values(tables.Equipments).filter(row => row.star === star);

/** What a chest named "hero_5" may hold. */
export const pools: { readonly [name: string]: Pool | undefined } = {
  hero,
  equip,
  rune: star => Object.values(tables.Runes).filter(row => row.star === star),
  gem: level => Object.values(tables.Gems).filter(row => row.level === level),
  weapon: star => Object.values(tables.MagicWeapons).filter(row => row.star === star),
  ball: star => Object.values(tables.DragonBalls).filter(row => row.star === star),
  deed: star => Object.values(tables.Deeds).filter(row => row.star === star),
  // They stand for what was used up
  fellow: star => hero(star).filter(isPlain),
  piece: star => equip(star).filter(isPlain),
};

/** Gives things out of a pool, each drawn by itself. Heroes who are still on their way aren't in it. */
function draw(me: Player, pool: string, grade: number, num: number, world: World): AbstractItemVo[] {
  // An unknown pool name and a grade without rows both end as an empty list, which is refused
  // below; so `anyOf` has something to pick from.
  const rows = pools[pool]?.(grade).filter(({ id }) => isThere(id, world.day(me))) ?? [];
  if (!rows.length) refuse(UNKNOWN);
  return Array.from({ length: num }, () => giveOne(me, anyOf(rows)!.id, 1));
}

/** What so many of an item turn into. */
function use(
  me: Player,
  { id, useEffect, usePara, star }: ItemRow,
  num: number,
  world: World,
): AbstractItemVo[] {
  // This must come before the check for `num < 1`, since a choice arrives as a negative number: -2
  // gives index 1, the second part. Zero or a positive number gives a negative index, finds
  // nothing and is refused.
  if (useEffect === CHOOSE) {
    // A negative number names the place of the chosen thing, counted from 1
    const choice = usePara.split(',')[-num - 1] ?? refuse();
    payOne(me, id, 1);
    return give(me, choice);
  }
  if (num < 1) refuse();
  payOne(me, id, num);
  if (useEffect === JOIN) {
    // `usePara` is the number of pieces for one hero: 60 pieces at 30 each make 2 heroes, while 50
    // are refused as no whole number. The cap counts heroes, not pieces, which is why this stands
    // before the general cap.
    const heroes = num / Number(usePara);
    if (!Number.isInteger(heroes) || heroes > MOST_AT_ONCE) refuse();
    return draw(me, 'hero', star, heroes, world);
  }
  if (num > (useEffect === OPEN_ONE ? 1 : MOST_AT_ONCE)) refuse();
  if (useEffect === OPEN_ONE) {
    if (runsToday(me, `item ${id}`)) refuse(TOO_MANY_TODAY);
    countRun(me, `item ${id}`);
  }
  // Looked up by item id before the parameter is read as a chest. Three items with a parameter of
  // "2" add 6, and the list is empty because nothing goes into the bag.
  const count = counts[id];
  if (count) {
    count(me, num * Number(usePara), world.seconds(), world);
    return [];
  }
  // "hero_5" gives the pool `hero` and grade 5; a parameter of another form leaves `pool`
  // undefined and is given as it stands.
  const [, pool, grade] = /^([a-z]+)_(\d+)$/.exec(usePara) ?? [];
  if (pool) return draw(me, pool, Number(grade), num, world);
  if (useEffect !== OPEN && useEffect !== OPEN_ONE) refuse(NOT_TO_USE);
  return give(me, usePara, num);
}

/** Using and throwing away what lies in the bag. */
export const bag: Handlers = {
  useItemSend(me, { itemId, num }, world) {
    const row = rowNamed('Items', itemId);
    const { gainTime } = me.backpackList.find(item => item.itemId === itemId) ?? refuse();
    const { needPlayerLevel = 0, needVipLv = 0, validity } = row;
    if (me.level < needPlayerLevel) refuse(LEVEL);
    if (me.vipLv < needVipLv) refuse();
    // An item gained at 1000 with a validity of 600 is refused from 1600 on; without a validity it
    // doesn't expire.
    if (validity && gainTime + validity <= world.seconds()) refuse();
    return { itemVoList: use(me, row, num, world) };
  },

  /** All emblem fragments become supplies for the troops. */
  useEmblemFragments(me) {
    // Gathered in full before anything is paid, so the loop that pays runs over this list and not
    // over the backpack.
    const used = me.backpackList.flatMap(({ itemId, num }) => {
      const row = modelData.getItemXmlInfo(itemId);
      return row?.useEffect === FRAGMENT ? { itemId, num, worth: Number(row.usePara) } : [];
    });
    if (!used.length) refuse();
    for (const { itemId, num } of used) payOne(me, itemId, num);
    // Each stack counts by its own worth: 3 fragments of 10 and 2 of 50 make 130 supplies.
    const supplies = used.reduce((sum, { num, worth }) => sum + num * worth, 0);
    return {
      useItemList: used.map(({ itemId, num }) => ({ itemId, num })),
      itemVoList: [giveOne(me, SUPPLIES, supplies)],
    };
  },

  discardItem(me, { itemId, num }) {
    if (num < 1 || !rowNamed('Items', itemId).discard) refuse();
    payOne(me, itemId, num);
    return undefined;
  },
};
