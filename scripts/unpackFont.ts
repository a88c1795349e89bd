import { readFile } from 'node:fs/promises';
import subsetFont from 'subset-font';

/** A packed font file as TrueType, with all its characters. */
export const unpackFont = async (path: string): Promise<Buffer> =>
  subsetFont(await readFile(path), undefined, { keepAllGlyphs: true, targetFormat: 'truetype' });
