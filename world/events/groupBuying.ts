import modelData from '~/data/modelData';
import type { ActivityGrouponRow } from '~/data/rows';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { moments } from '../shared/moments';
import type { World } from '../world';
import { notesOf, sharedOf } from './notes';
import { type Period, periodOf, runningPeriod } from './schedule';
import { buy, claim, type Waiting, waitingIn } from './verbs';

/** Offers with boxes that open as more players buy them. */

const GROUP_BUYING = 23;
/** The others alone open the last box after this share of the time. */
const PACE = 0.75;
const FEW_BUYERS = -2;

const offers = (): ActivityGrouponRow[] => Object.values(modelData.getAllActivityGroupons() ?? {});
export const boxesOf = (offer: number) =>
  Object.values(modelData.getAllActivityGrouponBoxs() ?? {}).filter(({ grouponId }) => grouponId === offer);

const joinedIn = (world: World, period: Period): Record<number, number> =>
  sharedOf(world, period, 'joined', () => ({ by: {} as Record<number, number> })).by;

/** How many have bought an offer: the others do so one after the other, whoever is there. */
function buyersOf(world: World, period: Period, offer: number): number {
  const { beginTime, endTime, round } = period;
  const most = Math.max(...boxesOf(offer).map(({ needTimes }) => needTimes));
  const every = (PACE * (endTime - beginTime)) / most;
  const others = moments(`offer ${round} ${offer}`, every, beginTime, Math.min(world.seconds(), endTime));
  return others.length + (joinedIn(world, period)[offer] ?? 0);
}

/** Lets more players buy an offer, until there are so many; answers how many there are. */
export function gather(world: World, period: Period, offer: number, buyers: number): number {
  const joined = joinedIn(world, period);
  joined[offer] = (joined[offer] ?? 0) + Math.max(0, buyers - buyersOf(world, period, offer));
  return buyersOf(world, period, offer);
}

const myTimes = (me: Player, period: Period, offer: number): number => notesOf(me, period).bought[offer] ?? 0;

/** The boxes of what a player has bought: by its end the others have opened them all. */
export const unclaimedRebates = (me: Player, period: Period): Waiting[] =>
  waitingIn(
    me,
    period,
    offers()
      .filter(({ id }) => myTimes(me, period, id) > 0)
      .flatMap(({ id }) => boxesOf(id))
      .map(({ id, itemInfo }) => ({ id, rewards: itemInfo })),
  );

export const groupBuying: Handlers = {
  getActivityGrouponInfo(me, _, world) {
    const period = periodOf(world, GROUP_BUYING, me) ?? refuse(-3);
    return {
      boxLog: notesOf(me, period).taken.join('|'),
      grouponList: offers().map(({ id }) => ({
        id,
        myBuyTimes: myTimes(me, period, id),
        AllBuyTimes: buyersOf(world, period, id),
      })),
    };
  },

  buyActivityGroupon(me, { id }, world) {
    const period = runningPeriod(world, GROUP_BUYING, me);
    const { vip, times, costItem, itemInfo } = modelData.getAllActivityGroupons()?.[id] ?? refuse();
    const bought = buy(me, world, period, { id, vip, limit: times, price: costItem, things: itemInfo });
    const joined = joinedIn(world, period);
    joined[id] = (joined[id] ?? 0) + 1;
    return bought;
  },

  getActivityGrouponBox(me, { id }, world) {
    const period = runningPeriod(world, GROUP_BUYING, me);
    const { grouponId, needTimes, itemInfo } = modelData.getAllActivityGrouponBoxs()?.[id] ?? refuse();
    const isOpen = myTimes(me, period, grouponId) > 0 && buyersOf(world, period, grouponId) >= needTimes;
    return claim(me, period, { id, rewards: itemInfo }, isOpen, { below: FEW_BUYERS });
  },
};
