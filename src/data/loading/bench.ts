/*
 * Times unpacking the packed tables and then reading rows from them. One fetched text is opened
 * and unpacked RUNS times, each step timed under its own index, so that a step is judged by the
 * middle of its runs. The last run's tables go into the shared `modelData` for the look-ups, and
 * its former `data` is put back afterwards.
 */
import modelData from '../modelData';
import { Archive, files, unpacking } from './archive';

interface BenchRow {
  name: string;
  value: number;
  unit: string;
}

const RUNS = 7;
const LOOK_UPS = 200_000;

/**
 * Sorts the given array in place; of seven runs it takes index 3, so one slow run hardly counts.
 */
const middle = (times: number[]): number => times.sort((a, b) => a - b)[times.length >> 1];

/** Script time of loading the tables, step by step as the login does it, and of asking them. */
export async function benchTables(): Promise<BenchRow[]> {
  const text = await files.fetchText('data.pack');
  const opening: number[] = [];
  const steps: number[][] = [];
  let archive = new Archive(text);
  let tables: Record<string, unknown> = {};
  for (let run = 0; run < RUNS; run++) {
    const begun = performance.now();
    archive = new Archive(text);
    opening.push(performance.now() - begun);
    tables = {};
    const next = unpacking(archive, tables);
    for (let i = 0, done = false; !done; i++) {
      const from = performance.now();
      done = next();
      steps[i] ??= [];
      steps[i].push(performance.now() - from);
    }
  }
  const times = steps.map(middle);
  // Sorting a copy keeps `times` in step order, which the search for the longest step needs.
  const sorted = [...times].sort((a, b) => a - b);
  const longest = times.indexOf(sorted[sorted.length - 1]);
  // Reckons with four tables a step, in key order: step 2 gives keys 8 to 11.
  const names = Object.keys(tables).slice(4 * longest, 4 * longest + 4);

  const before = modelData.data;
  modelData.addData(tables);
  const from = performance.now();
  let found = 0;
  // Four look-ups a pass, so a single miss leaves `found` below LOOK_UPS.
  for (let i = 0; i < LOOK_UPS; i += 4) {
    if (modelData.getHeroXmlInfo(1 + (i % 24))) found++;
    if (modelData.getGeneralIntensifysByStarAndLevel(7, i % 30, i % 4)) found++;
    if (modelData.getStarPowerByRLL(i % 4, 1 + (i % 11), i % 10)) found++;
    if (modelData.getEquipBreachModel(30_701 + (i % 6), 1 + (i % 5))) found++;
  }
  const seconds = (performance.now() - from) / 1000;
  modelData.data = before;
  if (found < LOOK_UPS) throw new Error(`only ${found} of ${LOOK_UPS} look-ups found a row`);

  return [
    { name: 'tables: opening the archive', value: middle(opening), unit: 'ms' },
    {
      name: 'tables: 95 % of the steps under',
      value: sorted[Math.ceil(0.95 * sorted.length) - 1],
      unit: 'ms',
    },
    { name: `tables: longest step (${names.join(', ')})`, value: sorted[sorted.length - 1], unit: 'ms' },
    { name: 'tables: look-ups', value: Math.round(LOOK_UPS / seconds), unit: '/s' },
  ];
}
