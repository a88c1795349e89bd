/** Counts up while there is a row for the value and gives the last one that has it; nothing when the first has none. */
export function lastStep(from: number, hasRow: (step: number) => unknown): number | undefined {
  let last: number | undefined;
  for (let step = from; hasRow(step); step++) last = step;
  return last;
}
