import { configured } from '~/data/configured';
import { daysBetween } from '~/data/kit/days';
import { moneyOf } from '~/data/kit/money';
import type { Player } from '../player';
import { readers, sendLetter } from '../shared/letters';
import { chanceOf } from '../shared/moments';
import { DIAMONDS, items, range } from '../tables/kit';
import type { World } from '../world';
import { paidIn } from './ledger';
import { type Period, periodOf } from './schedule';

/** The money cat lays diamonds aside: some each day, and more with each recharge. They come by letter when it leaves. */

const CAT = 74;
const MAIL = 63;
/** The VIP level from which they come. */
const FROM_VIP = 10263;
const PER_COIN = 10;
const [LEAST, MOST] = [200, 500];

/** What it has laid aside for a player up to now. */
export function collectedBy(me: Player, cat: Period, world: World): number {
  const days = daysBetween(cat.beginTime, Math.min(world.seconds(), cat.endTime - 1));
  const daily = range(0, days).map(day => {
    const chance = chanceOf(`cat ${me.userId} ${cat.round} ${day}`);
    return LEAST + Math.floor((MOST - LEAST + 1) * chance());
  });
  return PER_COIN * moneyOf(paidIn(me, cat)) + daily.reduce((sum, num) => sum + num, 0);
}

export const catOf = (me: Player, world: World): { moneycatCollect: number } => {
  const cat = periodOf(world, CAT, me);
  return { moneycatCollect: cat ? collectedBy(me, cat, world) : 0 };
};

/** When it leaves. */
export function payCats(world: World, cat: Period): void {
  const from = configured(FROM_VIP);
  for (const userId of readers(world)) {
    const me = world.state.players[userId]!;
    if (me.vipLv >= from)
      sendLetter(world, userId, { mail: MAIL, rewards: items([DIAMONDS, collectedBy(me, cat, world)]) });
  }
}
