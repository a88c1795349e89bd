import { afterEach, expect, test, vi } from 'vitest';
import { Node, Sprite } from '~/engine';
import uiUtils from '~/ui/uiUtils';
import gameLoader from '../loading/gameLoader';
import activeData from './activeData';

afterEach(() => void vi.restoreAllMocks());

/** Effects arrive at once. */
const glows = () =>
  vi.spyOn(gameLoader, 'loadSpine').mockImplementation((path, parent, ...rest) => {
    const glow = new Node(path);
    parent.addChild(glow);
    // The callback is the eighth argument of loadSpine, hence index 5 after path and parent.
    rest[5]?.(glow);
  });

// Only a side above 250 shrinks the picture, so exactly 250 keeps scale 1.
test.each([
  [300, 200, 0.7],
  [250, 250, 1],
])('a prize of %i x %i stands alone in its glow, at scale %d', (width, height, scale) => {
  glows();
  vi.spyOn(uiUtils, 'loadItemIcon').mockImplementation((_, sprite, done) => {
    // The size must be set before done runs, because imgEffect measures the icon there.
    sprite?.node.setSize(width, height);
    done?.(undefined, undefined);
  });
  const holder = new Node();
  // The second call clears the holder first, which leaves three layers and not six.
  for (const path of ['a', 'b']) activeData.imgEffect(path, holder, 1, 2);
  const [back, icon, front] = holder.children;
  expect(holder.children).toHaveLength(3);
  expect([back, front].map(layer => [layer.children[0].name, layer.children[0].scale])).toEqual([
    ['vfx/zhenHero_down', 2],
    ['vfx/zhenHero_up', 2],
  ]);
  expect([icon.getComponent(Sprite) !== undefined, icon.scale]).toEqual([true, scale]);
});

test('a glow is put around what is shown', () => {
  glows();
  const place = new Node();
  const shown = new Node('shown');
  place.addChild(shown, 5);
  // A z of 0 falls back to the node's own 5, giving 4 and 6; the default 2 gives 1 and 3.
  activeData.addEffect(shown, 2, 0);
  activeData.addEffect(shown, 2);
  expect(place.children.map(({ name, zIndex }) => [name, zIndex])).toEqual([
    ['glow_down', 1],
    ['glow_up', 3],
    ['glow_down', 4],
    ['shown', 5],
    ['glow_up', 6],
  ]);
});
