/** The list without one piece for each id. */
export function without<Vo extends { id: number }>(list: readonly Vo[], ids: readonly number[]): Vo[] {
  const left = [...list];
  for (const id of ids) {
    const at = left.findIndex(vo => vo.id === id);
    if (at >= 0) left.splice(at, 1);
  }
  return left;
}

/** What lies in places by its ids: a stack gives no more pieces than it has, and what has gone leaves its place empty. */
export function lookUp<Vo extends { id: number }>(
  ids: readonly number[],
  list: readonly Vo[],
): (Vo | undefined)[] {
  const left = [...list];
  return ids.map(id => {
    const at = id ? left.findIndex(vo => vo.id === id) : -1;
    return at < 0 ? undefined : left.splice(at, 1)[0];
  });
}

interface Asked<Vo> {
  /** What lies in each place, 0 for nothing. */
  ids: readonly number[];
  /** Of what is there; 0 while all places are empty. */
  grade: number;
  /** In the order in which they are tried. */
  grades: readonly number[];
  /** Full places go on to the next grade; else they change to the weakest of theirs. */
  climbs: boolean;
  /** What a grade offers, the best first. */
  offers(grade: number): readonly Vo[];
}

/**
 * What one key puts into the places, the weakest first: what lies there already is completed, empty places take the
 * first grade of which there is enough. Nothing where there is too little.
 */
export function oneKey<Vo extends { id: number }>({
  ids,
  grade,
  grades,
  climbs,
  offers,
}: Asked<Vo>): number[] | undefined {
  const isFull = !ids.includes(0);
  const fits = (one: number) => !grade || (isFull && climbs ? one > grade : one === grade);
  for (const one of grades.filter(fits)) {
    const list = offers(one);
    if (list.length < ids.length) continue;
    const left = isFull ? [...list] : without(list, ids);
    return ids.map(id => (id && !isFull ? id : left.pop()!.id));
  }
  return undefined;
}
