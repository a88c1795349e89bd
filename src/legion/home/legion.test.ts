/*
 * Checks the legion panels, first through plain functions and then in a whole game that talks to a
 * simulated world. Each game test enters as `max`, while other players act through `visit` on the
 * same world, so that changes come from outside the player's client. Time is driven by hand:
 * `director.run` lets frames pass, `game.late` slows the line, and moving the server time makes
 * panels ask again. Many tests change the world directly to reach a state and then compare the
 * client's stores and panels with it.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import globalManager from '~/data/globalManager';
import { Post } from '~/data/legions';
import { LEGION_SHOP } from '~/data/lookups/shops';
import modelData from '~/data/modelData';
import { tellNewDay } from '~/data/server/newDay';
import legionData from '~/data/stores/legionData';
import { Call, channels } from '~/data/talk';
import timeUtil from '~/data/timeUtil';
import { director } from '~/engine';
import type { CorpsPlayerVo, CorpsVo } from '~/net/messages.generated';
import chatData from '~/social/chatData';
import { enter, tap } from '~/testing';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { daysOf } from '../../../world/shared/legionDays';
import { legionsOn, setPost, weekOf } from '../../../world/shared/legions';
import { circles, say } from '../../../world/shared/messages';
import { visit } from '../../../world/testing';
import LegionAdminUI from './LegionAdminUI';
import { standingOf } from './LegionApplyForItem';
import LegionDonateItem from './LegionDonateItem';
import { lineOf } from './LegionLogUI';
import { inOrder, offersOf } from './members';
import { levelFault } from './SetCorpsJoinWayPanel';

const { LEADER, VICE, MEMBER } = Post;

describe('in a legion', () => {
  // Columns: own post, the other's post, whether both are the same person, and the expected offers
  // in their order. Looking at himself gives "leave" whatever the post, so that flag outweighs the
  // posts.
  it.each([
    [LEADER, LEADER, true, ['leave']],
    [LEADER, VICE, false, ['friend', 'manage']],
    [LEADER, MEMBER, false, ['friend', 'manage']],
    [VICE, VICE, true, ['leave']],
    [VICE, VICE, false, ['friend', 'mute']],
    [VICE, LEADER, false, ['friend', 'impeach']],
    [VICE, MEMBER, false, ['friend', 'kick']],
    [MEMBER, MEMBER, true, ['leave']],
    [MEMBER, MEMBER, false, ['friend', 'mute']],
    [MEMBER, LEADER, false, ['friend', 'impeach']],
    [MEMBER, VICE, false, ['friend', 'mute']],
  ])('post %i sees of post %i (himself: %s) %j', (own, theirs, isMe, offers) => {
    expect(offersOf(own, theirs, isMe)).toEqual(offers);
  });

  it('the leader stands first, then who is there by post and level, then who left last', () => {
    // Columns: name, post, level and time of leaving, where 0 means still there. The leader comes
    // first although he left at 50; the vice who left at 900 falls behind the plain members who
    // are present, but stands before the one who left at 100.
    const members = [
      ['left long ago', MEMBER, 99, 100],
      ['low', MEMBER, 5, 0],
      ['just left', VICE, 1, 900],
      ['high', MEMBER, 80, 0],
      ['helper', VICE, 10, 0],
      ['leader', LEADER, 1, 50],
    ].map(([userName, post, lv, logoutTime]) => ({ userName, post, lv, logoutTime }) as CorpsPlayerVo);
    expect(inOrder(members).map(({ userName }) => userName)).toEqual([
      'leader',
      'helper',
      'high',
      'low',
      'just left',
      'left long ago',
    ]);
  });

  // The order of the checks matters: an own request outweighs a full legion, and a full legion
  // outweighs the way of joining. With 10 places, 10 members are full and 9 are not.
  it.each([
    ['applied', { request: true, memberNum: 10, joinWay: 0 }],
    ['full', { request: false, memberNum: 10, joinWay: 0 }],
    ['open', { request: false, memberNum: 9, joinWay: 0 }],
    ['closed', { request: false, memberNum: 9, joinWay: 1 }],
  ])('a legion of ten is %s with %j', (standing, vo) => {
    expect(standingOf(vo as CorpsVo, 10)).toBe(standing);
  });

  // Both ends are tried: 150 still passes, 0 and 151 don't. A fraction gets its own message, while
  // empty text and letters share the one for a wrong level.
  it.each([
    ['30', undefined],
    ['150', undefined],
    ['30.5', Lang[101803]],
    ['0', Lang[101804]],
    ['151', Lang[101804]],
    ['', Lang[101804]],
    ['abc', Lang[101804]],
  ])('the level "%s" for joining gets %s', (text, fault) => {
    expect(levelFault(text)).toBe(fault);
  });
});

describe('the game', () => {
  let game: Awaited<ReturnType<typeof enter>>;
  // The texts of all toasts so far, in order; tests use it to prove that nothing else was said.
  const said = () => vi.mocked(uicreator.showToast).mock.calls.map(([text]) => text);
  beforeEach(async () => {
    game = await enter('max');
    // Silences the toasts and forgets earlier calls, so each test begins with an empty list.
    vi.spyOn(uicreator, 'showToast').mockReset();
  });

  it('writes each value of the log where it belongs, and none as markup', () => {
    // Takes away the game's own colour tags. The `<b>` in the first name came from a player and
    // has to survive as plain text.
    const plain = lineOf({ type: 11, param: '甲|<b>乙|丙' }).replace(/<\/?c[^>]*>/g, '');
    // Zero-width spaces are dropped before comparing, since they can't be seen in the line.
    expect(plain.replaceAll('\u200b', '')).toBe('甲弹劾了会长<b>乙，丙成为新会长');
  });

  it('shows its hall with the first answer of a slow line', () => {
    // Answers now take 0.8 seconds, and the hall must show the name after just that time, without
    // a second round.
    game.late(0.8);
    const hall = game.open('showLegionInUI');
    director.run(0.8);
    expect(hall.T_name.string).toBe('凌云公会');
  });

  it('begins anew with another legion: members, talk and panels of the old one are gone', () => {
    const hall = game.open('showLegionInUI');
    expect([hall.T_name.string, legionData.getCorpsMemberInfo.length]).toEqual(['凌云公会', 1]);
    hall.clickHandler(undefined, 8);
    const admin = game.panel(LegionAdminUI)!;
    const shop = game.open('showShopping', LEGION_SHOP);
    const chat = game.open('showChatUI', channels.legion);
    // Puts the open panels into the main city's list, as no real city is built in this test.
    gameContext.mainCity = { moduleList: [hall, admin, shop, chat].map(({ node }) => node) };
    const guide = visit(game.world, 'guide');
    const home = legionsOn(game.world, 121)[0]!;
    const call = { channel: channels.tasks, type: Call.Legion, userId: 0, msg: '来人' };
    say(game.world, circles.legion(home.id), call);
    const calls = () => chatData.goList.filter(({ type }) => type === Call.Legion).length;
    // Proves that the call was there before, so that the 0 further down means it was removed.
    expect(calls()).toBe(1);
    // Free joining lets the guide in at once instead of leaving an application.
    home.joinWay = 0;
    guide.ask('joinCorps', { corpsId: home.id });
    // The guide must lead in order to kick the player, whose own client then already knows him as
    // a plain member.
    setPost(game.world, home, guide.me().userId, LEADER);
    expect(legionData.legionInfoByUserId()).toMatchObject({ post: MEMBER });
    expect(guide.ask('kickOutCorps', { kickUserId: game.me().userId }).result).toBe(1);
    // Gives the client some frames to notice that its legion is lost.
    director.run(0.3);
    expect([hall.isValid, legionData.getCorpsMemberInfo, legionData.corpsVo.name]).toEqual([false, [], '']);
    expect([shop.isValid, calls()]).toEqual([false, 0]);
    // The chat panel outlives the legion, but a message sent now just brings a toast. The check
    // below allows exactly two toasts, in this order.
    chat.editBox.string = '有人吗';
    chat.btn_send();
    expect(said()).toEqual([Lang[100106], Lang[100757]]);
  });

  it('shows an officer who would like to come in, and who has left', () => {
    game.open('showLegionInUI').clickHandler(undefined, 8);
    const admin = game.panel(LegionAdminUI)!;
    const guide = visit(game.world, 'guide');
    const home = legionsOn(game.world, 121)[0]!;
    admin.onClickToggleHandler(undefined, 2);
    // The way of joining isn't opened here, so this leaves an application and not a member.
    guide.ask('joinCorps', { corpsId: home.id });
    // The list still looks empty, as the panel hasn't asked again since the application.
    expect(admin.noMumber.active).toBe(true);
    // Moving the clock by 15 seconds and running a little over one more lets the open panel fetch
    // the application.
    timeUtil.initServerTime(timeUtil.getCurTime() + 15);
    director.run(1.1);
    const [asking] = admin.applications.getData().array;
    expect([admin.noMumber.active, asking?.userId]).toEqual([false, guide.me().userId]);

    admin.agreeJoinCorpsRequest(asking!);
    admin.onClickToggleHandler(undefined, 1);
    const members = () => admin.members.getData().array.length;
    // The admin panel's `lookAgain` is passed as callback, so that its list is renewed when the
    // card closes.
    const card = game.open('showOtherLegionMemberInfo', asking!.userId, asking!, admin.lookAgain);
    guide.ask('quitCorps', {});
    // The guide has already left the world's legion, yet the client still counts two. The kick
    // below therefore aims at somebody who is gone, and must still end with the card closed and
    // one member listed.
    expect(members()).toBe(2);
    card.kickOutCorpsRequest();
    expect([card.isValid, members()]).toEqual([false, 1]);
  });

  it('learns after an absence that somebody else leads', async () => {
    const hall = game.open('showLegionInUI');
    hall.clickHandler(undefined, 8);
    const { userId } = game.me();
    const guide = visit(game.world, 'guide');
    const home = legionsOn(game.world, 121)[0]!;
    home.joinWay = 0;
    guide.ask('joinCorps', { corpsId: home.id });
    // Without his line the player hears nothing of the change of leader; the next check shows that
    // the client still believes the old state.
    game.world.lines.delete(userId);
    setPost(game.world, home, guide.me().userId, LEADER);
    expect(legionData.getLeaderInfo()?.userId).toBe(userId);
    gameContext.mainCity = { moduleList: [hall.node] };
    // Wraps the callback of the login in a promise, so the test goes on just after the client has
    // come back.
    await new Promise<void>(done => globalManager.reLogin(done));
    director.run(0.3);
    expect(legionData.getLeaderInfo()?.userId).toBe(guide.me().userId);
    expect(hall.T_leader.string).toContain(guide.me().userName);
  });

  it('tells who finds no legion by a name, and keeps the list', () => {
    // The player needs to be without a legion to see the list for applying.
    game.world.edit(game.me().userId, me => void Object.assign(me, { corpsId: 0 }));
    const list = game.open('showLegionApplyForUI');
    const known = legionData.corpsList;
    // Forgets what opening the list may have said, so that the search alone accounts for the
    // toast.
    vi.mocked(uicreator.showToast).mockClear();
    list.search.string = '没有这个';
    list.findCorpsRequest();
    expect([known.length, legionData.corpsList, said()]).toEqual([1, known, [Lang[101661]]]);
  });

  // `bags` counts those already taken. With today's guess used, 2 waves call at 0 bags but not at
  // 1. In the last row a guess is unused too, yet 6 bags of 7 waves no longer call.
  it.each([
    ['a guess is left', { guessed: 0, bags: 1, waves: 2 }, true],
    ['none is left today', { guessed: 1, bags: 1, waves: 2 }, false],
    ['a bag waits', { guessed: 1, bags: 0, waves: 2 }, true],
    ['all are open, one waits', { guessed: 0, bags: 5, waves: 7 }, true],
    ['all are taken', { guessed: 0, bags: 6, waves: 7 }, false],
  ])('the lucky bag calls: %s', (_, { guessed, bags, waves }, calls) => {
    const days = daysOf(game.world, legionsOn(game.world, 121)[0]!);
    days.waves = waves;
    // A `guessed` of 0 stays 0, while 1 becomes the present second, which makes it a guess of
    // today. The week is copied from the legion so that the counted bags belong to the current
    // one.
    game.world.edit(game.me().userId, ({ own }) => {
      Object.assign(own.legionDays, { guessed: guessed && game.world.seconds(), bags, week: days.week });
    });
    expect(game.open('showLegionInUI').luckyBag_red.active).toBe(calls);
  });

  it('gives once a day, opens boxes for what all have given, and shows what is in the others', () => {
    const legion = legionsOn(game.world, 121)[0]!;
    const { level } = legion;
    // One gift short of the next level
    const exp = modelData.getCorpsByLevel(level)!.groupExp - 1;
    // With the present week set, the 59 counts as this week's sum; it is too little for the second
    // box, which the toast below confirms.
    Object.assign(legion, { exp, donate: 59, week: weekOf(game.world.seconds()) });
    const panel = game.open('showlegionDonateUI');
    panel.openBox(1);
    expect(said()).toEqual([Lang[101592]]);
    const { contribution } = legionData.getCorpsMemberInfo[0]!;
    // The gift brings 10 experience where 1 is lacking, so the legion rises exactly one level.
    panel.corpsDonateRequest({ id: 1, vip: 0, exp: 10, grade: 2, contribution: 50, cost: '2_10001_20000' });
    expect([legionData.corpsAll.donate, legionData.corpsVo.level]).toEqual([1, level + 1]);
    expect(legionData.getCorpsMemberInfo[0]!.contribution).toBeGreaterThan(contribution);
    // Boxes are opened by index from 0 but logged from 1, so box 0 appears as 1.
    panel.openBox(0);
    expect(legionData.corpsAll.donateRewardLog).toEqual([1]);
    // Midnight comes while the panel is open
    game.world.edit(game.me().userId, me => void Object.assign(me.own, { day: 0 }));
    tellNewDay();
    expect(legionData.corpsAll).toMatchObject({ donate: 0, donateRewardLog: [1] });
  });

  it('follows what others give, also in the same moment', () => {
    const home = legionsOn(game.world, 121)[0]!;
    home.joinWay = 0;
    const [guide, late] = ['guide', 'late'].map(login => visit(game.world, login));
    // Two more members make the donors count out of 3.
    for (const other of [guide!, late!]) other.ask('joinCorps', { corpsId: home.id });
    const panel = game.open('showlegionDonateUI');
    // Cuts each label at its colon, narrow or wide, and keeps the value, so the test doesn't
    // depend on the words before it.
    const seen = () => [panel.progressT, panel.donorsT].map(({ string }) => string.split(/[:：]/)[1]);
    const first = seen();
    guide!.ask('corpsDonate', { type: 1 });
    // Nobody tells the panel of the guide's gift at once; after 15 seconds of server time it asks
    // again and sees 2 points from one donor.
    timeUtil.initServerTime(timeUtil.getCurTime() + 15);
    director.run(1.1);
    const second = seen();
    // The slow line makes the player's own gift and the other one overlap. Together they add 7 to
    // the former 2, and neither may be lost or counted twice.
    game.late(0.15);
    tap(panel.node.getComponentInChildren(LegionDonateItem)!.donate);
    late!.ask('corpsDonate', { type: 2 });
    director.run(1);
    expect([first, second, seen()]).toEqual([
      ['0', '0/3'],
      ['2', '1/3'],
      ['9', '3/3'],
    ]);
  });

  it('knows on a slow line which gift and which boxes are left, also after a night', () => {
    const legion = legionsOn(game.world, 121)[0]!;
    Object.assign(legion, { donate: 60, week: weekOf(game.world.seconds()) });
    // Opened once on a fast line so that the client already holds legion data when the panel opens
    // again.
    game.open('showlegionDonateUI').node.destroy();
    // From yesterday
    legionData.corpsAll.donate = 1;
    game.late(0.8);
    // The tap comes before any answer on the slow line. After 2 seconds the stale gift mark must
    // be back to 0 and the box logged as opened.
    game.open('showlegionDonateUI').openBox(0);
    director.run(2);
    expect(legionData.corpsAll).toMatchObject({ donate: 0, donateRewardLog: [1] });
  });
});
