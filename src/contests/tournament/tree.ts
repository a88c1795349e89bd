/**
 * A tree of bouts. Places 2k + 1 and 2k + 2 meet in bout k, and its winner takes place k: 0 is the champion's, and
 * eight begin at the places 7 to 14.
 */
export const meet = (bout: number): readonly [number, number] => [2 * bout + 1, 2 * bout + 2];

/** The bout that waits for whoever stands at a place. */
export const nextBout = (place: number): number => (place - 1) >> 1;

/** Who stands at each place, by user id; 0 or nothing for nobody yet. */
export type Standing = readonly (number | undefined)[];

/** Whoever stands there has won the next bout. */
export const hasRisen = (standing: Standing, place: number): boolean =>
  place > 0 && !!standing[place] && standing[nextBout(place)] === standing[place];

/** Whoever stands there has lost the next bout, or a later one. */
export function isOut(standing: Standing, place: number): boolean {
  const who = standing[place];
  let at = place;
  while (who && at > 0 && standing[at] === who) at = nextBout(at);
  return !!who && !!standing[at] && standing[at] !== who;
}

/** Both places of a bout are taken. */
export const isPaired = (standing: Standing, bout: number): boolean =>
  meet(bout).every(place => !!standing[place]);
