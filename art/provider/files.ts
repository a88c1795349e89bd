// Real pictures: a file art/files/<name>.png or .webp takes the place of the drawn one.
import { Assets, type Texture } from 'pixi.js';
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

/** Swaps the pixels once the file is there. The size stays, so a file may have any number of pixels. */
export async function useFile(picture: Picture, url: string): Promise<void> {
  const loaded = await Assets.load<Texture>(url);
  const { texture } = picture;
  loaded.source.resolution = loaded.source.pixelWidth / picture.width;
  texture.source = loaded.source;
  texture.frame.x = 0;
  texture.frame.y = 0;
  texture.frame.width = picture.width;
  texture.frame.height = loaded.source.height;
  texture.update();
}
