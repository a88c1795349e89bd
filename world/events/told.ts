import { FESTIVAL } from '~/data/events/festival';
import { type ClaimLadder, ladders } from '~/data/events/ladders';
import type { Fields } from '~/net/codec';
import type { updateRechargeActivity } from '~/net/messages.generated';
import type { Player } from '../player';
import type { World } from '../world';
import { dailySumOf } from './dailyRecharge';
import { reachedOn } from './ladders';
import { pagesIn, paidIn, spentIn } from './ledger';
import { collectedBy } from './moneyCat';
import { type Period, periodOf } from './schedule';

/** What the game is told of events when a player has paid, spent or done something. The rest it asks for, or counts. */

type Told = Fields<'updateRechargeActivity'>;
type Rule = (me: Player, period: Period, world: World) => Partial<updateRechargeActivity>;

const total: Rule = (me, period) => ({ total: paidIn(me, period) });
const days: Rule = (me, period, world) => ({
  ...total(me, period, world),
  days: pagesIn(me, period).filter(({ paid }) => paid.length).length,
});

/** By the type of the event; ladders needn't stand here. One a line, whoever comes next. */
const recharged: Record<number, Rule> = {
  6: days,
  18: total,
  20: total,
  [FESTIVAL]: total,
  66: total,
  73: total,
  /** With what the money cat has laid aside. */
  74: (me, period, world) => ({ ...total(me, period, world), days: collectedBy(me, period, world) }),
  /** The sum of each day. */
  75: (me, period) => ({ singleLog: dailySumOf(me, period) }),
  76: total,
  78: total,
  83: total,
};

/** Types under which an event is told that has another number. */
const toldAs: Record<number, number | undefined> = { [FESTIVAL]: 34 };

const SPENDING = 9;

/** Everything that may be told, as it stands for a player. */
function figuresOf(me: Player, world: World): Told[] {
  const climbed = Object.values<ClaimLadder>(ladders)
    .filter(({ event }) => !recharged[event] && periodOf(world, event, me))
    .map(ladder => ({ type: ladder.event, total: reachedOn(me, ladder, world) }));
  const others = Object.entries(recharged).flatMap(([type, rule]) => {
    const period = periodOf(world, Number(type), me);
    return period ? { type: toldAs[Number(type)] ?? Number(type), ...rule(me, period, world) } : [];
  });
  return [...climbed, ...others];
}

/** The figures that have changed. */
export function rechargedSince(before: Player, after: Player, world: World): Told[] {
  if (before.own.ledger === after.own.ledger) return [];
  const old = figuresOf(before, world).map(told => JSON.stringify(told));
  return figuresOf(after, world).filter(told => !old.includes(JSON.stringify(told)));
}

/** What was spent and paid during the event that rewards both. */
export function feedbackOf(me: Player, world: World): { consumeSum: number; consumeRechargeSum: number } {
  const period = periodOf(world, SPENDING, me);
  return {
    consumeSum: period ? spentIn(me, period) : 0,
    consumeRechargeSum: period ? paidIn(me, period) : 0,
  };
}
