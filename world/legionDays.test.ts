/*
 * Tests what a legion does together day by day: bosses and their chests, lent heroes, a hidden
 * number with its bags, and the boxes for gifts. Visitors send the requests, but a state that
 * would take many of them is written directly, through daysOf(), reachStage() or home(). Where a
 * day or a week has to end, the clock is moved over a midnight or a Monday, and a request follows
 * before the letters are read. The letters then show who gets what he left closed, and that he
 * gets it once.
 */
import { describe, expect, it } from 'vitest';
import { midnight } from '~/data/kit/days';
import { readItems } from '~/data/kit/textLists';
import { BAGS } from '~/data/legions';
import modelData from '~/data/modelData';
import { populate } from './accounts/others';
import { forget } from './shared/forget';
import { bagFor, daysOf, dungeonRows, reachStage } from './shared/legionDays';
import { legionOf, legionsOn, weekOf } from './shared/legions';
import { desk, visit } from './testing';

const d = desk('max');
const DAY = 86_400_000;
const HOUR = 3_600_000;

/** They sign in a second apart: their legion's day has begun when the second one comes. */
const both = () => {
  const max = visit(d.world, 'max');
  d.world.state.ahead += 1000;
  return [max, visit(d.world, 'late')] as const;
};
type Visitor = ReturnType<typeof visit>;
const home = () => legionOf(d.world, d.me)!;
/**
 * An empty title fits every letter and so counts them all.
 */
const letters = (one: Visitor, title: string) =>
  one.me().own.letters.filter(letter => letter.title.startsWith(title));
/** Lets it be some hours after a midnight that is still to come. */
const waitUntil = (day: number, hours: number) => {
  // `day` is in seconds, `ahead` in milliseconds. Negative hours lead to the day before: -12 from
  // a Monday is Sunday noon, and 30 is 6:00 on Tuesday.
  d.world.state.ahead += 1000 * (day - d.world.seconds()) + hours * HOUR;
};

describe('days of a legion', () => {
  it('lets the first who beats a boss make it easier for the rest', () => {
    const [max, late] = both();
    // A winResult of 0 is the victory, as the progress below shows.
    expect(max.ask('corpsBossFight', {}).body.fightResult?.winResult).toBe(0);
    expect(late.ask('getCorpsBossInfo', {}).body).toMatchObject({
      myProgress: 0,
      corpsProgress: 1,
      firstPlayerVoList: [{ userId: max.me().userId }],
    });
    const { rewardItemList, fightResult } = late.ask('corpsBossFight', {}).body;
    expect([fightResult?.winResult, rewardItemList?.length]).toEqual([0, 3]);
    expect(late.ask('getCorpsBossInfo', {}).body).toMatchObject({ myProgress: 1, corpsProgress: 1 });
    d.world.state.ahead += DAY;
    expect(max.ask('getCorpsBossInfo', {}).body.myProgress).toBe(0);
  });

  it('has one boss for all, and a chest for each', () => {
    const [max, late] = both();
    const info = (one: Visitor) => one.ask('getCorpsDungeonInfo', {}).body;
    expect(max.ask('getCorpsDungeonReward', { id: 1 }).result).toBe(-3);
    let done = 0;
    // They take turns, late first. 20 rounds are the 10 that each has in a day, so a boss that
    // won't fall ends the loop instead of hanging it.
    for (let i = 0; info(max).id === 1 && i < 20; i++) {
      const { damage, percent } = (i % 2 ? max : late).ask('corpsDungeonFight', {}).body;
      expect(damage).toBeGreaterThan(0);
      done += percent!;
    }
    // The last blow counts only for what was left of the boss, or the shares would come to more
    // than 1.
    expect(done).toBeCloseTo(1);
    expect(info(late)).toMatchObject({ id: 2, rewardLog: [] });
    expect(max.ask('getCorpsDungeonReward', { id: 1 }).body.itemVoList).toHaveLength(3);
    expect(max.ask('getCorpsDungeonReward', { id: 1 }).result).not.toBe(1);
    expect(info(max).rewardLog).toEqual([1]);

    // Who hasn't opened his finds it among the letters, once, however often somebody looks
    d.world.state.ahead += DAY;
    info(max);
    info(late);
    expect([letters(max, '公会副本宝箱').length, letters(late, '公会副本宝箱').length]).toEqual([0, 1]);
    expect(info(max)).toMatchObject({ id: 1, count: 10, rewardLog: [] });
  });

  it('knows nobody who has struck a boss that is still to come', () => {
    const [max] = both();
    max.ask('getCorpsInfo', {});
    // Stage 6 leaves records of bosses 4 and 5; going back to 3 makes them bosses still to come,
    // which the list must leave out.
    for (const stage of [6, 3]) reachStage(d.world, home(), stage);
    const { id, dungeonVoList } = max.ask('getCorpsDungeonInfo', {}).body;
    expect([id, dungeonVoList!.map(one => one.id)]).toEqual([3, [1, 2]]);
  });

  it('pays five who lend a hero, and not again too soon', () => {
    const [max, late] = both();
    // This is the legion's own object, not a copy: what is written into it below is what the
    // requests meet.
    const days = daysOf(d.world, home());
    expect(late.ask('corpsHeroStageRequestSupport', {}).result).toBe(-2);
    const fill = (places: number[]) => {
      days.lent = places.map(location => ({
        location,
        generalXmlId: 1,
        power: 5,
        name: '甲',
        userId: -location,
      }));
    };
    fill([0, 1, 2]);
    // In turn: place 2 is taken, there is no place 7, place 3 is free, and then max has a hero
    // there already. The two refusals before it haven't used up his one loan.
    expect([2, 7, 3, 4].map(location => max.ask('corpsHeroStage', { location }).result)).toEqual([
      -3, -9999, 1, -2,
    ]);
    expect(max.ask('corpsHeroStageRequestSupport', {}).result).toBe(1);
    // The fifth hero gets a 2 instead of a 1, and the full row is paid and emptied at once.
    expect(late.ask('corpsHeroStage', { location: 4 }).result).toBe(2);
    expect(days.lent).toEqual([]);
    expect([max, late].map(one => letters(one, '英雄支援').length)).toEqual([1, 1]);
    fill([0, 1, 2, 3]);
    expect(max.ask('corpsHeroStage', { location: 4 }).result).toBe(2);
    expect(letters(max, '英雄支援')).toHaveLength(1);
  });

  it('goes on without who has left it or is gone', () => {
    const [max, late] = both();
    const id = late.me().userId;
    late.ask('corpsBossFight', {});
    late.ask('corpsHeroStage', { location: 2 });
    late.ask('quitCorps', {});
    // His hero goes with him, but his victory stays the legion's.
    expect(max.ask('getCorpsHeroStageInfo', {}).body.voList).toEqual([]);
    expect(max.ask('getCorpsBossInfo', {}).body.firstPlayerVoList).toMatchObject([{ userId: id }]);
    forget(d.world, id);
    expect(max.ask('getCorpsBossInfo', {})).toMatchObject({ result: 1, body: { corpsProgress: 1 } });
  });

  it('hides a number that all narrow down together', () => {
    const [max, late] = both();
    const days = daysOf(d.world, home());
    Object.assign(days, { secret: 30, lowerLimit: 10, upperLimit: 45 });
    const guess = (one: Visitor, digital: number) => one.ask('guessCorpsFortune', { digital });
    // The limits themselves can't be guessed: only 11 to 44 are left. These refusals don't cost
    // max his turn, so his 20 still counts.
    expect([guess(max, 10).result, guess(max, 45).result]).toEqual([-4, -4]);
    expect(guess(max, 20).body).toMatchObject({ hit: false, lowerLimit: 20, upperLimit: 45, waves: 1 });
    expect([guess(max, 30).result, max.ask('getCorpsFortuneReward', {}).result]).toEqual([-2, -3]);
    // A hit opens the bag, raises waves to 2 and puts the limits back to 0 and 100 for the next
    // number.
    expect(guess(late, 30).body).toMatchObject({ hit: true, lowerLimit: 0, upperLimit: 100, waves: 2 });
    const bags = [max, late].map(one => one.ask('getCorpsFortuneReward', {}).body.itemVoList![0]!.num);
    expect(bags).toEqual([200, 400]);
    expect(max.ask('getCorpsInfo', {}).body).toMatchObject({ guessReward: 1, corpsVo: { waves: 2 } });

    // Only the bag that one hit holds twice as much; each later one a fifth more
    Object.assign(days, { waves: BAGS + 1 });
    // late's second bag: 200 and a fifth more, not doubled, since he hit only the first.
    expect(late.ask('getCorpsFortuneReward', {}).body.itemVoList![0]!.num).toBe(240);
    // Monday brings new ones
    d.world.edit(max.me().userId, ({ own }) => {
      // Without this max would be refused with -2 for having guessed; now it is the -3 of having
      // no bag left.
      own.legionDays.guessed = 0;
    });
    expect(guess(max, 50).result).toBe(-3);
    const now = d.world.seconds();
    d.world.state.ahead += 1000 * (midnight(weekOf(now), 7) - now);
    expect(guess(max, 50).result).toBe(1);
  });

  it('goes on without the player', () => {
    populate(d.world);
    const [max] = both();
    const info = () => max.ask('getCorpsDungeonInfo', {}).body;
    // A minute after midnight
    d.world.state.ahead += 1000 * (midnight(d.world.seconds(), 1) + 60 - d.world.seconds());
    expect(info()).toMatchObject({ id: 1, hpPercent: 1 });
    // There may be one about the day before, when that was more than a moment
    const before = letters(max, '').length;
    d.world.state.ahead += 20 * HOUR;
    const { id, dungeonVoList } = info();
    expect(id).toBeGreaterThan(2);
    expect(id).toBeLessThan(12);
    expect(dungeonVoList!.length).toBeGreaterThanOrEqual(id! - 1);
    expect(max.ask('getCorpsFortuneLog', {}).body.voList!.length).toBeGreaterThan(2);
    expect(max.ask('getCorpsBossInfo', {}).body.corpsProgress).toBeGreaterThan(0);
    // A row of five is emptied at once, so fewer are seen.
    expect(max.ask('getCorpsHeroStageInfo', {}).body.voList!.length).toBeLessThan(5);

    // What he left closed comes in one letter
    expect(max.ask('getCorpsDungeonReward', { id: 1 }).result).toBe(1);
    d.world.state.ahead += 5 * HOUR;
    expect(info().id).toBeLessThan(id!);
    const since = max.me().own.letters.slice(before);
    const chests = since.filter(({ title }) => title.endsWith('##80'));
    // Chest 1 was opened by hand, so the list starts with 2. Only its beginning is compared, since
    // the checks above leave open how far the others came.
    expect(chests.map(({ content }) => content.slice(0, 3))).toEqual(['2、3']);
  });

  it('opens its chests once to who changes legions, and sends none from before he came', () => {
    populate(d.world);
    const [, late] = both();
    waitUntil(midnight(d.world.seconds(), 1), 10);
    const enter = (one: Visitor, name: string) => {
      const found = legionsOn(d.world, 121).find(legion => legion.name === name)!;
      expect(one.ask('joinCorps', { corpsId: found.id }).result).toBe(1);
      return found;
    };
    const open = (id: number) => late.ask('getCorpsDungeonReward', { id }).result;
    late.ask('getCorpsInfo', {});
    const before = letters(late, '公会副本宝箱').length;
    // Stage 4 means that 1 to 3 are beaten. He opens two and leaves the third, which is sent to
    // him when he quits.
    reachStage(d.world, home(), 4);
    expect([open(1), open(2)]).toEqual([1, 1]);
    late.ask('quitCorps', {});
    d.world.state.ahead += HOUR;
    const other = enter(late, '四海堂');
    late.ask('getCorpsInfo', {});
    // Here 1 to 4 are beaten, but only 4 is new to him: 1 he has opened himself, and 3 counts as
    // opened through the letter.
    reachStage(d.world, other, 5);
    // The third came by letter
    expect([open(1), open(3), open(4)]).toEqual([-9999, -9999, 1]);
    expect(late.ask('getCorpsDungeonInfo', {}).body.rewardLog).toEqual([1, 2, 3, 4]);

    waitUntil(midnight(d.world.seconds(), 1), 10);
    late.ask('getCorpsInfo', {});
    const since = letters(late, '公会副本宝箱').slice(before);
    // The word boundaries keep a number like 12 from being taken for a 1 or a 2.
    expect(since.map(({ content }) => content)).not.toContainEqual(expect.stringMatching(/\b[1234]\b/));

    // Nobody has looked into this one since
    late.ask('quitCorps', {});
    waitUntil(midnight(d.world.seconds(), 1), 10);
    const guide = visit(d.world, 'guide');
    enter(guide, '四海堂');
    // The first look into this legion since the day before; guide came after that day and must get
    // none of its chests.
    expect(guide.ask('getCorpsDungeonInfo', {}).result).toBe(1);
    expect(letters(guide, '公会副本宝箱')).toEqual([]);
  });

  it.each(['quits', 'is thrown out'])('sends what he has left closed to who %s, each thing once', how => {
    const [max, late] = both();
    const legion = home();
    const days = daysOf(d.world, legion);
    // Bosses 1 and 2 are beaten, 130 is enough for boxes 1 and 2, and his hit at 30 opens the
    // first bag. He takes chest 1 and box 1 himself, so chest 2, the bag and box 2 stay closed.
    reachStage(d.world, legion, 3);
    Object.assign(days, { waves: 1, secret: 30 });
    Object.assign(legion, { level: 1, donate: 130, week: days.week, joinWay: 0 });
    late.ask('guessCorpsFortune', { digital: 30 });
    const claims = () => [
      late.ask('getCorpsDungeonReward', { id: 2 }).result,
      late.ask('getCorpsFortuneReward', {}).result,
      late.ask('getCorpsDonateReward', { type: 2 }).result,
    ];
    const opened = [
      late.ask('getCorpsDungeonReward', { id: 1 }).result,
      late.ask('getCorpsDonateReward', { type: 1 }).result,
    ];
    expect(opened).toEqual([1, 1]);
    // Worked out while he still belongs to the legion; index 1 is the second chest and the second
    // box.
    const things = [
      dungeonRows()[1]!.fixReward,
      bagFor(legion, late.me().userId, 1),
      modelData.getCorpsDonateRewardsByLevel(1)[1]!.fixedReward,
    ].flatMap(readItems);
    if (how === 'quits') late.ask('quitCorps', {});
    else max.ask('kickOutCorps', { kickUserId: late.me().userId });
    const sent = letters(late, '公会奖励补发').map(({ rewards }) => JSON.parse(rewards));
    const sum = (list: { num: number }[]) => list.reduce((all, { num }) => all + num, 0);
    // One sum means one letter. Amounts are added up whatever the item is, so it doesn't matter
    // whether like items were put together.
    expect(sent.map(sum)).toEqual([sum(things)]);

    // Whoever comes back finds them open
    d.world.state.ahead += HOUR;
    expect(late.ask('joinCorps', { corpsId: legion.id }).result).toBe(1);
    expect(claims()).toEqual([-9999, -3, -3]);
  });

  it('shares all bags with everybody once the last is open, the first ones with who has guessed', () => {
    const [max, late] = both();
    const days = daysOf(d.world, home());
    const claim = () => late.ask('getCorpsFortuneReward', {}).result;
    max.ask('guessCorpsFortune', { digital: days.secret });
    expect(claim()).toBe(-2);
    days.waves = BAGS + 1;
    expect(Array.from({ length: BAGS + 1 }, claim)).toEqual([...Array(BAGS).fill(1), -3]);
  });

  it('sends bags and boxes on Monday to who could have taken them', () => {
    const [max, late] = both();
    const guide = visit(d.world, 'guide');
    home().joinWay = 0;
    guide.ask('joinCorps', { corpsId: home().id });
    const monday = midnight(weekOf(d.world.seconds()), 14);
    waitUntil(monday, -12);
    const days = daysOf(d.world, home());
    Object.assign(days, { waves: 2, secret: 30 });
    Object.assign(home(), { level: 1, donate: 130, week: days.week });
    max.ask('guessCorpsFortune', { digital: 50 });
    late.ask('guessCorpsFortune', { digital: 30 });
    // late takes his first bag, so Monday owes him only the second: 50 and a fifth is 60, doubled
    // 120. max has opened none and gets 50 + 60.
    late.ask('getCorpsFortuneReward', {});
    expect(max.ask('getCorpsDonateReward', { type: 1 }).result).toBe(1);
    late.leave();

    waitUntil(monday, 30);
    max.ask('getCorpsInfo', {});
    const first = (one: Visitor, title: string) =>
      letters(one, title)
        .filter(({ sendTime }) => sendTime === monday)
        .map(({ content, rewards }) => [content, JSON.parse(rewards)[0].num]);
    // A fifth more in the second bag, and twice as much for who hit its number
    expect([max, late, guide].map(one => first(one, '公会福袋'))).toEqual([
      [['1、2', 50 + 60]],
      [['2', 120]],
      [],
    ]);
    // Bags need a guess, boxes don't, so guide gets his here. Box 1 holds 20,000 and box 2 40,000:
    // max has taken the first, the others get 60,000 for both.
    const boxes = [max, late, guide].map(one => first(one, '公会捐献宝箱'));
    expect(boxes).toEqual([[['', 40_000]], [['', 60_000]], [['', 60_000]]]);
  });
});
