/*
 * Checks the openers, toasts and notices of uicreator against a live scene tree whose time moves
 * only by director.run. Prefabs are registered once, while the scene and its TestHub are made anew
 * for each test. A test calls an opener, runs the director so that loading and animation can go
 * on, then looks at which nodes stand on the canvas or in the module layer. Where the director
 * isn't run between calls, they fall into the same step, and several tests depend on that.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import config from '~/boot/config';
import TestHub from '~/dev/TestHub';
import { addPrefabs, Component, director, loadLayout, Node, Prefab, tree } from '~/engine';
import confirmLayer from '~prefabs/panel/confirmLayer';
import obtainNode from '~prefabs/panel/obtainNode';
import toastLayer from '~prefabs/panel/toastLayer';
import toastStrengtheningLayer from '~prefabs/panel/toastStrengtheningLayer';
import waitIndicator from '~prefabs/panel/waitIndicator';
import gameContext from './gameContext';
import type ToastLayer from './notices/ToastLayer';
import uicreator from './uicreator';

/** Stands for the bag, which is kept for its next opening. */
class BagUI extends Component {
  /**
   * Gets one entry per init, so two entries on one component prove that the panel was filled again
   * and not made anew.
   */
  opened: unknown[] = [];
  init(tab: unknown): void {
    this.opened.push(tab);
  }
}

/** Stand for two tabs of one panel. */
class ExpCashUI extends Component {
  /**
   * Needed although empty: uicreator throws when a row that takes arguments names a method that
   * the component lacks.
   */
  init(): void {}
}
class dailySignInUI extends ExpCashUI {}

beforeAll(async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await loadLayout();
  // "panel/test" is not among these, which the test of the failed load relies on.
  addPrefabs({
    'panel/confirmLayer': confirmLayer,
    'panel/obtainNode': obtainNode,
    'panel/toastLayer': toastLayer,
    'panel/toastStrengtheningLayer': toastStrengtheningLayer,
    'panel/waitIndicator': waitIndicator,
    'module/bag/newBagUI': new Prefab(BagUI, tree('', {}, [])),
    'module/welfare/dailySignInUI': new Prefab(dailySignInUI, tree('', {}, [])),
    'module/welfare/expCash': new Prefab(ExpCashUI, tree('', {}, [])),
  });
});

// Without a fresh scene, toasts and panels left by one test would be counted in the next.
beforeEach(() => {
  director.setScene(new Node());
  director.canvas.addComponent(TestHub);
});

/**
 * Hidden nodes are left out, so only what the player could see is counted.
 */
const onCanvas = (name: string) => director.canvas.children.filter(node => node.name === name && node.active);
/**
 * Reads the first active toast in child order and throws when there is none, so a toast must have
 * arrived before.
 */
const toast = () => (onCanvas('toastLayer')[0]!.getComponent('ToastLayer') as ToastLayer).label.string;
const panels = () => gameContext.mainCity!.moduleLayer!.children;

test('a kept panel is filled again and moves to the top', () => {
  const [first, second] = [() => {}, () => {}];
  uicreator.createBag(first);
  director.run(0.1);
  uicreator.showConfirmLayer('sure?');
  director.run(0.1);
  uicreator.createBag(second);
  // Later children lie on top. The bag was opened before the question, yet now stands behind it in
  // the list.
  expect(panels().map(node => node.name)).toEqual(['confirmLayer', 'newBagUI']);
  expect(panels()[1]!.getComponent(BagUI)!.opened).toEqual([first, second]);
});

test('taps that come together open one panel', () => {
  // The second "a" has the same path, arguments and step as the call before it and is dropped; "b"
  // differs and opens. That makes two boxes.
  for (const question of ['a', 'a', 'b']) uicreator.showDoneLayer(question);
  director.run(0.1);
  // The director has run since the last "b", so the step differs and the same question opens a
  // third box.
  uicreator.showDoneLayer('b');
  director.run(0.1);
  expect(onCanvas('confirmLayer')).toHaveLength(3);
});

test('so do taps on what opens at once within another panel, and again when it was closed', () => {
  const [first, second] = [new Node(), new Node()].map(place => director.canvas.addChild(place));
  uicreator.showExpCashUI(first);
  director.run(0.1);
  const tapTwice = () => {
    for (const _ of [1, 2]) uicreator.showExpCashUI(second);
    return second!.children.length;
  };
  expect(tapTwice()).toBe(1);
  // The step is still the same here. The repeated call gets through only because the node that the
  // last call left is no longer valid.
  second!.clear();
  expect(tapTwice()).toBe(1);
});

test('a page whose tab was left while it loaded stays away', () => {
  const content = director.canvas.addChild(new Node());
  const pages = () => content.children.map(node => node.name);
  uicreator.dailySignInUI(content);
  // Clearing destroys the hidden placeholder that the loading page keeps in its parent, and the
  // page is thrown away when it arrives.
  content.clear();
  uicreator.showExpCashUI(content);
  content.clear();
  uicreator.showExpCashUI(content);
  director.run(0.1);
  expect(pages()).toEqual(['expCash']);
  uicreator.dailySignInUI(content);
  director.run(0.1);
  expect(pages()).toEqual(['expCash', 'dailySignInUI']);
});

test('toasts climb by 44 and end by themselves', () => {
  for (const text of ['a', 'b', 'c']) {
    uicreator.showToast(text);
    director.run(0.15);
  }
  const toasts = onCanvas('toastLayer');
  // Shown at 0, 0.15 and 0.3 seconds and measured at 0.45: the oldest has climbed twice 44, the
  // newest not yet.
  expect(toasts.map(node => Math.round(node.y))).toEqual([88, 44, 0]);
  director.run(1.2);
  expect(onCanvas('toastLayer')).toEqual([]);
});

test('a toast stays until it is read; one that comes again piles up no more than a short one', () => {
  const refusal = '达到游侠★1或者Vip2才可发言';
  uicreator.showToast(refusal);
  director.run(1.9);
  expect(toast()).toBe(refusal);
  // Now 2.2 seconds old. It was still readable at 1.9, so its end lies between the two.
  director.run(0.3);
  expect(onCanvas('toastLayer')).toEqual([]);
  for (let taps = 0; taps < 15; taps++) {
    uicreator.showToast(refusal);
    director.run(0.2);
  }
  // Taps come every 0.2 seconds. If each toast kept its full 1.9 seconds, more than eight would
  // stand here at once, so repeated ones have to leave earlier.
  expect(onCanvas('toastLayer').length).toBeLessThan(8);
  // The last toast is already 0.2 seconds old, so this brings it to the same 1.9 seconds as above.
  director.run(1.7);
  expect(toast()).toBe(refusal);
});

test('a panel that cannot be loaded is named in a toast', () => {
  uicreator.showTest();
  director.run(0.2);
  expect(toast()).toBe('加载资源出错——panel/test');
});

test('a panel that is still to come leaves the others open', () => {
  gameContext.mainCity!.isEndBtn = true;
  uicreator.showIntegralArenaUI();
  // Read without running the director, so the flag has to drop within the call itself.
  expect(gameContext.mainCity!.isEndBtn).toBe(false);
});

test('lacking diamonds while paying is closed is only said; lacking coins lead to the offer that is on', () => {
  const offer = vi.spyOn(uicreator, 'showOneRMBUI').mockImplementation(() => {});
  config.isCloseCharge = true;
  uicreator.showInsufficientPanel(10_002);
  // Set back before the toast is looked at, because config is shared by the tests and the choice
  // was already made during the call.
  config.isCloseCharge = false;
  director.run(0.2);
  expect(toast()).toBe('您的钻石不足！');
  gameContext.mainCity!.hasOneRMBOffer = () => true;
  const done = vi.fn();
  uicreator.showInsufficientPanel(10_001, done);
  // The caller is told at once, although the offer is only a mock and no panel opens.
  expect([offer.mock.calls.length, done.mock.calls.length]).toEqual([1, 1]);
  // Also lifts the silencing of console.warn from beforeAll.
  vi.restoreAllMocks();
});

test('notices of things are used again, the newest lowest', () => {
  const heights = () => onCanvas('obtainNode').map(node => Math.round(node.y));
  const things = [
    { itemId: 10_001, num: 1 },
    { id: 10_002, num: 2 },
    { itemId: 10_003, num: 3 },
  ];
  uicreator.showObtainList(things.slice(0, 1));
  director.run(0.2);
  const [first] = onCanvas('obtainNode');
  uicreator.showObtainList(things);
  director.run(0.2);
  // Sorted, since child order needn't follow height. The lowest stands at 100 and the others 44
  // apart.
  expect(heights().sort((a, b) => a - b)).toEqual([100, 144, 188]);
  uicreator.showObtainList(things.slice(0, 1));
  director.run(0.2);
  expect(onCanvas('obtainNode')).toEqual([first]);
});

test('only a real multiplier rises over what was strengthened', () => {
  const effectLvUpNode = director.canvas.addChild(new Node());
  uicreator.showStrengtheningToast(1, 0, { effectLvUpNode });
  director.run(0.1);
  // A multiplier of 1 changes nothing and adds no node; 3 adds one.
  expect(effectLvUpNode.children).toHaveLength(0);
  uicreator.showStrengtheningToast(3, 0, { effectLvUpNode });
  director.run(0.1);
  expect(effectLvUpNode.children).toHaveLength(1);
});
