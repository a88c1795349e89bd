/*
 * Checks the guard round a panel's requests: when a press is sent, what refuses it, and what its
 * answer sets off. `buyArenaCount` is replaced by a mock that sends nothing, so each test answers
 * by hand through the callback that the mock received, in whatever order it needs. `tap` presses
 * with the shared objection and callbacks, while tests for the price and the pause call `act` with
 * their own action.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import ItemXmlId from '~/data/ItemXmlId';
import timeUtil from '~/data/timeUtil';
import { Component, director, Node } from '~/engine';
import type { Reply } from '~/net/SendData';
import serviceProxy from '~/net/serviceProxy';
import { connectionLost } from '~/net/waiting';
import Lang from '~/words/Lang';
import uicreator from '../uicreator';
import { act } from './act';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
const sent = vi.spyOn(serviceProxy, 'buyArenaCount').mockImplementation(() => {});
/**
 * `request` is the index of the call since the mocks were cleared; the callback is its second
 * argument. Result 1 counts as success unless the action names others.
 */
const answer = (request: number, result = 1) =>
  sent.mock.calls[request]![1]!({ head: { cmd: 0, result, sendTime: 0 }, body: {} } as Reply<object>);

class Panel extends Component {}
const ok = vi.fn();
const redraw = vi.fn();
let panel: Panel;
let objection: string | undefined;
const tap = (button?: number) =>
  act(
    panel,
    {
      check: () => objection,
      send: ['buyArenaCount', { count: 2 }],
      ok,
      redraw,
      toasts: { [-2]: 'sold out', other: 'failed' },
    },
    button,
  );

// A new node each time gives each test a guard with no open requests and no pauses.
beforeEach(() => {
  vi.clearAllMocks();
  objection = undefined;
  panel = director.canvas.addChild(new Node('panel')).addComponent(Panel);
});

it('sends once until the answer is there', () => {
  // The button is part of the key, so 7 is sent although the same command without a button still
  // waits.
  expect([tap(), tap(), tap(7), tap(7)]).toEqual([true, false, true, false]);
  expect(sent.mock.calls.map(([fields]) => fields)).toEqual([{ count: 2 }, { count: 2 }]);
  answer(0);
  expect([ok.mock.calls.length, redraw.mock.calls.length, tap()]).toEqual([1, 1, true]);
});

it.each([
  ['the panel is shown anew', () => Object.assign(panel.node, { active: false }, { active: true })],
  ['the connection is lost', connectionLost],
])('opens when %s, and a late answer leaves the new request alone', (_, open) => {
  tap();
  open();
  expect(tap()).toBe(true);
  // The first request's answer still records its success, but the key now belongs to the second
  // callback, so the next tap stays refused until answer 1.
  answer(0);
  expect([tap(), ok.mock.calls.length]).toEqual([false, 1]);
  answer(1);
  expect(tap()).toBe(true);
});

it('leads to diamonds where they are too few', () => {
  const ways = vi.spyOn(uicreator, 'showInsufficientPanel').mockImplementation(() => {});
  const { roleVo } = gameRoleDataManager;
  const buy = (gold: number) => {
    Object.assign(roleVo, { gold });
    return act(panel, { diamonds: 20, send: ['buyArenaCount', { count: 2 }] });
  };
  // The price is 20: 19 is too few, exactly 20 is enough.
  expect([buy(19), buy(20), ways.mock.calls]).toEqual([false, true, [[ItemXmlId.GOLD]]]);
});

it('tells what speaks against it, and what went wrong', () => {
  objection = 'too few';
  expect(tap()).toBe(false);
  // An empty objection refuses the press without a toast, so only 'too few' is expected from the
  // two refusals.
  objection = '';
  tap();
  objection = undefined;
  // The index is also the number of the request: -2 has a toast of its own, -5 falls to `other`.
  for (const [at, result] of [-2, -5].entries()) {
    tap();
    answer(at, result);
  }
  expect(toast.mock.calls).toEqual([['too few'], ['sold out'], ['failed']]);
  expect([sent.mock.calls.length, ok.mock.calls.length]).toEqual([2, 0]);
});

it('records a success for a panel that is gone, without drawing it', () => {
  tap();
  panel.node.destroy();
  answer(0);
  expect([ok.mock.calls.length, redraw.mock.calls.length]).toEqual([1, 0]);
});

it('asks who presses again too soon to wait', () => {
  const clock = vi.spyOn(timeUtil, 'getCurTime').mockReturnValue(100);
  const press = () => act(panel, { send: ['buyArenaCount', { count: 1 }], pause: 2 });
  press();
  // Without this answer the second press would be refused as still open, silently, and not by the
  // pause.
  answer(0);
  const soon = press();
  // Sent at 100 with a pause of 2, it is free again at exactly 102.
  clock.mockReturnValue(102);
  expect([soon, press(), toast.mock.calls]).toEqual([false, true, [[Lang[101465]]]]);
});
