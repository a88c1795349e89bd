// Number pictures: any frame that is a known prefix followed by one character.
import { drawSymbol } from '../icons/symbol';
import { type Recipe, recipe } from '../provider/recipes';
import { type DigitFont, fonts, inks, type Stand } from './fonts';
import { drawText, textWidth } from './lettering';
import './written';

const standOf = (font: DigitFont, sign: string): Stand => font.stands?.[sign] ?? sign;

/** Letters sit a little apart, so that their edges don't touch. */
const air = (font: DigitFont) => font.size * 0.05;

/**
 * The recipe gets the match of one of the expressions below: the whole name, the prefix, the sign.
 * Those expressions take their prefixes from the keys of `fonts`, so the lookups here find a font.
 */
const digit: Recipe = {
  width([, prefix = '', sign = '']) {
    const font = fonts[prefix]!;
    const stand = standOf(font, sign);
    const inner = typeof stand === 'string' ? textWidth(stand, font.size) : font.size * 1.05;
    // For the symbol before a "main_fight_num-" number, size 32 and gap 8: 33.6 + 1.6 + 8 = 43.2,
    // so 43 wide. `draw` puts half of gap and air, 4.8, on the left.
    return Math.round(inner + air(font) + font.gap);
  },
  height: ([, prefix = '']) => Math.round(fonts[prefix]!.size * 1.2),
  draw(ctx, [, prefix = '', sign = ''], { height }) {
    const font = fonts[prefix]!;
    const stand = standOf(font, sign);
    const left = (font.gap + air(font)) / 2;
    if (typeof stand === 'string') return drawText(ctx, stand, left, height / 2, font.size, font.ink);
    const { fill, edge } = inks[font.ink];
    const size = font.size * 0.92;
    drawSymbol(ctx, stand.symbol, left + font.size * 0.05, (height - size) / 2, size, {
      metal: [fill[0]!, fill.at(-1)!],
      outline: edge,
    });
  },
};

const prefixes = Object.keys(fonts).filter(Boolean);
prefixes.sort((a, b) => b.length - a.length);
recipe(new RegExp(`/(${prefixes.join('|')})(.)$`, 'u'), digit);
// A lone character straight after the only slash. The empty group keeps the sign in second place,
// where `digit` reads it.
recipe(/^[^/]+\/()([^/])$/u, digit);
