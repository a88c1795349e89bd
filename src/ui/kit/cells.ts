import { addPrefabs, type Component, findPrefab, type Node, type Prefab } from '~/engine';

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

/** A cell's path, or what gives one as wide as its list. */
export type CellName = string | ((width: number) => string);

/** Cells that a block builds itself, as wide as the list: `list('rows', cellsOf('kit/rewards', w => prefab(…)))`. */
export const cellsOf =
  <C extends Component>(name: string, build: (width: number) => Prefab<C>): CellName =>
  width => {
    const path = `${name} ${Math.floor(width)}`;
    if (!findPrefab(path)) addPrefabs({ [path]: build(Math.floor(width)) });
    return path;
  };
