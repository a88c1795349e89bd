// Real pictures: a file art/files/<name>.png or .webp takes the place of the drawn one.
import { Assets, Rectangle, type Texture } from 'pixi.js';
import type { Picture } from '~/engine/sources';

const addresses = import.meta.glob<string>('../files/**/*.{png,webp}', {
  eager: true,
  query: '?url',
  import: 'default',
});

const byName = new Map(
  Object.entries(addresses).map(([path, url]) => [path.replace(/^\.\.\/files\/|\.\w+$/g, ''), url]),
);

/** The file for a path, or for "atlas/frame". */
export const fileFor = (name: string) => byName.get(name);

/** Swaps the pixels once the file is there. The size stays, whatever the file's own. */
export async function useFile({ texture, width, height }: Picture, url: string): Promise<void> {
  // What shows the drawn one by then is told
  texture.dynamic = true;
  const { source } = await Assets.load<Texture>(url);
  texture.source = source;
  const frame = new Rectangle(0, 0, source.width, source.height);
  Object.assign(texture, { frame, orig: new Rectangle(0, 0, width, height) });
  texture.update();
}
