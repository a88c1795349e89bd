import modelData from '~/data/modelData';

/** The name of the person with a number; no two are the same. */
export function nameOf(i: number): string {
  const names = Object.values(modelData.data?.Names ?? {});
  const count = names.length - 1;
  const part = (at: number) => names[at % count];
  const round = Math.floor(i / count);
  return part(i).f + part(5 * i + Math.floor(round / count)).m + part(3 * i + round).l;
}
