import type { Face } from './measure';

/** Fonts of the player's system, for characters that ours lack. */
const SYSTEM = '"PingFang SC","Microsoft YaHei","Noto Sans CJK SC",sans-serif';

/** The families for a face, best first, as canvases and style sheets take them. */
export function families(face: Face): string {
  const text = `HeroText,HeroTextStart,HeroTextWhole,${SYSTEM}`;
  return face === 'text' ? text : `HeroTitle,HeroTitleStart,${text}`;
}
