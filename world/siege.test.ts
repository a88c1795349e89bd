/*
 * Plays sieges through with two visitors to one world, up to the letters that pay for them. The
 * clock is frozen before each test, so time passes only when a helper moves the world's own, by
 * phase or by seconds. Requests are judged by their result codes, while the city's state is
 * altered directly where a case would otherwise be slow to reach.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { populate } from './accounts/others';
import { HOME } from './servers';
import { arenaLadder } from './shared/arena';
import { setPhase } from './shared/phases';
import { cityOf, type Guard, Outcome, siege, useSkill } from './shared/siege';
import { desk, visit } from './testing';

const here = desk('late');
type Visitor = ReturnType<typeof visit>;

/** A weaker player who storms the city, and one who guards it. */
let late: Visitor;
let max: Visitor;

beforeEach(() => {
  // Nobody else does anything while the clock stands
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 4, 3, 12) });
  populate(here.world);
  max = visit(here.world, 'max');
  late = visit(here.world, 'late');
  // First place on the arena ladder is what makes this player a guard; the tests below rely on
  // finding him among them.
  arenaLadder(here.world, HOME).unshift(max.me().userId);
});

afterEach(() => void vi.useRealTimers());

const to = (phase: string, left?: number) => setPhase(here.world, siege, phase, left);
const info = (who = late) => who.ask('getKindomBattleInfo', {}).body;
const skill = (who: Visitor, one: number) => who.ask('kindomBattleSkill', { skill: one }).result;
/**
 * The world's lead over the frozen clock is kept in milliseconds.
 */
const wait = (seconds: number) => {
  here.world.state.ahead += 1000 * seconds;
};
/**
 * Keeps only the numbers from 50 to 59 that end a title after ##, so other letters don't disturb
 * the comparison.
 */
const letters = ({ me }: Visitor) =>
  me().own.letters.flatMap(({ title }) => title.match(/##(5\d)$/)?.[1] ?? []);

describe('the siege', () => {
  it('follows the clock: a choice at eight, the next day half an hour of siege', () => {
    to('wait');
    const { selectDefenderTime, beginTime, endTime } = info();
    expect([beginTime - selectDefenderTime, endTime - beginTime]).toEqual([24.5 * 3600, 1800]);
    wait(-1);
    expect(info().selectDefenderTime).toBe(selectDefenderTime);
    const evening = new Date(2026, 4, 3, 21, 10).getTime() / 1000;
    const rounds = [0, 1, 86_400, 2 * 86_400 - 1, 2 * 86_400].map(
      later => siege.round(evening + later).since,
    );
    // The five moments span exactly two days from 21:10, and only one change of round may fall
    // among them.
    expect(new Set(rounds).size).toBe(2);
  });

  it('lets everybody but the guards storm it, with rests that can be bought off', () => {
    to('wait');
    expect([late, max].map(who => who.ask('kindomBattleFight', {}).result)).toEqual([-1, -1]);
    to('fight');
    const before = info().defenderVoList.map(({ curHp }) => curHp);
    const attack = () => late.ask('kindomBattleFight', {});
    const { body, result } = attack();
    expect([result, body.damage > 0]).toEqual([1, true]);
    expect(info()).toMatchObject({ curLocation: 1, myDamage: body.damage, myRank: 1 });
    expect(info().defenderVoList[0]!.curHp).toBe(before[0]! - body.damage);
    // With the attack above that makes three in a row; the fourth has to rest until 20 diamonds
    // are paid.
    expect([attack(), attack(), attack()].map(one => one.result)).toEqual([1, 1, -2]);
    const { diamond } = late.me();
    expect(late.ask('kindomRefreshFightCd', {}).result).toBe(1);
    expect([late.me().diamond, attack().result]).toEqual([diamond - 20, 1]);
    expect([skill(late, 0), skill(late, 0), skill(late, 1)]).toEqual([1, -2, -1]);
    expect(info().atkAddDamage).toBe(2);
    expect(max.ask('kindomBattleFight', {}).result).toBe(-1);
  });

  it('gives the guards three skills, the first of them together', () => {
    to('fight');
    info();
    const city = cityOf(here.world);
    const own = city.guards.find(({ userId }) => userId === max.me().userId)!;
    const others = city.guards.filter(guard => guard !== own);
    const hurt = (guard: Guard) => Object.assign(guard, { life: guard.most / 4 });
    city.guards.forEach(hurt);
    city.bonus = 20;
    expect([1, 1, 2, 2, 3, 3].map(one => skill(max, one))).toEqual([1, -2, 1, -2, 1, -2]);
    // From a quarter of his life the guard gains a hundredth, 0.25 to 0.26, and the attackers'
    // bonus drops from 20 to 18.
    expect([city.bonus, own.life / own.most]).toEqual([18, expect.closeTo(0.26)]);
    const now = here.world.seconds();
    others[0]!.life = 0;
    // The first skill works once all three guards have used it, and the last of them gets 2. A
    // fallen guard's call counts too, but he stays at 0 while the living gain half: 0.25 to 0.75
    // and 0.26 to 0.76.
    expect(others.map(guard => useSkill(here.world, city, guard, 1, now))).toEqual([1, 2]);
    expect(city.guards.map(({ life, most }) => (life / most).toFixed(2)).sort()).toEqual([
      '0.00',
      '0.75',
      '0.76',
    ]);
    // The rest lasts 300 seconds: refused at 299, allowed one second later.
    wait(299);
    expect(skill(max, 1)).toBe(-2);
    wait(1);
    expect(skill(max, 1)).toBe(1);
  });

  it('ends with the fall of the palace, and pays by letter, once', () => {
    to('fight');
    info();
    // With one life left, any blow that lands fells a guard.
    for (const guard of cityOf(here.world).guards) guard.life = 1;
    // A guard may dodge every blow of a battle
    for (let i = 0; i < 30 && !cityOf(here.world).fell; i++) {
      here.world.edit(late.me().userId, me => void Object.assign(me, { diamond: 10_000 }));
      late.ask('kindomRefreshFightCd', {});
      late.ask('kindomBattleFight', {});
    }
    const { endTime, lastSeasonResult } = info();
    expect([endTime < here.world.seconds(), lastSeasonResult]).toEqual([true, Outcome.FALLEN]);
    expect(late.ask('kindomBattleFight', {}).result).toBe(-1);
    to('over');
    expect([letters(late), letters(max)]).toEqual([['51', '53'], ['50']]);
    to('choice');
    expect(info().lastSeasonResult).toBe(Outcome.FALLEN);
  });

  it('pays the guards who held the palace, also when nobody was there', () => {
    to('fight');
    info();
    for (const guard of cityOf(here.world).guards) guard.life = guard.most = 1e15;
    wait(1900);
    // A request that has nothing to do with the siege: its end must be settled and paid without
    // anybody asking about it.
    max.ask('getFriendInfo', {});
    expect([letters(late), letters(max)]).toEqual([[], ['50', '52']]);
    expect(info().lastSeasonResult).toBe(Outcome.HELD);
  });
});
