// Makes the game's font files and the table of their character widths: `npx tsx scripts/fonts.ts`.
// Those of fewer characters are cut out of them when a page is built or served (cutFonts.ts).
import { readdir, readFile, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { Font } from 'fonteditor-core';
import subsetFont from 'subset-font';

const at = (path: string) => fileURLToPath(new URL(`../${path}`, import.meta.url));
const TEXT = at('node_modules/@fontsource/noto-sans-sc/files/');
const TITLE = at('node_modules/@fontsource/zcool-xiaowei/files/');
const OUT = at('src/engine/text/fonts/');

/** A packed font file as TrueType, with all its characters. */
const unpackFont = async (path: string): Promise<Buffer> =>
  subsetFont(await readFile(path), undefined, { keepAllGlyphs: true, targetFormat: 'truetype' });

/** Signs that players and texts use (★ ▲ ① → ℃), which the package keeps in its numbered pieces. */
const isSign = (code: number) => (code >= 0x2010 && code < 0x2e00) || (code >= 0x3200 && code < 0x3400);

/** The whole simplified set with the signs put in. */
async function wholeText(): Promise<Buffer> {
  const whole = Font.create(await unpackFont(`${TEXT}noto-sans-sc-chinese-simplified-700-normal.woff2`), {
    type: 'ttf',
  });
  const glyphs = whole.get().glyf;
  const known = new Set(glyphs.flatMap(g => g.unicode ?? []));
  for (const file of (await readdir(TEXT)).filter(name => /-\d+-700-normal\.woff2$/.test(name)).sort()) {
    const piece = Font.create(await unpackFont(TEXT + file), { type: 'ttf', compound2simple: true });
    for (const glyph of piece.get().glyf) {
      const codes = (glyph.unicode ?? []).filter(code => isSign(code) && !known.has(code));
      if (!codes.length) continue;
      for (const code of codes) known.add(code);
      glyphs.push({ ...glyph, unicode: codes });
    }
  }
  return whole.write({ type: 'ttf', toBuffer: true }) as Buffer;
}

/** Advance of each character that an unpacked font has, in thousandths of the font size, by code point. */
function advancesOf(font: Buffer): [code: number, advance: number][] {
  const { cmap, glyf, head } = Font.create(font, { type: 'ttf' }).get();
  const advance = (glyph: number) => Math.round((1000 * (glyf[glyph]!.advanceWidth ?? 0)) / head.unitsPerEm);
  return Object.entries(cmap).map(([code, glyph]) => [Number(code), advance(Number(glyph))]);
}

const charactersOf = (font: Buffer): string =>
  advancesOf(font)
    .filter(([code]) => code >= 32)
    .map(([code]) => String.fromCodePoint(code))
    .join('');

const pack = (font: Buffer, characters: string) =>
  subsetFont(font, characters, { targetFormat: 'woff2', noHinting: true, keepFeatures: [] });

/** Widths in thousandths of the font size, of all characters that differ from the usual one. */
function widths(font: Buffer): { usual: number; groups: Record<number, string> } {
  const advances = new Map(advancesOf(font));
  const usual = advances.get('中'.codePointAt(0)!) ?? 1000;
  const groups: Record<number, string> = {};
  for (const [code, width] of [...advances].sort((a, b) => a[0] - b[0])) {
    if (width !== usual && code >= 32) groups[width] = (groups[width] ?? '') + String.fromCodePoint(code);
  }
  return { usual, groups };
}

const save = async (name: string, font: Buffer) => {
  await writeFile(`${OUT}${name}.woff2`, font);
  console.log(`${name}: ${Math.round(font.length / 1024)} KB`);
};

async function makeWhole(): Promise<void> {
  const text = await wholeText();
  const title = await unpackFont(`${TITLE}zcool-xiaowei-chinese-simplified-400-normal.woff2`);
  await save('text', await pack(text, charactersOf(text)));
  await save('title', await pack(title, charactersOf(title)));
  const table = JSON.stringify({ text: widths(text), title: widths(title) }, null, 1);
  const head = '// Made by scripts/fonts.ts from the font files.';
  await writeFile(at('src/engine/text/widths.generated.ts'), `${head}\nexport const WIDTHS = ${table};\n`);
}

await makeWhole();
