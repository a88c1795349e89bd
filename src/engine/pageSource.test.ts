/*
 * Checks when patches are merged for sending, and when a page gives up its canvas and repaints
 * from its stored patches. A fake document records each canvas made, with its width and what was
 * drawn.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { join, mistrustCanvases, PageSource } from './pageSource';

const patch = (x: number, y: number, width = 30, height = 30) => ({ x, y, width, height });

afterEach(() => {
  vi.unstubAllGlobals();
});

test('neighbours go together, what lies apart goes alone', () => {
  expect(join([patch(0, 0), patch(30, 0, 30, 32), patch(60, 0)])).toEqual([patch(0, 0, 90, 32)]);
  // The box around the first two is 930 × 30 = 27900 pixels, more than 900 + 900 + 8000, so they
  // stay apart.
  const apart = [patch(0, 0), patch(900, 0), patch(0, 900)];
  expect(join(apart)).toEqual(apart);
});

test('a page is painted anew when it is wanted again once its canvas has gone or may be empty', () => {
  const canvases: { width: number; drawn: string[] }[] = [];
  const createElement = () => {
    const canvas = { width: 0, height: 0, drawn: [] as string[], getContext: () => ({ canvas }) };
    canvases.push(canvas);
    return canvas;
  };
  vi.stubGlobal('document', { createElement });
  const draw = (what: string) => (ctx: CanvasRenderingContext2D) => {
    (ctx.canvas as unknown as (typeof canvases)[0]).drawn.push(what);
  };
  const page = new PageSource(64);
  page.add(patch(0, 0), draw('sword'));
  // The page is not finished, so its canvas stays and takes the shield too.
  page.sent();
  page.add(patch(30, 0), draw('shield'));
  expect(canvases).toMatchObject([{ width: 64, drawn: ['sword', 'shield'] }]);
  page.finish();
  page.sent();
  // Must not touch the canvas, or a second one would appear here.
  page.update();
  expect(canvases).toMatchObject([{ width: 0 }]);
  expect(page.resource).toMatchObject({ width: 64, drawn: ['sword', 'shield'] });
  mistrustCanvases();
  expect(page.resource).toMatchObject({ width: 64, drawn: ['sword', 'shield'] });
  expect(canvases.map(({ width }) => width)).toEqual([0, 0, 64]);
});
