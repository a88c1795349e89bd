import { mkdirSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { strToU8, zipSync } from 'fflate';
import type { TablesRecord } from '~/data/rows';
import { tables } from '../world/tables';
import { checkTables } from '../world/tables/check';

/** A fixed date: the same tables make the same file. */
const mtime = new Date(1980, 0, 1);

/** One entry a record, its JSON as it is, the whole as base64 text. */
function archive(entries: object): string {
  const files = Object.entries(entries).map(([name, value]) => [name, strToU8(JSON.stringify(value))]);
  return Buffer.from(zipSync(Object.fromEntries(files), { level: 9, mtime })).toString('base64');
}

/** All tables as the game loads them ("data.pack"). Throws when something is wrong with them. */
export function packTables(all: TablesRecord = tables): string {
  const wrong = checkTables(all);
  if (wrong.length)
    throw new Error(`${wrong.length} faults in the tables:\n${wrong.slice(0, 50).join('\n')}`);
  return archive(all);
}

/** Settings of the engine layer ("config.pack"); it asks for none so far. */
export const packConfig = (): string => archive({ settings: {} });

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const folder = fileURLToPath(new URL('../build/data/', import.meta.url));
  mkdirSync(folder, { recursive: true });
  for (const [name, text] of [
    ['data.pack', packTables()],
    ['config.pack', packConfig()],
  ]) {
    writeFileSync(folder + name, text);
    console.log(`build/data/${name}: ${Math.round(text.length / 1024)} KB`);
  }
}
