import FightType from '~/data/enums/FightType';
import {
  discountAt,
  discountsOf,
  FESTIVAL,
  priceAt,
  SUPPLIES,
  saleAt,
  Tab,
  tabsOf,
  VIP_BOSS,
} from '~/data/events/festival';
import { daysBetween } from '~/data/kit/days';
import modelData from '~/data/modelData';
import type { CrossActivityLimitBuyRow } from '~/data/rows';
import type { GameLogVo, getActivityCrossInfoBack } from '~/net/messages.generated';
import { damageIn, titan } from '../battle';
import { type Handlers, instead } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { DIAMONDS, items } from '../tables/kit';
import { countOf, give, payOne } from '../things';
import { battle } from '../verbs';
import type { World } from '../world';
import { festivalPoints, runOfFestival } from './festivalPoints';
import { laddersIn } from './ladders';
import { noteDone, paidIn } from './ledger';
import { notesOf } from './notes';
import { dayOf, type Period, periodOf } from './schedule';
import { shopsIn } from './shops';
import { salesLog, soldIn } from './stock';
import { claimTask, type EventTask, type TaskSet, tasksOf } from './tasks';
import { buy } from './verbs';

/** The festival: what it sells, its points and its bosses. Beast and puzzle have files of their own. */

const RECORD = 'getActivityCrossInfo';

const rows = <R>(table?: Record<number, R>): R[] => Object.values(table ?? {});

/** The festival while its run has a tab, now or at another time. */
export function festivalWith(tab: number, world: World, me?: Player, at?: number): Period | undefined {
  const period = periodOf(world, FESTIVAL, me, at);
  return period && tabsOf(runOfFestival(period)).includes(tab) ? period : undefined;
}

// Points ------------------------------------------------------------------------------------------------------

export const festivalTasks: TaskSet = {
  period: (world, me) => festivalWith(Tab.GIFTS, world, me),
  rows: () => rows(modelData.data?.CrossActivityPriceTasks) as readonly EventTask[],
  tell: 5,
};

// Goods that change -------------------------------------------------------------------------------------------

/** Their line of the game's logs. */
const BOUGHT = 14_101;
/** The result for goods that are no longer to be had. */
const GONE = -4;
/** So many are on sale at a time. */
const ON_SALE = 4;

/** The hours between two changes as a period of their own. */
function saleOf(world: World, festival: Period): { sale: Period; goods: CrossActivityLimitBuyRow[] } {
  const { since, until, turn } = saleAt(world.seconds());
  const all = rows(modelData.getAllCrossActivityLimitBuy());
  // There are as many sets as changes a day: each day begins one set further
  const days = daysBetween(festival.beginTime, since);
  const first = ON_SALE * ((turn + days) % Math.ceil(all.length / ON_SALE));
  return {
    sale: {
      ...festival,
      name: `${festival.name} sale`,
      beginTime: since,
      endTime: until,
      round: since,
      turn,
    },
    goods: all.slice(first, first + ON_SALE),
  };
}

const stockOf = ({ id, allTimes }: CrossActivityLimitBuyRow) => ({ id, stock: allTimes });

/** Who bought what of the goods on sale: the same purchases that have made their stock smaller. */
export function festivalSales(world: World): GameLogVo[] {
  const festival = festivalWith(Tab.SALE, world);
  if (!festival) return [];
  const { sale, goods } = saleOf(world, festival);
  const things = new Map(goods.map(({ id, itemInfo }) => [id, itemInfo]));
  return salesLog(world, sale, goods.map(stockOf)).map(({ name, time, id }) => ({
    cid: BOUGHT,
    time,
    param: `6|${name}&15|${things.get(id)}`,
  }));
}

// Bosses for who recharges ------------------------------------------------------------------------------------

/** A boss has life for two or three fights of whoever comes for him, and is made for teams of this level. */
const LIFE = 20;
const LEVEL = 50;
const ALL = 1000;

/** The day's bosses are beaten one after the other; what a fight left of one's life stays. */
function bossOf(me: Player, world: World, festival: Period) {
  const notes = notesOf(me, dayOf(world, festival), () => ({ boss: 1, life: -1, most: 0 }));
  const most = notes.most || Math.round(LIFE * me.capacity);
  return { notes, index: notes.boss, most, life: notes.life < 0 ? most : notes.life };
}

// What its pages show -----------------------------------------------------------------------------------------

function told(me: Player, world: World): Partial<getActivityCrossInfoBack> {
  const festival = periodOf(world, FESTIVAL, me);
  if (!festival) return {};
  const { taken } = notesOf(me, festival);
  const { sale, goods } = saleOf(world, festival);
  const { bought } = notesOf(me, sale);
  const sold = new Map(soldIn(world, sale, goods.map(stockOf)).map(({ itemId, num }) => [itemId, num]));
  const boss = bossOf(me, world, festival);
  return {
    ...laddersIn(RECORD, me, world),
    ...shopsIn(RECORD, me, world),
    groupId: runOfFestival(festival),
    taskList: tasksOf(me, festivalTasks, world),
    priceLog: taken.filter(id => modelData.data?.CrossActivityPriceGifts?.[id]).join('|'),
    limitItems: goods.map(({ id }) => ({ id, buyNum: sold.get(id) ?? 0, myBuyNum: bought[id] ?? 0 })),
    bossIndex: boss.index,
    rechargeSum: paidIn(me, festival),
    hp: boss.life,
    hpMax: boss.most,
  };
}

export const festival: Handlers = {
  getActivityCrossInfo: instead((me, _, world) => told(me, world)),

  getActivityCrossTaskReward: (me, { id }, world) => claimTask(me, festivalTasks, id, world),

  /** Its price follows the points. */
  buyActivityCrossPriceGiftReward(me, { id }, world) {
    const period = festivalWith(Tab.GIFTS, world, me) ?? refuse(-3);
    const run = runOfFestival(period);
    const gift = modelData.getCrossActivityPriceGift(run).find(one => one.id === id) ?? refuse();
    const { taken } = notesOf(me, period);
    if (taken.includes(id)) refuse(-1);
    payOne(me, DIAMONDS, priceAt(gift.price, discountAt(discountsOf(run), festivalPoints(me, period))));
    taken.push(id);
    return { itemVoList: give(me, gift.award) };
  },

  /** Goods that have gone are refused like what was never there. */
  buyActivityCrossLimit(me, { id }, world) {
    const period = festivalWith(Tab.SALE, world, me) ?? refuse(-3);
    const { sale, goods } = saleOf(world, period);
    const row = goods.find(one => one.id === id) ?? refuse(GONE);
    const { itemInfo: things, costNum, allTimes: stock, times: limit, vip } = row;
    const good = { id, things, stock, limit, vip, price: items([DIAMONDS, costNum]) };
    return buy(me, world, sale, good, { bought: -1, locked: -2, out: GONE });
  },

  activityCrossBossFight(me, { bossId }, world) {
    const period = festivalWith(Tab.VIP_BOSS, world, me) ?? refuse(-3);
    const { notes, index, most, life } = bossOf(me, world, period);
    const row = modelData.getAllCrossActivityBosss()?.[index];
    if (!row || bossId !== index || !life || paidIn(me, period) < row.needMoney) refuse();
    const record = battle(me, titan(row!.showHero, LEVEL, { life, most }), FightType.ACTIVE_BOSS);
    const damage = Math.min(life, damageIn(record));
    const isBeaten = damage === life;
    Object.assign(notes, { life: life - damage, most });
    if (!isBeaten) return { fightData: record, damage, percent: damage / most };
    noteDone(me, VIP_BOSS);
    // The last one stays where he fell
    if (modelData.getAllCrossActivityBosss()?.[index + 1])
      Object.assign(notes, { boss: index + 1, life: -1, most: 0 });
    const chances = row!.probability.split('|').map(Number);
    const drops = row!.rewardShow.split(',').filter((_, i) => Math.random() * ALL < (chances[i] ?? 0));
    return {
      fightData: { ...record, rewardItemList: give(me, drops.join()) },
      damage,
      percent: damage / most,
    };
  },
};

/** What only the festival uses vanishes with it. */
export function endFestival(world: World): void {
  for (const { userId, own } of world.players())
    if (own.login)
      world.edit(userId, them => {
        for (const id of SUPPLIES) {
          const num = countOf(them, id);
          if (num) payOne(them, id, num);
        }
      });
}
