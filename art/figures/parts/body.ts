/*
 * Paints a hero from the neck down as separate pieces, each with its own box and joint. bodyParts
 * wraps the painters in closures over the look, and the torso entry chooses its painter from the
 * dresses table when it is drawn, not when the parts are built. The dress also steers legs and
 * arms, so a new one has to be considered in leg and arm as well as in the table.
 */
import type { HeroLook } from '../look';
import { clear, darker, lighter, oval, type Pen } from '../pen';
import type { Parts } from '../sheet';

const leather = '#5d3a2c';

/** Boots and trousers; long dresses cover them. */
function leg(pen: Pen, look: HeroLook): void {
  const cloth = look.dress === 'monk' ? '#e9dcc0' : darker(look.main, 0.45);
  // A stone face wins over the dress: a stone hero in armor gets boots in darkened skin colour,
  // not in the second colour. Leather is what remains when neither applies.
  const boot =
    look.face === 'stone'
      ? darker(look.skin, 0.25)
      : look.dress === 'armor'
        ? darker(look.second, 0.5)
        : leather;
  pen.solid('M-9,-6h18L8,24h-16Z', cloth);
  pen.solid('M-9,14h17L9,28Q18,30 18,38H-9Z', boot);
  pen.flat('M-9,14h17v4h-17Z', lighter(boot, 0.3));
}

/** The joint is at the shoulder, the hand 30 below. */
function arm(pen: Pen, look: HeroLook, near: boolean): void {
  const { dress, main, second, skin } = look;
  const bare = dress === 'leather' || dress === 'monk';
  // Only the monk's arms differ from each other: the near one is bare skin, matching the uncovered
  // side of his chest, and the far one keeps a sleeve. For the other dresses near has no effect.
  const sleeve = dress === 'monk' && near ? skin : bare ? lighter(main, 0.12) : main;
  // The hand goes first so that the sleeve or cuff overlaps its upper edge.
  pen.solid(oval(0, 29, 8.5), skin);
  if (dress === 'robe' || dress === 'gown') {
    pen.solid('M-9,-5Q0,-13 9,-5L13,22Q0,28 -12,22Z', sleeve);
    pen.line('M-11,20Q0,26 12,20', second, 3.4);
    return;
  }
  pen.solid('M-8,-5Q0,-12 8,-5L8,20H-8Z', sleeve);
  pen.solid('M-9,11h18l-1,12h-16Z', dress === 'armor' ? second : leather);
  if (dress === 'armor') {
    pen.solid('M-14,2C-16,-15 12,-20 15,-3C16,7 -6,10 -14,2Z', second, { light: 0.6 });
    pen.line('M-9,1C-2,4 6,2 11,-2', darker(second, 0.35), 2);
  }
}

const dresses: Record<HeroLook['dress'], (pen: Pen, look: HeroLook) => void> = {
  armor(pen, { main, second }) {
    pen.solid('M-25,-14L-32,14Q-14,23 0,19Q14,23 32,14L25,-14Z', main);
    pen.line('M-31,11Q-14,19 0,15Q14,19 31,11', second, 3);
    pen.solid('M-9,-14L-11,18Q0,24 11,18L9,-14Z', lighter(main, 0.16));
    pen.solid('M-18,-58C-30,-54 -30,-40 -27,-28L-25,-12H25L27,-28C30,-40 30,-54 18,-58Z', main);
    pen.solid('M-12,-58L0,-34L12,-58Z', second, { light: 0.6 });
    // The belt comes after skirt and chest because it hides their seam: they overlap between y -14
    // and -12, and the belt covers -19 to -9.
    pen.solid('M-26,-19h52v10h-52Z', second, { light: 0.6 });
    pen.solid('M-8,-22h16v15h-16Z', lighter(second, 0.45));
  },
  leather(pen, { main, second }) {
    pen.solid('M-24,-14L-30,10L-18,16L-10,10L0,17L10,10L18,16L30,10L24,-14Z', darker(main, 0.2));
    pen.solid('M-18,-58C-29,-54 -29,-40 -26,-28L-25,-12H25L26,-28C29,-40 29,-54 18,-58Z', main);
    pen.line('M-20,-54L22,-16', '#3c231c', 9);
    pen.line('M-20,-54L22,-16', lighter(leather, 0.2), 5.5);
    pen.solid('M-26,-18h52v9h-52Z', leather);
    pen.solid(oval(0, -13.5, 7), second);
    pen.solid('M12,-12h14v13h-14Z', lighter(leather, 0.15));
  },
  robe(pen, { main, second }) {
    pen.solid('M-18,-58C-30,-52 -29,-30 -30,-10L-37,28Q0,40 37,28L30,-10C29,-30 30,-52 18,-58Z', main);
    pen.line('M-35,24Q0,36 35,24', second, 4.5);
    pen.solid('M-8,-58L-9,33Q0,36 9,33L8,-58Z', lighter(main, 0.55), { shade: 0.15 });
    pen.solid('M-16,-59L0,-40L16,-59L22,-54L0,-30L-22,-54Z', second);
    pen.solid('M-28,-18Q0,-12 28,-18V-9Q0,-3 -28,-9Z', darker(second, 0.15));
    pen.solid(oval(0, -11, 6.5), lighter(second, 0.5));
  },
  gown(pen, { main, second }) {
    pen.solid('M-24,-16C-32,-6 -38,12 -40,24Q-26,33 -13,27Q0,35 13,27Q26,33 40,24C38,12 32,-6 24,-16Z', main);
    pen.line('M-38,21Q-26,29 -13,23Q0,31 13,23Q26,29 38,21', lighter(second, 0.35), 3.4);
    pen.line('M-13,-4Q-18,10 -16,20M13,-4Q18,10 16,20', clear(darker(main, 0.7), 0.4), 2.2);
    pen.solid('M-17,-56C-25,-50 -23,-34 -21,-18H21C23,-34 25,-50 17,-56Q0,-44 -17,-56Z', lighter(main, 0.2));
    pen.solid('M-24,-22Q0,-16 24,-22V-10Q0,-4 -24,-10Z', second);
    pen.solid('M-5,-12L-11,12L-3,9L1,13L5,-12Z', second);
    pen.solid(oval(0, -12, 7), lighter(second, 0.5));
  },
  monk(pen, { main, second, skin }) {
    pen.solid('M-26,-14L-33,14Q0,25 33,14L26,-14Z', main);
    pen.solid('M-19,-58C-30,-54 -30,-40 -27,-28L-26,-12H26L27,-28C30,-40 30,-54 19,-58Z', skin);
    // Laid over the skin-coloured torso with a slanting right edge, which leaves one shoulder and
    // part of the chest bare.
    pen.solid('M-24,-55L8,-58Q14,-30 27,-12H-26C-30,-28 -30,-46 -24,-55Z', main);
    pen.solid('M-27,-19h54v10h-54Z', second);
    // Seven beads hang in an arc, lowest in the middle: i = 0 gives y -44 + 9 * 1.4 = -31.4, while
    // i = 3 gives x 19.2 and y -44.
    for (let i = -3; i <= 3; i++)
      pen.solid(oval(i * 6.4, -44 + (9 - i * i) * 1.4, 4.2), lighter(second, 0.2), { line: 1.8 });
  },
};

function cape(pen: Pen, colour: string): void {
  pen.solid(
    'M-22,-6C-40,4 -58,34 -64,64Q-48,78 -34,69Q-18,80 -2,71Q16,80 32,70Q44,74 52,62C48,34 38,6 22,-6Z',
    colour,
  );
  pen.line('M-26,14Q-42,40 -46,66M-4,20V70M20,16Q32,40 34,66', clear(darker(colour, 0.6), 0.45), 2.6);
}

export function bodyParts(look: HeroLook): Parts {
  const stone = look.face === 'stone';
  const parts: Parts = {
    shadow: {
      box: [-52, -12, 104, 24],
      draw: ({ ctx }) => {
        ctx.scale(1, 0.22);
        const shade = ctx.createRadialGradient(0, 0, 14, 0, 0, 50);
        shade.addColorStop(0, 'rgba(20,18,45,0.46)');
        shade.addColorStop(0.7, 'rgba(20,18,45,0.32)');
        shade.addColorStop(1, 'rgba(20,18,45,0)');
        ctx.fillStyle = shade;
        ctx.fillRect(-52, -54, 104, 108);
      },
    },
    legB: { box: [-14, -10, 36, 52], draw: pen => leg(pen, look) },
    legF: { box: [-14, -10, 36, 52], draw: pen => leg(pen, look) },
    torso: {
      box: [-46, -64, 92, 106],
      draw(pen) {
        dresses[look.dress](pen, look);
        // The cracks follow the dress painter, or its solid shapes would cover them.
        if (stone) pen.line('M-16,-40L-8,-30L-14,-20M14,-46L10,-34L18,-26', darker(look.main, 0.5), 2.6);
      },
    },
    armB: { box: [-18, -20, 36, 62], draw: pen => arm(pen, look, false) },
    armF: { box: [-18, -20, 36, 62], draw: pen => arm(pen, look, true) },
  };
  if (!look.cape) return parts;
  // TypeScript does not carry the check on look.cape into the callback below, so the colour is
  // held in a constant. Without a cape the result has no such key.
  const colour = look.cape;
  return { ...parts, cape: { box: [-68, -10, 124, 94], draw: pen => cape(pen, colour) } };
}
