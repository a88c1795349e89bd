/*
 * Plays the two contests against other players, robbing runes and contending for treasures,
 * through the commands that a player sends. The other players are populated before each test, and
 * rivals are written straight into the player's record so that the outcome of a battle is known.
 * Each test is one sequence in which later answers depend on the turns, victories and rewards
 * before them.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { populate } from './accounts/others';
import type { Player } from './player';
import { desk } from './testing';

const here = desk('late');
const { ask } = here;

/** Somebody who is beaten in every battle, and somebody who never is. */
function others(): { weak: Player; strong: Player } {
  // Leaves out whoever has signed in, such as the player at the desk.
  const people = here.world.players().filter(({ own }) => !own.login);
  people.sort((a, b) => a.capacity - b.capacity);
  return { weak: people[0], strong: people.at(-1)! };
}
const rivals = (...people: Player[]) => people.map(({ userId: id }) => ({ id, isBeaten: false }));

beforeEach(() => populate(here.world));

describe('robbing runes', () => {
  it('gives runes for a victory, and costs a turn either way', () => {
    const { weak, strong } = others();
    here.me.own.robbing.rivals = rivals(weak, strong);
    here.me.own.robbing.robs = 7;
    const won = ask('robRuneFight', { target: weak.userId });
    expect(won).toMatchObject({ fixedReward: [{ itemId: 20_179 }], rewardList: [{ type: 5 }] });
    // A rival who is beaten already can't be fought again.
    expect(ask('robRuneFight', { target: weak.userId })).toBe(-1);
    const lost = ask('robRuneFight', { target: strong.userId });
    expect(lost).toMatchObject({ fightData: { fightResult: { winResult: 1 } }, rewardList: [] });
    // From 7 the total reaches 8 after a victory, a refusal and a defeat, so only the victory adds
    // to it.
    expect(ask('getRobRuneInfo')).toMatchObject({
      count: 8,
      totalRobTimes: 8,
      enemyList: [{ status: 1 }, { status: 0 }],
    });
    here.me.own.turns.runes.count = 0;
    expect(ask('robRuneFight', { target: strong.userId })).toBe(-2);
    ask('buyRobRuneTimes', { count: 2 });
    expect(ask('getRobRuneInfo')).toMatchObject({ count: 2, buyCount: 2 });
  });

  it('pays treasures one after another', () => {
    Object.assign(here.me.own.robbing, { robs: 20, taken: 0 });
    // 2 is refused before 1 is taken, 1 pays once, then 2 pays, and 3 is still refused.
    expect([2, 1, 1, 2, 3].map(id => typeof ask('getRuneReward', { id }))).toEqual([
      'number',
      'object',
      'number',
      'object',
      'number',
    ]);
  });
});

describe('the contention for treasures', () => {
  it('opens a box for each second victory, once, and a refresh pays what was left', () => {
    const { weak } = others();
    ask('btGetInfo');
    const state = here.me.own.contention;
    expect(state.rivals).toHaveLength(6);
    expect(new Set(state.rivals.map(({ id }) => id)).size).toBe(6);
    state.rivals[0] = rivals(weak)[0];
    // Three victories are enough for the first box, which takes two, but not for the second, which
    // takes four.
    state.rivals[1].isBeaten = state.rivals[2].isBeaten = state.rivals[3].isBeaten = true;
    const claim = (rewardIndex: number) => typeof ask('btGetReward', { rewardIndex });
    expect([claim(1), claim(1), claim(2)]).toEqual(['object', 'number', 'number']);
    // The fourth victory earns the second box. It is left unclaimed, so the first refresh pays it
    // and the next has nothing to pay.
    expect(ask('btFight', { target: weak.userId })).toMatchObject({ rewardItemList: [{ itemId: 10_010 }] });
    const { diamond, coins } = here.me;
    expect(ask('btRefresh')).toMatchObject({ itemVoList: [{ itemId: 20_112 }], rewardLogList: [] });
    expect([here.me.diamond, here.me.coins]).toEqual([diamond, coins]);
    expect(ask('btRefresh')).toMatchObject({ itemVoList: [] });
  });
});
