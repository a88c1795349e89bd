/*
 * Tests heroes who can be won over, prestige, offers, bandits, exploring and encounters through
 * the requests that visitors send. One populated world is built once, and each test starts from a
 * deep copy of its state in a new World. The tests move time by changing the world's offset, and
 * fix Math.random where an outcome hangs on it. Results below zero are refusals, and their codes
 * tell the reasons apart.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import modelData from '~/data/modelData';
import { populate } from './accounts/others';
import { addEncounter } from './shared/encounters';
import { forget } from './shared/forget';
import { recruitLog } from './shared/wanderers';
import { desk, visit } from './testing';
import { World } from './world';

const d = desk();
let begun: World['state'];
beforeAll(() => {
  // Other people are there before the sample accounts
  const world = new World();
  populate(world);
  for (const login of ['mid', 'late', 'max']) visit(world, login).leave();
  begun = world.state;
});
beforeEach(() => {
  // Takes back a Math.random that the test before has fixed, as no test does that itself.
  vi.restoreAllMocks();
  d.world = new World();
  // The copy must be deep: begun is shared by all tests, and a change to a nested record would
  // otherwise show up in the next one.
  Object.assign(d.world.state, structuredClone(begun));
});

type Guest = ReturnType<typeof visit>;
/**
 * Moves add up, unlike a jump to a set time, and a negative number sets the clock back.
 */
const later = (seconds: number) => {
  d.world.state.ahead += 1000 * seconds;
};

it('heroes come and go for everybody; one who is won over is gone, and all can read by whom', () => {
  const one = visit(d.world, 'mid');
  const other = visit(d.world, 'late');
  const list = () => one.ask('getPoachHeroInfo', {}).body.list;
  // The hero must not ask for a higher title than the player has, or the attempt could be refused
  // before chance plays a part.
  const hero = list().find(({ cid }) => modelData.getPoachHeros(cid)!.titleLv <= one.me().title)!;
  expect(other.ask('getPoachHeroInfo', {}).body.list).toEqual(list());
  const { prestige, generalList } = one.me();

  // A roll of 0.99 fails, yet the request itself is answered with 1. A roll of 0 wins the hero,
  // which is answered with 2.
  const chance = vi.spyOn(Math, 'random').mockReturnValue(0.99);
  expect(one.ask('poachHero', { id: hero.id }).result).toBe(1);
  chance.mockReturnValue(0);
  const { result, body } = one.ask('poachHero', { id: hero.id });
  expect([result, body.itemVoList.map(({ itemId }) => itemId)]).toEqual([2, [hero.cid]]);
  expect([one.me().prestige < prestige, one.me().generalList.length >= generalList.length]).toEqual([
    true,
    true,
  ]);
  // The game counts prestige itself
  expect(one.received.flatMap(({ body }) => ('propList' in body ? body.propList : []))).toEqual([]);

  expect(other.ask('poachHero', { id: hero.id }).result).toBe(-1);
  expect(list().some(({ id }) => id === hero.id)).toBe(false);
  const { logs } = other.ask('getGameLog', { type: 1 }).body;
  expect(logs.find(({ param }) => param.includes('半路人'))).toMatchObject({ cid: 1001 });
  expect(logs.length).toBeGreaterThan(1);
  later(5 * 3600);
  expect(one.ask('poachHero', { id: hero.id }).result).toBe(-2);
  // The win above is five hours old by now, so a younger last entry shows that somebody else has
  // won a hero since.
  expect(recruitLog(d.world).at(-1)!.time).toBeGreaterThan(d.world.seconds() - 5 * 3600);
});

it('prestige comes back by the clock, up to the most of the level', () => {
  const { me, prestige } = { me: visit(d.world, 'mid'), prestige: d.me.prestige };
  later(3000);
  me.ask('heart_beat', {});
  // 3,000 seconds bring 10 points, one for every 300 seconds.
  expect(me.me().prestige).toBe(prestige + 10);
  // That long a rest may also bring a level, whose room is filled from then on
  const { level } = me.me();
  later(1e6);
  me.ask('heart_beat', {});
  // At that pace a million seconds would bring over 3,300 points, so this is the cap: 220 at level
  // 12, for example. The level was read before the wait because the wait itself may raise it.
  expect(me.me().prestige).toBe(100 + 10 * level);
});

it('an offer is paid and taken once; without diamonds it stays', () => {
  const me = visit(d.world, 'mid');
  const [offer] = me.ask('getLookForInfo', {}).body.list;
  expect(me.ask('getLookForReward', { id: offer.id }).result).toBe(-1000);
  d.world.edit(me.me().userId, them => {
    them.diamond = 500;
  });
  const { body } = me.ask('getLookForReward', { id: offer.id });
  // The offer costs 120 of the 500 diamonds. The refusal before took nothing and left the offer in
  // the list, or this request could not succeed.
  expect([body.itemVoList.length, me.me().diamond]).toEqual([1, 380]);
  expect(me.ask('getLookForReward', { id: offer.id }).result).toBe(-1);
  expect(me.ask('getLookForInfo', {}).body.list).toHaveLength(1);
  expect(me.ask('getGameLog', { type: 3 }).body.logs).toMatchObject([{ cid: 3001 }]);
});

it('bandits are beaten by three: friends are called in the chat, and each gets the reward', () => {
  const finder = visit(d.world, 'mid');
  const friend = visit(d.world, 'max');
  const { userId } = finder.me();
  // The bandits stand last in the list of finds, the offer first; the other tests of bandits rely
  // on this order, too.
  const id = finder.ask('getLookForInfo', {}).body.list.at(-1)!.id;
  expect(friend.ask('getLookForReward', { id: 9999, targetUserId: userId }).result).toBe(-1);
  expect(finder.ask('lookForSeekHelp', { id }).result).toBe(1);
  expect(finder.ask('lookForSeekHelp', { id }).result).toBe(-3);
  const { msgList } = friend.ask('getChatMessage', { channel: 5 }).body;
  expect(msgList.at(-1)).toMatchObject({ type: 3, param1: String(userId), param2: String(id) });

  const joins = () => friend.ask('getLookForReward', { id, targetUserId: userId }).result;
  // Gives undefined, not 0, when the find is not shown to the one who asks.
  const seats = (who: typeof finder) =>
    who.ask('getLookForInfo', { id, targetUserId: userId }).body.list[0]?.joinKillBanditUserList.length;
  expect(seats(friend)).toBe(2);
  const [orbs, theirs] = [finder, friend].map(who => who.me().playerLog!.killBanditTimes);
  // Two were in the party already, so the friend is the third and completes it. His second attempt
  // is refused.
  expect([joins(), joins()]).toEqual([1, -3]);
  // The finder is rewarded as well, although it was the friend's request that completed the party.
  expect([finder, friend].map(who => who.me().playerLog!.killBanditTimes)).toEqual([orbs + 1, theirs + 1]);
  // Who belongs to the party still sees it, and nobody is called to it any more
  const other = visit(d.world, 'late');
  expect([seats(finder), seats(friend), seats(other)]).toEqual([3, 3, undefined]);
  later(10);
  // The answer is now -1, where the repeated call above got -3: the party is whole and needs
  // nobody.
  expect(finder.ask('lookForSeekHelp', { id }).result).toBe(-1);
  const calls = () => other.ask('getChatMessage', { channel: 5 }).body.msgList.map(({ param2 }) => param2);
  expect(calls()).not.toContain(String(id));
});

it('somebody who is gone leaves his place in the party to another', () => {
  const finder = visit(d.world, 'mid');
  const { id } = finder.ask('getLookForInfo', {}).body.list.at(-1)!;
  const { userId } = visit(d.world, 'max').me();
  visit(d.world, 'max').ask('getLookForReward', { id, targetUserId: finder.me().userId });
  const seats = () => finder.ask('getLookForInfo', {}).body.list.at(-1)!.joinKillBanditUserList.length;
  expect(seats()).toBe(3);
  // Forgetting a player must also take him out of parties that other players keep, or his seat
  // would stay filled by nobody.
  forget(d.world, userId);
  expect(seats()).toBe(2);
});

it("the world's people help who calls them", () => {
  const finder = visit(d.world, 'mid');
  const id = finder.ask('getLookForInfo', {}).body.list.at(-1)!.id;
  const seats = () =>
    finder.ask('getLookForInfo', {}).body.list.find(find => find.id === id)?.joinKillBanditUserList;
  // Half an hour without a call brings nobody. Only after the call does a third member come,
  // within 900 seconds, and 901 seconds later the finished find has left the list.
  later(1800);
  expect(seats()).toHaveLength(2);
  finder.ask('lookForSeekHelp', { id });
  later(900);
  expect(seats()).toHaveLength(3);
  later(901);
  expect(seats()).toBe(undefined);
});

it('a party that is whole by the time of the next call is paid once, and its finder hears no refusal of it', () => {
  const [finder, friend] = ['mid', 'max'].map(login => visit(d.world, login)) as [Guest, Guest];
  const { id } = finder.ask('getLookForInfo', {}).body.list.at(-1)!;
  d.world.edit(finder.me().userId, ({ own }) => {
    // Sets the party to two players directly, so that the one missing has to come from the world's
    // people after the call.
    own.finds.find(find => find.id === id)!.members = [finder, friend].map(({ me }) => me().userId);
  });
  const won = () => [finder, friend].map(({ me }) => me().playerLog!.killBanditTimes);
  const before = won();
  finder.ask('lookForSeekHelp', { id });
  later(900);
  // By now the third member is due, so this call meets a party that is already whole. Its result
  // is not looked at here; what counts is the list and the payment below.
  finder.ask('lookForSeekHelp', { id });
  const { list } = finder.ask('getLookForInfo', {}).body;
  expect(list.find(find => find.id === id)?.joinKillBanditUserList).toHaveLength(3);
  // Exactly one more for each, however many requests have come upon the whole party.
  expect(won()).toEqual(before.map(times => times + 1));
});

it('exploring brings something at once, or an event; attempts come back', () => {
  const me = visit(d.world, 'late');
  const go = (type = 1) => me.ask('lookFor', { type });
  // A roll of 0.7 brings an item at once and no event; 0.3 below brings an event and an empty list
  // of items.
  const chance = vi.spyOn(Math, 'random').mockReturnValue(0.7);
  const { info, itemVoList } = go().body;
  expect([info, itemVoList.length]).toEqual([undefined, 1]);
  chance.mockReturnValue(0.3);
  expect(go().body).toMatchObject({ info: { cid: 101 }, itemVoList: [] });
  expect(go(4).result).toBe(-2);
  // With the two attempts above these three make five, and the next is refused. The refused type 4
  // is not among them.
  expect([go(), go(), go(), go()].map(({ result }) => result)).toEqual([1, 1, 1, -1]);
  later(7200);
  // Two hours give back one attempt, not all five.
  expect([go(), go()].map(({ result }) => result)).toEqual([1, -1]);
});

it('a clock that is set back blocks neither talk nor what comes back by itself', () => {
  const me = visit(d.world, 'mid');
  const say = (msg: string) => me.ask('chatSend', { channel: 1, msg }).result;
  const wish = () => me.ask('levySend', { action: 0 }).result;
  const explore = () => me.ask('lookFor', { type: 1 }).result;
  later(20 * 3600);
  expect([say('早'), wish(), explore()]).toEqual([1, 1, 1]);
  // Uses up everything, so that the times kept for wishes and attempts come from the clock that
  // runs 20 hours ahead.
  while (wish() === 1);
  while (explore() === 1);
  later(-20 * 3600);
  // All those times now lie in the future. This request lets the world notice it; if they were
  // kept as they are, two hours would not be enough for anything to come back.
  me.ask('heart_beat', {});
  later(7200);
  expect([say('晚'), wish(), explore()]).toEqual([1, 1, 1]);
});

it('encounters wait in a row: bandits ask for strength, a pedlar for diamonds, for a while', () => {
  const me = visit(d.world, 'mid');
  const first = me.ask('getMysteriousInfo', {}).body;
  expect(first).toMatchObject({ id: 2, count: 2, endTime: 0 });
  expect(first.power).toBeLessThan(me.me().capacity);
  // The answer carries the reward of the beaten bandits and already describes the next encounter,
  // the pedlar, whose time has begun to run.
  const won = me.ask('getMysteriousReward', {}).body;
  expect(won).toMatchObject({ id: 12, count: 1, itemVoList: [{ itemId: 20016 }] });
  expect(won.endTime).toBeGreaterThan(d.world.seconds());
  expect(me.ask('getMysteriousReward', {}).result).toBe(-1000);
  // One second more than half an hour, after which the pedlar is gone without having been paid.
  later(1801);
  expect(me.ask('getMysteriousInfo', {}).body).toMatchObject({ id: 0, count: 0 });
  d.world.edit(me.me().userId, them => {
    addEncounter(them, 1, 2);
    addEncounter(them, 1, 1);
  });
  expect(me.ask('getMysteriousReward', {}).result).toBe(-1);
  // Moving on drops the encounter in front without a reward, so the count falls from two to one
  // and then to none.
  expect([me.ask('nextMysterious', {}).body.count, me.ask('nextMysterious', {}).body.count]).toEqual([1, 0]);
});
