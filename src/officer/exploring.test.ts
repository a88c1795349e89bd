/*
 * Plays scenes of recruiting, exploring, raids and encounters in a game joined to a test world.
 * The tests edit the world's players, call the panels' own handlers, let time pass with
 * director.run, and compare what the client shows with what the world holds. page() opens a tab
 * with toasts and gifts replaced by spies, and cells() gives the cards in view. Other players act
 * through visit(), which sends requests without any panels.
 */
import { afterEach, expect, test, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import { swingBeats } from '~/data/kit/beats';
import modelData from '~/data/modelData';
import summonVo from '~/data/player/SummonVo';
import { Call } from '~/data/talk';
import timeUtil from '~/data/timeUtil';
import type ChatVo from '~/data/vo/ChatVo';
import { type Component, type ComponentClass, director, touch, useStorage } from '~/engine';
import { goToCall } from '~/social/goToCall';
import gameContext from '~/ui/gameContext';
import type tableView from '~/ui/list/tableView';
import ConfirmLayer from '~/ui/panels/ConfirmLayer';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { populate } from '../../world/accounts/others';
import { control } from '../../world/control';
import { addEncounter, encounter } from '../../world/shared/encounters';
import { visit } from '../../world/testing';
import { enter, tap, textsIn } from '../testing';
import XunFangItem from './XunFangItem';
import XunFangPanelTypeOne from './XunFangPanelTypeOne';
import XunFangPanelTypeThree from './XunFangPanelTypeThree';
import XunFangPanelTypeTwo from './XunFangPanelTypeTwo';
import XunFangSuccessPanel from './XunFangSuccessPanel';
import XunFangUI from './XunFangUI';
import ZhaoXiangItem from './ZhaoXiangItem';
import ZhaoXiangUI from './ZhaoXiangUI';

// Chance, the clock and the toasts are replaced in several tests and must be real again for the
// next.
afterEach(() => {
  vi.restoreAllMocks();
});

type Guest = ReturnType<typeof visit>;

/** The page of a tab beside the road, of a role who isn't alone in the world. */
async function page<T extends Component>(type: ComponentClass<T>, tab: number) {
  const game = await enter('mid', populate);
  game.open('showNewOfficer', tab);
  const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
  // Calls done at once, as if the player had closed the gifts; the recruiting list is asked for
  // anew only from that callback.
  const given = vi.spyOn(globalManager, 'receiveAndShow').mockImplementation((_, __, done) => done?.());
  return { game, shown: game.panel(type)!, toast, given };
}

function cells<T extends Component>(list: tableView, type: ComponentClass<T>): T[] {
  let found: T[] = [];
  // Cells without a hero or place are switched off by their init, so only the active ones count.
  list.getCells(nodes => {
    found = nodes.filter(node => node.active).map(node => node.getComponent(type)!);
  });
  return found;
}

test('a hero who does not listen rests; one who does joins, and the next tap finds the list as it is', async () => {
  const { game, shown, toast, given } = await page(ZhaoXiangUI, 1);
  const [first, ...others] = cells(shown.heroes, ZhaoXiangItem) as [ZhaoXiangItem, ...ZhaoXiangItem[]];
  // recruits() puts those within reach first, so the first card has its button and the last one
  // shows its lock.
  expect([first.getBtn.active, others.at(-1)!.notOpen.active]).toEqual([true, true]);
  const { prestige } = game.me();
  // A roll this high makes the hero refuse. The second get() falls into his pause, so there is one
  // toast and one payment.
  const chance = vi.spyOn(Math, 'random').mockReturnValue(0.99);
  first.get();
  first.get();
  const cost = prestige - game.me().prestige;
  expect([toast.mock.calls, first.caption.string, first.cost.string]).toEqual([
    [[Lang[101959]]],
    '2秒',
    Lang[101955],
  ]);
  expect(shown.stock.string).toBe(`${prestige - cost}/700`);

  // Three seconds on is past the pause of two. The clock is held there, and director.run gives the
  // countdown a chance to notice.
  const later = timeUtil.getCurTime() + 3;
  vi.spyOn(timeUtil, 'getCurTime').mockReturnValue(later);
  director.run(2.5);
  expect(first.caption.string).toBe(Lang[101914]);
  // The lowest roll, with which the hero joins.
  chance.mockReturnValue(0);
  const { length } = cells(shown.heroes, ZhaoXiangItem);
  first.get();
  director.run(0.5);
  // Two attempts were paid, the refused one too, but only one brought a gift.
  expect([given.mock.calls.length, game.me().prestige]).toEqual([1, prestige - 2 * cost]);
  expect(cells(shown.heroes, ZhaoXiangItem)).toHaveLength(length - 1);
  // The client subtracts the cost by itself, so its sum must agree with the world's.
  expect(gameRoleDataManager.roleVo.prestige).toBe(game.me().prestige);
});

test('game and world fill the room for prestige that a new level brings from then on', async () => {
  const { world, me } = await enter('mid');
  world.edit(me().userId, player => {
    // Filled to the limit of the old level, so that the time which passes next finds no room.
    player.prestige = modelData.getLvUpXmlInfo(player.level)!.prestigeMax;
  });
  const { roleVo } = gameRoleDataManager;
  roleVo.prestige = me().prestige;
  world.state.ahead += 3_600_000;
  timeUtil.initServerTime(world.seconds());
  control('level', { world, query: new URLSearchParams({ login: 'mid', level: '70' }), body: {} });
  // Read from the world after the new level. The client must reach the same count although its
  // limit has grown, so the time before the level fills nothing of the new room.
  const full = me().prestige;
  expect([roleVo.level, roleVo.getPrestige().count, roleVo.getPrestige().most > full]).toEqual([
    70,
    full,
    true,
  ]);
});

test('an offer is paid once and shown once, even when it is closed in the middle of the draw', async () => {
  const { game, shown, given } = await page(XunFangUI, 2);
  const short = vi.spyOn(uicreator, 'showInsufficientPanel').mockImplementation(() => {});
  const open = () => {
    shown.finds[0]!.tapped();
    return game.panel(XunFangPanelTypeTwo)!;
  };
  // Without enough diamonds the purchase only opens the panel that says so, and both finds still
  // wait.
  open().onBuy();
  expect([short.mock.calls.length, game.me().own.finds.length]).toEqual([1, 2]);
  game.world.edit(game.me().userId, me => {
    me.diamond = 500;
  });
  const offer = game.panel(XunFangPanelTypeTwo)!;
  offer.onBuy();
  // A second tap during the draw. Paid twice, 500 diamonds would fall to 260 instead of 380.
  offer.onBuy();
  director.run(1);
  expect([game.me().diamond, given.mock.calls.length]).toEqual([380, 0]);
  // The price is gone but nothing has been shown yet; closing now must neither lose the gift nor
  // show it twice.
  gameContext.closePanel(offer.node);
  director.run(6);
  expect([game.me().diamond, given.mock.calls.length]).toEqual([380, 1]);
  // One of the two finds is left and has moved up to the first of the five places.
  expect(shown.finds.map(({ what }) => what.string)).toEqual([Lang[101936], '', '', '', '']);
});

test('bandits fall to the third player, who may come from anywhere; each victory is told once', async () => {
  const { game, shown, toast } = await page(XunFangUI, 2);
  const friend = visit(game.world, 'late');
  const { userId } = game.me();
  const { id } = game.me().own.finds[1]!;
  const open = () => {
    shown.finds[1]!.tapped();
    return game.panel(XunFangPanelTypeThree)!;
  };
  // Somebody helps already
  const first = open();
  // Two of the three places are taken, so one more helper decides the raid.
  expect([first.free.map(({ active }) => active), first.askBtn.active]).toEqual([[false, false, true], true]);
  first.joinit(undefined, 2);
  expect(toast).toHaveBeenLastCalledWith(Lang[101940]);
  first.lookforhelp();
  expect(first.askText.string).toBe('9秒');
  gameContext.closePanel(first.node);

  // The last helper joins while the finder has no raid panel open; the victory is counted all the
  // same.
  expect(friend.ask('getLookForReward', { id, targetUserId: userId }).result).toBe(1);
  expect(summonVo.killBanditTimes).toBe(1);
  open();
  director.run(1);
  expect(game.panel(XunFangSuccessPanel)).toBeTruthy();
  expect([game.panel(XunFangPanelTypeThree), summonVo.killBanditTimes]).toEqual([undefined, 1]);
  // Opened a third time, the raid panel stays, because this victory has been told. With 1 of 5
  // rewards used, 4 are left.
  const again = open();
  director.run(1);
  expect([again.isValid, again.count.string, summonVo.killBanditTimes]).toEqual([
    true,
    '还可以领取4次协助剿匪奖励',
    1,
  ]);
});

test.each([
  ['who has found bandits', 71],
  ['who helps another', 72],
])('%s waits, and sees it when the raid is won', async (_, id) => {
  const { game, shown } = await page(XunFangUI, 2);
  const [late, max] = ['late', 'max'].map(login => visit(game.world, login)) as [Guest, Guest];
  const own = game.me();
  // With 71 the player is the finder and late helps; with 72 it is the other way round.
  const [finder, helper] = id === 71 ? [own, late.me()] : [late.me(), own];
  const endTime = game.world.seconds() + 900;
  game.world.edit(finder.userId, them => {
    // Only the finder is in the raid, so two more have to come before it is won.
    them.own.finds = [{ id, cid: own.own.finds[1]!.cid, endTime, called: 0, members: [finder.userId] }];
  });
  const join = (who: Guest) => who.ask('getLookForReward', { id, targetUserId: finder.userId });
  goToCall(shown, { type: Call.Raid, param1: String(finder.userId), param2: String(id) } as ChatVo);
  const panel = game.panel(XunFangPanelTypeThree)!;
  const names = () => panel.username.map(({ string }) => string);
  // He takes the last place, and the next one the place between
  if (helper === own) panel.joinit(undefined, 2);
  else join(late);
  director.run(5);
  const expected = [finder.userName, '', ''];
  // For 71 the names are the player, late and a blank; for 72 they are late, a blank and the
  // player, who chose the last place.
  expected[helper === own ? 2 : 1] = helper.userName;
  expect(names()).toEqual(expected);
  // The third member wins the raid, and the waiting panel must give way to the success panel
  // without a tap.
  join(max);
  director.run(6);
  expect([!!game.panel(XunFangSuccessPanel), panel.isValid, summonVo.killBanditTimes]).toEqual([
    true,
    false,
    1,
  ]);
});

test('a raid that is won after the last reward of the day says so', async () => {
  const { game, shown, toast } = await page(XunFangUI, 2);
  game.world.edit(game.me().userId, me => {
    // All five rewards of the day are used up.
    me.playerLog!.killBanditTimes = 5;
  });
  // No victory has been told yet
  useStorage();
  shown.finds[1]!.tapped();
  const { id } = game.me().own.finds[1]!;
  visit(game.world, 'late').ask('getLookForReward', { id, targetUserId: game.me().userId });
  director.run(6);
  // Neither panel is left: the raid closes, and a toast stands in for the celebration.
  expect([game.panel(XunFangPanelTypeThree), game.panel(XunFangSuccessPanel)]).toEqual([
    undefined,
    undefined,
  ]);
  expect(toast).toHaveBeenLastCalledWith('此次剿匪已经完成');
});

test('what lies on the way is given when its panel closes, whoever closes it', async () => {
  const { game, shown, given } = await page(XunFangUI, 2);
  // With this roll the exploration ends in the panel of type one.
  vi.spyOn(Math, 'random').mockReturnValue(0.9);
  cells(shown.places, XunFangItem)[0]!.showXunFang();
  const luck = game.panel(XunFangPanelTypeOne)!;
  // The attempt is spent at once, 4 of 5 being left, while the gift waits for the panel to close.
  expect([shown.stock.string, given.mock.calls.length]).toEqual(['可探险次数：4/5', 0]);
  // Closed from outside, not by the panel's own button, and the gift must still come.
  gameContext.closePanel(luck.node);
  expect(given).toHaveBeenCalledTimes(1);
});

test.each([
  [2, 0],
  [4, 3],
])('a light swings over %i things and stands on %i', (count, won) => {
  const beats = swingBeats(count, won);
  const times = beats.map(({ time }) => time);
  expect(times).toEqual(times.toSorted((a, b) => a - b));
  expect(beats.at(-1)!.lit).toBe(won);
  // Two things need 3 different values of lit and four need 5, one more than there are things.
  expect(new Set(beats.map(({ lit }) => lit)).size).toBe(count + 1);
});

test('who has taken something of bandits is asked before the pedlar behind them sells; a pedlar who comes first sells at once', async () => {
  const game = await enter('max');
  const [BANDITS, PEDLAR] = [1, 12];
  /** Taps where one agrees, again and again, and tells who is still there and what was paid. */
  const meet = (ids: readonly number[], pause: number) => {
    // Each round ends with late(0.8), so the next one first sets it back.
    game.late(0);
    game.world.edit(game.me().userId, ({ own }) => {
      own.encounters = ids.map(id => ({ id, share: 0, power: 0, endTime: 0 }));
    });
    const { sure, node } = game.open('showMysteriousUI', { id: ids[0], count: 2, power: 0, endTime: 0 });
    // Measured once: every tap hits the same spot, whoever stands there by then.
    const { x, y } = sure.node.toWorld(0, 0);
    const { diamond } = game.me();
    director.run(1);
    game.late(0.8);
    // Far more taps than bandits need, so that some reach the pedlar behind them.
    for (let i = 0; i < 12; i++) {
      touch.begin(1, x, y);
      touch.end(1);
      director.run(pause);
    }
    return { node, left: game.me().own.encounters.length, paid: diamond - game.me().diamond };
  };
  for (const pause of [0.7, 1, 1.5]) {
    const { node, left, paid } = meet([BANDITS, PEDLAR], pause);
    // The bandits are gone, but the pedlar still waits and nothing was paid, whatever the pause
    // between taps.
    expect([left, paid], `${pause} s apart`).toEqual([1, 0]);
    const question = game.panel(ConfirmLayer)!;
    expect(textsIn(question.node)).toContain('花费150钻石购买？');
    tap(question.okBtn);
    director.run(2);
    expect(game.me().own.encounters).toEqual([]);
    gameContext.closePanel(node);
  }
  // With nobody before him he sells without a question, and the remaining taps cost nothing more.
  expect(meet([PEDLAR], 1)).toMatchObject({ left: 0, paid: 150 });
});

test('on a slow line a tap is for the one who is seen, not for the one behind him', async () => {
  const game = await enter('max');
  const { userId } = game.me();
  const [BANDITS, PEDLAR] = [1, 12];
  // Assigned inside the edit, which the type checker can't follow, hence the mark where it is
  // used.
  let first: ReturnType<typeof encounter>;
  game.world.edit(userId, me => {
    me.own.encounters = [];
    for (const id of [BANDITS, PEDLAR]) addEncounter(me, id, 0);
    first = encounter(me, game.world.seconds());
  });
  const panel = game.open('showMysteriousUI', first!);
  const { diamond } = game.me();
  game.world.lines.get(userId)!.delay = 20;
  // btn_sure follows before the slow answer to btn_next, while the bandits are still the ones in
  // view.
  panel.btn_next();
  panel.btn_sure();
  await vi.waitFor(() => expect(panel.sale.active).toBe(true));
  // Only one is left and no diamond was spent, so the second tap did not buy from the pedlar.
  expect([game.me().diamond, game.me().own.encounters.length]).toEqual([diamond, 1]);
});

test.each([
  ['is gone already, as after a cut line', 0, []],
  ['still waits for the server', 60, [12]],
])('who waits behind a pedlar stays when his time is over and he %s', async (_, ahead, waiting) => {
  const game = await enter('max');
  const now = game.world.seconds();
  const endTime = now + ahead;
  game.world.edit(game.me().userId, me => {
    me.own.encounters = [];
    // The pedlar is added before the bandits, so encounters[0] below is his.
    for (const id of [...waiting, 1]) addEncounter(me, id, 0);
    if (ahead) me.own.encounters[0]!.endTime = endTime;
  });
  // The client's clock is put just past his end. In the second case the world's own clock is still
  // 60 seconds short of it, so the two disagree.
  timeUtil.initServerTime(endTime + 1);
  const panel = game.open('showMysteriousUI', { id: 12, count: 2, power: 0, endTime });
  // In both cases the panel stays open and turns to the fight, with only the bandits left in the
  // world.
  expect([panel.isValid, panel.fight.active, game.me().own.encounters.map(({ id }) => id)]).toEqual([
    true,
    true,
    [1],
  ]);
});

test('who calls for help just as the last helper has come sees the victory', async () => {
  const { game, shown, toast } = await page(XunFangUI, 2);
  const { userId } = game.me();
  const id = 73;
  game.world.edit(userId, ({ own }) => {
    // Given a known id, so that the call below can name this raid.
    own.finds[1]!.id = id;
  });
  goToCall(shown, { type: Call.Raid, param1: String(userId), param2: String(id) } as ChatVo);
  const panel = game.panel(XunFangPanelTypeThree)!;
  visit(game.world, 'late').ask('getLookForReward', { id, targetUserId: userId });
  // Sent when the raid is already full. The player must see the victory and not the toast that is
  // ruled out below.
  panel.lookforhelp();
  director.run(1);
  expect(game.panel(XunFangSuccessPanel)).toBeTruthy();
  expect(toast).not.toHaveBeenCalledWith(Lang[101947]);
});
