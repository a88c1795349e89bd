/*
 * Plays the tournament's panels through in a simulated world, from the stakes to the podium. Each
 * test calls at, which sets the stage and opens the hub, then works on the hub or on panels over
 * it and checks what they show or hide. When a test moves the stage on with goTo, it calls
 * hub.initList before it reads the new state. Toasts are caught instead of shown, so their texts
 * can be compared.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import globalManager from '~/data/globalManager';
import { type Component, director } from '~/engine';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import ImperialCityRefreshAtkPanel from '~/ui/panels/ImperialCityRefreshAtkPanel';
import uicreator from '~/ui/uicreator';
import { populate } from '../../../world/accounts/others';
import { setPhase } from '../../../world/shared/phases';
import { heroKing } from '../../../world/tournaments/heroKing';
import heroKingData from './HeroKingData';
import HeroKingYaZhuItem from './HeroKingYaZhuItem';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
vi.spyOn(globalManager, 'receiveAndShow').mockImplementation(() => {});
// Clears recorded calls and keeps the empty implementations, so a test may compare
// toast.mock.calls as a whole.
beforeEach(() => vi.clearAllMocks());

/** The tournament in a stage of a new season, its hub open. */
async function at(stage: number) {
  const game = await enter('max', populate);
  setPhase(game.world, heroKing, '0');
  const goTo = (next: number) => setPhase(game.world, heroKing, String(next), 5000);
  goTo(stage);
  return { ...game, goTo, hub: game.open('showHeroKingUI') };
}
const close = (panel: Component) => gameContext.closePanel(panel.node);

it('a stake is placed once, is seen again, and the tree tells who has won', async () => {
  const { hub, open, panel, goTo, me } = await at(28);
  const stakes = open('showHeroKingYaZhuUI', undefined, hub);
  expect(hub.content.active).toBe(false);
  // Looked up anew for each check, as the list may have drawn its cells again since.
  const cell = () => stakes.bouts.node.getComponentInChildren(HeroKingYaZhuItem)!;
  const coins = me().coins;
  cell().stake(1);
  panel(ImperialCityRefreshAtkPanel)!.sureBtn();
  const isOpen = () => cell().bout.sides.map(side => side.stakeButton!.active);
  expect([coins - me().coins, isOpen(), cell().bout.sides[1]!.backed.active]).toEqual([
    10_000,
    [false, false],
    true,
  ]);

  // stake(1) backed the second side, the defender, of the first bout. Stage 28 has four open
  // bouts; at 29 two others are open and the old stake doesn't show on them.
  expect(heroKingData.getAllYaZhuInfo().map(({ yaZhuName }) => yaZhuName)).toEqual(['def', 'no', 'no', 'no']);
  close(stakes);
  expect(hub.content.active).toBe(true);

  goTo(29);
  hub.initList();
  expect(hub.tree.ways.filter(way => way.active)).toHaveLength(4);
  expect(hub.tree.replays.filter(node => node.active)).toHaveLength(4);
  expect(heroKingData.getAllYaZhuInfo().map(({ yaZhuName }) => yaZhuName)).toEqual(['no', 'no']);
});

it('a stake that is confirmed after its bout was decided is not placed on the next one', async () => {
  const { hub, open, goTo, me } = await at(28);
  const stakes = open('showHeroKingYaZhuUI', undefined, hub);
  // The dialog is replaced to keep the four confirm callbacks unpressed. They run after stage 29
  // has begun, when each must end in the toast and take no coins.
  const ask = vi.spyOn(uicreator, 'showImperialCityRefreshAtkPanel').mockImplementation(() => {});
  for (const bout of heroKingData.getAllYaZhuInfo()) stakes.back(bout, 0);
  const confirms = ask.mock.calls.map(([confirm]) => confirm as () => void);
  ask.mockRestore();
  goTo(29);
  hub.initList();
  const { coins } = me();
  for (const confirm of confirms) confirm();
  expect([me().coins, toast.mock.calls]).toEqual([coins, Array(4).fill(['本场比赛已结束'])]);
});

it('a group shows its bouts and who leads; before the first results there is nothing to look back at', async () => {
  const { hub, open, goTo } = await at(1);
  const group = open('showHeroKingXiaoZuSaiUI', { groupId: 2 }, hub);
  expect(group.allGroupData).toHaveLength(32);
  group.showPast();
  group.showRanking();
  expect(toast.mock.calls).toEqual([['没有上一场录像'], ['当前阶段没有排名']]);
  close(group);
  goTo(6);
  hub.initList();
  const later = open('showHeroKingXiaoZuSaiUI', { groupId: 2 }, hub);
  // The last argument is what the new panel hides: here the list, which comes back when that panel
  // closes.
  const past = open('showHeroKingXiaoZuSaiPreLuXiangUI', { groupId: 2 }, later, later.listArea);
  expect([later.allGroupData!.length, later.listArea.active]).toEqual([16, false]);
  close(past);
  expect(later.listArea.active).toBe(true);
});

it('own bouts and the server lead to each other, a cheer leads to the server, and their stage closes them', async () => {
  // Just Date is faked, and before the stage is set, so that its end is reckoned from the clock
  // that is moved on below.
  vi.useFakeTimers({ now: Date.now(), toFake: ['Date'] });
  const { hub, open, panel } = await at(6);
  const both = open('showHeroKingCommonBiSaiUI', 2, hub);
  const shown = () => [both.mine.active, both.server.active];
  const press = (tab: number) => {
    const toggle = both.tabs.toggleItems[tab]!;
    if (toggle.interactable) toggle.click();
    return shown();
  };
  expect([0, 1, 0].map(press)).toEqual([
    [true, false],
    [false, true],
    [true, false],
  ]);
  both.btn_guWu1();
  panel(ImperialCityRefreshAtkPanel)!.sureBtn();
  expect(shown()).toEqual([false, true]);
  // 5001 seconds on is one past the 5000 that goTo gives the stage. The engine then has to run for
  // the panel's countdown to notice.
  vi.setSystemTime(Date.now() + 5_001_000);
  director.run(1.2);
  expect([both.isValid, hub.content.active]).toEqual([false, true]);
  vi.useRealTimers();
});

it('the podium takes as many likes as are allowed and shows either of the two thirds', async () => {
  const { hub } = await at(31);
  const names = () => hub.podium.titles.map(({ string }) => string);
  const before = names();
  hub.changeThird();
  expect([names()[0], names()[1], names()[2] === before[2]]).toEqual([before[0], before[1], false]);
  // Eleven taps are more than are allowed, so the count ends at 0 and the last tap brings the
  // toast.
  for (let i = 0; i < 11; i++) hub.like(undefined, 0);
  expect([hub.likesLeft.string, toast.mock.lastCall]).toEqual(['剩余点赞数：0', ['点赞次数已达上限']]);
});
