/*
 * Plays the two wars for cities, homeWar and crossWar, by sending commands as visitors and
 * checking result codes, replies and stored state. Nothing waits for real time: setPhase puts a
 * war into a phase, and raising state.ahead, in milliseconds, lets hours or weeks pass. The
 * visitors are shared variables that have to be set before a test uses them. The first test makes
 * its own world and sets max itself, while the others get both visitors from beforeEach.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { readItems } from '~/data/kit/textLists';
import { populate } from './accounts/others';
import { takeWaiting } from './shared/legionDays';
import { legionOf } from './shared/legions';
import { catchUp, phaseOf, setPhase } from './shared/phases';
import { crossWar, homeWar, rowsOf, theatreOf } from './shared/wars';
import { desk, morning, visit } from './testing';

const d = desk('max');
type Visitor = ReturnType<typeof visit>;
let max: Visitor;
let late: Visitor;
const letters = (one: Visitor, title: string) =>
  one.me().own.letters.filter(letter => letter.title.startsWith(title)).length;
/**
 * Reads max when called, not when defined, so it follows whichever visitor the running test has
 * set.
 */
const zone = () => max.me().own.zone;

it('a leader finds the legion in the middle of both wars', () => {
  const world = morning();
  populate(world);
  for (const { mode } of [homeWar, crossWar]) setPhase(world, mode, 'fight');
  max = visit(world, 'max');
  for (const war of ['getCorpsBattleInfo', 'crossCorpsBattleCityInfo'] as const) {
    const { cityVoList, breakRewardLog } = max.ask(war, {}).body;
    const cities = cityVoList!.slice(0, 4);
    expect(breakRewardLog).toEqual([2]);
    // The fourth city shows no percent either, yet the next check finds that it isn't held by
    // max's legion. An empty percent alone therefore doesn't tell whose city it is.
    expect(cities.map(({ percent }) => !percent)).toEqual([true, true, false, true]);
    expect(cities.map(({ corpsVo }) => corpsVo?.corpsId === max.me().corpsId)).toEqual([
      true,
      true,
      false,
      false,
    ]);
  }
});

describe('a war for cities', () => {
  beforeEach(() => {
    populate(d.world);
    [max, late] = ['max', 'late'].map(login => visit(d.world, login)) as [Visitor, Visitor];
  });

  it('is fought by the clock, and what has fallen belongs to who did most', () => {
    setPhase(d.world, homeWar.mode, 'fight');
    const theatre = () => theatreOf(d.world, homeWar, zone());
    // The theatre is looked at once before the clock moves, to show that every city starts whole.
    // Afterwards theatre() has to be called again to see what 40 hours have done.
    expect(theatre().cities.every(({ life, most }) => life === most)).toBe(true);
    d.world.state.ahead += 40 * 3_600_000;
    const fallen = theatre().cities.filter(({ life }) => !life);
    expect(fallen.length).toBeGreaterThan(1);
    for (const { damage, holder } of fallen) expect(damage[holder]).toBe(Math.max(...Object.values(damage)));
    const { cityVoList, corpsTargetCityVoList } = max.ask('getCorpsBattleInfo', {}).body;
    expect([cityVoList!.length, corpsTargetCityVoList!.length > 1]).toEqual([10, true]);
  });

  it("has a day's attacks, boxes for all members once, and pays ranks by letter", () => {
    setPhase(d.world, homeWar.mode, 'fight');
    const fight = (times: number) => max.ask('corpsBattleFight', { cityId: 1, times });
    const { useTimes, percent, fightData } = fight(1).body;
    expect([useTimes, percent! > 0, fightData!.rewardItemList!.length]).toEqual([1, true, 1]);
    // One attack is spent, so a request for five uses only the four that are left. The day's five
    // are then gone, and the next attack gives -3.
    expect([fight(5).body.useTimes, fight(1).result]).toEqual([4, -3]);
    expect(max.ask('getCorpsBattleReward', { cityId: 1 }).result).toBe(-3);

    const home = legionOf(d.world, max.me())!.id;
    // The city is felled by hand, as five attacks needn't be enough. cities[0] is the one that
    // commands call cityId 1.
    Object.assign(theatreOf(d.world, homeWar, zone()).cities[0]!, { life: 0, holder: home });
    expect(max.ask('getCorpsBattleRank', { type: 1, cityId: 0 }).body).toMatchObject({
      myRank: 1,
      myBreakNum: 1,
    });
    // Late hasn't attacked yet, so -4 comes from the fallen city and not from spent attacks, which
    // gave max -3.
    expect(late.ask('corpsBattleFight', { cityId: 1, times: 1 }).result).toBe(-4);
    const take = () => max.ask('getCorpsBattleReward', { cityId: 1 }).result;
    expect([take(), take()]).toEqual([1, -2]);

    setPhase(d.world, homeWar.mode, 'rest');
    // The end of the fight pays the legion's rank to both members, and max, who attacked, also
    // gets a letter for his own.
    expect([letters(max, '领地战公会'), letters(late, '领地战公会'), letters(max, '领地战个人')]).toEqual([
      1, 1, 1,
    ]);
    expect(late.ask('corpsBattleFight', { cityId: 2, times: 1 }).result).toBe(-2);
    // A box that was left comes with the next war
    setPhase(d.world, homeWar.mode, 'fight');
    // Max opened his box above and gets no letter; late never did, so his is sent.
    expect([letters(max, '领地战破城'), letters(late, '领地战破城')]).toEqual([0, 1]);
  });

  it('sends who leaves his legion the boxes of its cities, each once', () => {
    const wars = [homeWar, crossWar];
    for (const { mode } of wars) setPhase(d.world, mode, 'fight');
    const legion = legionOf(d.world, late.me())!;
    const home = legion.id;
    // Nothing else is left closed
    d.world.edit(late.me().userId, them => takeWaiting(d.world, legion, them));
    Object.assign(legion, { donate: 0, joinWay: 0 });
    const rows = wars.map(war => {
      Object.assign(theatreOf(d.world, war, zone()).cities[0]!, { life: 0, holder: home });
      return rowsOf(war)[0]!;
    });
    const sum = (list: { num: number }[]) => list.reduce((all, { num }) => all + num, 0);
    const sent = () =>
      late
        .me()
        .own.letters.filter(({ title }) => title.startsWith('公会奖励补发'))
        .map(({ rewards }) => sum(JSON.parse(rewards)));
    // Late opens the home box himself, so on leaving only the one of crossWar is still due. One
    // letter with the sum of rows[1] is expected; a second would mean that the home box was paid
    // twice.
    late.ask('getCorpsBattleReward', { cityId: 1 });
    late.ask('quitCorps', {});
    expect(sent()).toEqual([sum(readItems(rows[1]!.reward3))]);

    d.world.state.ahead += 3_600_000;
    expect(late.ask('joinCorps', { corpsId: home }).result).toBe(1);
    // Coming back to the legion doesn't open the box again: what was sent by letter counts as
    // taken, with the same -2 as a second try at home.
    expect(late.ask('getCrossCorpsBattleReward', { cityId: 1 }).result).toBe(-2);
  });

  it('at home takes in a legion that is founded meanwhile', () => {
    setPhase(d.world, homeWar.mode, 'fight');
    // Makes the theatre before the legion exists, so that the test covers a newcomer to a war
    // already under way.
    theatreOf(d.world, homeWar, zone());
    const leader = visit(d.world, 'guide');
    d.world.edit(leader.me().userId, me => {
      Object.assign(me, { level: 60, diamond: 10_000 });
    });
    expect(leader.ask('createCorps', { name: '听涛', icon: 0, iconTitle: '听' }).result).toBe(1);
    leader.ask('getCorpsBattleInfo', {});
    leader.ask('corpsBattleFight', { cityId: 2, times: 1 });
    expect(max.ask('getCorpsBattleInfo', {}).body.corpsTargetCityVoList).toContainEqual(
      expect.objectContaining({ corpsId: leader.me().corpsId, targetCityList: [2] }),
    );
  });

  it('between servers lets in the first legion of each', () => {
    setPhase(d.world, crossWar.mode, 'fight');
    const { joinCorpsVoList, groupTime } = max.ask('crossCorpsBattleInfo', {}).body;
    expect([new Set(joinCorpsVoList!.map(({ serverId }) => serverId)).size, groupTime! > 0]).toEqual([
      4,
      true,
    ]);
    // Their flags differ
    expect(new Set(joinCorpsVoList!.map(({ corpsId }) => legionOf(d.world, { corpsId })?.icon)).size).toBe(4);
    const isIn = joinCorpsVoList!.some(({ corpsId }) => corpsId === max.me().corpsId);
    const mid = visit(d.world, 'mid');
    expect(isIn).toBe(true);
    expect(mid.ask('crossCorpsBattleCityInfo', {}).result).toBe(-2);
    const { useTimes } = max.ask('crossCorpsBattleFight', { cityId: 3, times: 5 }).body;
    expect([useTimes, max.me().militaryExploit > 0]).toEqual([5, true]);
    expect(max.ask('crossCorpsBattleFight', { cityId: 3, times: 5 }).result).toBe(-4);
    // After weeks away everything has been paid once
    d.world.state.ahead += 20 * 86_400_000;
    catchUp(d.world, [crossWar.mode]);
    expect(phaseOf(d.world, crossWar.mode).name).toBeTruthy();
    // Twenty days may span several wars, but max fought in one, so a second letter would be a
    // payment made twice.
    expect(letters(max, '领地战个人')).toBeLessThanOrEqual(1);
  });
});
