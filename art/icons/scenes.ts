// Larger pictures made of one symbol: reward boxes, emblems of rank, tiles of the contest hub.
import { modes } from '../digits/captions';
import { contractFace } from '../figures/pictures';
import { type Recipe, recipe } from '../provider/recipes';
import { down, frame, polygon, radial, round, starPoints } from '../skin/brush';
import { quality } from '../skin/colors';
import { materials } from './materials';
import { knownSymbol, symbolsOf } from './resolve';
import { drawSymbol, drawThing } from './symbol';
import { families } from './words';

/** Boxes of the reward bars, from wood to crystal; "red" is the festive one. */
const boxes = { 1: 'wood', 2: 'steel', 3: 'gold', 4: 'magic', red: 'blood' } as const;
/** Closed, emptied, and closed in the light that says: take me. */
for (const state of ['0', '1', 'ready'] as const) {
  // Registers one recipe per kind and state, fifteen in all. Object.entries turns the numeric keys
  // into strings, which gives paths such as bg/box/box_3_ready.
  for (const [kind, stuff] of Object.entries(boxes)) {
    recipe(`bg/box/box_${kind}_${state}`, {
      width: 84,
      height: 84,
      draw(ctx) {
        // The glow and its ten rays come before the chest, so that they lie behind it.
        if (state === 'ready') {
          const light = radial(ctx, 42, 42, 42, ['#fffbe0', 'rgba(255,226,130,.85)', 'rgba(255,206,90,0)']);
          ctx.fillStyle = light;
          ctx.fillRect(0, 0, 84, 84);
          polygon(ctx, starPoints(42, 42, 41, 0.5, 10), light);
        }
        // State 1 is the emptied box; 0 and ready share the closed one and differ in the light
        // alone.
        drawThing(ctx, state === '1' ? 'open-treasure-chest' : 'locked-chest', 8, 6, 68, materials[stuff]);
      },
    });
  }
}

/** The higher the rank, the richer its colour and its emblem. */
const emblem: Recipe = {
  width: 132,
  height: 132,
  // The rank arrives as text. Missing or zero counts as 1, and above 10 the colours stay those of
  // 10 while the symbols go round the family again: rank 12 takes quality 10 and symbol 11 modulo
  // the family's length.
  draw(ctx, [, rank = '1']) {
    const n = Math.max(1, Number(rank) || 1);
    const { light, dark } = quality[Math.min(n, 10)]!;
    ctx.fillStyle = radial(ctx, 66, 66, 66, [`${light}b0`, `${light}50`, `${light}00`]);
    ctx.fillRect(0, 0, 132, 132);
    const symbol = families.emblem![(n - 1) % families.emblem!.length]!;
    drawSymbol(ctx, symbol, 20, 18, 92, { metal: ['#fffbe4', light], outline: dark });
  },
};
// The folder's alternatives do not capture, so the number stays the first group, where `draw`
// expects the rank.
recipe(/^officer\/(?:officerHint|offFlame)_(\d+)$/, emblem);
recipe(/^officerMidHint\/officerMidHint(\d+)$/, emblem);
// Without ^ this matches in whatever folder the picture lies.
recipe(/\/flame_(\d+)$/, emblem);
recipe(/^equipSuit\/(\d+)$/, emblem);
recipe(/\/zsExpG_(\d+)$/, emblem);
recipe(/\/altar_level_icon-(\d+)$/, emblem);

recipe(/^officer\/officerBg_(\d+)$/, {
  width: 180,
  height: 50,
  border: { left: 40, top: 20, right: 40, bottom: 20 },
  // Drawn at the width asked for, not at 180. The round ends reach in 24 at most and so fit inside
  // the side borders of 40.
  draw(ctx, [, rank = '1'], { width: w }) {
    const { light, dark } = quality[Math.min(Math.max(1, Number(rank) || 1), 10)]!;
    round(ctx, 0, 2, w, 48, 24, 'rgba(5,8,20,.6)');
    round(ctx, 0, 0, w, 47, 23, down(ctx, 0, 47, '#fff0b8', '#b1742a'));
    round(ctx, 2.5, 2.5, w - 5, 42, 21, down(ctx, 0, 47, light, dark));
  },
});

/** A wide tile of a mode: its sign in the corner, large and pale behind a caption, or alone in the middle. */
const tile = (alone: boolean): Recipe => ({
  width: 288,
  height: 132,
  draw(ctx, [, mode = ''], { width: w, height: h }) {
    const word = modes[mode] ?? mode;
    // The fallback finds a symbol for any mode: `symbolsOf` guesses one when it knows none.
    const symbol = knownSymbol(word) ?? symbolsOf(`talent/${mode}`).main;
    // Keeps to qualities 2 to 7. Mode 7 gives 2 + 7 % 6 = 3; a mode that is no number goes by the
    // length of its word, so five letters give 7.
    const { light, dark } = quality[2 + ((Number(mode) || word.length) % 6)]!;
    round(ctx, 0, 4, w, h - 4, 16, 'rgba(5,8,20,.7)');
    round(ctx, 0, 0, w, h - 4, 16, down(ctx, 0, h, '#fff0b8', '#dba749', '#a06a25'));
    // The clip holds the ground, the rays and the oversized sign inside the gold edge. It has to
    // be restored before the frame, whose stroke would otherwise be cut along its middle.
    ctx.save();
    ctx.beginPath();
    ctx.roundRect(3, 3, w - 6, h - 10, 13);
    ctx.clip();
    ctx.fillStyle = dark;
    ctx.fillRect(0, 0, w, h);
    const middle = w * (alone ? 0.5 : 0.76);
    ctx.fillStyle = radial(ctx, middle, h * 0.45, w * 0.6, [`${light}d0`, `${light}40`, `${light}00`]);
    ctx.fillRect(0, 0, w, h);
    if (alone) {
      polygon(ctx, starPoints(middle, h / 2, w * 0.6, 0.3, 14), `${light}50`);
      drawSymbol(ctx, symbol, middle - 54, 8, 108);
    } else {
      // Opacity stays set on the context, so it must go back to 1 before the small sign is drawn.
      ctx.globalAlpha = 0.16;
      drawSymbol(ctx, symbol, -30, 0, 190);
      ctx.globalAlpha = 1;
      // The mode's name stands below
      drawSymbol(ctx, symbol, w - 88, 8, 72);
    }
    ctx.restore();
    frame(ctx, 3, 3, w - 6, h - 10, 13, 'rgba(0,0,0,.25)', 1.5);
  },
});
recipe(/^(?:lilian|module\/materialCopy\/images_?)\/(.+)$/, tile(false));
recipe(/^bg\/limitActivities\/(.+)$/, tile(true));

/** Tall cards of the hero contracts: whose, and of what quality. */
recipe(/^heroDeed\/(.+?)(?:_(\d+))?$/, {
  width: 168,
  height: 228,
  // The name is matched lazily, so "abc_4" splits into abc and grade 4; without a number the grade
  // is 5. It is not clamped, so it must be an index that `quality` has.
  draw(ctx, [, name = '', grade = 5], { width: w, height: h }) {
    const { light, dark } = quality[Number(grade)]!;
    round(ctx, 0, 4, w, h - 4, 14, 'rgba(5,8,20,.7)');
    round(ctx, 0, 0, w, h - 4, 14, down(ctx, 0, h, '#fff0b8', '#dba749', '#a06a25'));
    round(ctx, 4, 4, w - 8, h - 12, 10.5, dark);
    // Fades to full transparency, which lets the dark ground beneath show at the rim.
    round(ctx, 4, 4, w - 8, h - 12, 10.5, radial(ctx, w / 2, 92, 120, [light, `${light}60`, `${light}00`]));
    frame(ctx, 11, 11, w - 22, h - 26, 7, 'rgba(255,240,190,.55)', 1.5);
    // Keeps the face within the thin inner frame; the seal comes after it to lie on top.
    ctx.save();
    ctx.beginPath();
    ctx.roundRect(11, 11, w - 22, h - 26, 7);
    ctx.clip();
    contractFace(ctx, name, { width: w, height: h });
    ctx.restore();
    drawSymbol(ctx, 'wax-seal', w / 2 - 22, h - 62, 44, {
      metal: ['#ff9a80', '#b3202a'],
      outline: '#3f0a10',
    });
  },
});
