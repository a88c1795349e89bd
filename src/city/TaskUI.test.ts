/*
 * Plays the task panel in a test game: claiming, the boxes, the change of day, and the way from a
 * row to the place where its task is done. Panel and player data are read after the actions to see
 * that both follow.
 */
import { expect, test } from 'vitest';
import globalManager from '~/data/globalManager';
import gameContext from '~/ui/gameContext';
import FutureAward from '~/ui/items/FutureAward';
import HangUp from '../contests/income/HangUp';
import { enter } from '../testing';
import TaskItem from './TaskItem';
import type TaskUI from './TaskUI';

/** The rows as they stand, by the last digits of their tasks, with their states. */
const rows = ({ lists }: TaskUI) =>
  lists[0]!.getData().array.map(({ taskId, status }) => `${taskId % 100}:${status}`);

test('a claimed task sinks, its liveness fills the bar, boxes are claimed, and all begins anew with the day', async () => {
  const game = await enter('mid');
  const panel = game.open('showTaskUI');
  // Claimable tasks (1) stand first, open ones (0) next, claimed ones (2) last.
  expect(rows(panel)).toEqual(['4:1', '5:0', '6:0', '7:0', '8:0', '9:0', '1:2', '2:2', '3:2']);
  const row = panel.lists[0]!.node.getComponentInChildren(TaskItem)!;
  row.claim();
  expect(rows(panel)).toEqual(['5:0', '6:0', '7:0', '8:0', '9:0', '1:2', '2:2', '3:2', '4:2']);
  expect([game.me().troops, panel.liveness.string]).toEqual([220, '活跃度: 220']);

  const { diamond } = game.me();
  panel.boxes[0]!.onclick();
  // The second press must pay nothing: diamonds rise by 10 in all.
  panel.boxes[0]!.onclick();
  expect(game.me().diamond).toBe(diamond + 10);
  expect(game.panel(FutureAward)?.status).toBe(2);

  // The next morning
  game.world.state.ahead += 86_400_000;
  gameContext.mainCity = {};
  await new Promise<void>(done => globalManager.reLogin(done));
  gameContext.mainCity = undefined;
  // The panel opened the day before is still the one read here; the test does not open it again.
  expect(panel.liveness.string).toBe('活跃度: 0');
  expect(rows(panel).every(row => row.endsWith(':0'))).toBe(true);
});

test('who follows the words of the daily task 挂机扫荡1次 has done it after one press', async () => {
  const game = await enter('guide');
  const items: TaskItem[] = [];
  game
    .open('showTaskUI')
    .lists[0]!.getCells(cells => items.push(...cells.map(cell => cell.getComponent(TaskItem)!)));
  const item = items.find(({ row }) => row.text.string === '挂机扫荡1次')!;
  const state = () => game.me().taskList.find(({ taskId }) => taskId === 2002)?.status;
  item.go();
  const panel = game.panel(HangUp)!;
  // Going there does not count yet; the sweep lifts the status from 0 to 1.
  expect(state()).toBe(0);
  panel.sweep();
  expect(state()).toBe(1);
});
