import { mkdirSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { deflateRawSync } from 'node:zlib';
import { strToU8, Zip, ZipPassThrough } from 'fflate';
import type { TablesRecord } from '~/data/rows';
import { tables } from '../world/tables';
import { checkTables } from '../world/tables/check';

/** An entry of an archive. Node packs it closer than the library that writes the archive. */
class Entry extends ZipPassThrough {
  override compression = 8;
  /** A fixed date: the same tables make the same file. */
  override mtime = new Date(1980, 0, 1);

  protected override process(data: Uint8Array, isLast: boolean): void {
    this.ondata(null, new Uint8Array(deflateRawSync(data, { level: 9, memLevel: 9 })), isLast);
  }
}

/** One entry a record, as JSON, the whole as base64 text. */
function archive(entries: object, replacer?: (key: string, value: unknown) => unknown): string {
  const pieces: Uint8Array[] = [];
  const zip = new Zip((error, piece) => {
    if (error) throw error;
    pieces.push(piece);
  });
  for (const [name, value] of Object.entries(entries)) {
    const entry = new Entry(name);
    zip.add(entry);
    entry.push(strToU8(JSON.stringify(value, replacer)), true);
  }
  zip.end();
  return Buffer.concat(pieces).toString('base64');
}

/** A row's number stands in its key alone; the game puts it into the row. */
const withoutNumber = (column: string, value: unknown) => (column === 'id' ? undefined : value);

/** All tables as the game loads them ("data.pack"). Throws when something is wrong with them. */
export function packTables(all: TablesRecord = tables): string {
  const wrong = checkTables(all);
  if (wrong.length)
    throw new Error(`${wrong.length} faults in the tables:\n${wrong.slice(0, 50).join('\n')}`);
  return archive(all, withoutNumber);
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
