import { FESTIVAL } from '~/data/events/festival';
import { type ClaimLadder, ladders, rowsOf } from '~/data/events/ladders';
import { addDraw, poolEvents, poolOdds, poolOf, pools } from '~/data/events/pools';
import { DAY } from '~/data/kit/days';
import { amountOf } from '~/data/kit/money';
import modelData from '~/data/modelData';
import { firstDays } from '../events/firstDays';
import { boxesOf, gather } from '../events/groupBuying';
import { reachedOn, toldOn } from '../events/ladders';
import { nameSpent, noteDone, notePayment, noteSpent, Paid, turnPage } from '../events/ledger';
import { notesOf } from '../events/notes';
import { dayOf, type Period, periodOf } from '../events/schedule';
import { firstSpends } from '../events/spendingRanks';
import { wheelIn } from '../events/thanks';
import type { Player } from '../player';
import { CANNON } from '../tables/festival';
import { HOLIDAY_TOKEN } from '../tables/seasons';
import { Counts } from '../tables/Tasks';
import { countOf, giveOne, payOne } from '../things';
import type { World } from '../world';

/** What a sample player has done in the events that run: each list shows rewards that are taken, ready and ahead. */

const SINGLE = 5;
const GROUP_BUYING = 23;
const CLAIMED_TASK = 10_011;
const IDLED = 40;
const FEEDBACK = 9;

/** Paid on three days, the last of them today: small amounts several times. */
const payments: readonly (readonly [ago: number, ...prices: number[]])[] = [
  [2, 6, 30],
  [1, 6],
  [0, 6, 6, 6, 30, 30, 98],
];
const SPENT = 2500;
const DRAWS = 12;

const OFFER = 1;
/** Has bought an offer: of its boxes that are open all but the last are empty. */
function joinIn(me: Player, period: Period, world: World): void {
  const boxes = boxesOf(OFFER);
  const buyers = gather(world, period, OFFER, boxes[1]?.needTimes ?? 0);
  const open = boxes.filter(({ needTimes }) => needTimes <= buyers);
  const notes = notesOf(me, period);
  notes.bought[OFFER] = 1;
  notes.taken.push(...open.slice(0, -1).map(({ id }) => id));
}

/** One purchase short of the first among those who spend. */
const SHORT = 400;

export function spendMuch(me: Player, world: World): void {
  turnPage(me, world.seconds());
  noteSpent(me, Math.max(0, firstSpends(me, world) - SHORT));
  nameSpent(me, 'shop_Buy');
}

/** The holiday and the week after a merge: the number of the event, the token of its draws, and a task that was rewarded. */
const seasons = [
  [78, 20_932, 78_005],
  [76, 20_933, 76_005],
] as const;

/** Lets a role have exactly so many of a thing. */
function hold(me: Player, id: number, num: number): void {
  payOne(me, id, countOf(me, id));
  giveOne(me, id, num);
}

/** Draws made, two bosses beaten; what the tokens pay for can be had once, and not twice. */
export function keepHolidays(me: Player, world: World): void {
  for (const [type, token] of seasons) {
    const period = periodOf(world, type, me);
    if (period) Object.assign(notesOf(me, period), { draws: 29, beaten: 2 });
    hold(me, token, 60);
  }
  hold(me, HOLIDAY_TOKEN, 40);
}

export function takePart(me: Player, world: World): void {
  const now = world.seconds();
  for (const [ago, ...prices] of payments) {
    turnPage(me, now - ago * DAY);
    for (const price of prices) notePayment(me, { price: amountOf(price), kind: Paid.DIAMONDS });
  }
  noteSpent(me, SPENT);
  nameSpent(me, 'shop_Buy');
  noteDone(me, Counts.RECRUIT, DRAWS);
  noteDone(me, Counts.SEEK_EQUIPMENT, DRAWS);
  noteDone(me, Counts.IDLE, IDLED);
  noteDone(me, Counts.ARENA, 15);

  // The first reward of each ladder is taken
  for (const ladder of Object.values<ClaimLadder>(ladders)) {
    const period = periodOf(world, ladder.event, me);
    const [first] = rowsOf(ladder, toldOn(me, ladder, world));
    if (!period || !first || reachedOn(me, ladder, world) < first.needCharge) continue;
    notesOf(me, ladder.counts === 'paidToday' ? dayOf(world, period) : period).taken.push(first.id);
  }
  drawSome(me, world, 0.5);
  for (const { event } of poolEvents) {
    const { key } = poolOf(modelData.getFlipCardsById(event));
    if (key) giveOne(me, key, 1);
  }
  tryLuck(me, world);
  // A task of the second week is done and claimed, others are done
  const week = firstDays.period(world, me);
  if (week) notesOf(me, week).taken.push(CLAIMED_TASK);
  for (const [type, , task] of seasons) {
    const period = periodOf(world, type, me);
    if (period) notesOf(me, period).taken.push(task);
  }
  const group = periodOf(world, GROUP_BUYING, me);
  if (group) joinIn(me, group, world);
  const [single, feedback] = [SINGLE, FEEDBACK].map(type => periodOf(world, type, me));
  if (single) Object.assign(notesOf(me, single).bought, { [amountOf(6)]: 3, [amountOf(30)]: 1 });
  if (feedback) notesOf(me, feedback).taken.push(901);
}

/** Points that make gifts cheaper, and a card of the puzzle that is turned, by the ids of their tasks. */
const festivalTasks = [30_501, 30_502, 30_505];
const turned = 30_701;

/** Against the beast. */
const CANNONS = 20;

/** In the festival some tasks are claimed and others ready, and the first boss is paid for. */
export function celebrate(me: Player, world: World): void {
  const festival = periodOf(world, FESTIVAL, me);
  if (!festival) return;
  notePayment(me, { price: amountOf(328), kind: Paid.DIAMONDS });
  noteDone(me, Counts.RECRUIT, 30);
  noteDone(me, Counts.SEEK_EQUIPMENT, 10);
  noteDone(me, Counts.LEVY, 20);
  notesOf(me, festival).taken.push(...festivalTasks);
  notesOf(me, dayOf(world, festival)).taken.push(turned);
  giveOne(me, CANNON, CANNONS);
}

/** Lets a share of each pool be drawn, the small prizes first. */
export function drawSome(me: Player, world: World, share: number): void {
  for (const event of poolEvents) {
    const period = periodOf(world, event.event, me);
    const { length } = poolOdds(event);
    const drawn = Array.from({ length: Math.floor(share * length) }, (_, i) => i + 1);
    const isPlaced = event !== pools.arrows;
    if (!period) continue;
    const log = drawn.reduce((kept, i) => addDraw(kept, isPlaced ? i : 0, length - i), '');
    Object.assign(notesOf(me, period), { drawn: log, draws: drawn.length });
  }
}

/** Cards, coupons and tickets of draws: some, but not for ten at once. */
const tickets = [20_165, 20_173, 20_196, 20_305];
/** Points of the wheel of fortune. */
const LUCK = 10_014;

/** Has drawn before: a box or a reward is taken and the next one ready. */
function tryLuck(me: Player, world: World): void {
  for (const id of tickets) giveOne(me, id, 3);
  giveOne(me, LUCK, 3500);
  me.own.welfare.luckRouletteSourceRewardLogList = [3001];
  const [hunt, treasure, wheel] = [55, 58, 68].map(type => periodOf(world, type, me));
  if (hunt) Object.assign(notesOf(me, hunt), { draws: 35, taken: [551] });
  if (treasure) Object.assign(notesOf(me, treasure), { score: 1200, taken: [13] });
  if (wheel) notesOf(me, wheel).taken.push(100 * wheelIn(wheel).id + 1);
}
