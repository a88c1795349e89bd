import { WIDTHS } from './widths.generated';

/** The two faces of the game: a bold sans for everything and a brush-like one for titles. */
export type Face = 'text' | 'title';

/** Past this code every character of both faces has the usual width. */
const ODD_CODES = 0x3400;

interface Widths {
  usual: number;
  odd: Float32Array;
}

function table({ usual, groups }: { usual: number; groups: Record<number, string> }): Widths {
  const odd = new Float32Array(ODD_CODES).fill(usual / 1000);
  odd.fill(0, 0, 32);
  for (const [width, characters] of Object.entries(groups)) {
    for (const c of characters) odd[c.codePointAt(0)!] = Number(width) / 1000;
  }
  // Marks that steer the writing show nothing.
  for (const [from, to] of [
    [0x200b, 0x2010],
    [0x2028, 0x202f],
    [0x2060, 0x2070],
  ])
    odd.fill(0, from, to);
  return { usual: usual / 1000, odd };
}

const faces: Record<Face, Widths> = { text: table(WIDTHS.text), title: table(WIDTHS.title) };

/** Width of a character in parts of the font size: read off the fonts, so the same in a browser and in Node. */
export function advance(face: Face, code: number): number {
  const { usual, odd } = faces[face];
  if (code < ODD_CODES) return odd[code]!;
  return code >= 0xfe00 && (code < 0xfe10 || code === 0xfeff) ? 0 : usual;
}

/** Splits a text into code points. */
export function codesOf(text: string): number[] {
  const codes: number[] = [];
  for (let i = 0; i < text.length; i++) {
    const code = text.codePointAt(i)!;
    if (code > 0xffff) i++;
    codes.push(code);
  }
  return codes;
}

/** Width of a text of one line, in design units. */
export function measure(text: string, size: number, face: Face = 'text', spacing = 0): number {
  let width = 0;
  for (const code of codesOf(text)) width += advance(face, code) * size + spacing;
  return width;
}
