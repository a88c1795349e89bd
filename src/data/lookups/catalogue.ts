import type { Tables } from '../rows';
import { game } from './game';
import { store } from './store';

/** A row together with what the player has of it; callers raise `state`. */
export interface Entry<R> {
  xmlInfo: R;
  state: number;
}

/** One grade of a catalogue: a header, then its rows. */
export type Bucket<R> = (
  | { ba: { index: number; len: number }; vo?: undefined }
  | { vo: Entry<R>; ba?: undefined }
)[];

const entry = <R>(xmlInfo: R): Entry<R> => ({ xmlInfo, state: 0 });

/** Deals rows into buckets of falling order. A row without a place is left out. */
function buckets<R>(
  rows: readonly R[],
  count: number,
  place: (row: R) => number,
  order: (a: R, b: R) => number,
) {
  return Array.from({ length: count }, (_, index): Bucket<R> => {
    const own = rows.filter(row => place(row) === index).sort(order);
    return [{ ba: { index, len: own.length } }, ...own.map(row => ({ vo: entry(row) }))];
  });
}

const heroes = () => store.rows('Generals').filter(row => row.id < 1000);

/** Equipment with these ids is kept out of the catalogue. */
const hidden = ({ id }: { id: number }) => id >= 32100 && id <= 33000;

const magicWeaponPlace = ({ star }: { star: number }) =>
  star >= 7 ? 0 : star === 6 ? 1 : star >= 4 ? 2 : -1;

const byStarAndId = (a: { star: number; id: number }, b: { star: number; id: number }) =>
  b.star - a.star || b.id - a.id;

type Worn = Tables['Equipments'] | Tables['Generals'];
type Kept = Tables['Relics'] | Tables['MagicWeapons'];

/** Lists for the collection and the choice of portraits. */
export const catalogue = {
  getAllHeroInfo: () => heroes().map(entry),

  /** Kind 1 equipment, 2 the heroes of these days, any other all heroes: six buckets, star 7 first. */
  getEquipsOrHerosByType(kind = 1): Bucket<Worn>[] {
    const today = (row: Tables['Generals']) => row.daysStart <= game.openDays && game.openDays < row.daysEnd;
    const rows: readonly Worn[] =
      kind === 1
        ? store.rows('Equipments').filter(row => !hidden(row))
        : kind === 2
          ? heroes().filter(today)
          : heroes();
    return buckets(
      rows,
      6,
      row => 7 - row.star,
      (a, b) => b.spsort - a.spsort,
    );
  },

  /** Kind 3 relics in five buckets, 4 magic weapons in three. */
  getRelicsByType(kind: number): Bucket<Kept>[] | undefined {
    if (kind === 3) return buckets<Kept>(store.rows('Relics'), 5, row => 7 - row.star, byStarAndId);
    if (kind === 4) return buckets<Kept>(store.rows('MagicWeapons'), 3, magicWeaponPlace, byStarAndId);
    game.noCatalogue();
    return undefined;
  },
};
