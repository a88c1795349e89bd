import modelData from '~/data/modelData';
import type { TableName, Tables } from '~/data/rows';
import { refuse } from './refusal';

/** The row that a request names; refuses where there is none. The game's own look-ups answer an empty record for -1. */
export function rowNamed<N extends TableName>(table: N, id: number, result?: number): Tables[N] {
  const rows = (modelData.data?.[table] ?? {}) as Record<number, Tables[N]>;
  return Object.hasOwn(rows, id) ? rows[id] : refuse(result);
}
