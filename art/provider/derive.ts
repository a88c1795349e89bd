// A fitting picture for a name that nobody has drawn yet: by the words it is made of.
import { plate } from '../icons/plate';
import { knownSymbol } from '../icons/resolve';
import { drawSymbol } from '../icons/symbol';
import { gradient } from '../skin/brush';
import { buttons } from '../skin/buttons';
import { marks } from '../skin/marks';
import { panels } from '../skin/panels';
import type { Found, Recipe } from './recipes';

/** A heading without words: its sign between two gold lines. */
const heading: Recipe = {
  width: 200,
  height: 52,
  draw(ctx, [name = '']) {
    for (const side of [-1, 1]) {
      // Each gradient starts beside the sign and fades outwards: from 72 to 2 on the left, from
      // 128 to 198 on the right, just as wide as the bars filled below.
      ctx.fillStyle = gradient(ctx, 100 + side * 28, 0, 100 + side * 98, 0, [
        '#ffdf86',
        'rgba(231,164,49,0)',
      ]);
      ctx.fillRect(side < 0 ? 2 : 128, 25, 70, 2.5);
    }
    drawSymbol(ctx, knownSymbol(name) ?? 'laurels', 78, 4, 44, {
      metal: ['#fff3c0', '#f0ac3c'],
      outline: '#4f2a08',
    });
  },
};

/** A ground that fits a page or a box. */
const ground = (width: number, height: number): Recipe => ({
  width,
  height,
  border: panels.panel.border,
  draw: (ctx, args, box) => panels.panel.draw(ctx, args, box),
});

const small: Recipe = {
  width: 64,
  height: 64,
  // The sign is sure to exist: derive picks this recipe only after knownSymbol has found one for
  // the same name that it passes on here.
  draw: (ctx, [name = '']) => drawSymbol(ctx, knownSymbol(name)!, 4, 3, 56, { outline: 'rgba(36,18,8,.85)' }),
};

/**
 * The first match wins, so order matters: "progress_bg" becomes a bar, not a card, and the plain
 * bg/ rule has to follow the narrower ones.
 */
const rules: readonly (readonly [RegExp, Recipe])[] = [
  [/titt?le|heading/i, heading],
  [/progress|(^|_)bar/i, marks.barGreen],
  [/select|choice|chose|choose/i, marks.selected],
  [/lock/i, marks.lock],
  [/close/i, buttons.btnClose],
  [/(^|_)red(_?dot)?$/i, marks.dot],
  [/flame|light|glow|guang|effect/i, marks.glow],
  [/^bg\/.*(top|title)/i, ground(608, 180)],
  [/^bg\/.*(item|kuang|frame|info)/i, ground(580, 140)],
  [/^bg\//i, ground(608, 800)],
  [/bg|back(ground)?$|kuang|frame|border|(^|_)bd$/i, panels.card],
];

export function derive(name: string): Found {
  // Names under bg/ stay whole because rules look for that start; others keep their last part, so
  // "icon/item/key" becomes "key".
  const last = name.startsWith('bg/') ? name : name.slice(name.lastIndexOf('/') + 1);
  const args = [last];
  // Buttons are settled before the rules, otherwise "btn_red" would end as a dot.
  if (/btn|button/i.test(last)) return { recipe: knownSymbol(last) ? plate : buttons.btnGold, args };
  const rule = rules.find(([pattern]) => pattern.test(last));
  if (rule) return { recipe: rule[1], args };
  return { recipe: knownSymbol(last) ? small : plate, args };
}
