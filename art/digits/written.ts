// Pictures of written words: headings, stamps and small labels.
import { type Recipe, recipe } from '../provider/recipes';
import { down, frame, polygon, round } from '../skin/brush';
import { functionNames, greyStamps, honours, modes, ranks, stamps, tags, titles } from './captions';
import type { Ink } from './fonts';
import { drawText, textWidth } from './lettering';

/**
 * The 14 of extra width leave 7 on each side for the dark edge, which reaches beyond the letters.
 * Size, face and spacing have to be the same in measuring and drawing, or the words sit off the
 * middle.
 */
function title(text: string, ink: Ink = 'title'): Recipe {
  const size = 44;
  return {
    width: Math.ceil(textWidth(text, size, 'title', 5)) + 14,
    height: 58,
    draw: ctx => drawText(ctx, text, 7, 28, size, ink, 'title', 5),
  };
}

/**
 * The plate is 26 wider than its words and the picture 40 wider, which leaves room for the corners
 * once the plate is tilted.
 */
function stamp(text: string, color: string, ink: 'green' | 'red'): Recipe {
  const inner = textWidth(text, 27, 'text', 2);
  const width = Math.ceil(inner) + 40;
  return {
    width,
    height: 76,
    draw(ctx) {
      ctx.translate(width / 2, 38);
      // With the origin already in the middle of the picture, this tilts plate and words together,
      // about 11 degrees anticlockwise. Hence the coordinates below run from minus half the width.
      ctx.rotate(-0.19);
      const w = inner + 26;
      round(ctx, -w / 2, -22, w, 44, 9, 'rgba(8,14,32,.5)');
      frame(ctx, -w / 2, -22, w, 44, 9, color, 3.5);
      drawText(ctx, text, -inner / 2, 0, 27, ink, 'text', 2);
    },
  };
}

/**
 * Upper and lower colour of a plate, used by the tags and by the worn titles.
 */
const grounds = {
  gold: ['#e9a93a', '#9a5a14'],
  red: ['#d4554a', '#7c2630'],
  blue: ['#4a93d8', '#1d4a8c'],
  green: ['#55ad55', '#1f6334'],
  violet: ['#a566cf', '#552a80'],
  grey: ['#77829f', '#3d4763'],
} as const;

function tag(text: string, color: keyof typeof grounds): Recipe {
  const inner = textWidth(text, 21);
  const width = Math.ceil(inner) + 20;
  return {
    width,
    height: 34,
    draw(ctx) {
      round(ctx, 0, 1, width, 33, 9, 'rgba(6,10,24,.7)');
      round(ctx, 0, 0, width, 32, 9, down(ctx, 0, 32, '#fff0bd', '#b98236'));
      // Lies 1.8 inside the plate before it on every side, so that one stays visible as a golden
      // rim.
      round(ctx, 1.8, 1.8, width - 3.6, 28.4, 7.4, down(ctx, 0, 32, ...grounds[color]));
      drawText(ctx, text, 10, 15.5, 21, 'cream');
    },
  };
}

for (const [name, text] of Object.entries(titles)) recipe(name, title(text));
for (const [name, text] of Object.entries(stamps)) recipe(name, stamp(text, '#5fd88a', 'green'));
for (const [name, text] of Object.entries(greyStamps)) recipe(name, stamp(text, '#d07a6c', 'red'));
for (const [name, [text, color]] of Object.entries(tags)) recipe(name, tag(text, color));

// Offers of the shortage panel: heading and price
recipe(/^getWay\/title_\d+$/, title(titles['getWay/title']!));
/**
 * `args` is the match of the name, so "getWay/30" gives "30元".
 */
const price = (args: readonly string[]) => `${args[1]}元`;
recipe(/^getWay\/(\d+)$/, {
  width: args => Math.ceil(textWidth(price(args), 30)) + 8,
  height: 44,
  draw: (ctx, args) => drawText(ctx, price(args), 4, 22, 30, 'cream'),
});

for (const [word, text] of Object.entries(functionNames)) recipe(`item/${word}_name`, title(text));
// `modes` leads to a key of `functionNames`, not to the text itself. A mode whose word has no text
// there gets no recipe.
for (const [mode, word] of Object.entries(modes)) {
  const text = functionNames[word];
  if (text) recipe(`title_${mode}`, title(text));
}
// Names count from 1: the first rank becomes "officer/officer_1", "officer/officer_1s" in red, and
// "name_1".
ranks.forEach((text, i) => {
  recipe(`officer/officer_${i + 1}`, title(text));
  // Worn by the king of heroes
  recipe(`officer/officer_${i + 1}s`, title(text, 'red'));
  recipe(`name_${i + 1}`, title(text));
});

/** A worn title: its words between two laurel branches. */
honours.forEach((text, i) => {
  // One colour for each place in the list. A sixth honour would need a sixth colour here, since
  // drawing without one fails.
  const color = (['red', 'gold', 'violet', 'blue', 'green'] as const)[i]!;
  const inner = textWidth(text, 24, 'text', 2);
  const width = Math.ceil(inner) + 72;
  recipe(`title/${i + 1}`, {
    width,
    height: 46,
    draw(ctx) {
      const ends = [18, 8, width - 18, 8, width - 2, 23, width - 18, 38, 18, 38, 2, 23];
      ctx.lineJoin = 'round';
      ctx.lineWidth = 4;
      ctx.strokeStyle = '#4a2408';
      polygon(ctx, ends, '#4a2408');
      ctx.stroke();
      polygon(ctx, ends, down(ctx, 6, 40, '#fff0b8', '#c98a35'));
      // Shrinks the same outline about its centre at (width / 2, 23), so 6 of the golden plate
      // show at the left and right tips and about 3 above and below. Restoring comes before the
      // words, which would be squeezed too.
      ctx.save();
      ctx.translate(width / 2, 23);
      ctx.scale((width - 12) / width, 0.78);
      ctx.translate(-width / 2, -23);
      polygon(ctx, ends, down(ctx, 6, 40, ...grounds[color]));
      ctx.restore();
      drawText(ctx, text, (width - inner) / 2, 22.5, 24, 'title', 'text', 2);
    },
  });
});
