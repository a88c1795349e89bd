import modelData from '~/data/modelData';
import type { ScoreArenaDanRow } from '~/data/rows';

/** All dans of the contest, the highest first. */
export const dans = (): ScoreArenaDanRow[] => Object.values(modelData.getAllScoreArenaDans() ?? {});

/** The dan to which a place belongs, and how far it is from that dan's top. Nothing for who stands below all. */
export function danOf(place: number): { dan: ScoreArenaDanRow; position: number } | undefined {
  const rows = dans();
  const at = place > 0 ? rows.findIndex(({ memberNum }) => place <= memberNum) : -1;
  if (at < 0) return undefined;
  return { dan: rows[at]!, position: place - (rows[at - 1]?.memberNum ?? 0) };
}

/** Whoever stands high enough in a dan may fight for the next one; the highest has none. */
export function canRise(place: number): boolean {
  const found = danOf(place);
  return !!found && found.dan.id > 1 && found.position <= found.dan.riseNum;
}
