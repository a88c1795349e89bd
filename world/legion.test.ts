/*
 * Tests how legions are founded, joined, led and left, what gifts and worship bring, and how the
 * people that populate() adds take part. Visitors send the requests, while home() reaches into the
 * state to set a level, a limit or a total by hand. Each test counts on the sample accounts as
 * they were at first: one closes the legion that the next one uses again. Negative results are
 * refusals.
 */
import { describe, expect, it } from 'vitest';
import { midnight } from '~/data/kit/days';
import { Post } from '~/data/legions';
import { populate } from './accounts/others';
import { liveAmongPlayers } from './folk';
import { legionOf, legionsOn, weekOf } from './shared/legions';
import { Deed } from './tables/CorpsLogs';
import { desk, visit } from './testing';

const d = desk('max');
/**
 * In milliseconds, as `ahead` is, while world.seconds() and the times in letters are seconds.
 */
const DAY = 86_400_000;

/** Players of a world without others: `max` leads, the rest is free. */
const players = (...logins: string[]) => logins.map(login => visit(d.world, login));
const home = () => legionsOn(d.world, 121)[0]!;
const posts = () => home().members.map(({ id, post }) => [d.world.state.players[id]!.userName, post]);
/**
 * `received` keeps earlier pushes too, so a test that wants only the latest ones empties it first.
 */
const told = (one: ReturnType<typeof visit>) =>
  one.received.filter(({ name }) => name === 'syncPlayerInfo').map(({ body }) => body);

describe('a legion', () => {
  it('is founded for diamonds, under a name of its own', () => {
    const [me, rich] = players('guide', 'max') as [ReturnType<typeof visit>, ReturnType<typeof visit>];
    const found = (name: string, iconTitle = '旗') =>
      me.ask('createCorps', { name, icon: 2, iconTitle }).result;
    const wrong = { 一二三四五六七八: -5000, 'a|b': -99, 凌云公会: -2 };
    for (const [name, result] of Object.entries(wrong)) expect([name, found(name)]).toEqual([name, result]);
    // Two characters on the flag are refused, and nothing is taken for it: still no legion and all
    // 800 diamonds.
    expect([found('听涛', '两字'), me.me().corpsId, me.me().diamond]).toEqual([-99, 0, 800]);

    expect(found('听涛')).toBe(1);
    expect(told(me)).toMatchObject([{ corpsName: '听涛', corpsPost: Post.LEADER, level: 34 }]);
    // 800 less the 500 a legion costs leaves 300.
    expect([me.me().diamond, found('又一个')]).toEqual([300, -3]);
    const { corpsVo, donate } = me.ask('getCorpsInfo', {}).body;
    expect([corpsVo?.name, corpsVo?.icon, corpsVo?.memberNum, donate]).toEqual(['听涛', 2, 1, 0]);

    // Who is alone can close it; its id isn't given again
    const { corpsId } = me.me();
    expect([me.ask('quitCorps', {}).result, me.ask('dissolveCorps', {}).result]).toEqual([-2, 1]);
    // 300 diamonds are left, less than the 500 of a founding, and he stays without a legion.
    expect([found('再来'), me.me().corpsId]).toEqual([-1000, 0]);
    rich.ask('dissolveCorps', {});
    rich.ask('createCorps', { name: '再来', icon: 0, iconTitle: '再' });
    expect(rich.me().corpsId).toBeGreaterThan(corpsId);
  });

  it('lets in who is accepted, gives posts, and can put its founder out', () => {
    const [max, guide] = players('max', 'guide') as [ReturnType<typeof visit>, ReturnType<typeof visit>];
    const [lead, other] = [max.me().userId, guide.me().userId];
    expect(guide.ask('joinCorps', { corpsId: 99 }).result).toBe(-1);
    // guide has level 34: a limit of 35 keeps him out with -6, a limit of 30 lets him ask. The 2
    // means that he waits to be accepted, and asking again meanwhile gives -5.
    home().lvLimit = 35;
    expect(guide.ask('joinCorps', { corpsId: home().id }).result).toBe(-6);
    home().lvLimit = 30;
    expect(guide.ask('joinCorps', { corpsId: home().id }).result).toBe(2);
    expect(guide.ask('joinCorps', { corpsId: home().id }).result).toBe(-5);
    expect(guide.ask('findCorps', { name: '凌' }).body.corpsVoList).toMatchObject([{ request: true }]);
    expect(max.ask('getCorpsRequestInfo', {}).body.requestList).toMatchObject([{ userId: other }]);

    guide.received.length = 0;
    expect(max.ask('agreeJoinCorps', { ids: [other] }).body.joinList).toMatchObject([
      { userId: other, post: 3 },
    ]);
    expect(told(guide)).toMatchObject([{ corpsId: home().id, corpsName: '凌云公会', corpsPost: 3 }]);

    const give = (post: number) => max.ask('giveCorpsPost', { receiveUserId: other, post }).result;
    expect(guide.ask('kickOutCorps', { kickUserId: lead }).result).toBe(-2);
    // Asked from left to right: vice, the same post again, then the lead. With that max has given
    // his own right away, so the fourth is refused with -2.
    expect([give(Post.VICE), give(Post.VICE), give(Post.LEADER), give(Post.MEMBER)]).toEqual([1, -5, 1, -2]);
    expect(posts()).toEqual([
      ['走遍天下', Post.MEMBER],
      ['小向导', Post.LEADER],
    ]);
    max.received.length = 0;
    expect(guide.ask('kickOutCorps', { kickUserId: lead }).result).toBe(1);
    expect(told(max)).toMatchObject([{ corpsId: 0, corpsName: '', corpsPost: 0, level: 180 }]);
    expect(max.ask('getCorpsInfo', {}).result).toBe(-1);
    // One entry for each thing that took place; the refused tries between them have left none.
    expect(guide.ask('getCorpsLog', {}).body.logList.map(({ type }) => type)).toEqual([
      Deed.FOUNDED,
      Deed.JOINED,
      Deed.VICE,
      Deed.LEADS,
      Deed.PUT_OUT,
    ]);
  });

  it('keeps who leaves waiting for an hour, and has always somebody who leads', () => {
    const [max, guide] = players('max', 'guide') as [ReturnType<typeof visit>, ReturnType<typeof visit>];
    // With 0 nobody has to accept: guide is in as soon as he asks, which the refused dissolving
    // below shows.
    home().joinWay = 0;
    guide.ask('joinCorps', { corpsId: home().id });
    expect([max.ask('dissolveCorps', {}).result, guide.ask('quitCorps', {}).result]).toEqual([-2, 1]);
    expect(guide.ask('joinCorps', { corpsId: home().id }).result).toBe(-4);
    expect(guide.ask('fastJoinCorps', {}).result).toBe(-3);
    // A twenty-fourth of a day is the hour he has to wait after leaving.
    d.world.state.ahead += DAY / 24;
    expect(guide.ask('fastJoinCorps', {}).result).toBe(1);

    // As long as its leader comes
    expect(guide.ask('dismissCorpsLeader', {}).result).toBe(-4);
    expect(max.ask('dismissCorpsLeader', {}).result).toBe(-2);
  });

  it('refuses who has no right to it', () => {
    const [, guide] = players('max', 'guide') as [ReturnType<typeof visit>, ReturnType<typeof visit>];
    home().joinWay = 0;
    guide.ask('joinCorps', { corpsId: home().id });
    const results = [
      guide.ask('amendCorpsNotice', { notice: '我来写' }),
      guide.ask('setCorpsJoinWay', { joinWay: 0, lvLimit: 1, manifesto: '' }),
      guide.ask('corpsRename', { name: '新名', icon: 0, iconTitle: '新' }),
      guide.ask('agreeJoinCorps', { ids: [1] }),
      guide.ask('rejectJoinCorps', { ids: [1] }),
      guide.ask('giveCorpsPost', { receiveUserId: guide.me().userId, post: 1 }),
    ].map(({ result }) => result);
    expect(results).toEqual(Array(6).fill(-2));
    // Looking is allowed: a plain member gets an empty list instead of a refusal.
    expect(guide.ask('getCorpsRequestInfo', {})).toMatchObject({ result: 1, body: { requestList: [] } });
  });

  it('grows by gifts, a member each day; the week opens boxes for all', () => {
    Object.assign(home(), { level: 1, exp: 0, donate: 0 });
    const { corpsContribution } = d.me;
    // A refusal comes back as a number and turns into 0, an opened box into its type, so a row of
    // tries can be compared as one list.
    const box = (type: number) => (typeof d.ask('getCorpsDonateReward', { type }) === 'number' ? 0 : type);
    expect([d.ask('corpsDonate', { type: 9 }), box(1)]).toEqual([-9999, 0]);
    d.ask('corpsDonate', { type: 3 });
    expect(d.ask('corpsDonate', { type: 1 })).toBe(-3);
    // 200 of experience are a level and something
    expect([home().level, home().exp, home().donate]).toEqual([2, 50, 10]);
    const earned = d.me.corpsContribution - corpsContribution;
    expect(earned).toBeGreaterThanOrEqual(500);

    home().donate = 130;
    // 130 is enough for boxes 1 and 2 but not for 3, and the second try at box 1 finds it already
    // taken.
    expect([1, 1, 2, 3].map(box)).toEqual([1, 0, 2, 0]);
    expect(d.ask('getCorpsInfo')).toMatchObject({
      donate: 1,
      donateRewardLog: [1, 2],
      corpsVo: { donate: 130 },
    });
    const member = () => d.ask('getCorpsMemberInfo') as { memberList: object[] };
    expect(member().memberList).toMatchObject([{ contribution: earned, contributionToday: earned }]);
    // A week later his gifts, his boxes and his contribution of the day are back at nothing, while
    // the contribution in all stays.
    d.world.state.ahead += 7 * DAY;
    expect(d.ask('getCorpsInfo')).toMatchObject({ donate: 0, donateRewardLog: [] });
    expect(member().memberList).toMatchObject([{ contribution: earned, contributionToday: 0 }]);
  });

  it('counts all gifts of a week for its boxes, also those that nobody has seen', () => {
    const { world } = d;
    populate(world);
    const [max] = players('max') as [ReturnType<typeof visit>];
    // 14 days from the start of this week, not 7: on a Sunday the midnight before next Monday
    // would already be past, and the clock would have to go back.
    const monday = midnight(weekOf(world.seconds()), 14);
    world.state.ahead += 1000 * (midnight(monday, -1) - world.seconds());
    max.ask('getCorpsInfo', {});
    Object.assign(home(), { level: 1, donate: 119, week: weekOf(world.seconds()) });
    // As after a restart on Tuesday
    world.state.ahead += 2 * DAY;
    // What the others gave on Sunday is worked out only from here on, and still has to count for
    // the week that is closed. The letter therefore bears Monday's midnight.
    liveAmongPlayers(world);
    max.ask('getCorpsInfo', {});
    const sent = max.me().own.letters.filter(({ title }) => title.startsWith('公会捐献宝箱'));
    expect(sent.at(-1)).toMatchObject({ sendTime: monday, rewards: expect.stringContaining('"num":300') });
  });

  it('has a first leader whom all may worship, each day for more', () => {
    const [guide] = players('guide') as [ReturnType<typeof visit>];
    const { itemVoList } = guide.ask('worshipCorpsOverlord', {}).body;
    expect(itemVoList).toMatchObject([{ itemId: 10001, num: 50_000 }]);
    expect(guide.ask('worshipCorpsOverlord', {}).result).toBe(-1);
    // His own members get twice as much
    const days = [0, 1, 2, 3].map(() => {
      const answer = d.ask('worshipCorpsOverlord') as { itemVoList: { num: number }[] };
      d.world.state.ahead += DAY;
      return answer.itemVoList.map(({ num }) => num);
    });
    expect(days).toEqual([[100_000], [200_000, 2], [200, 4], [200, 4]]);
    // The last round has moved the clock past its worship, hence 0 for today with 4 days counted.
    expect(d.ask('getCorpsOverlordInfo')).toMatchObject({
      worship: 0,
      worshipDays: 4,
      overlordVo: { corpsLeaderName: '走遍天下' },
    });
  });
});

describe('the people of the world', () => {
  it('have their legions, in which sample accounts take their places', () => {
    populate(d.world);
    expect(legionsOn(d.world, 121)).toHaveLength(8);
    const [max, late, mid] = players('max', 'late', 'mid') as ReturnType<typeof visit>[];
    expect(max!.ask('getCorpsRequestInfo', {}).body.requestList).toHaveLength(3);
    const members = max!.ask('getCorpsMemberInfo', {}).body.memberList;
    const post = (one: ReturnType<typeof visit>) =>
      members.find(({ userId }) => userId === one.me().userId)?.post;
    expect([members.length, post(max!), post(late!)]).toEqual([12, Post.LEADER, Post.VICE]);
    expect(members.filter(one => one.post !== Post.MEMBER)).toHaveLength(2);
    // The leader of this one is long away
    expect(legionOf(d.world, mid!.me())?.level).toBe(1);
    expect(mid!.ask('dismissCorpsLeader', {}).result).toBe(1);
  });

  it('come into a new legion within the hour, and give to it', () => {
    populate(d.world);
    const [guide] = players('guide') as [ReturnType<typeof visit>];
    guide.ask('createCorps', { name: '听涛', icon: 0, iconTitle: '听' });
    d.world.state.ahead += DAY / 24;
    expect(guide.ask('getCorpsInfo', {}).body.corpsVo?.memberNum).toBeGreaterThan(1);
    d.world.state.ahead += 2 * DAY;
    const { logList } = guide.ask('getCorpsLog', {}).body;
    expect(logList.some(({ type }) => type === Deed.GAVE)).toBe(true);
    // Time is in order, and everybody belongs to one legion only
    expect(logList.map(({ time }) => time)).toEqual(logList.map(({ time }) => time).sort((a, b) => a - b));
    const all = Object.values(d.world.state.legions.all).flatMap(({ id, members }) =>
      members.map(member => [member.id, id] as const),
    );
    // As many different players as places means that nobody has two; the loop then checks that
    // each player's own corpsId agrees.
    expect(new Set(all.map(([userId]) => userId)).size).toBe(all.length);
    for (const [userId, id] of all) expect(d.world.state.players[userId]!.corpsId).toBe(id);
  });

  it('accept a player who asks, while he is there', () => {
    populate(d.world);
    const [guide] = players('guide') as [ReturnType<typeof visit>];
    const asked = legionsOn(d.world, 121).find(({ name }) => name === '问剑阁')!;
    expect(guide.ask('joinCorps', { corpsId: asked.id }).result).toBe(2);
    // He hears of it with a later request: two minutes pass, and the heartbeat brings the push.
    d.world.state.ahead += 120_000;
    guide.ask('heart_beat', {});
    expect(told(guide)).toMatchObject([{ corpsName: '问剑阁' }]);
  });
});
