import { Digits, Label, Layout, type Prefab, RichText, Spring, type Tree } from '~/engine';

type Place = Prefab['places'];

const has = ({ parts }: Tree, ...types: unknown[]) => parts.some(({ type }) => types.includes(type));

/** Texts that code fills later and that have no room: in a row that doesn't close up they lie on what follows. */
export function crowded(spec: Tree, place: Place): string[] {
  const isRow = spec.box.dir === 'row' && !has(spec, Layout);
  return spec.kids.flatMap((kid, i) => {
    const next = spec.kids.slice(i + 1).find(({ box }) => !box.at);
    const lies = isRow && next && !has(next, Spring) && !kid.box.at && !place.kids[i]!.width;
    const found = lies && has(kid, Label, RichText, Digits) ? [kid.names.join() || 'a text'] : [];
    return [...found, ...crowded(kid, place.kids[i]!)];
  });
}

export function reportCrowded({ path, tree }: Prefab, place: Place): void {
  const names = crowded(tree as Tree, place);
  if (names.length)
    console.warn(`${path}: no room for ${names.join(', ')}; give them a width, or make the row a flow`);
}
