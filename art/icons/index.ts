/**
 * Icons by readable paths. Tables and prefabs name them so:
 *
 *   icon/item/scroll          a thing, by a word of `words.ts` or by the name of a symbol ("icon/item/anvil")
 *   icon/item/chest+gem       the same with a small second symbol in the corner: a chest of gems
 *   icon/equip/ice-bracer     a stuff before it: a bracer of ice
 *   icon/gem/attack-4         gems by kind (attack physical magic life rage) and level
 *   icon/rune/7  icon/stone/5  icon/magic/3  icon/dragonball/4
 *   icon/contract/2  icon/emblem/1  icon/troop/1  icon/shield/3  icon/talent/6
 *                             the n-th of a family, from 1; numbers may be as high as you like
 *   icon/skill/fireball       what a skill does, by word or symbol; icon/skill/12 for the n-th
 *
 * These are 104 × 104, to lie on a quality frame at 80 % of its size. Their colours tell what they are made of
 * (`materials.ts`); a word such as "fire" or "ice" anywhere in the name decides it ("icon/item/stone-fire").
 *
 *   sign/backpack             104 × 104, cream: places and functions, never things
 *   icon/money                without a folder: 64 × 64, close-cut and outlined, for lines of text and buttons
 *   equipSuit/2  officer/officerHint_3  lilian/4  bg/box/box_1_0
 *                             larger pictures of one sign (`scenes.ts`)
 *   plate/arena               80 × 80, a coloured badge with a gold edge: functions, modes, activities
 *   skill/NAME  item/NAME     what the game asks for skills and for functions: as icon/skill/NAME and plate/NAME
 *
 * Symbols that are new in tables or code come into the bundle with `npx tsx scripts/art-icons.ts`.
 */
import { type Ctx, type Recipe, recipe } from '../provider/recipes';
import { isMade } from './materials';
import { plate } from './plate';
import './beads';
import './crests';
import './scenes';
import './shield';
import './souls';
import './stages';
import { isGuess, stuffOf, symbolsOf } from './resolve';
import { drawSymbol, drawThing } from './symbol';

const guesses = ([path = '']: readonly string[]) => isGuess(path);

/** The figure of an item, on nothing. */
const thing: Recipe = {
  guesses,
  width: 104,
  height: 104,
  draw(ctx: Ctx, [path = '']) {
    const symbols = symbolsOf(path);
    const { main, corner } = symbols;
    const made = stuffOf(path, symbols);
    if (!corner) return drawThing(ctx, main, 9, 7, 86, made.main);
    drawThing(ctx, main, 14, 4, 84, made.main);
    drawThing(ctx, corner, 5, 55, 42, made.corner);
  },
};

const sign: Recipe = {
  guesses,
  width: 104,
  height: 104,
  draw: (ctx, [path = '']) => drawSymbol(ctx, symbolsOf(path).main, 15, 14, 74),
};

const small: Recipe = {
  guesses,
  width: 64,
  height: 64,
  draw(ctx, [path = '']) {
    const symbols = symbolsOf(path);
    if (isMade(path.slice(5))) drawThing(ctx, symbols.main, 4, 3, 56, stuffOf(path, symbols).main);
    else drawSymbol(ctx, symbols.main, 4, 3, 56, { outline: 'rgba(36,18,8,.85)' });
  },
};

for (const word of ['money', 'gold', 'exp', 'heroexp']) {
  recipe(`main_${word}_icon`, { ...small, draw: (ctx, _, box) => small.draw(ctx, [`icon/${word}`], box) });
}
recipe(/^sign\/.+/, sign);
recipe(/^icon\/\w+\/.+/, thing);
recipe(/^skill\/.+/, thing);
recipe(/^icon\/[^/]+$/, small);
recipe(/^(?:plate|item)\/.+/, { ...plate, guesses });
