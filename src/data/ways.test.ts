/*
 * Follows the ways that lead from one panel to another: item sources, advice and daily tasks. Each
 * one is tapped in a running city and sorted by its end: either the player stays with his panels
 * and one message, or they close and something else opens. Any other end fails the test. This is
 * done for two roles, and for one of them also with charging closed.
 */
import { afterEach, expect, it, vi } from 'vitest';
import config from '~/boot/config';
import DetailItem from '~/city/DetailItem';
import TaskItem from '~/city/TaskItem';
import { type Component, type ComponentClass, director, type Node } from '~/engine';
import { enter, enterCity } from '~/testing';
import gameContext from '~/ui/gameContext';
import type tableView from '~/ui/list/tableView';
import InsufficientItem from '~/ui/panels/InsufficientItem';
import uicreator from '~/ui/uicreator';
import { tables } from '../../world/tables';
import modelData from './modelData';
import taskData from './stores/TaskData';

afterEach(() => {
  // The setting lives in a shared module and would otherwise carry over into the next test.
  config.isCloseCharge = false;
});

const TICKET = 20_016;

/** The list's cell once it shows nothing else. */
function cellOf<C extends Component>(list: tableView, Cell: ComponentClass<C>, row: unknown): C {
  // The list keeps its own settings and only its rows are replaced, by the single one wanted, so
  // the first cell found is the right one.
  list.node.active = true;
  list.show({ ...list.getData(), array: [row] } as never);
  director.run(0.1);
  return list.content.getComponentInChildren(Cell)!;
}

/** Ways to get things stand as numbers, what advice and tasks lead to with a word before it. */
it.each([
  ['guide', false, [13, 'advice 48', 'advice 56']],
  ['max', false, []],
  ['max', true, [2, 4, 'advice 4', 'task 31']],
])(
  '%s, charging closed %s: who can’t go keeps his panels, who can finds something else',
  async (role, isClosed, closed) => {
    const game = await enter(role);
    const { panels } = enterCity();
    const said = vi.spyOn(uicreator, 'showToast');
    config.isCloseCharge = isClosed;

    const ends: { [end: string]: unknown[] } = {};
    /** Opens panels, follows a way that leads from there, and notes what has become of them. */
    const follow = (way: unknown, open: () => [tap: () => void, ...from: Node[]]): void => {
      // Panels left by the way before would be counted as others, so each round starts from none.
      panels.leaveAll();
      director.run(0.1);
      const [tap, ...from] = open();
      // Messages shown while the panels opened don't count, only those after the tap.
      said.mockClear();
      tap();
      director.run(0.3);
      const gone = from.filter(node => !node.parent).length;
      const others = panels.open.filter(node => !from.includes(node)).length;
      // Staying means that every panel is still there, none was added and exactly one message was
      // shown.
      const stays = !gone && !others && said.mock.calls.length === 1;
      // Going means that all starting panels are gone and at least one other is open; closing just
      // some of them is neither.
      const goes = gone === from.length && others > 0;
      // A mixed end becomes a key that tells what happened, so the failed comparison shows it.
      const end = stays ? 'stays' : goes ? 'goes' : `${gone} gone, ${others} others, ${said.mock.calls}`;
      ends[end] ??= [];
      ends[end].push(way);
    };

    for (let way = 1; way <= 100; way++) {
      if (!modelData.getItemGetWay(way)) continue;
      follow(way, () => {
        const { node } = game.open('showSetUpPanel');
        // The way starts from two panels here, and the callback handed over closes the one below,
        // so both must be gone in the end.
        const lack = game.open('showInsufficientPanel', TICKET, () => gameContext.closePanel(node));
        const cell = cellOf(lack.tableView, InsufficientItem, String(way));
        return [() => cell.onClick(), node, lack.node];
      });
    }
    for (const row of Object.values(tables.Strongers).filter(({ jump }) => jump)) {
      follow(`advice ${row.accesssType}`, () => {
        const panel = game.open('showToStrongerUI');
        const cell = cellOf(panel.advice, DetailItem, row);
        return [() => cell.onClick(), panel.node];
      });
    }
    for (const task of taskData.getdailyTask()) {
      follow(`task ${task.xmlInfo.logicType}`, () => {
        const panel = game.open('showTaskUI');
        const cell = cellOf(panel.lists[0]!, TaskItem, task);
        return [() => cell.go(), panel.node];
      });
    }
    const { goes, stays = [], ...wrong } = ends;
    // More than 30 must lead somewhere, or loops that found no ways at all would pass.
    expect([wrong, goes!.length > 30]).toEqual([{}, true]);
    // The listed ways must be among those that stay; further ones are allowed.
    expect(stays).toEqual(expect.arrayContaining(closed));
  },
);
