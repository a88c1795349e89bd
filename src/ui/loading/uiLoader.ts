import gameLoader from '~/data/loading/gameLoader';
import { type Asset, type AssetKind, assets } from '~/engine';

type Done = (error: Error | undefined, asset: Asset | undefined) => void;

/** Kind of what stands at a path. */
function kindOf(path: string): AssetKind {
  if (path.includes('vfx/')) return 'figure';
  return path.includes('Face/') ? 'picture' : 'prefab';
}

/** Loads things ahead of their first use. */
const uiLoader = {
  loadPrefab(
    path: string,
    type: AssetKind,
    progress?: ((completed: number, total: number) => void) | null,
    done?: Done,
  ): void {
    progress?.(0, 1);
    assets.load(path, type, (error, asset) => {
      if (asset) gameLoader.recordRes(path, asset, type);
      progress?.(1, 1);
      done?.(error, asset);
    });
  },

  /** One after another; the list is used up. */
  daemonLoad(paths: string[] | undefined, done?: () => void): void {
    if (!paths) return;
    const path = paths.shift();
    if (path === undefined) done?.();
    else this.loadPrefab(path, kindOf(path), null, () => this.daemonLoad(paths, done));
  },
};
export default uiLoader;
