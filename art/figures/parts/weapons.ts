/*
 * Holds how each weapon looks, rests and is used, and turns a hero's look into the parts carried
 * in the hands. Every weapon but the empty one has an entry in a table; weaponPart fetches it
 * through weaponArt and wraps its draw in a callback that keeps the look. Weapons are drawn with
 * the hand at (0, 0), so negative y leads towards the tip, and later shapes cover earlier ones,
 * which is how joints between pieces are hidden. Shields are chosen on their own and may be
 * absent, while a weapon part is returned even for empty hands.
 */
import type { HeroLook, Weapon } from '../look';
import { lighter, oval, type Pen } from '../pen';
import type { Part } from '../sheet';

/** How a weapon is used; each way has its own clips. */
export type Style = 'swing' | 'thrust' | 'stab' | 'draw' | 'shoot' | 'cast' | 'throw';

interface WeaponArt {
  style: Style;
  /** Degrees between the arm and the weapon at rest. */
  turn: number;
  /** Drawn upright, the hand at (0, 0). */
  draw(pen: Pen, look: HeroLook): void;
  /**
   * x, y, width and height; left out when the weapon fits the default in weaponPart, x -52 to 52
   * and y -122 to 38.
   */
  box?: Part['box'];
}

const steel = '#e3ecf7';
const wood = '#9a6236';
const gold = '#f0c04c';

/**
 * Top and bottom are y values, not lengths: -88 and 26 give a bar 114 long.
 */
const shaft = (pen: Pen, top: number, bottom: number, colour = wood) =>
  pen.solid(`M-3.5,${top}h7v${bottom - top}h-7Z`, colour, { line: 2.4 });

const grip = (pen: Pen) => {
  pen.solid('M-4,-10h8v24h-8Z', '#7a3b2e');
  pen.solid(oval(0, 16, 5), gold);
};

/** A two-edged blade with its guard. */
function blade(pen: Pen, width: number, length: number, guard: string): void {
  grip(pen);
  // For the sword, length 74 puts the tip at -86, the shoulders at -86 + 8 * 1.5 = -74 and the end
  // of the middle line at -70, so the taper grows with the width.
  const tip = -12 - length;
  pen.solid(
    `M${-width},-12L${-width},${tip + width * 1.5}L0,${tip}L${width},${tip + width * 1.5}L${width},-12Z`,
    steel,
  );
  pen.line(`M0,-16V${tip + width * 2}`, '#9fb3cf', 2.4);
  // Painted last to cover the gap between the blade's foot at y -12 and the handle's top at -10.
  pen.solid('M-19,-15Q0,-9 19,-15L17,-6Q0,-1 -17,-6Z', guard);
}

const orb = (pen: Pen, y: number, radius: number, colour: string) => {
  pen.glow(0, y, radius * 2.1, colour, 0.75);
  pen.solid(oval(0, y, radius), colour, { shade: 0.4, light: 0.6 });
  pen.flat(oval(-radius * 0.3, y - radius * 0.35, radius * 0.28), '#ffffff');
};

/**
 * Ten corners alternate between the full radius and 0.48 of it, starting straight up. For (0, -88,
 * 30) the first is (0, -118) and the second, at radius 14.4, about (8.5, -99.6).
 */
const star = (x: number, y: number, radius: number) => {
  let path = '';
  for (let i = 0; i < 10; i++) {
    const r = i % 2 ? radius * 0.48 : radius;
    const a = (i * Math.PI) / 5 - Math.PI / 2;
    path += `${i ? 'L' : 'M'}${(x + r * Math.cos(a)).toFixed(1)},${(y + r * Math.sin(a)).toFixed(1)}`;
  }
  return `${path}Z`;
};

/**
 * The key type demands an entry for every weapon except 'none', so the lookup in weaponArt needs
 * no fallback.
 */
const art: Record<Exclude<Weapon, 'none'>, WeaponArt> = {
  sword: { style: 'swing', turn: 38, draw: (pen, look) => blade(pen, 8, 74, look.second) },
  greatsword: { style: 'swing', turn: 34, draw: (pen, look) => blade(pen, 13, 98, look.second) },
  katana: {
    style: 'swing',
    turn: 36,
    draw(pen, look) {
      pen.solid('M-4,-8h8v28h-8Z', look.main);
      pen.solid('M-5,-12C-3,-48 2,-78 22,-104C22,-74 10,-40 6,-12Z', steel);
      pen.solid(oval(0, -10, 11, 4.5), gold);
    },
  },
  saber: {
    style: 'swing',
    turn: 34,
    draw(pen) {
      grip(pen);
      pen.solid('M-6,-12C-6,-44 -2,-66 26,-88C32,-62 22,-30 10,-12Z', steel);
      pen.solid('M-14,-14h28v8h-28Z', gold);
    },
  },
  axe: {
    style: 'swing',
    turn: 34,
    draw(pen, look) {
      shaft(pen, -88, 26);
      pen.solid('M3,-84C20,-98 36,-92 42,-100C50,-72 46,-48 36,-32C30,-44 18,-46 3,-46Z', steel);
      pen.solid('M-3,-80C-16,-88 -24,-84 -30,-88C-34,-70 -32,-56 -26,-44C-20,-52 -12,-52 -3,-50Z', steel);
      pen.solid(oval(0, -66, 8), look.second);
    },
  },
  hammer: {
    style: 'swing',
    turn: 34,
    draw(pen, look) {
      shaft(pen, -60, 28);
      // The rounded head spans x -38 to 38: 64 of straight edge plus a corner of 6 on each side.
      // The band and star go on top.
      pen.solid('M-32,-98h64q6,0 6,6v32q0,6 -6,6h-64q-6,0 -6,-6v-32q0,-6 6,-6Z', '#8c96b4');
      pen.solid('M-14,-98h28v44h-28Z', look.second);
      pen.flat(star(0, -76, 10), '#fff3c4');
    },
  },
  mace: {
    style: 'swing',
    turn: 34,
    draw(pen) {
      shaft(pen, -64, 24, '#6c5a7c');
      // Spikes start 18 from the centre and end at 32; the ball of radius 21, painted afterwards,
      // hides their feet and leaves 11 showing.
      for (let a = 0; a < 360; a += 45)
        pen.at(0, -78, a, 1, () => pen.solid('M-6,-18L0,-32L6,-18Z', '#f3dfae'));
      pen.solid(oval(0, -78, 21), '#8c96b4');
      pen.solid(oval(0, -78, 7), gold);
    },
  },
  club: {
    style: 'swing',
    turn: 34,
    draw(pen) {
      pen.solid('M-5,16L-15,-70Q-14,-92 2,-92Q20,-92 18,-70L6,16Z', wood);
      for (const [x, y] of [
        [-12, -76],
        [14, -66],
        [-8, -50],
        [10, -42],
        [2, -80],
      ] as const)
        pen.solid(`M${x - 5},${y + 4}L${x},${y - 9}L${x + 5},${y + 4}Z`, '#f2e6cc', { line: 2 });
    },
  },
  spear: {
    style: 'thrust',
    turn: 30,
    draw(pen) {
      shaft(pen, -84, 52, '#b9853f');
      pen.solid(
        'M-5,-74C-20,-70 -22,-56 -16,-50C-10,-54 -4,-58 0,-58C6,-58 12,-54 16,-50C22,-56 20,-70 5,-74Z',
        '#d8452f',
      );
      // The point at y -124 lies above the default box, hence the spear's own box from -130.
      pen.solid('M-11,-80L0,-124L11,-80L0,-72Z', steel);
      pen.line('M0,-112V-80', '#9fb3cf', 2.2);
    },
    box: [-40, -130, 80, 190],
  },
  glaive: {
    style: 'swing',
    turn: 30,
    draw(pen, look) {
      shaft(pen, -66, 50, '#5b3b6e');
      pen.solid('M-6,-62C-8,-90 2,-116 30,-126C38,-100 34,-76 12,-62Z', steel);
      pen.solid('M-6,-76L-20,-86L-8,-92Z', steel);
      pen.solid('M-10,-66h22v9h-22Z', look.second);
    },
    box: [-40, -132, 84, 190],
  },
  scythe: {
    style: 'swing',
    turn: 26,
    draw(pen, look) {
      shaft(pen, -104, 46, '#4d3b5c');
      // The blade reaches x 64, past the default limit of 52, so the box runs to -40 + 112 = 72.
      pen.solid('M-8,-104C24,-122 56,-100 64,-62C46,-84 22,-86 -8,-84Z', steel);
      pen.solid(oval(0, -94, 8), look.second);
    },
    box: [-40, -124, 112, 176],
  },
  daggers: {
    style: 'stab',
    turn: 62,
    draw(pen, look) {
      pen.solid('M-4,-8h8v20h-8Z', '#3a2c4d');
      pen.solid('M-8,-12C-10,-36 -4,-52 10,-64C14,-42 12,-24 8,-12Z', steel);
      pen.solid('M-13,-15h26v7h-26Z', look.second);
    },
  },
  claws: {
    style: 'stab',
    turn: 70,
    draw(pen, look) {
      // The outer claws lean outwards by 14 degrees; the plate painted last covers the roots at y
      // -6.
      for (const [x, turn] of [
        [-9, -14],
        [0, 0],
        [9, 14],
      ] as const)
        pen.at(x, -6, turn, 1, () => pen.solid('M-5,0C-6,-26 -1,-42 8,-54C10,-34 8,-16 5,0Z', steel));
      pen.solid('M-17,-12h34v15q-17,7 -34,0Z', look.second);
    },
  },
  bow: {
    style: 'draw',
    turn: 30,
    draw(pen, look) {
      pen.line('M-20,-62L-20,62', '#fdf6e4', 2);
      // An open curve cannot go through solid, which would fill it. Stroking it at 13 and then at
      // 8 leaves a dark rim of 2.5 on either side; crossbow, swirl, lantern and harp build their
      // curves the same way.
      const limb = 'M-21,-64C8,-56 12,-26 3,-12L3,12C12,26 8,56 -21,64';
      pen.line(limb, '#4a2817', 13);
      pen.line(limb, '#c78a45', 8);
      pen.line('M-13,-61C7,-52 9,-28 2,-12', '#f0c586', 2.4);
      pen.solid('M-4,-14h12v28h-12Z', look.second);
    },
    box: [-34, -74, 60, 148],
  },
  crossbow: {
    style: 'shoot',
    turn: 90,
    draw(pen, look) {
      pen.solid('M-7,24L-6,-56h12L7,24Z', wood);
      pen.line('M-40,-34L0,-22L40,-34', '#fdf6e4', 2);
      const limb = 'M-42,-34C-28,-58 28,-58 42,-34';
      pen.line(limb, '#39304f', 13);
      pen.line(limb, look.second, 8);
      pen.solid('M-3,-76L0,-88L3,-76L2,-30h-4Z', steel, { line: 2 });
    },
    box: [-52, -92, 104, 126],
  },
  gun: {
    style: 'shoot',
    turn: 84,
    draw(pen) {
      pen.solid('M-8,26Q-16,10 -7,-4L-6,-30h12L8,26Z', wood);
      pen.solid('M-7,-22L-7,-72L-13,-86h26L7,-72L7,-22Z', '#8c96b4');
      pen.solid('M-9,-46h18v8h-18Z', gold);
      pen.solid('M-9,-26h18v8h-18Z', gold);
    },
  },
  fan: {
    style: 'throw',
    turn: 30,
    draw(pen, look) {
      // Seven leaves, 19 degrees apart, span -57 to 57. Odd i gives 1 or -1 as the remainder, both
      // truthy, so light and main colour alternate on either side of the middle.
      for (let i = -3; i <= 3; i++)
        pen.at(0, 2, i * 19, 1, () => {
          pen.solid('M-3,0L-11,-58Q0,-66 11,-58L3,0Z', i % 2 ? lighter(look.main, 0.72) : look.main, {
            line: 2,
          });
          pen.flat(oval(0, -48, 3.5), i % 2 ? look.main : '#fff4d8');
        });
      pen.solid(oval(0, 2, 5.5), gold);
    },
    box: [-72, -72, 144, 88],
  },
  chakram: {
    style: 'throw',
    turn: 20,
    draw(pen, look) {
      for (let a = 0; a < 360; a += 60)
        pen.at(0, -28, a, 1, () => pen.solid('M-11,-27L13,-50L10,-26Z', steel));
      const ring = `${oval(0, -28, 32)}M16,-28a16,16 0 1,0 -32,0a16,16 0 1,0 32,0Z`;
      pen.solid(ring, look.second);
    },
    box: [-56, -84, 112, 112],
  },
  swirl: {
    style: 'cast',
    turn: 24,
    draw(pen, look) {
      shaft(pen, -62, 46, '#7b4a86');
      const curl = 'M0,-58C-4,-84 10,-106 32,-102C50,-98 50,-74 34,-72C22,-72 20,-86 31,-88';
      pen.line(curl, '#5a2c17', 15);
      pen.line(curl, gold, 10);
      pen.line('M3,-68C4,-86 14,-98 30,-97', '#fff0b8', 2.6);
      pen.flat(oval(8, -84, 4), look.second);
    },
    box: [-40, -116, 100, 168],
  },
  orb: {
    style: 'cast',
    turn: 20,
    draw(pen) {
      shaft(pen, -66, 48);
      pen.solid(
        'M-5,-62C-26,-72 -24,-98 -14,-108C-16,-92 -10,-80 0,-78C10,-80 16,-92 14,-108C24,-98 26,-72 5,-62Z',
        gold,
      );
      orb(pen, -94, 14, '#62c8ff');
    },
    box: [-44, -130, 88, 184],
  },
  crystal: {
    style: 'cast',
    turn: 20,
    draw(pen) {
      shaft(pen, -60, 48, '#8aa7d6');
      pen.glow(0, -86, 40, '#a6ecff', 0.6);
      pen.solid('M-8,-60L-27,-86L-17,-98L-5,-76Z', '#8fd8fb');
      pen.solid('M8,-60L27,-86L17,-98L5,-76Z', '#8fd8fb');
      pen.solid('M0,-58L-14,-78L0,-122L14,-78Z', '#c9f4ff', { light: 0.8 });
    },
    box: [-44, -128, 88, 182],
  },
  lantern: {
    style: 'cast',
    turn: 14,
    draw(pen) {
      const hook = 'M0,48V-92C0,-112 28,-112 28,-92';
      pen.line(hook, '#241736', 11);
      pen.line(hook, '#6a5683', 6);
      // Glow and lamp centre on x 28, where the hook ends, so the box is shifted right: the light
      // spans x -14 to 70.
      pen.glow(28, -66, 42, '#8dffb8', 0.8);
      pen.solid('M14,-84h28l4,28q-18,14 -36,0Z', '#3f9b78', { light: 0.7 });
      pen.flat('M28,-80C40,-66 36,-56 28,-56C20,-56 16,-66 28,-80Z', '#eaffd8');
      pen.solid('M12,-90h32v8h-32Z', '#6a5683');
    },
    box: [-16, -118, 90, 172],
  },
  leaf: {
    style: 'cast',
    turn: 20,
    draw(pen, look) {
      shaft(pen, -72, 48);
      pen.solid('M0,-60C-30,-58 -38,-80 -34,-94C-14,-94 -2,-80 0,-60Z', '#7ccf62');
      pen.solid('M0,-66C30,-66 40,-88 34,-104C14,-102 0,-86 0,-66Z', '#9be07a');
      // Five petals, each centred 11 out and reaching 9 either way, leave a small gap in the
      // middle that the disc of radius 6 fills.
      for (let a = 0; a < 360; a += 72)
        pen.at(0, -92, a, 1, () => pen.solid(oval(0, -11, 7, 9), '#fff4f8', { line: 2 }));
      pen.solid(oval(0, -92, 6), look.second);
    },
    box: [-46, -118, 92, 170],
  },
  star: {
    style: 'cast',
    turn: 20,
    draw(pen, look) {
      shaft(pen, -66, 44, '#f2ead8');
      // The glow, not the star, sets the size of the box: 48 around (0, -88) reaches y -136 and x
      // -48 to 48.
      pen.glow(0, -88, 48, '#ffe9a0', 0.7);
      pen.solid(star(0, -88, 30), gold, { light: 0.7 });
      pen.solid(oval(0, -88, 7), look.main);
    },
    box: [-50, -138, 100, 188],
  },
  brush: {
    style: 'cast',
    turn: 24,
    draw(pen, look) {
      shaft(pen, -62, 48, '#c8503a');
      pen.solid('M-9,-70h18v14h-18Z', gold);
      pen.solid('M-10,-70C-20,-90 -8,-104 4,-126C8,-108 20,-88 10,-70Z', '#f6efe0');
      pen.flat('M-8,-92C-4,-104 0,-112 4,-126C7,-112 13,-102 14,-92C6,-84 -2,-98 -8,-92Z', look.main);
    },
    box: [-40, -132, 80, 186],
  },
  harp: {
    style: 'cast',
    turn: 16,
    draw(pen, look) {
      // Strings shorten to the right: the first runs from y -60 to 10, the fifth from -48 to -22.
      // The minus sign is literal text, so 60 - i * 3 must stay positive.
      for (let i = 0; i < 5; i++)
        pen.line(`M${-15 + i * 10},-${60 - i * 3}L${-15 + i * 10},${10 - i * 8}`, '#fffbe8', 2);
      const frame = 'M-22,-64C-4,-78 10,-52 34,-66C40,-34 24,2 -14,22C-24,0 -16,-32 -22,-64Z';
      pen.line(frame, '#6b3d0d', 12);
      pen.line(frame, gold, 7);
      pen.solid(oval(34, -66, 7), look.main);
    },
    box: [-40, -86, 92, 122],
  },
  lute: {
    style: 'cast',
    turn: 40,
    draw(pen, look) {
      pen.solid('M-5,-20L-4,-84h8L5,-20Z', wood);
      pen.solid('M-9,-84h18l4,-18h-26Z', look.second);
      pen.solid('M0,-36C26,-30 34,4 22,20C12,32 -12,32 -22,20C-34,4 -26,-30 0,-36Z', '#d68a47');
      pen.flat(oval(0, -4, 7.5), '#5a2c17');
      // Last, so that the strings cross both the hole and the neck.
      pen.line('M-3,14V-80M3,14V-80', '#fff4d8', 1.6);
    },
    box: [-40, -108, 80, 146],
  },
};

/**
 * Spares callers a special case: it has a style, no turn and draws nothing. Given its 'stab',
 * strokePart still returns a streak.
 */
const none: WeaponArt = { style: 'stab', turn: 0, draw() {} };

export const weaponArt = (weapon: Weapon): WeaponArt => (weapon === 'none' ? none : art[weapon]);

export function weaponPart(look: HeroLook): Part {
  // draw is taken off its entry and called bare, so no entry may rely on "this".
  const { draw, box = [-52, -122, 104, 160] } = weaponArt(look.weapon);
  return { box, draw: pen => draw(pen, look) };
}

/** What the left hand holds. */
export function shieldPart(look: HeroLook): Part | undefined {
  switch (look.shield) {
    case 'round':
      return {
        box: [-34, -34, 68, 68],
        draw(pen) {
          // Largest first, with radii 29, 21 and 7, so each disc leaves a rim of the one below.
          pen.solid(oval(0, 0, 29), look.second);
          pen.solid(oval(0, 0, 21), look.main);
          pen.solid(oval(0, 0, 7), look.second);
        },
      };
    case 'tower':
      return {
        box: [-34, -52, 68, 100],
        draw(pen) {
          pen.solid('M-28,-42Q0,-54 28,-42L27,12Q22,34 0,44Q-22,34 -27,12Z', look.second);
          pen.solid('M-20,-34Q0,-43 20,-34L19,9Q15,26 0,34Q-15,26 -19,9Z', look.main);
          pen.flat('M-4,-32h8v20h12v8h-12v30h-8v-30h-12v-8h12Z', lighter(look.second, 0.5));
        },
      };
    case 'book':
      return {
        box: [-30, -30, 60, 52],
        draw(pen) {
          pen.solid('M-26,-18L0,-12L26,-18L26,12L0,18L-26,12Z', look.main);
          pen.solid('M-22,-22Q-8,-24 0,-15Q8,-24 22,-22L22,7Q8,5 0,12Q-8,5 -22,7Z', '#fff4d8');
          pen.line(
            'M-17,-14Q-9,-15 -4,-11M-17,-6Q-9,-7 -4,-3M17,-14Q9,-15 4,-11M17,-6Q9,-7 4,-3',
            '#b49a72',
            2,
          );
        },
      };
    // Any other value means an empty left hand, and the caller has to cope with undefined.
    default:
      return undefined;
  }
}
