/*
 * Holds the whole opening story as data: four acts in the order they are told, each with its
 * pieces, their waiting looks, the second of their turn and their moves. The verses of the first
 * act are computed from a list of lines, while the other acts are set by hand through picture and
 * say. Times count from the start of the act, not of the story. An act's seconds must outlast the
 * moves of its pieces, and each piece must come to rest within a few units of its own x and y,
 * because the tests compare the two.
 */
import { backIn, cubicOut, ease, fadeIn, moveTo, quintOut, rotateBy, together } from '~/engine';
import { type Act, drift, type Piece, picture, say } from './pieces';

/**
 * Written in pairs as they are read, then flattened to sixteen single lines. From here on an even
 * index is the left half of a row and an odd one the right half, so a line added alone would shift
 * all that follow to the other side.
 */
const verses = [
  ['云上有路，', '路边有灯'],
  ['灯下有城，', '城里有梦'],
  ['歌声很远，', '星星很近'],
  ['十一方城，', '夜夜通明'],
  ['直到那晚，', '起了黑风'],
  ['一盏两盏，', '灯都熄了'],
  ['人人关门，', '不敢出声'],
  ['只有一人，', '推开了门'],
].flat();
/**
 * Seconds between the starts of two lines. It is a little longer than the 0.45 seconds a line
 * takes to appear, so one has settled before the next sets off.
 */
const BEAT = 0.5;
/**
 * Second at which the first line starts, which leaves the background alone on the screen until
 * then.
 */
const FIRST_VERSE = 1;
/** With this verse the lights go out. */
const DARK = 11;
const verseAt = (i: number) => FIRST_VERSE + i * BEAT;

/**
 * Names count from 1 while the index counts from 0, so the first line is language_1.1. The names
 * have to differ within an act, as a piece's node is looked up by its name.
 */
const verse = (text: string, i: number): Piece => {
  const [x, y] = [i % 2 ? 92 : -92, 420 - Math.floor(i / 2) * 66];
  const moves = [together(fadeIn(0.45), ease(moveTo(0.45, x, y), cubicOut))];
  // The line waits unseen 14 units off its place in y only, so the move to x and y is a short
  // straight glide. Both must stay the same here and in the move, or the line would come to rest
  // away from its place.
  return {
    name: `language_1.${i + 1}`,
    x,
    y,
    waits: { opacity: 0, y: y - 14 },
    at: verseAt(i),
    moves,
    verse: text,
  };
};
/**
 * Base for pieces that stay where they are. It is spread first, so that what follows can replace a
 * part of it: the dark picture brings its own second and a fade but keeps the place.
 */
const still = { x: 0, y: 0, at: 0, moves: [] };

/** The opening story, told like a comic. Places are seen from the middle of the screen. */
export const acts: readonly Act[] = [
  {
    // The land of lights
    seconds: verseAt(verses.length) + 1.5,
    pieces: [
      { ...still, name: 'prelude_bg', waits: {} },
      { ...still, name: 'prelude_dark', waits: { opacity: 0 }, at: verseAt(DARK), moves: [fadeIn(0.8)] },
      ...verses.map(verse),
    ],
  },
  {
    // The night when the lights went out
    seconds: 5.4,
    pieces: [
      picture(
        'smallPlot_1',
        0,
        [10, 418],
        { x: 350, y: 500, scale: 0.3, rotation: 180, opacity: 50 },
        drift(-10),
      ),
      picture('smallPlot_2', 1.22, [2, 128], { x: -300, y: 200, scale: 0.4, rotation: -180 }, drift(10)),
      picture(
        'smallPlot_3',
        3.1,
        [-5, -259],
        { scale: 0.4, rotation: 45 },
        {
          seconds: 0.3,
          tilt: 5,
          after: [ease(rotateBy(3, -5), quintOut)],
        },
      ),
      say('language_2.1', 1.94, [-196, 500], 'pop', {
        voice: 'shade',
        text: '天黑了，\n都睡吧……',
        width: 166,
        height: 84,
        tail: 20,
      }),
      say('language_2.2', 2.18, [-176, 226], 'pop', {
        voice: 'folk',
        text: '灯呢？灯呢？',
        width: 184,
        height: 54,
        tail: 120,
      }),
      say('language_2.3', 2.3, [172, 232], 'pop', {
        voice: 'shade',
        text: '嘿嘿嘿……',
        width: 160,
        height: 50,
        tail: 90,
      }),
      say('language_3', 3.4, [186, -134], 'unfold', {
        voice: 'folk',
        text: '灯灭了，\n就再点亮！',
        width: 190,
        height: 100,
        tail: 150,
        size: 30,
      }),
    ],
  },
  {
    // Nobody walks alone
    seconds: 5.4,
    shakes: 4.28,
    pieces: [
      picture('smallPlot_4', 0, [10, 400], { x: 350, y: 500, scale: 0.3, rotation: 180 }, drift(-10)),
      say('language_4', 0.22, [-30, 496], 'stamp', {
        voice: 'shade',
        text: '就凭你\n一个？',
        width: 120,
        height: 84,
        tail: 35,
      }),
      picture('smallPlot_5', 1.22, [-26, 51], { x: -597, y: 51 }),
      picture('smallPlot_6', 1.44, [-57, 52], { x: -597, y: 52 }, drift(10)),
      say('language_6', 1.66, [196, 100], 'pop', {
        voice: 'folk',
        text: '谁说他是\n一个人！',
        width: 178,
        height: 96,
        tail: 165,
        size: 28,
      }),
      picture('smallPlot_7', 3.76, [-12, -300], { x: -300, y: -117, scale: 0.4, rotation: -180 }, drift(10)),
      say('language_7', 3.98, [-70, -156], 'stamp', {
        voice: 'folk',
        text: '一起上！',
        width: 150,
        height: 56,
        tail: 70,
        size: 28,
      }),
      say('language_5', 4.28, [190, -420], 'pop', {
        voice: 'shout',
        text: '轰！',
        width: 150,
        height: 100,
        size: 54,
      }),
    ],
  },
  {
    // The way to the end of the road
    seconds: 5.5,
    pieces: [
      picture('smallPlot_8', 0, [16, 400], { x: 350, y: 500, scale: 0.3, rotation: 180 }, drift(-10)),
      say('language_8', 0.22, [-186, 506], 'pop', {
        voice: 'folk',
        text: '灯又亮啦！',
        width: 170,
        height: 54,
        tail: 60,
      }),
      picture(
        'smallPlot_9',
        1.22,
        [-17, 51],
        { x: -300, y: -117, scale: 0.4, rotation: -180 },
        {
          ...drift(10),
          inside: [
            {
              name: 'smallPlot_9.1',
              x: -244,
              y: -46,
              waits: { x: -155, y: -334 },
              at: 1.44,
              moves: [ease(moveTo(0.5, -235, -62), backIn), ease(moveTo(5, -244, -46), quintOut)],
            },
            {
              name: 'smallPlot_9.2',
              x: -59,
              y: 21,
              waits: { x: -162, y: 0, opacity: 0 },
              at: 1.94,
              moves: [
                together(fadeIn(0.1), ease(moveTo(1, -224, -12), cubicOut)),
                moveTo(0.25, -92, 13),
                ease(moveTo(4, -59, 21), quintOut),
              ],
            },
          ],
        },
      ),
      say('language_9', 2.94, [140, 60], 'stamp', {
        voice: 'shade',
        text: '想要最亮的星？\n来路的尽头拿！',
        width: 232,
        height: 92,
        tail: 175,
      }),
      picture('smallPlot_10', 3.24, [-2, -310], { x: -2, y: -310 }, { seconds: 0.5 }),
      say('language_10', 3.44, [-160, -172], 'pop', {
        voice: 'folk',
        text: '那就走到尽头！',
        width: 214,
        height: 56,
        tail: 60,
      }),
    ],
  },
];
