// Takes the outlines of the letters that pictures carry from the game's two typefaces:
// npx tsx scripts/art-letters.ts  →  art/digits/letters.generated.ts
import { readdirSync, writeFileSync } from 'node:fs';
import { Blob, Face, Font } from 'harfbuzzjs';
import { functionNames, greyStamps, honours, ranks, stamps, tags, titles } from '../art/digits/captions';
import { CHARACTERS, fonts } from '../art/digits/fonts';
import { shortPath } from './art-path';
import { unpackFont } from './unpackFont';

// The folders below are relative to the one above scripts.
process.chdir(new URL('..', import.meta.url).pathname);

/**
 * A font may have no stands, and only those given as strings are text to be drawn.
 */
const bold = Object.values(fonts)
  .flatMap(font => Object.values(font.stands ?? {}))
  .filter(stand => typeof stand === 'string');
const labels = [stamps, greyStamps, honours]
  .flatMap(Object.values)
  .concat(Object.values(tags).map(([text]) => text));

const headings = [titles, functionNames, ranks].flatMap(table => Object.values(table));

/**
 * For each typeface, the font files to search and all the text it must cover; repeated letters do
 * no harm here.
 */
const faces = {
  bold: {
    files: /noto-sans-sc-(latin|chinese-simplified|\d+)-900-normal\.woff2$/,
    text: CHARACTERS + [...bold, ...labels].join(''),
  },
  brush: {
    files: /zcool-xiaowei-(latin|chinese-simplified|\d+)-400-normal\.woff2$/,
    text: headings.join(''),
  },
};
const folders = { bold: 'noto-sans-sc', brush: 'zcool-xiaowei' };

type Letter = [advance: number, path: string];

/** Letters on an em of 1,000 units, y upwards from the base line. */
async function outlines(face: keyof typeof faces): Promise<Record<string, Letter>> {
  // The set drops duplicates and holds whole code points, so codePointAt(0) below covers the
  // entire letter. Whitespace needs no outline.
  const wanted = new Set(faces[face].text.replace(/\s/g, ''));
  const found: Record<string, Letter> = {};
  const folder = `node_modules/@fontsource/${folders[face]}/files/`;
  // the named pieces first: they hold nearly everything
  const files = readdirSync(folder)
    .filter(name => faces[face].files.test(name))
    .sort((a, b) => Number(/\d+-\d+-n/.test(a)) - Number(/\d+-\d+-n/.test(b)));
  // Files are tried in turn until nothing is wanted, so the first file that has a letter supplies
  // it.
  for (const name of files) {
    if (!wanted.size) break;
    const data = await unpackFont(folder + name);
    const font = new Font(new Face(new Blob(new Uint8Array(data))));
    font.setScale(1000, 1000);
    for (const letter of wanted) {
      const glyph = font.nominalGlyph(letter.codePointAt(0)!);
      // This file lacks the letter; it stays wanted for the next one.
      if (!glyph) continue;
      const path = shortPath(font.glyphToPath(glyph));
      // With the scale of 1,000 set above, a letter half an em wide gets an advance of 500.
      found[letter] = [Math.round(font.glyphHAdvance(glyph)), path];
      // Deleting the current entry while looping over a Set skips none of the others.
      wanted.delete(letter);
    }
  }
  // Stops the script before the output is written, so a missing letter never leaves a partial
  // file.
  if (wanted.size) throw new Error(`${face} lacks ${[...wanted].join('')}`);
  return found;
}

const lines = [
  '// Made by scripts/art-letters.ts from Noto Sans SC and ZCOOL XiaoWei, SIL Open Font License 1.1.',
  'export type Letter = readonly [advance: number, path: string];',
];
for (const face of ['bold', 'brush'] as const) {
  // Compares code units and not by locale, so the order is the same on every machine.
  const letters = Object.entries(await outlines(face)).sort(([a], [b]) => (a < b ? -1 : 1));
  lines.push(`export const ${face}: Record<string, Letter> = {`);
  // JSON.stringify escapes letters such as the double quote or the backslash, which would
  // otherwise break the generated key.
  for (const [letter, [advance, path]] of letters)
    lines.push(`  ${JSON.stringify(letter)}: [${advance}, '${path}'],`);
  lines.push('};');
  console.log(face, letters.length);
}
writeFileSync('art/digits/letters.generated.ts', `${lines.join('\n')}\n`);
