/*
 * Paints headgear in two passes, one behind the head and one in front of it. hatBack and hatFront
 * each look up a painter by look.head in their own table and hand it the three colours that
 * coloursOf takes from the look. Some styles have a painter in both tables and are whole only when
 * both passes run: the winged helmet gets its wings from the first and its bowl from the second.
 * The caller therefore has to run hatBack, paint the head, and then run hatFront. Within a
 * painter, later shapes cover earlier ones.
 */
import type { Headgear, HeroLook } from '../look';
import { clear, darker, lighter, oval, type Pen } from '../pen';

interface Colours {
  hat: string;
  main: string;
  second: string;
}
type Draw = (pen: Pen, colours: Colours) => void;

/** A helmet's bowl, open over the face. */
const dome =
  'M-50,-40C-58,-86 -34,-109 1,-109C36,-109 58,-86 51,-40C46,-56 34,-66 4,-67C-26,-66 -42,-56 -50,-40Z';
/**
 * An open path for stroking that follows the lower edge of the bowl within a unit or so, which
 * makes it a trim over the opening. If the dome changes shape, this has to follow.
 */
const rim = 'M-49,-44C-42,-58 -26,-67 4,-68C34,-67 46,-58 50,-44';
const cheeks =
  'M-50,-46C-52,-30 -48,-16 -38,-10C-36,-24 -38,-40 -40,-54ZM51,-46C53,-30 50,-18 43,-12C41,-26 42,-40 42,-54Z';

/** A cloth hood around the face, falling on the shoulders. */
const hood =
  'M-56,2C-66,-40 -62,-110 2,-116C64,-110 66,-40 57,2Q46,12 36,2C50,-24 50,-72 4,-76C-42,-72 -46,-24 -34,2Q-46,12 -56,2Z';

/**
 * Multiplying the x offsets by side mirrors the horn: at x -40 with side -1 the tip lands at
 * -72,-126, and at 42 with side 1 it lands at 74,-126.
 */
const horn = (pen: Pen, x: number, side: number, colour: string) =>
  pen.at(x, -84, 0, 1, () =>
    pen.solid(
      `M0,10C${22 * side},12 ${36 * side},-4 ${32 * side},-42C${20 * side},-22 ${10 * side},-18 ${-2 * side},-14Z`,
      colour,
    ),
  );

/**
 * A diamond centred on x,y. size is half its width, and its height is 1.3 times the width, so the
 * default 7 gives 14 by 18.2.
 */
const gem = (pen: Pen, x: number, y: number, colour: string, size = 7) => {
  pen.solid(`M${x - size},${y}L${x},${y - size * 1.3}L${x + size},${y}L${x},${y + size * 1.3}Z`, colour, {
    light: 0.8,
    line: 2,
  });
};

/** Drawn behind the head. */
const backs: Partial<Record<Headgear, Draw>> = {
  wings(pen, { second }) {
    for (const side of [-1, 1])
      pen.solid(
        `M${40 * side},-70C${62 * side},-78 ${78 * side},-104 ${80 * side},-134C${64 * side},-126 ${60 * side},-120 ${58 * side},-112C${56 * side},-120 ${52 * side},-122 ${50 * side},-124C${48 * side},-104 ${40 * side},-96 ${34 * side},-90Z`,
        lighter(second, 0.75),
      );
  },
  halo(pen, { second }) {
    pen.glow(2, -60, 82, '#ffe9a0', 0.6);
    // Steps of 30 give twelve rays. Their bases lie at 62 from the centre, the radius of the ring,
    // so the ring drawn afterwards covers them.
    for (let a = 0; a < 360; a += 30)
      pen.at(2, -56, a, 1, () => pen.solid('M-5,-62L0,-80L5,-62Z', second, { line: 2 }));
    pen.line(oval(2, -56, 62), darker(second, 0.6), 8);
    pen.line(oval(2, -56, 62), lighter(second, 0.2), 4.5);
  },
  phoenix(pen, { hat, second }) {
    // Listed from the outside in, so the longest plume, in the middle, ends up on top. The roots
    // meet at 2,-78, where the band from the front pass covers them.
    for (const [turn, length, colour] of [
      [-52, 60, hat],
      [46, 60, hat],
      [-28, 74, second],
      [24, 74, second],
      [-2, 84, hat],
    ] as const)
      pen.at(2, -78, turn, 1, () => {
        pen.solid(
          `M-6,0C-16,-${length * 0.5} -12,-${length * 0.9} 0,-${length}C12,-${length * 0.9} 16,-${length * 0.5} 6,0Z`,
          colour,
        );
        pen.flat(oval(0, -length * 0.74, 5, 7), lighter(second, 0.6));
      });
  },
  scholar(pen, { hat }) {
    // Two side flaps in a single path. Their inner ends are hidden once the front pass paints the
    // hat over them.
    pen.solid('M-30,-86L-80,-92Q-84,-84 -78,-79L-30,-74ZM34,-86L82,-92Q86,-84 80,-79L34,-74Z', hat);
  },
  wolf(pen, { hat }) {
    for (const side of [-1, 1]) {
      pen.solid(`M${20 * side},-92L${42 * side},-138L${58 * side},-78Z`, hat);
      pen.flat(`M${32 * side},-96L${42 * side},-122L${49 * side},-88Z`, '#e8a08c');
    }
  },
};

/**
 * Because the type lists each headgear except 'none', adding a new one will not compile until it
 * has a painter here. The table of backs is partial and gives no such warning.
 */
const fronts: Record<Exclude<Headgear, 'none'>, Draw> = {
  crest(pen, { hat, main, second }) {
    // The plume has to come before the bowl, which then hides its root: the plume ends at y -98
    // and the bowl rises to -109.
    pen.solid('M-10,-98C-18,-128 4,-140 30,-134C22,-126 24,-114 18,-98Z', second);
    pen.solid(dome, hat, { light: 0.6 });
    pen.solid('M-8,-108L-4,-70H12L12,-108Q2,-114 -8,-108Z', second);
    pen.line(rim, darker(hat, 0.35), 8);
    pen.line(rim, lighter(hat, 0.4), 4.5);
    pen.solid(cheeks, hat);
    gem(pen, 4, -67, lighter(main, 0.3), 6);
  },
  horns(pen, { hat, second }) {
    horn(pen, -40, -1, '#f6ead0');
    horn(pen, 42, 1, '#f6ead0');
    pen.solid(dome, hat, { light: 0.6 });
    pen.solid('M-6,-110H10V-58L3,-46L-4,-58Z', second);
    pen.line(rim, darker(second, 0.45), 9);
    pen.line(rim, second, 5.5);
    for (const x of [-34, -20, 26, 40]) pen.flat(oval(x, x < 0 ? -55 : -56, 2.4), lighter(second, 0.6));
  },
  wings(pen, { hat, main, second }) {
    pen.solid(dome, hat, { light: 0.7 });
    pen.solid('M-2,-112Q2,-128 6,-112L10,-68H-4Z', second);
    pen.line(rim, darker(second, 0.45), 8);
    pen.line(rim, second, 4.5);
    pen.solid(cheeks, hat);
    gem(pen, 4, -72, main, 8);
  },
  greathelm(pen, { hat, main, second }) {
    pen.solid('M-2,-104C-22,-134 -54,-128 -66,-104C-48,-110 -36,-104 -28,-92Z', main);
    pen.solid('M-50,-52C-54,-90 -34,-111 2,-111C38,-111 54,-90 50,-52L46,-14Q26,4 4,6Q-20,4 -44,-14Z', hat, {
      light: 0.6,
    });
    pen.solid('M-38,-50Q4,-40 46,-50L45,-30Q4,-22 -37,-30Z', '#241a33');
    // This helmet closes over the face, so it paints eyes of its own on the dark slot, one on each
    // side of the centre strip.
    for (const x of [-11, 21]) {
      pen.flat(oval(x, -38, 5.4, 6.5), '#ffe9b0');
      pen.flat(oval(x + 1, -37, 2.6, 3.6), '#2c1b2b');
    }
    pen.solid('M-2,-112H10L8,2H0Z', second);
    for (const [x, y] of [
      [-24, -14],
      [-16, -10],
      [26, -10],
      [34, -14],
    ] as const)
      pen.flat(oval(x, y, 2.6), '#241a33');
  },
  dragon(pen, { hat, main, second }) {
    pen.solid(
      'M-2,-92C-34,-92 -62,-112 -66,-150C-50,-128 -30,-114 -4,-110ZM10,-92C42,-92 70,-112 74,-150C58,-128 38,-114 12,-110Z',
      second,
      { light: 0.6 },
    );
    pen.solid(dome, hat);
    pen.line('M-34,-88Q4,-100 40,-88M-42,-72Q4,-84 48,-72', darker(hat, 0.4), 2.4);
    pen.solid('M-50,-44L-66,-24L-60,-8L-42,-20L-40,-54ZM51,-44L66,-26L60,-10L44,-22L42,-54Z', hat);
    pen.line(rim, darker(second, 0.45), 8);
    pen.line(rim, second, 4.5);
    pen.solid(oval(4, -86, 12), second);
    pen.solid(oval(4, -86, 6), lighter(main, 0.4));
  },
  hood(pen, { hat, second }) {
    pen.solid(hood, hat);
    // Follows the inner edge of the hood's opening, so this curve and the one in the hood path
    // have to change together.
    pen.line('M-34,0C-46,-24 -42,-72 4,-76C50,-72 50,-24 36,0', darker(second, 0.4), 7);
    pen.line('M-34,0C-46,-24 -42,-72 4,-76C50,-72 50,-24 36,0', second, 4);
    gem(pen, 4, -80, lighter(second, 0.5), 7);
  },
  ninja(pen, { hat, second }) {
    // The loose ends go first so that the bowl and the band cover the place where they are tied.
    pen.solid('M-40,-70L-76,-82L-66,-64L-82,-50L-44,-56Z', second);
    pen.solid(dome, hat);
    pen.solid('M-50,-52C-40,-70 34,-72 51,-52L52,-64C34,-84 -38,-82 -51,-64Z', second);
    pen.solid('M-12,-79h32v17q-16,3 -32,0Z', '#cfd9ea', { light: 0.8 });
    pen.line('M-2,-70L4,-75L10,-70L4,-66Z', '#5b6a8c', 2.2);
  },
  band(pen, { second }) {
    pen.solid('M-42,-66L-74,-58L-64,-50L-76,-34L-42,-50Z', second);
    pen.solid('M-47,-56C-34,-70 36,-72 48,-56L49,-69C34,-84 -36,-82 -49,-69Z', second);
    pen.flat('M0,-88h8', second);
  },
  wizard(pen, { hat, second }) {
    pen.solid('M-40,-74C-30,-110 -16,-140 -34,-166C2,-162 28,-124 42,-74Z', hat);
    pen.solid(
      'M-80,-58C-56,-78 -36,-84 2,-84C40,-84 62,-78 84,-58C60,-56 34,-62 2,-62C-30,-62 -56,-56 -80,-58Z',
      hat,
    );
    pen.solid('M-41,-76Q2,-92 42,-76L40,-88Q2,-104 -37,-88Z', second);
    // Each star has four tips at distance r, with notches at 0.35 of r on both axes between them.
    // For r = 7 at 8,-112 the top tip is at 8,-119 and the next notch at 10.45,-114.45.
    for (const [x, y, r] of [
      [8, -112, 7],
      [-10, -128, 4.5],
      [22, -104, 3],
    ] as const)
      pen.flat(
        `M${x},${y - r}L${x + r * 0.35},${y - r * 0.35}L${x + r},${y}L${x + r * 0.35},${y + r * 0.35}L${x},${y + r}L${x - r * 0.35},${y + r * 0.35}L${x - r},${y}L${x - r * 0.35},${y - r * 0.35}Z`,
        '#ffeaa0',
      );
  },
  scholar(pen, { hat, second }) {
    pen.solid(
      'M-50,-52C-52,-78 -40,-86 -36,-92L-30,-122Q4,-134 36,-122L42,-92C48,-84 54,-76 51,-52C34,-70 -32,-70 -50,-52Z',
      hat,
    );
    pen.line('M-36,-94Q4,-108 42,-94', second, 4);
    pen.solid('M-5,-92h18v20h-18Z', second);
    pen.flat('M0,-87h8v10h-8Z', '#8fe0c8');
  },
  straw(pen, { hat, second }) {
    pen.solid(
      'M-84,-52C-58,-70 -20,-104 2,-128C24,-104 62,-70 88,-52C60,-42 34,-58 2,-58C-30,-58 -56,-42 -84,-52Z',
      hat,
    );
    // The strands run together near the peak, and the band goes on after them so that it crosses
    // over.
    pen.line(
      'M-60,-60Q-20,-84 0,-118M-30,-62Q-8,-84 2,-118M34,-62Q14,-84 4,-118M64,-60Q26,-84 6,-118',
      clear(darker(hat, 0.6), 0.5),
      2.2,
    );
    pen.line('M-46,-76Q2,-90 50,-76', second, 4);
  },
  turban(pen, { hat, main, second }) {
    pen.solid('M-50,-50C-66,-78 -50,-116 4,-118C58,-116 68,-78 51,-50C34,-68 -32,-68 -50,-50Z', hat);
    pen.line(
      'M-50,-60C-20,-74 30,-92 52,-88M-54,-76C-26,-82 8,-98 30,-114M-44,-96C-30,-100 -20,-106 -10,-116',
      clear(darker(hat, 0.6), 0.55),
      2.6,
    );
    // The plume comes before the gem, which covers its root: a gem of size 10 at y -82 spans -95
    // to -69, and the plume ends at -88.
    pen.solid('M-2,-88C-14,-112 -4,-132 12,-142C20,-122 18,-104 10,-88Z', second);
    gem(pen, 4, -82, lighter(main, 0.2), 10);
  },
  feather(pen, { hat, second }) {
    pen.solid('M-28,-92C-46,-120 -74,-128 -84,-122C-76,-98 -54,-82 -34,-78Z', second);
    pen.line('M-74,-116C-58,-106 -44,-94 -34,-84', darker(second, 0.4), 2.2);
    pen.solid('M-50,-62C-52,-100 -20,-116 8,-110C40,-104 54,-86 52,-66Z', hat);
    pen.solid(
      'M-58,-56C-40,-74 40,-84 88,-58C56,-58 20,-62 -8,-60C-28,-58 -48,-50 -58,-56Z',
      darker(hat, 0.15),
    );
    pen.line('M-44,-72Q0,-86 50,-74', second, 4);
  },
  fur(pen, { hat, second }) {
    // The colours swap roles here: the crown takes the second colour and the fur trim the hat
    // colour. The trim and ear flaps follow the crown and hide its lower edge.
    pen.solid('M-46,-60C-50,-100 -24,-118 2,-118C30,-118 54,-100 50,-60Z', second);
    pen.solid(
      'M-54,-44L-62,-60L-54,-70L-58,-82L-40,-80L-30,-92L-14,-84L2,-94L18,-84L34,-92L44,-80L60,-82L56,-70L64,-60L54,-44L44,-54L30,-50L18,-58L2,-52L-14,-58L-28,-50L-40,-54Z',
      hat,
    );
    pen.solid(
      'M-56,-50C-66,-36 -62,-14 -50,-8C-40,-16 -40,-36 -42,-50ZM56,-50C66,-36 64,-14 52,-8C44,-16 42,-36 42,-50Z',
      hat,
    );
  },
  wolf(pen, { hat, second }) {
    pen.solid(
      'M-58,0L-64,-30C-64,-92 -34,-114 2,-114C40,-114 68,-92 66,-30L58,0L40,-10C52,-40 44,-62 30,-66L16,-56L4,-66L-10,-56L-26,-66C-42,-60 -48,-38 -36,-10Z',
      hat,
    );
    pen.solid('M-14,-114Q4,-122 20,-114L16,-88Q4,-78 -8,-88Z', lighter(hat, 0.35));
    pen.solid(oval(4, -86, 7, 5), '#33233a');
    pen.flat(oval(-24, -92, 5, 4), second);
    pen.flat(oval(32, -92, 5, 4), second);
    for (const x of [-20, -4, 12, 26])
      pen.solid(`M${x - 4},-66L${x},-54L${x + 5},-66Z`, '#fff6e0', { line: 1.6 });
  },
  goggles(pen, { hat, second }) {
    pen.line('M-50,-66C-30,-78 34,-80 52,-66', '#39281f', 9);
    for (const x of [-14, 24]) {
      pen.solid(oval(x, -76, 17), hat);
      pen.solid(oval(x, -76, 10.5), '#7fdcf0', { light: 0.8 });
      pen.flat(oval(x - 4, -80, 3), '#ffffff');
    }
    // The bridge goes last to close the gap between the frames: with a radius of 17 they end at x
    // 3 and 7, and the bridge covers 2 to 8.
    pen.flat('M2,-80h6v7h-6Z', second);
  },
  shell(pen, { hat, second }) {
    pen.line('M-46,-60C-28,-76 34,-78 48,-60', darker(second, 0.45), 8);
    pen.line('M-46,-60C-28,-76 34,-78 48,-60', second, 4.5);
    pen.solid(
      'M4,-68C-28,-74 -36,-100 -24,-110C-18,-124 -4,-126 4,-120C12,-126 28,-124 34,-110C44,-100 36,-74 4,-68Z',
      hat,
      { light: 0.7 },
    );
    pen.line('M4,-72V-116M-2,-74L-18,-108M10,-74L26,-108', darker(hat, 0.35), 2.2);
    pen.solid(oval(4, -68, 6), '#ffffff');
  },
  ice(pen, { hat }) {
    // In each row h sets the height and w half the width of a spike: 58 and 12 put the middle peak
    // at y -130. The order runs from the outer spikes to the tall middle one, and the band drawn
    // afterwards hides the flat bases.
    for (const [x, h, w] of [
      [-38, 28, 9],
      [44, 28, 9],
      [-20, 42, 10],
      [28, 42, 10],
      [4, 58, 12],
    ] as const)
      pen.solid(
        `M${x - w},-68L${x - w * 0.7},${-68 - h * 0.6}L${x},${-72 - h}L${x + w * 0.7},${-68 - h * 0.6}L${x + w},-68Z`,
        hat,
        { light: 0.9 },
      );
    pen.solid('M-48,-58C-30,-74 34,-76 50,-58L48,-70C32,-84 -30,-84 -47,-70Z', lighter(hat, 0.5));
  },
  phoenix(pen, { hat, second }) {
    pen.solid('M-48,-56C-30,-72 34,-74 50,-56L50,-70C32,-88 -30,-86 -49,-70Z', second);
    pen.solid('M-14,-80Q4,-100 22,-80Q16,-62 4,-54Q-8,-62 -14,-80Z', second);
    gem(pen, 4, -78, hat, 8);
  },
  halo(pen, { main, second }) {
    pen.line('M-46,-62C-28,-78 34,-80 48,-62', darker(second, 0.45), 8);
    pen.line('M-46,-62C-28,-78 34,-80 48,-62', second, 4.5);
    gem(pen, 4, -76, lighter(main, 0.2), 9);
  },
  flower(pen, { hat, second }) {
    // The third number scales a whole flower through pen.at, so petals and centre keep their
    // proportions: at 1.25 a petal's centre lies 16.25 from the middle instead of 13. Steps of 72
    // make five petals, and the disc is drawn last to cover where they meet.
    for (const [x, y, r] of [
      [-34, -84, 0.8],
      [36, -84, 0.8],
      [2, -96, 1.25],
    ] as const)
      pen.at(x, y, 0, r, () => {
        for (let a = 0; a < 360; a += 72)
          pen.at(0, 0, a, 1, () => pen.solid(oval(0, -13, 9, 11), hat, { line: 2 }));
        pen.solid(oval(0, 0, 7), second);
      });
    pen.line('M-50,-74C-60,-64 -58,-48 -54,-40M52,-74C62,-64 60,-48 56,-40', second, 3);
    pen.solid(oval(-54, -36, 4.5), hat);
    pen.solid(oval(56, -36, 4.5), hat);
  },
  bandana(pen, { hat, second }) {
    pen.solid('M-44,-64L-78,-70L-66,-54L-74,-36L-44,-52Z', hat);
    pen.solid('M-50,-52C-56,-90 -32,-106 2,-106C36,-106 56,-90 51,-52C34,-68 -32,-68 -50,-52Z', hat);
    for (const [x, y] of [
      [-28, -80],
      [-4, -90],
      [22, -86],
      [38, -70],
      [8, -74],
      [-16, -70],
    ] as const)
      pen.flat(oval(x, y, 3.4), second);
  },
  bone(pen, { hat, second }) {
    pen.solid('M-30,-92L-40,-130L-14,-108L2,-140L18,-108L44,-130L34,-92Z', hat);
    pen.solid('M-48,-54C-34,-70 36,-72 50,-54L50,-72C34,-96 -34,-94 -49,-72Z', second);
    pen.solid('M-12,-96Q4,-104 20,-96L20,-78L12,-70H-4L-12,-78Z', '#f6ead0');
    pen.flat(oval(-2, -86, 4), '#33233a');
    pen.flat(oval(10, -86, 4), '#33233a');
  },
  crown(pen, { hat, main }) {
    pen.solid('M-42,-62L-50,-112L-22,-88L3,-124L28,-88L56,-112L46,-62Q2,-78 -42,-62Z', hat, { light: 0.7 });
    // These are the three peaks of the crown path above, repeated so that a ball sits on each;
    // move them together.
    for (const [x, y] of [
      [-50, -112],
      [3, -124],
      [56, -112],
    ] as const)
      pen.solid(oval(x, y, 6), lighter(hat, 0.4));
    gem(pen, 3, -84, main, 9);
  },
};

/**
 * Headgear without a colour of its own takes the second colour. For painters that use both, such
 * as the hood, hat and trim then share one base colour and differ only by shading.
 */
const coloursOf = ({ hat, main, second }: HeroLook): Colours => ({ hat: hat ?? second, main, second });

/**
 * Most of the table is empty by design of its type: a headgear with no back half, or 'none', finds
 * no painter, and the optional call does nothing.
 */
export const hatBack = (pen: Pen, look: HeroLook) => backs[look.head]?.(pen, coloursOf(look));

/**
 * The test for 'none' is needed because fronts has no such key, and it also narrows the type so
 * that the lookup is sure to find a painter.
 */
export function hatFront(pen: Pen, look: HeroLook): void {
  if (look.head !== 'none') fronts[look.head](pen, coloursOf(look));
}
