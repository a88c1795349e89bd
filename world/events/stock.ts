import type { Player } from '../player';
import { keepNewest } from '../shared/logs';
import { moments } from '../shared/moments';
import { somebody } from '../shared/people';
import type { World } from '../world';
import { sharedOf } from './notes';
import type { Period } from './schedule';

/** Goods of which all players together can have so many. The others buy, too: their purchases follow from the clock. */

interface Stock {
  id: number;
  stock: number;
}

/** A purchase, as everybody may read it. */
export interface Sold {
  name: string;
  time: number;
  id: number;
  num: number;
}

/** So much of it the others buy in the whole period, if nobody comes before them. */
const SHARE = 0.9;
const MOST_LINES = 50;

const salesIn = (world: World, period: Period) =>
  sharedOf(world, period, 'stock', () => ({
    /** What players have bought, and when the last piece went. */
    sold: {} as Record<number, number>,
    gone: {} as Record<number, number>,
    log: [] as Sold[],
  }));

/** What the others have bought up to now, a piece each time. */
function othersBought(world: World, period: Period, { id, stock }: Stock): Sold[] {
  const { name, round, beginTime, endTime } = period;
  const until = Math.min(world.seconds(), endTime, salesIn(world, period).gone[id] ?? endTime);
  const every = (endTime - beginTime) / (SHARE * stock);
  return moments(`stock ${name} ${round} ${id}`, every, beginTime, until).map(({ at, chance }) => ({
    name: somebody(world, chance),
    time: at,
    id,
    num: 1,
  }));
}

/** How many pieces are left for everybody. */
export const stockLeft = (world: World, period: Period, good: Stock): number =>
  Math.max(
    0,
    good.stock - othersBought(world, period, good).length - (salesIn(world, period).sold[good.id] ?? 0),
  );

/** How much of each good all players together have bought. */
export const soldIn = (
  world: World,
  period: Period,
  goods: readonly { id: number; stock?: number }[],
): { itemId: number; num: number }[] =>
  goods.flatMap(({ id, stock }) =>
    stock ? { itemId: id, num: stock - stockLeft(world, period, { id, stock }) } : [],
  );

/** A player buys some. Called last: a refusal doesn't bring them back. */
export function sell(world: World, period: Period, good: Stock, me: Player, num = 1): void {
  const { sold, gone, log } = salesIn(world, period);
  sold[good.id] = (sold[good.id] ?? 0) + num;
  if (!stockLeft(world, period, good)) gone[good.id] = world.seconds();
  keepNewest(log, { name: me.userName, time: world.seconds(), id: good.id, num }, MOST_LINES);
  world.save();
}

/** Who bought what, the newest first. */
export const salesLog = (world: World, period: Period, goods: readonly Stock[]): Sold[] =>
  [...goods.flatMap(good => othersBought(world, period, good)), ...salesIn(world, period).log]
    .sort((a, b) => b.time - a.time)
    .slice(0, MOST_LINES);

/** For development: so many are left from now on. */
export function leaveStock(world: World, period: Period, good: Stock, left: number): number {
  const { sold } = salesIn(world, period);
  sold[good.id] = good.stock - othersBought(world, period, good).length - left;
  world.save();
  return stockLeft(world, period, good);
}
