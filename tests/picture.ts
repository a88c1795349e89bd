import { mkdirSync, writeFileSync } from 'node:fs';
import type { Container, Renderer, TextureSource, ViewContainer } from 'pixi.js';
import type { Page } from 'playwright-core';

interface View {
  renderer: Renderer & { gl: WebGL2RenderingContext; texture: { managedTextures: (TextureSource | null)[] } };
  stage: Container;
  draw(): void;
}

/**
 * Runs in the page, in one go, so that nothing moves meanwhile: takes the picture, has the renderer forget all that it
 * knows of it, and takes it again. Answers how many pixels are others, and both pictures where there are any.
 */
function takeTwice(): { others: number; pictures: string[] } {
  const { view } = globalThis as unknown as { view?: View };
  if (!view) return { others: 0, pictures: [] };
  const { renderer, stage } = view;
  const { gl, canvas } = renderer;
  const take = () => {
    view.draw();
    const { drawingBufferWidth: width, drawingBufferHeight: height } = gl;
    const pixels = new Uint8Array(4 * width * height);
    gl.readPixels(0, 0, width, height, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
    return pixels;
  };
  // New pictures may take a quarter of a second to appear
  const end = performance.now() + 300;
  let known = take();
  while (performance.now() < end) known = take();
  const pictures = [canvas.toDataURL!()];

  const forget = (one: Container) => {
    if ('unload' in one) (one as ViewContainer).unload();
    if (one.renderGroup) one.renderGroup.structureDidChange = true;
    for (const child of one.children) forget(child);
  };
  forget(stage);
  for (const source of renderer.texture.managedTextures) source?.unload();

  const afresh = take();
  pictures.push(canvas.toDataURL!());
  // Colours may be rounded otherwise
  const others = afresh.filter((value, i) => Math.abs(value - known[i]!) > 8).length;
  return { others, pictures: others ? pictures : [] };
}

/** What has changed since it was first drawn is shown as it is now: drawn afresh, the picture stays the same. */
export async function comparePictures(page: Page, name: string): Promise<void> {
  const { others, pictures } = await page.evaluate(takeTwice);
  if (!others) return;
  mkdirSync('build/flows', { recursive: true });
  const files = ['shown', 'afresh'].map(how => `build/flows/${name}-${how}.png`);
  for (const [i, file] of files.entries())
    writeFileSync(file, Buffer.from(pictures[i]!.split(',')[1]!, 'base64'));
  throw new Error(`what is shown isn't what it would be if drawn afresh: ${files.join(', ')}`);
}
