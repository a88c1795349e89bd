/*
 * Presses a panel's node with simulated touches before, during and after a hold, and notes in
 * `pressed` the phase in which a touchend arrives. The single 'free' proves that neither the
 * finger lifted under the hold nor the tap made during it got through.
 */
import { expect, test } from 'vitest';
import { Component, director, Node, touch } from '~/engine';
import { holdTouches } from './holdTouches';

test('while touches are held nothing is pressed, not even by a finger that was down before', () => {
  const panel = director.canvas.addChild(new Node('panel', 50, 50)).addComponent(Component);
  const pressed: string[] = [];
  let now = 'before';
  panel.node.on('touchend', () => pressed.push(now));
  const tap = () => {
    touch.begin(1, 0, 0);
    touch.end(1);
  };
  touch.begin(1, 0, 0);
  const free = holdTouches(panel);
  now = 'held';
  touch.end(1);
  tap();
  free();
  now = 'free';
  // A tap that was still meant for the hold
  tap();
  director.run(0.4);
  tap();
  expect(pressed).toEqual(['free']);
});
