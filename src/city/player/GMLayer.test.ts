/*
 * Taps the floating button five times and checks that its menu opens and closes in turn.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import config from '~/boot/config';
import { director, loadLayout, Node, touch } from '~/engine';
import gm from '~prefabs/gm';
import GMLayer from './GMLayer';

const { evn } = config;
beforeAll(loadLayout);
afterAll(() => {
  config.evn = evn;
  director.setScene(new Node('empty'));
});

test('a tap opens the menu of the service, and the next one closes it, though the finger trembles', () => {
  // Set before the button is created, because its onLoad decides by this value whether it shows at
  // all.
  config.evn = config.dev;
  const layer = director.canvas.addChild(gm.instantiate()).getComponent(GMLayer)!;
  // The numbers are how far the finger slips before it lifts. Slips of 1 and 2 stay below the
  // limit of 5 and still count as taps.
  const seen = [0, 1, 2, 0, 0].map(by => {
    director.run(0.5);
    const { x, y } = layer.node.toWorld(layer.node.left + 28, layer.node.bottom + 28);
    touch.begin(1, x, y);
    touch.end(1, x + by, y);
    return layer.isOpen;
  });
  expect(seen).toEqual([true, false, true, false, true]);
});
