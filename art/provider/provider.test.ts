/*
 * Tests the provider without a canvas, where pictures have sizes but no pixels. The first two
 * tests ask for pictures by atlas and frame and look at sizes, borders and which recipe answers;
 * the last hands useFile a texture directly and follows the swap to a loaded file.
 */
import { Assets, Sprite, Texture, TextureSource } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { missing, pictures, recipe, SKIN } from '~art/index';
import { useFile } from './files';

test('every skin part has a size without a canvas', () => {
  for (const name of SKIN) {
    const picture = pictures.frame('ui', name)!;
    expect([name, picture.width > 0, picture.height > 0]).toEqual([name, true, true]);
    expect(picture.texture.width).toBe(picture.width);
    const { left = 0, right = 0, top = 0, bottom = 0 } = picture.border ?? {};
    // A nine-slice needs something left to stretch between its borders.
    expect(left + right).toBeLessThan(picture.width);
    expect(top + bottom).toBeLessThan(picture.height);
  }
});

test('the nearest recipe answers: own atlas, then the frame alone, then patterns in order', () => {
  const sized = (width: number) => ({ width, height: 1, draw() {} });
  recipe('oneAtlas/thing', sized(1));
  recipe('thing', sized(2));
  // Has to be added before the looser pattern below, which matches "thing_40" as well and would
  // give 3 instead of 40.
  recipe(/(^|\/)thing_(\d+)$/, { width: args => Number(args[2]), height: 1, draw() {} });
  recipe(/thing_/, sized(3));
  const width = (atlas: string, name: string) => pictures.frame(atlas, name)?.width;
  expect([width('oneAtlas', 'thing'), width('other', 'thing')]).toEqual([1, 2]);
  expect([width('other', 'thing_40'), width('other', 'thing_x')]).toEqual([40, 3]);
  expect(pictures.frame('other', 'thing')).toBe(pictures.frame('other', 'thing'));
  expect(missing()).not.toContain('other/thing');
});

test('a real picture that comes late is seen, in the size of the drawn one', async () => {
  const file = new Texture({ source: new TextureSource({ width: 40, height: 80 }) });
  vi.spyOn(Assets, 'load').mockResolvedValueOnce(file as never);
  const texture = new Texture({ source: new TextureSource({ width: 56, height: 56 }) });
  // Must start before the sprite is made: useFile marks the texture as dynamic before its first
  // await, and a sprite listens only to a texture that is dynamic when it gets it.
  const loading = useFile({ texture, width: 56, height: 56 }, 'anvil.png');
  const shown = new Sprite(texture);
  shown.setSize(28, 28);
  shown.didViewUpdate = false;
  await loading;
  expect([shown.width, shown.height, shown.didViewUpdate]).toEqual([28, 28, true]);
  expect(texture.source).toBe(file.source);
});
