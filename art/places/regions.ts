/*
 * Describes each landscape as plain data: colours, one landmark, what floats in the air, and
 * weighted lists of props. Nothing is drawn here; paintRoad takes one Region and reads its fields
 * layer by layer, mixing lighter and darker tones from the few colours given. Props and landmarks
 * are named by key, so the compiler checks each name against the tables that hold the drawing
 * functions. Both imports are types only and leave no dependency at run time.
 */
import type { LandmarkName } from './landmarks';
import type { PropName } from './props';

/** How a stretch of the journey looks: colours and the things that stand about. */
export interface Region {
  /**
   * Not only a label: paintRoad compares it with 'coast' to put two boats on the water, so
   * renaming that region would lose them.
   */
  name: string;
  /** From the top down to the horizon. */
  sky: readonly string[];
  /**
   * The position is in the units of the road picture, whose sky is 720 wide and 400 high. sky()
   * rescales it for other sizes: 560,250 becomes 280,125 on a sky 360 wide with its horizon at
   * 200. The colour tints the glow in either case; with moon set it also fills a larger disc with
   * spots, in place of the whitish sun.
   */
  light: { x: number; y: number; colour: string; moon?: boolean };
  clouds: string;
  /**
   * The near range has this colour as it is; the far range gets it lightened by 0.34, so it looks
   * more distant.
   */
  mountains: string;
  /**
   * Handed to both mountain ranges, and undefined where a region leaves it out.
   */
  snow?: string;
  /** Hills behind the ground. */
  hills: string;
  /** The ground, far and near. */
  ground: readonly [string, string];
  /**
   * The rim, wheel tracks and stones are mixed from this one colour, so they follow when it
   * changes.
   */
  road: string;
  /** Water between the hills and the ground. */
  water?: string;
  /**
   * Stands on the horizon where the road begins, drawn before the road and the trees, which may
   * therefore overlap it.
   */
  landmark: LandmarkName;
  /** Trees by the road, with their colours. */
  tall: readonly (readonly [PropName, string])[];
  /** Small things in the grass. */
  low: readonly (readonly [PropName, string])[];
  /**
   * Handled in three places. 'stars' and 'embers' put dots of light into the sky, 'isles' makes
   * paintRoad hang four floating islands before the mountains, and air() draws the rest over the
   * finished scene, sparks for 'embers' included. A new value needs a branch in one of them, or
   * nothing appears.
   */
  air?: 'snow' | 'stars' | 'embers' | 'fireflies' | 'isles' | 'birds' | 'dust';
}

/**
 * Entries in tall and low are picked with equal chance, so naming a prop twice doubles its share:
 * in the volcano's low list rock is two of four, or half. Neither list may be empty, since the
 * pick is destructured at once and would throw. The last sky colour also serves as the haze before
 * the mountains, so sky needs at least one entry.
 */
export const regions: readonly Region[] = [
  {
    name: 'plain',
    sky: ['#5bb4ea', '#9ed9f2', '#fdf0cf'],
    light: { x: 560, y: 250, colour: '#fff4c4' },
    clouds: '#ffffff',
    mountains: '#8fb2d4',
    snow: '#fbfdff',
    hills: '#7fb77a',
    ground: ['#a5d06a', '#5fa04e'],
    road: '#ecd298',
    landmark: 'castle',
    tall: [
      ['pine', '#2f8a5c'],
      ['leafy', '#5faa4e'],
      ['fruit', '#6db552'],
    ],
    low: [
      ['flowers', '#ffffff'],
      ['flowers', '#ffb1c4'],
      ['bush', '#5faa4e'],
      ['rock', '#a9a8b8'],
    ],
    air: 'birds',
  },
  {
    name: 'forest',
    sky: ['#5fb6b0', '#a9dfc0', '#f8f3c4'],
    light: { x: 200, y: 260, colour: '#fff8c0' },
    clouds: '#f6ffef',
    mountains: '#79ab9f',
    hills: '#4e9468',
    ground: ['#7fbf5c', '#3a7f4a'],
    road: '#d9bd84',
    landmark: 'greatTree',
    tall: [
      ['leafy', '#3f9150'],
      ['pine', '#23724f'],
      ['leafy', '#58a548'],
      ['pine', '#2c8058'],
    ],
    low: [
      ['mushroom', '#e0563f'],
      ['bush', '#3f9150'],
      ['flowers', '#d8b4ff'],
      ['mushroom', '#e8a13a'],
    ],
    air: 'fireflies',
  },
  {
    name: 'coast',
    sky: ['#3fa9e6', '#8cd8f4', '#fdf3d6'],
    light: { x: 150, y: 240, colour: '#fff6cc' },
    clouds: '#ffffff',
    mountains: '#8fc3dc',
    hills: '#74b98a',
    water: '#3fb4cf',
    ground: ['#f6e2a6', '#dfbb74'],
    road: '#fff0c8',
    landmark: 'lighthouse',
    tall: [
      ['palm', '#3f9f5c'],
      ['palm', '#56ad4e'],
    ],
    low: [
      ['rock', '#b8a89a'],
      ['flowers', '#ff9f8a'],
      ['bush', '#6db552'],
      ['reeds', '#7fae52'],
    ],
    air: 'birds',
  },
  {
    name: 'desert',
    sky: ['#f09a5a', '#fbc97a', '#fff0c0'],
    light: { x: 520, y: 270, colour: '#fffbe0' },
    clouds: '#ffe9c4',
    mountains: '#dba06c',
    hills: '#e9b66c',
    ground: ['#f6d288', '#dd9f55'],
    road: '#fdebb8',
    landmark: 'pyramids',
    tall: [
      ['cactus', '#5f9f5a'],
      ['palm', '#5a9a4c'],
      ['spire', '#d08a58'],
    ],
    low: [
      ['rock', '#c98f62'],
      ['cactus', '#74ad60'],
      ['rock', '#dba878'],
    ],
    air: 'dust',
  },
  {
    name: 'snow',
    sky: ['#6a9fe0', '#b0d6f6', '#fdeee6'],
    light: { x: 540, y: 260, colour: '#fffaf0' },
    clouds: '#ffffff',
    mountains: '#8aa9d8',
    snow: '#ffffff',
    hills: '#c3dcf2',
    ground: ['#f6fbff', '#b9d2ec'],
    road: '#dcc7b4',
    landmark: 'icePalace',
    tall: [
      ['snowpine', '#3d7f86'],
      ['snowpine', '#4b8f8c'],
    ],
    low: [
      ['crystal', '#8fd3f8'],
      ['rock', '#a9bcd8'],
      ['snowman', '#ffffff'],
      ['rock', '#c0d0e6'],
    ],
    air: 'snow',
  },
  {
    name: 'swamp',
    sky: ['#4f7f7c', '#8fb58a', '#eae6a6'],
    light: { x: 190, y: 270, colour: '#f4f2b0' },
    clouds: '#dfe9c8',
    mountains: '#6d9588',
    hills: '#5c8560',
    water: '#5f8f7a',
    ground: ['#8fa85a', '#4c6b44'],
    road: '#b59a6c',
    landmark: 'hut',
    tall: [
      ['willow', '#6f9a4c'],
      ['dead', '#6f5a58'],
      ['willow', '#5a8a50'],
    ],
    low: [
      ['reeds', '#8aa64c'],
      ['mushroom', '#8f6ac0'],
      ['bush', '#5f8a48'],
      ['reeds', '#7a9a4c'],
    ],
    air: 'fireflies',
  },
  {
    name: 'canyon',
    sky: ['#5aa6d8', '#a8d4e0', '#ffe6b8'],
    light: { x: 560, y: 250, colour: '#fff2c0' },
    clouds: '#fff3e2',
    mountains: '#d99a78',
    hills: '#d98a58',
    ground: ['#eeb478', '#c0704a'],
    road: '#fbdca6',
    landmark: 'arch',
    tall: [
      ['spire', '#cf7548'],
      ['spire', '#dc8a58'],
      ['cactus', '#6a9f5c'],
    ],
    low: [
      ['rock', '#c9754f'],
      ['bush', '#9aa850'],
      ['rock', '#dd9468'],
      ['dead', '#8a5a48'],
    ],
    air: 'birds',
  },
  {
    name: 'night city',
    sky: ['#151a48', '#34337a', '#a4639a'],
    light: { x: 540, y: 250, colour: '#fff3cf', moon: true },
    clouds: '#8f7ac0',
    mountains: '#4a4888',
    hills: '#3b4078',
    ground: ['#5c6a92', '#333c6a'],
    road: '#b9a6b4',
    landmark: 'skyline',
    tall: [
      ['lantern', '#ff9a4a'],
      ['house', '#a8443f'],
      ['lantern', '#ff7a5a'],
      ['house', '#4f5fa8'],
    ],
    low: [
      ['bush', '#4a6a8a'],
      ['flowers', '#ffb0d8'],
      ['rock', '#6a6f98'],
      ['bush', '#56708f'],
    ],
    air: 'stars',
  },
  {
    name: 'volcano',
    sky: ['#3a2448', '#8a3a4c', '#ff9a4f'],
    light: { x: 360, y: 260, colour: '#ffb45a' },
    clouds: '#8a5468',
    mountains: '#6a3f58',
    hills: '#5c3a4c',
    ground: ['#8a5a58', '#4c3448'],
    road: '#c98f6c',
    landmark: 'crater',
    tall: [
      ['spire', '#6a4456'],
      ['ember', '#ff8a3a'],
      ['spire', '#5a3c52'],
    ],
    low: [
      ['rock', '#6f4a58'],
      ['crystal', '#ff7a4a'],
      ['rock', '#7f5660'],
      ['ember', '#ff8a3a'],
    ],
    air: 'embers',
  },
  {
    name: 'sky isles',
    sky: ['#4a8ae6', '#8fc4fa', '#ffe4ee'],
    light: { x: 170, y: 240, colour: '#fffbe8' },
    clouds: '#ffffff',
    mountains: '#b4c8f4',
    hills: '#dcebff',
    ground: ['#b0e68a', '#5fae78'],
    road: '#fff1d2',
    landmark: 'skyTemple',
    tall: [
      ['leafy', '#ff9fc0'],
      ['leafy', '#7fcf80'],
      ['crystal', '#8fc0ff'],
    ],
    low: [
      ['flowers', '#ffffff'],
      ['crystal', '#b8a0ff'],
      ['flowers', '#ffd86a'],
      ['bush', '#7fcf80'],
    ],
    air: 'isles',
  },
  {
    name: 'ruins',
    sky: ['#6f8fd0', '#c4b4dc', '#ffe0b4'],
    light: { x: 540, y: 290, colour: '#ffe6b0' },
    clouds: '#fff0e6',
    mountains: '#a09cc8',
    hills: '#8fa888',
    ground: ['#b8c07c', '#6f8a5c'],
    road: '#e2cda4',
    landmark: 'temple',
    tall: [
      ['column', '#d3c8ae'],
      ['leafy', '#7a9f54'],
      ['column', '#c4bca8'],
      ['pine', '#4f7f5c'],
    ],
    low: [
      ['rock', '#c0b8a4'],
      ['flowers', '#fff0c0'],
      ['bush', '#7a9f54'],
      ['rock', '#aea894'],
    ],
    air: 'birds',
  },
];
