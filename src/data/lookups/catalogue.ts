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

/** 1 equipment, 2 heroes, 3 relics, 4 magic weapons. */
export type Album = 1 | 2 | 3 | 4;

type Worn = Tables['Equipments'] | Tables['Generals'];
type Kept = Tables['Relics'] | Tables['MagicWeapons'];

const isToday = ({ daysStart, daysEnd }: Tables['Generals'], day: number) =>
  daysStart <= day && day < daysEnd;

/** Which of some ids an album lists on a day of the server's life. */
const listed: Record<Album, (id: number, day: number) => boolean> = {
  1: id => isRanked(store.table('Equipments')?.[id], 2) && !hidden({ id }),
  2(id, day) {
    const row = store.table('Generals')?.[id];
    return id < 1000 && isRanked(row, 2) && isToday(row!, day);
  },
  3: id => isRanked(store.table('Relics')?.[id], 3),
  4: id => isRanked(store.table('MagicWeapons')?.[id], 4),
};
const isRanked = (row: { star: number } | undefined, least: number): boolean => (row?.star ?? 0) >= least;

/** Lists for the collection and the choice of portraits. */
export const catalogue = {
  getAlbum: (album: Album): Bucket<Worn | Kept>[] =>
    (album <= 2 ? catalogue.getEquipsOrHerosByType(album) : catalogue.getRelicsByType(album)) ?? [],

  /** Of some ids, those that an album lists. */
  listedIn: (album: Album, ids: readonly number[], day = game.openDays): number[] =>
    ids.filter(id => listed[album](id, day)),

  getAllHeroInfo: () => heroes().map(entry),

  /** Kind 1 equipment, 2 the heroes of these days, any other all heroes: six buckets, star 7 first. */
  getEquipsOrHerosByType(kind = 1): Bucket<Worn>[] {
    const rows: readonly Worn[] =
      kind === 1
        ? store.rows('Equipments').filter(row => !hidden(row))
        : kind === 2
          ? heroes().filter(row => isToday(row, game.openDays))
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
