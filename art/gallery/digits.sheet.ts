/*
 * Shows each digit font as a line of its signs, captioned with the font's prefix. row joins the
 * frames by their own widths plus a spacing.
 */
import { Container, Sprite } from 'pixi.js';
import { pictures } from '~art/index';
import { CHARACTERS, fonts } from '../digits/fonts';
import type { Sheet } from './board';

/** A row of frames, as the game lays them out. */
function row(prefix: string, text: string, spacing: number): Container {
  const line = new Container();
  let x = 0;
  for (const sign of text) {
    const picture = pictures.frame('numbers', prefix + sign);
    // A sign without a frame is skipped and takes no room.
    if (!picture) continue;
    const sprite = new Sprite(picture.texture);
    sprite.x = x;
    line.addChild(sprite);
    x += picture.width + spacing;
  }
  return line;
}

const sheet: Sheet = board => {
  for (const [prefix, font] of Object.entries(fonts)) {
    const stands = Object.keys(font.stands ?? {}).filter(sign => !CHARACTERS.includes(sign));
    const text = font.size > 60 ? `-1286${stands.join('')}` : `-1234567890万亿.+x${stands.join('')}`;
    // Negated, so a positive gap draws the signs closer together.
    const line = row(prefix, text, -font.gap);
    board.add(line, line.width, font.size * 1.2, prefix || '(none)');
  }
};
export default sheet;
