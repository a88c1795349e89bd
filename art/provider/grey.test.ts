/*
 * Checks that a grey copy can still be made after the page canvas of the coloured picture was
 * given up. Fake canvases stand in for the browser's, and the real pages and grey modules run on
 * them: a picture is placed, its page is filled and closed, and only then is the grey one asked
 * for.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';

/** Each canvas remembers what was painted on it: here that is a colour alone. */
interface Fake {
  width: number;
  height: number;
  ink: number[];
}

function fakeCanvas(): Fake {
  const canvas = { width: 0, height: 0, ink: [] as number[], getContext: () => ctx };
  const ctx = new Proxy(
    {
      canvas,
      set fillStyle(ink: number[]) {
        canvas.ink = ink;
      },
      // Hands out the ink array itself, so drain changes it in place.
      getImageData: () => ({ data: canvas.ink }),
      putImageData: ({ data }: { data: number[] }) => {
        canvas.ink = data;
      },
      drawImage: (from: Fake) => {
        canvas.ink = from.ink;
      },
    },
    { get: (made, key) => Reflect.get(made, key) ?? (() => {}) },
  );
  return canvas;
}

beforeAll(() => {
  vi.stubGlobal('document', { createElement: fakeCanvas });
  vi.stubGlobal('Path2D', class {});
  // The pages module decides once, on loading, whether it can draw. It must therefore load after
  // the stubs are set, which is why the test imports it dynamically.
  vi.resetModules();
});

afterAll(() => {
  vi.unstubAllGlobals();
  vi.resetModules();
});

test('a picture turns grey when the canvas of its page has long gone', async () => {
  const { paintTexture, paintWaiting } = await import('./pages');
  const { greyOf } = await import('./grey');
  const draw = (ink: number[]) =>
    paintTexture(600, 600, 1, ctx => {
      Object.assign(ctx, { fillStyle: ink });
    });
  const texture = draw([30, 60, 90, 255]);
  const { source } = texture;
  // So many that its page is closed
  for (let i = 0; i < 40; i++) draw([0, 0, 0, 0]);
  paintWaiting();
  const canvas = source.resource as unknown as Fake;
  (source as unknown as { sent(): void }).sent();
  expect(canvas.width).toBe(0);

  const grey = greyOf({ texture, width: 600, height: 600 });
  paintWaiting();
  // (30 + 60 + 90) / 3 = 60, and the alpha of 255 is left alone.
  expect((grey.texture.source.resource as unknown as Fake).ink).toEqual([60, 60, 60, 255]);
  expect(canvas.width).toBe(0);
});
