import { findPrefab, type Node, type Prefab } from '~/engine';

/** A cell by its path, found when the first one is built: lists may stand before their cells. */
export function findCell(path: string): { path: string; width: number; height: number; instantiate(): Node } {
  const prefab = (): Prefab => {
    const found = findPrefab(path);
    if (!found) throw new Error(`no cell: ${path}`);
    return found;
  };
  return {
    path,
    get width() {
      return prefab().width;
    },
    get height() {
      return prefab().height;
    },
    instantiate: () => prefab().instantiate(),
  };
}
