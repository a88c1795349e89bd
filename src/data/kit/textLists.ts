import type { Amount } from './costs';

/** Lists that the server and the tables keep as text: claimed ids "3|7|12", counts "3_1|7_5", items "10001_500,4_101_1". */

const pieces = (text: string | undefined, separator: string): string[] =>
  (text ?? '').split(separator).flatMap(piece => piece.trim() || []);

/** The whole ids of a log such as "3|7|12". */
export const readIds = (log: string | undefined, separator = '|'): number[] =>
  pieces(log, separator).map(Number).filter(Number.isInteger);

export const hasId = (log: string | undefined, id: number, separator = '|'): boolean =>
  readIds(log, separator).includes(id);

/** The log with the id at its end; an id that it holds already is not entered twice. */
export const addId = (log: string | undefined, id: number, separator = '|'): string =>
  hasId(log, id, separator) ? log! : [...pieces(log, separator), id].join(separator);

/** The counts of a log such as "3_1|7_5", by id. */
function readCounts(log: string | undefined, separator = '|'): Map<number, number> {
  const counts = new Map<number, number>();
  for (const piece of pieces(log, separator)) {
    const [id, count = 0] = piece.split('_').map(Number);
    if (Number.isInteger(id)) counts.set(id!, (counts.get(id!) ?? 0) + (count || 0));
  }
  return counts;
}

export const countOf = (log: string | undefined, id: number, separator = '|'): number =>
  readCounts(log, separator).get(id) ?? 0;

/** The log with the id's count raised. */
export function addCount(log: string | undefined, id: number, by = 1, separator = '|'): string {
  const counts = readCounts(log, separator);
  counts.set(id, (counts.get(id) ?? 0) + by);
  return [...counts].map(pair => pair.join('_')).join(separator);
}

/**
 * What a list gives: "id_count", "kind_id_count" or "kind_id_count_grown", joined by commas. Heroes may come grown:
 * rebirth × 10 + strengthening level.
 */
export const readGifts = (list: string | undefined): (Amount & { grown: number })[] =>
  pieces(list, ',').map(piece => {
    const fields = piece.split('_').map(Number);
    const [id = 0, num = 0, grown = 0] = fields.length > 2 ? fields.slice(1) : fields;
    return { id, num, grown };
  });

/** The items of such a list, and nothing that follows their count. */
export const readItems = (list: string | undefined): Amount[] =>
  readGifts(list).map(({ id, num }) => ({ id, num }));
