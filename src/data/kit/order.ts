type Key<T> = (item: T) => number | boolean | undefined | null;

/** One step of an order: what is compared, and whether more or less of it comes first. */
export interface Step<T> {
  key: Key<T>;
  sign: 1 | -1;
}

/** The greater value comes first. */
export const down = <T>(key: Key<T>): Step<T> => ({ key, sign: -1 });
/** The smaller value comes first. */
export const up = <T>(key: Key<T>): Step<T> => ({ key, sign: 1 });

/** A comparator for `sort` that also tells whether one thing beats another. */
export interface Order<T> {
  (a: T, b: T): number;
  beats(a: T, b: T): boolean;
}

/** Compares step after step; the first that differs decides. A missing value counts as 0. */
export function order<T>(...steps: Step<T>[]): Order<T> {
  const compare = (a: T, b: T): number => {
    for (const { key, sign } of steps) {
      const difference = Number(key(a) ?? 0) - Number(key(b) ?? 0);
      if (difference) return difference * sign;
    }
    return 0;
  };
  return Object.assign(compare, { beats: (a: T, b: T) => compare(a, b) < 0 });
}
