/*
 * Plays the road of titles through its real panels against a test world, and compares what the
 * panels show with what the world has stored. The first test goes from the first title to the
 * second with its tasks, salary and badge; the other starts with all tasks taken and follows a
 * promotion to the gifts after it. The director is run by hand between steps, because lists need
 * time to lay out their cells before a button in them can be pressed.
 */
import { expect, test, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import taskData from '~/data/stores/TaskData';
import { director } from '~/engine';
import gameContext from '~/ui/gameContext';
import AwardPanel from '~/ui/items/AwardPanel';
import FutureAward from '~/ui/items/FutureAward';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { enter } from '../testing';
import NewOfficer from './NewOfficer';
import NewOfficerItem from './NewOfficerItem';
import NewOfficerOpen from './NewOfficerOpen';
import NewOfficerReward from './NewOfficerReward';
import ZeroBuyItem from './ZeroBuyItem';
import ZeroBuyUI from './ZeroBuyUI';

test('from the first title to the next: tasks, promotion, badge, then its reward, and a salary for each title', async () => {
  const game = await enter('new');
  uicreator.showNewOfficer();
  game.panel(NewOfficerOpen)!.btn_go();
  const panel = game.panel(NewOfficer)!;
  expect([game.me().title, gameRoleDataManager.roleVo.title, game.panel(NewOfficerOpen)]).toEqual([
    1,
    1,
    undefined,
  ]);
  expect([panel.present.string, panel.T_slider.string, panel.ready.active]).toEqual(['行者★1', '0/3', false]);

  // Opens the salary preview, draws, and reads the status before closing it, so it can be called
  // again for a second attempt.
  const draw = () => {
    panel.dayAwardBtn();
    const preview = game.panel(FutureAward)!;
    preview.getAward();
    const { status } = preview;
    gameContext.closePanel(preview.node);
    return status;
  };
  const { diamond } = game.me();
  // The second attempt finds the salary taken: the diamonds grow by 12 once, not by 24.
  expect([draw(), draw()]).toEqual([1, 2]);
  expect(game.me().diamond).toBe(diamond + 12);
  expect(panel.salaryDot.active).toBe(false);

  game.world.edit(game.me().userId, me => {
    // Status 1 is a reward ready to be claimed; 2, used further down, is one already taken.
    for (const task of me.taskList) if (task.taskId > 42_000) task.status = 1;
  });
  director.run(0.3);
  panel.refreshMidInfo();
  // One claim per pass. The cells are fetched anew each time, since a claim redraws the list.
  for (let left = 3; left; left--) {
    director.run(0.3);
    panel.tasks.getCells(nodes => {
      const cells = nodes.map(node => node.getComponent(NewOfficerItem)!);
      cells.find(({ claimButton }) => claimButton.active)!.getAwardBtn();
    });
  }
  expect([panel.T_slider.string, panel.ready.active, panel.tasks.node.active]).toEqual(['3/3', true, false]);
  // The promotion itself calls now
  expect(taskData.judgeOfficerTask()).toBe(true);

  // Twice pressed, once promoted
  const reward = vi.spyOn(uicreator, 'showAwardLayer');
  panel.upBtn();
  panel.upBtn();
  const badge = game.panel(NewOfficerReward)!;
  // The second press must not raise the title to 3. The panel looks at 3 because that is now the
  // title ahead.
  expect([game.me().title, gameRoleDataManager.roleVo.title, panel.showTitle]).toEqual([2, 2, 3]);
  // A new title brings a new salary to draw, while the reward layer still waits for the badge to
  // close.
  expect([panel.salaryDot.active, reward.mock.calls.length, taskData.judgeOfficerTask()]).toEqual([
    true,
    0,
    false,
  ]);
  // The road is left before the badge
  gameContext.closePanel(panel.node);
  gameContext.closePanel(badge.node);
  expect(reward).toHaveBeenCalledTimes(1);
});

test('a new rank ends with gifts: taken once each, from a VIP level on, until the last one closes them', async () => {
  const game = await enter('mid');
  const { userId } = game.me();
  game.world.edit(userId, me => {
    for (const task of me.taskList) if (task.taskId > 42_000) task.status = 2;
  });
  const road = game.open('showNewOfficer');
  // The panel counts tasks from the client's own list, so that is changed along with the world's.
  for (const task of taskData.officeTask) task.status = 2;
  road.refreshMidInfo();
  road.upBtn();
  gameContext.closePanel(game.panel(NewOfficerReward)!.node);
  const award = game.panel(AwardPanel)!;
  director.run(0.6);
  // Closing the award is what brings up the gifts.
  award.onClose();
  const panel = game.panel(ZeroBuyUI)!;

  const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
  const cells = () => {
    director.run(0.3);
    // Filled inside the callback and returned right after, which relies on getCells calling back
    // at once when the list has been laid out.
    let found: ZeroBuyItem[] = [];
    panel.gifts.getCells(nodes => {
      found = nodes.map(node => node.getComponent(ZeroBuyItem)!);
    });
    return found;
  };
  // Gives 0 for a gift that can be bought, 1 for a locked one and 2 for a bought one; -1 would
  // mean that none of the three is visible.
  const states = () =>
    cells().map(({ goods }) => [goods.buyButton, goods.locked, goods.bought].findIndex(n => n.active));
  const { vipLv } = game.me();
  const start = states();
  // The gifts ask for VIP levels 0, 3, 5 and 8: a player at level 4 would see 0, 0, 1, 1.
  expect(start).toEqual([0, 3, 5, 8].map(vip => (vipLv >= vip ? 0 : 1)));
  cells()[0]!.btn_buy();
  // The fourth gift is still locked, so this press brings a toast and leaves the log with the
  // first gift alone.
  cells()[3]!.btn_buy();
  expect(toast).toHaveBeenLastCalledWith(Lang[104373]);
  expect([game.me().own.titleGifts.buyLog, states()]).toEqual(['110', [2, ...start.slice(1)]]);

  game.world.edit(userId, me => {
    me.vipLv = 8;
  });
  director.run(0.3);
  panel.initList();
  // The first gift is bought already. Buying the other three completes the log, and the panel
  // closes by itself.
  for (const cell of cells().slice(1)) cell.btn_buy();
  expect([game.me().own.titleGifts.buyLog, game.panel(ZeroBuyUI)]).toEqual(['110|111|112|113', undefined]);
});
