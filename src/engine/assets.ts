import { drawFigureAhead, drawPictureAhead } from './ahead';
import { director } from './director';
import { picture } from './pictures';
import type { Prefab } from './prefab';
import type { Picture } from './sources';
import { inSpareTime } from './spare';

/** Kinds of things that are loaded by path. Figures and sounds answer by themselves. */
export type AssetKind = 'prefab' | 'picture' | 'atlas' | 'figure';

/** A loaded thing: what it is and the keys of all that it holds. */
export interface Asset {
  kind: AssetKind;
  path: string;
  /** A prefab, or a picture, or nothing for kinds that are made afresh for each use. */
  content: unknown;
}

export type Loaded = (error: Error | undefined, asset: Asset | undefined) => void;

/** How things are loaded and let go. Replaced in tests. */
export interface AssetSystem {
  load(path: string, kind: AssetKind, done: Loaded): void;
  /** Keys of the asset and of everything that it needs. */
  keys(asset: Asset): string[];
  /** Lets go what stands under a key; the next load fetches it anew. */
  release(key: string): void;
}

const prefabs = new Map<string, Prefab>();

/** Adds prefab files by their paths. */
export function addPrefabs(table: Record<string, Prefab>): void {
  for (const [path, made] of Object.entries(table)) {
    made.path = path;
    prefabs.set(path, made);
  }
}

export function findPrefab(path: string): Prefab | undefined {
  return prefabs.get(path);
}

function find(path: string, kind: AssetKind): Asset | undefined {
  const content = kind === 'prefab' ? prefabs.get(path) : kind === 'picture' ? picture(path) : path;
  return content ? { kind, path, content } : undefined;
}

/** What is loaded will be seen soon. */
function* drawSoon({ kind, path, content }: Asset): Generator<unknown> {
  if (kind === 'picture') yield* drawPictureAhead(content as Picture);
  if (kind === 'figure') yield* drawFigureAhead(path);
}

/** Everything is built in: a load is answered at the next step, so that callers see one order of things. */
const builtIn: AssetSystem = {
  load(path, kind, done) {
    director.events.on(
      'step',
      () => {
        const asset = find(path, kind);
        done(asset ? undefined : new Error(`no ${kind}: ${path}`), asset);
        if (asset) inSpareTime(drawSoon(asset));
      },
      {},
      true,
    );
  },
  keys: asset => [`${asset.kind}:${asset.path}`],
  release() {},
};

export let assets: AssetSystem = builtIn;

export function useAssets(system?: AssetSystem): void {
  assets = system ?? builtIn;
}
