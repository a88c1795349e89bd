/*
 * Closes a panel with and without a city in gameContext. That context is shared by the tests, so
 * afterEach takes the city out again.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { director, Node } from '~/engine';
import gameContext from '../gameContext';
import PanelInAndOut from './PanelInAndOut';

let root: Node;
let panel: PanelInAndOut;
let closed: number;

beforeEach(() => {
  director.setScene(new Node());
  root = director.canvas.addChild(new Node('panel'));
  panel = root.addChild(new Node('content')).addComponent(PanelInAndOut);
  closed = 0;
  root.on('onClose', () => closed++);
});
afterEach(() => {
  gameContext.mainCity = undefined;
});

test('closes once, after its animation', () => {
  panel.animateAndDestroy();
  panel.animateAndDestroy();
  director.run(0.05);
  expect(root.isValid).toBe(true);
  director.run(0.1);
  expect([root.isValid, closed]).toEqual([false, 1]);
});

test('leaves the city by its panel stack, and a kept panel can be seen again', () => {
  const removed: Node[] = [];
  gameContext.mainCity = {
    removeModule(node) {
      removed.push(node);
      node.removeFromParent();
    },
  };
  // This removeModule takes the panel out without destroying it, so closing has to undo the fade
  // and the shrinking and clear isDestroying. If that flag stayed set, the second round would
  // remove nothing.
  for (let i = 1; i <= 2; i++) {
    panel.animateAndDestroy();
    director.run(0.2);
    expect(removed).toHaveLength(i);
    expect([root.opacity, root.scale]).toEqual([255, 1]);
    director.canvas.addChild(root);
  }
});
