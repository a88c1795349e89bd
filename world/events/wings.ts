import { configured } from '~/data/configured';
import modelData from '~/data/modelData';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { moments } from '../shared/moments';
import { activateWings, giveWings, Wings, wingsNow } from '../shared/wings';
import type { World } from '../world';
import { spentIn } from './ledger';
import { notesOf, sharedOf } from './notes';
import { firstOf, payRanks, type Ranking, ranksFor } from './ranking';
import { type Period, periodOf, runningPeriod } from './schedule';

/** Who spends most on all servers wins the wings. Players can cheer for one another. */

const WINGS = 65;
/** Points that a cheer brings, how many a player has, and for how many somebody is heard. */
const CHEER = 100;
const CHEERS = 10_233;
const MOST = 50;
/** How often the others cheer for somebody. */
const OFTEN = 6 * 3600;

const rows = () => Object.values(modelData.getConsumeRankWings() ?? {});
const cheersFor = (world: World, period: Period) =>
  sharedOf(world, period, 'cheers', () => ({}) as Record<number, number>);

/** What was cheered for a player: by those who play, and by the world's people. */
function cheered({ userId, own }: Player, period: Period, world: World): number {
  const until = Math.min(world.seconds(), period.endTime);
  const others = own.login
    ? 0
    : moments(`cheers ${period.round} ${userId}`, OFTEN, period.beginTime, until).length % MOST;
  return CHEER * ((cheersFor(world, period)[userId] ?? 0) + others);
}

const ranking: Ranking = {
  type: WINGS,
  score: (me, period) => spentIn(me, period),
  more: cheered,
  places: () =>
    rows().map(({ ranking: [first = 0, last], minNeed: needs, award: rewards }) => ({
      first,
      last,
      needs,
      rewards,
    })),
  most: 60_000,
  isOpenToAll: true,
  mail: 123,
};

/** Cheers that a player has used. */
export function cheersOf(me: Player, world: World) {
  const period = periodOf(world, WINGS, me);
  return { swingConsumeRankCheerTimes: period ? notesOf(me, period).draws : 0 };
}

/** The first place wins the wings, the others their prizes. */
export function wingsPrizes(world: World, period: Period): void {
  payRanks(world, ranking, period);
  const first = firstOf(world, ranking, period);
  if (first) giveWings(world, first, Wings.WON, Math.min(period.endTime, world.seconds()));
}

/** A second activation comes with a purchase, for their owner. */
export function payForWings(me: Player, world: World): [] {
  const wings = wingsNow(world);
  if (wings?.userId !== me.userId || wings.status !== Wings.ACTIVATED) return refuse(-2);
  activateWings(world, wings);
  return [];
}

export const wingsEvent: Handlers = {
  getSwingConsumeRankActivityInfo(me, _, world) {
    const { myScore, ...ranks } = ranksFor(me, ranking, runningPeriod(world, WINGS, me), world);
    return { consumeSum: myScore, ...ranks };
  },

  swingConsumeRankCheer(me, { userId }, world) {
    const period = runningPeriod(world, WINGS, me);
    const notes = notesOf(me, period);
    const cheers = cheersFor(world, period);
    if (!userId) refuse(-2);
    if (!world.state.players[userId]) refuse(0);
    if (notes.draws >= configured(CHEERS)) refuse(-3);
    if ((cheers[userId] ?? 0) >= MOST) refuse(-1);
    notes.draws++;
    cheers[userId] = (cheers[userId] ?? 0) + 1;
    world.save();
    return undefined;
  },

  faithWingActive(me, _, world) {
    const wings = wingsNow(world);
    if (wings?.userId !== me.userId) return refuse();
    if (wings.status !== Wings.WON) refuse(-2);
    activateWings(world, wings);
    return undefined;
  },
};
