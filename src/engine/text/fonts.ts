import type { Face } from './measure';

const NAMES: Record<Face, string> = { text: 'HeroText', title: 'HeroTitle' };
/** Fonts of the player's system, for characters that ours lack. */
const SYSTEM = '"PingFang SC","Microsoft YaHei","Noto Sans CJK SC",sans-serif';

/** The families for a face as style sheets and canvases take them, best first. */
export function families(face: Face): string {
  const text = `${NAMES.text},${NAMES.text}Start,${SYSTEM}`;
  return face === 'text' ? text : `${NAMES.title},${NAMES.title}Start,${text}`;
}

/** Roman numerals are no characters of our fonts; letters take their place. */
const ROMAN = ['I', 'II', 'III', 'IV', 'V', 'VI', 'VII', 'VIII', 'IX', 'X', 'XI', 'XII'];

/** What is drawn for a character. */
export function standIn(_face: Face, code: number): string {
  return ROMAN[code - 0x2160] ?? String.fromCodePoint(code);
}
