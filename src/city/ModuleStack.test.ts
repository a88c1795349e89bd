/*
 * Checks that the stack keeps its list of panels, the task hand and the notice of emptiness in
 * step. Every test gets a new scene with a hand and a separate layer, and reads names from bottom
 * to top. The notice waits for the next engine step, so director.step() has to run before emptied
 * is looked at.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Component, director, Node } from '~/engine';
import { ModuleStack } from './ModuleStack';

let stack: ModuleStack;
let hand: Node;
let emptied: () => void;

beforeEach(() => {
  director.setScene(new Node());
  hand = director.canvas.addChild(new Node('hand'));
  emptied = vi.fn();
  const layer = director.canvas.addChild(new Node('layer'));
  stack = new ModuleStack(layer, { taskHand: () => hand, emptied });
});

function open(name: string, isRetain = false): Node {
  const panel = new Node(name);
  panel.isRetain = isRetain;
  // Hiding comes before adding, because addModule stores the hidden state with the new entry. With
  // a, b and c opened in turn only a's entry carries it: the hand is already inactive for the
  // others.
  stack.refreshHand();
  stack.addModule(panel);
  return panel;
}
const names = () => stack.moduleList.map(panel => panel.name).join('');

test('a panel closed out of order leaves the others, and the hand waits for the last', () => {
  const [a, b, c] = ['a', 'b', 'c'].map(name => open(name));
  expect([names(), hand.active]).toEqual(['abc', false]);
  stack.removeModule(b);
  expect([names(), a!.isValid, b!.isValid, c!.isValid]).toEqual(['ac', true, false, true]);
  stack.removeModule(a);
  // The duty to bring the hand back has passed from a to c, which lay above.
  expect([names(), hand.active]).toEqual(['c', false]);
  stack.removeModule(c);
  expect([names(), hand.active]).toEqual(['', true]);
  director.step();
  expect(emptied).toHaveBeenCalledOnce();
});

test('a second panel of a name is refused, some may lie on their like', () => {
  const first = open('shop');
  expect(open('shop').isValid).toBe(false);
  expect([names(), first.isValid]).toEqual(['shop', true]);
  open('confirmLayer');
  open('confirmLayer');
  expect(stack.moduleList).toHaveLength(3);
  // Another feature's panel of the same name
  const other = Object.assign(new Node('shop'), { resName: 'module/other/shop' });
  stack.addModule(other);
  expect(stack.moduleList.at(-1)).toBe(other);
});

test('a kept panel stands once, on top, and outlives its closing', () => {
  const bag = open('bag', true);
  open('shop');
  // Off the layer but still listed, so adding it again moves its old entry, hand included, to the
  // top.
  bag.removeFromParent();
  stack.refreshHand();
  stack.addModule(bag);
  expect(names()).toBe('shopbag');
  stack.removeModule(bag);
  expect([names(), bag.isValid, bag.parent]).toEqual(['shop', true, undefined]);
  stack.removeOneModule();
  expect(hand.active).toBe(true);
});

test('closing all for a next panel does not count as an empty city', () => {
  open('a');
  open('b');
  stack.isEndBtn = true;
  // Closing b and a schedules the settling, but c is on the stack before the next step, so
  // settling finds an entry and stops.
  open('c');
  director.step();
  expect([names(), hand.active]).toEqual(['c', false]);
  expect(emptied).not.toHaveBeenCalled();
  stack.removeAllModule();
  director.step();
  expect([names(), hand.active]).toEqual(['', true]);
  expect(emptied).toHaveBeenCalledOnce();
});

test('a panel does what its end brings once, whoever closes it, and a kept one each time', () => {
  const ended: string[] = [];
  class Panel extends Component {
    afterClose(): void {
      ended.push(this.node.name);
      // The same panel again, for the next of several things
      if (this.node.name === 'offer') open('offer');
    }
  }
  const [offer, bag] = [open('offer'), open('bag', true)];
  for (const panel of [offer, bag]) panel.addComponent(Panel);
  stack.removeAllModule();
  stack.removeModule(offer);
  stack.removeModule(bag);
  // The reopened offer is a new node without the component, and removeAllModule walks a copy of
  // the list, so it stays open and records nothing.
  expect([ended, names()]).toEqual([['bag', 'offer'], 'offer']);
  stack.addModule(bag);
  stack.removeOneModule();
  expect(ended).toEqual(['bag', 'offer', 'bag']);
});

test('what closing a panel opens stays when all are closed', () => {
  const a = open('a');
  a.on('destroyed', () => open('late'));
  open('b');
  stack.removeAllModule();
  // Settling must leave the late panel alone.
  director.step();
  expect(names()).toBe('late');
});
