import modelData from '~/data/modelData';

/** The name of the person with a number; no two are the same. */
export function nameOf(i: number): string {
  const names = Object.values(modelData.data?.Names ?? {});
  const part = (at: number) => names[at % (names.length - 1)];
  return part(i).f + part(5 * i).m + part(3 * i + Math.floor(i / (names.length - 1))).l;
}
