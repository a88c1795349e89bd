/*
 * Sets up a hub whose new-day call destroys a page registered after it, and checks that the page's
 * own call is skipped.
 */
import { expect, test, vi } from 'vitest';
import { Component, Node } from '~/engine';
import { onNewDay, tellNewDay } from './newDay';

test('a page that its hub closes on the new day is not drawn any more', () => {
  const [hub, page] = [new Node('hub'), new Node('page')].map(node => node.addComponent(Component));
  const draw = vi.fn();
  onNewDay(hub!, () => page!.node.destroy());
  onNewDay(page!, draw);
  tellNewDay();
  expect(draw).not.toHaveBeenCalled();
});
