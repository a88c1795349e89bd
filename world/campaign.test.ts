/*
 * Plays the main road at a desk. Tests put the player at a stage with standAt, let passStage,
 * jumpFrom, payHours, payRest or a command through ask do the work, and compare the answer with
 * the player's record. They share here and run in order, so a test begins with the player the one
 * before left behind. A negative answer is a refusal, and winResult 0 is a win.
 */
import { describe, expect, it } from 'vitest';
import { playerOf } from './login';
import { jumpFrom, passStage, payHours, payRest, standAt } from './progress';
import { tables } from './tables';
import { desk, visit } from './testing';
import { countOf } from './things';

/** The bonus of chapters that raises what donations to the legion bring. */
const CONTRIBUTION = 10;

const here = desk();
const { ask } = here;

describe('the main road', () => {
  it("lets every newcomer win the story's battle, which comes but once", () => {
    expect(ask('firstBattleFightData')).toBe(-1);
    // A copy takes the place of the desk's player: ask then answers for a newcomer, and the record
    // in the world stays as it was. Twenty fights, since a single win could be luck.
    here.me = structuredClone(playerOf(here.world, 'new'));
    for (let i = 0; i < 20; i++)
      expect(ask('firstBattleFightData')).toMatchObject({ fightData: { fightResult: { winResult: 0 } } });
  });

  it('gives the box of a passed chapter once, and with it what the chapter raises', () => {
    standAt(here.me, 400_108);
    expect(ask('getInstanceReward')).toBe(-1);
    const before = ask('getInstanceProp');
    passStage(here.me);
    expect(ask('getInstanceReward')).toBe(-1);
    const { diamond } = here.me;
    passStage(here.me);
    expect(ask('getInstanceReward')).toMatchObject({ itemVoList: [{ itemId: 10002, num: 20 }, {}, {}] });
    expect(here.me.diamond).toBeGreaterThan(diamond);
    expect(ask('getInstanceReward')).toBe(-1);
    expect(ask('getInstanceProp')).not.toEqual(before);
  });

  it('pays each box that was left behind, once', () => {
    standAt(here.me, 400_105);
    for (let stage = 0; stage < 11; stage++) passStage(here.me);
    const { diamond } = here.me;
    // Two boxes wait by now: three entries each make 6, and 20 diamonds each make 40.
    expect(ask('getInstanceReward')).toHaveProperty('itemVoList.length', 6);
    expect(here.me.diamond).toBe(diamond + 40);
    expect(ask('getInstanceReward')).toBe(-1);
  });

  it('jumps over foes that flee, with all their rewards, but over no chief', () => {
    const now = here.world.seconds();
    standAt(here.me, 400_106);
    // Without a guardianGeniusEndTime that lies ahead there is no jump. With one, a single jump
    // leads from 400_106 to 400_109, and the next is refused.
    expect(jumpFrom(here.me, now)).toBe(0);
    expect(ask('jumpInstance')).toBe(-1);
    here.me.own.recharge.guardianGeniusEndTime = now + 60;
    const { exp } = here.me;
    ask('jumpInstance');
    expect([here.me.instanceVo!.instanceCityId, here.me.exp > exp]).toEqual([400_109, true]);
    expect(ask('jumpInstance')).toBe(-1);
    standAt(here.me, 404_000);
    expect(jumpFrom(here.me, now)).toBe(0);
  });

  it('pays the gift of stage 150 when it is passed, and only then', () => {
    standAt(here.me, 400_248);
    const before = countOf(here.me, 20_016);
    // These are totals since before, not the gain of one pass: the second 5 shows that stage 151
    // adds nothing.
    const paid = [149, 150, 151].map(() => {
      passStage(here.me);
      return countOf(here.me, 20_016) - before;
    });
    expect(paid).toEqual([0, 5, 5]);
  });

  it('pays whatever a chapter promises to raise', () => {
    const granted = new Set(Object.values(tables.InstanceCitys).flatMap(({ propType }) => propType || []));
    const income = (prop: string) => {
      const me = structuredClone(here.me);
      Object.assign(me.instanceVo!, { instanceCityId: 401_000, prop });
      // Draws must fall alike in both runs, or the comparison would show chance instead of the
      // raise.
      const wishes = Math.random;
      Math.random = () => 0;
      try {
        // The levy is played on here.me, so it gets a copy of its own, apart from the one payHours
        // fills.
        here.me = structuredClone(me);
        here.me.playerLog!.levyNum = 9;
        return [payHours(me, 100, 0), ask('levySend')].map(paid => JSON.stringify(paid));
      } finally {
        Math.random = wishes;
      }
    };
    const before = income('');
    for (const type of granted) {
      // The legion pays its own
      if (type === CONTRIBUTION) continue;
      // A raise must show in just one of the two incomes, the hours or the levy.
      const changed = income(`${type}_0.5`).filter((paid, i) => paid !== before[i]);
      expect([type, changed.length]).toEqual([type, 1]);
    }
  });

  it('pays for the time away, for some hours at most', () => {
    const now = here.me.own.paid;
    const rest = (hours: number) => payRest(structuredClone(here.me), now + hours * 3600);
    const paid = (hours: number, id: number) =>
      rest(hours).itemVoList.find(({ itemId }) => itemId === id)?.num ?? 0;
    const coins = (hours: number) => paid(hours, 10001);
    expect(coins(0.05)).toBe(0);
    // A precision of -1 lets the two differ by less than 5, which leaves room for rounding.
    expect(coins(2)).toBeCloseTo(2 * coins(1), -1);
    expect(coins(100)).toBe(coins(6));
    const exp = paid(1, 10003);
    // Up to here prop held the raise from the last income run of the test above; without it the
    // same hour brings less.
    here.me.instanceVo!.prop = '';
    expect(exp).toBeGreaterThan(paid(1, 10003));
    here.me.vipLv = 3;
    expect(coins(100)).toBe(2 * coins(6));
    expect(rest(100).time).toBe(360_000);
    // The clock was set back by a day
    const me = structuredClone(here.me);
    // This call pays nothing, but the count goes on from the earlier time: 86_400 - 82_800 = 3600
    // seconds later the same record gets one hour's pay.
    expect(payRest(me, now - 86_400).itemVoList).toEqual([]);
    expect(payRest(me, now - 82_800).itemVoList).toEqual(rest(1).itemVoList);
  });

  it('counts as away who comes back after minutes, not after a moment', () => {
    const { world } = here;
    const loot = (minutes: number) => {
      world.state.ahead += minutes * 60_000;
      const { me, leave } = visit(world, 'mid');
      leave();
      return me().offlineLoot!.itemVoList.length > 0;
    };
    loot(0);
    // What the first minutes bring is paid with the last ones
    expect([loot(4), loot(4), loot(6)]).toEqual([false, false, true]);
  });

  it('ranks the players of a server by their stages', () => {
    const { rankList, myRank } = ask('getRankInfo', { type: 5 }) as {
      rankList: { rankValue: number }[];
      myRank: number;
    };
    const values = rankList.map(({ rankValue }) => rankValue);
    expect(values).toEqual(values.toSorted((a, b) => b - a));
    expect(values[myRank - 1]).toBe(here.me.instanceVo!.instanceCityId);
  });
});

it('opens the boxes of the album in their order, and each once', () => {
  // Four entries are enough for box 100 but not for 101, and taking the first box doesn't change
  // that.
  here.me.playerLog!.generalLogList = [1, 2, 3, 4];
  expect(ask('getFieldGuideReward', { id: 101 })).toBe(-2);
  expect(ask('getFieldGuideReward', { id: 100 })).toMatchObject({ itemVoList: [{}, {}] });
  expect(ask('getFieldGuideReward', { id: 100 })).toBe(-1);
  expect(ask('getFieldGuideReward', { id: 101 })).toBe(-2);
  expect(ask('getFieldGuideReward', { id: 5 })).toBe(-10_000);
});
