/*
 * Plays the festival in both its runs, the fair and the hunt for the beast, and beside it the
 * group gifts and the titles with a time limit. Requests go through visiting players, while
 * stocks, payments and finished tasks are written into the world directly. The other inhabitants
 * are simulated from the clock, so the clock stands still except where a test moves it. Most
 * checks compare what is told before and after such a step, or count the letters that were sent
 * meanwhile.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { FESTIVAL, SUPPLIES, Token } from '~/data/events/festival';
import { midnight } from '~/data/kit/days';
import modelData from '~/data/modelData';
import { populate } from '../accounts/others';
import { setPhase } from '../shared/phases';
import { groupPrices } from '../tables/ActivityElevens';
import { CANNON, FIRECRACKER } from '../tables/festival';
import PuzzleActivityTasks from '../tables/PuzzleActivityTasks';
import { Counts } from '../tables/Tasks';
import { desk, visit } from '../testing';
import { countOf, giveOne } from '../things';
import { beast, woundBeast } from './beast';
import { noteDone, notePayment } from './ledger';
import { setEvent } from './schedule';

const here = desk('late');
/**
 * The parameter of the festival's period chooses its run: the fair or the hunt.
 */
const FAIR = 1;
const HUNT = 2;
const HOUR = 3600;
const wait = (seconds: number) => {
  here.world.state.ahead += 1000 * seconds;
};
/**
 * A letter's title ends with the number of its template, which is how the kinds are told apart.
 */
const lettersOf = (one: ReturnType<typeof visit>, mail: number) =>
  one.me().own.letters.filter(({ title }) => title.endsWith(`##${mail}`));

beforeEach(() => {
  // Time passes only where a test waits: the others strike and buy meanwhile
  vi.spyOn(Date, 'now').mockReturnValue(Date.now());
  populate(here.world);
});

it('hunters wound one beast; its fall pays everybody once, a minute later it is back, and at night the ranks are paid', () => {
  const { world } = here;
  setEvent(world, FESTIVAL, { days: 7, param: HUNT });
  setPhase(world, beast, 'alive');
  const [me, other] = [visit(world, 'max'), visit(world, 'late')];
  const told = (one = me) => one.ask('getActivityFestivalBossInfo', {}).body;
  world.edit(me.me().userId, them => {
    giveOne(them, FIRECRACKER, 20);
    giveOne(them, CANNON, 5);
  });
  // Without the weapon the payment fails, and that has a code of its own.
  expect(other.ask('festivalBossFight', { type: 1 }).result).toBe(-1000);

  const before = told();
  const blows = Array.from({ length: 5 }, () => me.ask('festivalBossFight', { type: 1 }).body);
  // A throw may miss and do no damage, so the sum is compared and not the single blows.
  const sum = blows.reduce((all, { damage }) => all + damage, 0);
  // No second has passed, so nobody but this player can have hurt the beast.
  expect(told(other).hp).toBe(before.hp - sum);
  // Five throws at 300 points each are 1500, since a miss scores as well.
  expect(told()).toMatchObject({ damage: sum, killScore: 1500, open: 1 });
  expect([
    me.ask('getFestivalBossReward', { id: 1 }).result,
    me.ask('getFestivalBossReward', { id: 1 }).result,
  ]).toEqual([1, -1]);
  // The second box asks for a higher score than 1500.
  expect(me.ask('getFestivalBossReward', { id: 2 }).result).toBe(-2);
  expect(told().rewardLog).toBe('1');
  // Others strike, too
  wait(60);
  expect(told().hp).toBeLessThan(before.hp - sum);

  other.leave();
  woundBeast(world, 0);
  expect([told().hp, told().reviveTime > world.seconds()]).toEqual([0, true]);
  // A beast without life refuses before the weapon is paid for.
  expect(me.ask('festivalBossFight', { type: 0 }).result).toBe(-1);
  // The second player has left and never struck, but the fall pays absent players, too.
  expect([lettersOf(me, 67).length, lettersOf(other, 67).length]).toEqual([1, 1]);
  // It rests for 60 seconds. After 61 it has its full life again, less what others may have struck
  // off since; hence the margin of one percent.
  wait(61);
  expect(told().hp).toBeGreaterThan(0.99 * before.hpMax);

  setPhase(world, beast, 'over');
  expect(me.ask('festivalBossFight', { type: 0 }).result).toBe(-3);
  wait(1);
  expect(told()).toMatchObject({ open: 2, damage: sum });
  expect(told().openTime).toBeGreaterThan(world.seconds());
  // Ranks go to those who did damage, so the second player gets no such letter.
  expect([lettersOf(me, 66).length, lettersOf(other, 66).length]).toEqual([1, 0]);
});

it('only who was there is paid for a beast that has fallen', () => {
  const { world } = here;
  setEvent(world, FESTIVAL, { days: 7, param: HUNT });
  // Late in the day, and nobody has looked yet
  setPhase(world, beast, 'alive', HOUR);
  const newcomer = visit(world, 'somebody');
  wait(1);
  // This first look works out all blows since the morning. The falls it finds lie before the
  // newcomer's arrival, so their letters pass him by and reach the older player.
  newcomer.ask('getActivityFestivalBossInfo', {});
  expect(lettersOf(newcomer, 67)).toEqual([]);
  expect(lettersOf(visit(world, 'late'), 67).length).toBeGreaterThan(1);
});

it('the beast falls on days on which nobody comes, too', () => {
  const { world } = here;
  setEvent(world, FESTIVAL, { days: 7, param: HUNT });
  const me = visit(world, 'late');
  me.leave();
  wait(3 * 24 * HOUR);
  // Another player's visit is what makes up for the three days.
  visit(world, 'max');
  // Letters carry the time of the fall and not of the visit that reckoned it, so they spread over
  // the days, in order.
  const days = lettersOf(me, 67).map(({ sendTime }) => midnight(sendTime));
  expect(new Set(days).size).toBeGreaterThanOrEqual(3);
  expect(days).toEqual(days.toSorted((a, b) => a - b));
});

it('tokens of one run buy nothing in the other, a day of the beast begins with full shelves, and all vanish in the end', () => {
  const { world, me } = here;
  const give = () => world.edit(me.userId, them => void SUPPLIES.map(id => giveOne(them, id, 1000)));
  const held = () => SUPPLIES.map(id => countOf(world.state.players[me.userId]!, id));
  const buy = () => {
    const result = visit(world, 'late').ask('festivalBossShopBuy', { id: 30_605, num: 1 }).result;
    return result;
  };
  // Holds only right after a stock of 1000 has been handed out.
  const spent = (token: number) => 1000 - held()[SUPPLIES.indexOf(token as never)]!;
  setEvent(world, FESTIVAL, { days: 7, param: FAIR });
  give();
  // The same goods cost 200 tokens of the run that is on; the second purchase finds the shelf
  // empty for this player.
  expect([buy(), buy(), spent(Token.FAIR), spent(Token.BEAST)]).toEqual([1, -1, 200, 0]);
  setEvent(world, FESTIVAL, { days: 7, param: HUNT });
  // The visit after the change of run clears what was left of all supplies.
  visit(world, 'late');
  expect(held()).toEqual([0, 0, 0, 0]);
  give();
  expect([buy(), buy(), spent(Token.BEAST)]).toEqual([1, -1, 200]);
  wait(24 * HOUR);
  // 800 tokens are left, so it was the shelf and not the purse that had refused the second
  // purchase.
  expect(buy()).toBe(1);
});

it('goods that have gone are refused, and the log tells of the purchases that emptied the shelves', () => {
  const { world } = here;
  setEvent(world, FESTIVAL, { days: 7, param: FAIR });
  const me = visit(world, 'max');
  const items = () => me.ask('getActivityCrossInfo', {}).body.limitItems;
  const [first] = items();
  expect(me.ask('buyActivityCrossLimit', { id: first!.id }).result).toBe(1);
  expect(items()[0]).toMatchObject({ myBuyNum: 1 });
  // Counts the purchases of everybody, not just the one made here.
  const bought = items().reduce((sum, { buyNum }) => sum + buyNum, 0);
  const { logs } = me.ask('getGameLog', { type: 14 }).body;
  // The log shows fifty entries at most, however many were bought.
  expect(logs).toHaveLength(Math.min(50, bought));
  wait(6 * HOUR);
  expect(items().map(({ id }) => id)).not.toContain(first!.id);
  expect(me.ask('buyActivityCrossLimit', { id: first!.id }).result).toBe(-4);
  // Nor is it back at the same hour of the next day
  wait(18 * HOUR);
  // Six and eighteen hours make a full day, so goods that came back daily would show here.
  expect(items().map(({ id }) => id)).not.toContain(first!.id);
});

it('claimed tasks make gifts cheaper', () => {
  const { world } = here;
  setEvent(world, FESTIVAL, { days: 7, param: FAIR });
  const me = visit(world, 'late');
  const told = () => me.ask('getActivityCrossInfo', {}).body;
  const pay = (id: number) => {
    const before = me.me().diamond;
    // Gives the result together with the diamonds it cost, so that a refusal can be seen to be
    // free.
    return [me.ask('buyActivityCrossPriceGiftReward', { id }).result, before - me.me().diamond];
  };
  world.edit(me.me().userId, them => giveOne(them, 10_002, 5000));
  expect(pay(30_201)).toEqual([1, 1000]);
  expect(pay(30_201)).toEqual([-1, 0]);
  // Thirty recruitments finish two of the tasks at once.
  world.edit(me.me().userId, them => noteDone(them, Counts.RECRUIT, 30));
  const done = told().taskList.filter(({ status }) => status === 1);
  expect(done).toHaveLength(2);
  for (const { taskId } of done) me.ask('getActivityCrossTaskReward', { id: taskId });
  expect(told()).toMatchObject({ priceScore: 240, priceLog: '30201' });
  // The 240 points of the claimed tasks bring this gift down to 900.
  expect(pay(30_202)).toEqual([1, 900]);
  expect(me.ask('getActivityCrossTaskBoxReward', { id: 30_301 }).result).toBe(1);
  // The points reach the first box but not the second.
  expect(me.ask('getActivityCrossTaskBoxReward', { id: 30_302 }).result).toBe(-2);
});

it('the box of a line opens with its last card; the next day all cards are covered again', () => {
  const { world } = here;
  setEvent(world, FESTIVAL, { days: 7, param: HUNT });
  const me = visit(world, 'late');
  const states = () =>
    me
      .ask('getActivityPuzzleInfo', {})
      .body.taskList.map(({ status }) => status)
      .join('');
  // One digit for each entry, nine cards and then seven boxes: 0 is open, 1 is done, 2 is claimed.
  expect(states()).toBe('0000000000000000');
  // Brings each card to its goal through the ledger, without playing for it.
  world.edit(me.me().userId, them => {
    for (const { logicType, finishNum } of Object.values(PuzzleActivityTasks))
      noteDone(them, logicType, finishNum);
  });
  expect(states()).toBe('1111111110000000');
  for (const taskId of [30_701, 30_702, 30_703]) me.ask('getActivityPuzzleTaskReward', { taskId });
  // The game is told of the box, not of the card that it has claimed itself
  const news = me.received.filter(({ name }) => name === 'syncTriggerTask').map(({ body }) => body);
  expect(news).toMatchObject([{ type: 3, taskList: [{ status: 1 }, { curValue: 1 }, { curValue: 3 }] }]);
  // Three claimed cards complete one line, so a single box changes from 0 to 1.
  expect(states()).toBe('2221111111000000');
  // Ids above 30,800 belong to the boxes; without this bound the first match would be a card that
  // is done but not claimed.
  const [box] = me
    .ask('getActivityPuzzleInfo', {})
    .body.taskList.filter(({ status, taskId }) => status === 1 && taskId > 30_800);
  const { itemVoList } = me.ask('getActivityPuzzleTaskReward', { taskId: box!.taskId }).body;
  expect(itemVoList.map(({ itemId }) => itemId)).toEqual([FIRECRACKER]);
  wait(24 * HOUR);
  expect(states()).toBe('0000000000000000');
});

it('a boss is fought on where the last fight left him', () => {
  const { world } = here;
  setEvent(world, FESTIVAL, { days: 7, param: FAIR });
  const me = visit(world, 'late');
  const told = () => me.ask('getActivityCrossInfo', {}).body;
  const fight = (bossId = 1) => me.ask('activityCrossBossFight', { bossId });
  // A fight has to be earned by recharging first.
  expect(fight().result).toBe(-1);
  world.edit(me.me().userId, them => notePayment(them, { price: 300, kind: 1 }));
  const { hp, hpMax } = told();
  const first = fight();
  // The blow is taken off the life told before it, and the rest is kept for the next fight.
  expect([first.result, told().hp]).toEqual([1, hp - first.body.damage]);
  expect(hp).toBe(hpMax);
  // The number of blows needed depends on the damage, so it stops as soon as the second boss
  // stands there. Nine is just a limit against a loop without end.
  for (let i = 0; i < 9 && told().bossIndex === 1; i++) fight();
  // The next one asks for more, and in the morning the first is there again
  expect([told().bossIndex, fight(2).result]).toEqual([2, -1]);
  wait(24 * HOUR);
  // The bosses start over in the morning, but the sum recharged counts for the whole event.
  expect(told()).toMatchObject({ bossIndex: 1, rechargeSum: 300 });
});

it('a group that is full brings its gift when the event is over, one that stays too small diamonds', () => {
  const { world } = here;
  setEvent(world, 82, { days: 3 });
  const me = visit(world, 'max');
  const chargeOf = (price: number) => modelData.getChargesByType(82).find(row => row.price === price)!;
  const diamonds = me.me().diamond;
  const join = (price: number) => me.ask('recharge', { id: chargeOf(price).id });
  // Joining is paid for at once but brings nothing yet; the gift waits for the end of the event.
  for (const price of groupPrices) expect(join(price)).toMatchObject({ result: 1, body: { itemVoList: [] } });
  // A group can be joined once. The diamonds are those from before all payments, so joining brings
  // none either.
  expect([join(6).result, me.me().diamond]).toEqual([-1, diamonds]);
  const info = me.ask('getActivityElevenInfo', {}).body.info;
  expect(info.filter(({ canGet }) => canGet)).toHaveLength(groupPrices.length);

  me.leave();
  // Four days are past the end of the three, and nobody is there when the groups are settled.
  wait(4 * 24 * HOUR);
  const back = visit(world, 'max');
  const [full, small, box] = [68, 69, 77].map(mail => lettersOf(back, mail));
  // Each group sends one letter, for being full or too small, and exactly one stayed too small. A
  // letter with the box comes on top.
  expect([full!.length + small!.length, small!.length, box!.length]).toEqual([groupPrices.length, 1, 1]);
  // The compensation is eight times the number in the letter's content.
  expect(JSON.parse(small![0]!.rewards)).toEqual([
    { type: 1, itemId: 10_002, num: 8 * Number(small![0]!.content) },
  ]);
});

it('none of the groups stays too small each time', () => {
  const needed = new Map(
    Object.values(modelData.data!.ActivityElevens!).map(({ id, people }) => [id, people]),
  );
  const full = new Set<number>();
  // Moves on to eleven at night two days later, when the simulated members have had time to join.
  wait(midnight(here.world.seconds(), 3) - HOUR - here.world.seconds());
  for (const _ of groupPrices) {
    const { info } = here.ask('getActivityElevenInfo') as { info: { id: number; people: number }[] };
    // Ids are collected over all the weeks, since a group may be too small in one of them as long
    // as it fills in another.
    for (const { id, people } of info) if (people >= needed.get(id)!) full.add(id);
    wait(7 * 24 * HOUR);
  }
  expect(full.size).toBe(needed.size);
});

it('titles to be reached follow one another, and none is offered twice', () => {
  const { world } = here;
  const me = visit(world, 'guide');
  const id = me.me().userId;
  const goal = () => {
    // The tasks come with the first message after a login, so each look needs a visit of its own.
    const { received } = visit(world, 'guide');
    const { body } = received[0] as { body: { timeLimitTaskList: { taskId: number; status: number }[] } };
    return body.timeLimitTaskList.map(({ taskId, status }) => [taskId, status]);
  };
  const rise = (title: number) => world.edit(id, them => void Object.assign(them, { title }));
  const claim = (taskId: number) => visit(world, 'guide').ask('getTimeLimitTaskReward', { taskId });
  expect(goal()).toEqual([[2, 0]]);
  expect(claim(2).result).toBe(-1);
  rise(5);
  // The title was reached within the time, so the reward can still be claimed a week later.
  wait(7 * 24 * HOUR);
  expect(goal()).toEqual([[2, 1]]);
  expect(claim(2).body.newTaskList).toMatchObject([{ taskId: 3, status: 0 }]);
  // A claimed task cannot be claimed again, and the next login tells of its successor alone.
  expect([claim(2).result, goal()]).toEqual([-1, [[3, 0]]]);
  // Too late: the next one takes its place, and has time of its own
  wait(7 * 24 * HOUR);
  expect(goal()).toEqual([[4, 0]]);
  rise(9);
  expect(claim(4).body.newTaskList).toMatchObject([{ taskId: 5, status: 0 }]);
  rise(11);
  // After the last title nothing follows, neither in the answer nor at the next login.
  expect([claim(5).body.newTaskList, goal()]).toEqual([[], []]);
});
