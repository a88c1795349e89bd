/*
 * Checks that moving numbers, cards and glides end by themselves, jump to their end at a touch, or
 * stop with their node. Two tests also want touch.watchers empty afterwards, as a finished move
 * must not go on listening for touches.
 */
import { expect, test } from 'vitest';
import { director, Label, Node, scaleTo, touch } from '~/engine';
import { countUp, glide, turnOver } from './feel';

test('the next touch brings everything that moves to its end, once', () => {
  const node = director.canvas.addChild(new Node('card', 10, 10));
  const label = node.addComponent(Label);
  const ended: string[] = [];
  countUp(label, 100, 200);
  turnOver(
    node,
    () => ended.push('turned'),
    () => ended.push('done'),
  );
  director.run(0.1);
  const halfway = Number(label.string);
  // The finger lands far from the small card: a touch anywhere ends the moves.
  touch.begin(1, 300, 300);
  director.run(1);
  expect([halfway > 100 && halfway < 200, label.string, node.scaleX, ended]).toEqual([
    true,
    '200',
    1,
    ['turned', 'done'],
  ]);
  expect(touch.watchers.size).toBe(0);
});

test('a card that turns while it grows back from its press is whole afterwards', () => {
  const node = director.canvas.addChild(new Node('card'));
  // Starts below full size so that the turn and the scaleTo work on the scale at the same time;
  // neither may leave anything but 1 behind.
  node.scale = 0.96;
  node.runAction(scaleTo(0.05, 1, 1));
  turnOver(node, () => {});
  director.run(1);
  expect([node.scaleX, node.scaleY]).toEqual([1, 1]);
});

test('a touch that ends a reveal presses nothing; one that ends a rising number does', () => {
  const node = director.canvas.addChild(new Node('button', 50, 50));
  const label = node.addComponent(Label);
  const pressed: string[] = [];
  const moves = { number: () => countUp(label, 1, 9), card: () => turnOver(node, () => {}) };
  for (const [name, move] of Object.entries(moves)) {
    node.on('touchstart', () => pressed.push(name));
    move();
    touch.begin(1, 0, 0);
    touch.end(1);
    node.off('touchstart');
  }
  expect(pressed).toEqual(['number']);
});

test('what moves ends by itself, and with its node without a word', () => {
  const ended: string[] = [];
  for (const name of ['stays', 'goes']) {
    const node = director.canvas.addChild(new Node(name));
    glide(node, 0.3, () => {}, { done: () => ended.push(name) });
    director.run(0.1);
    if (name === 'goes') node.destroy();
  }
  // By now the first node has had 0.2 of its 0.3 seconds and still finishes; the second was
  // destroyed after 0.1, so its done is never called.
  director.run(0.5);
  expect([ended, touch.watchers.size]).toEqual([['stays'], 0]);
});
