// The opening story, told like a comic: each picture is a place, a light and those who stand in it.

import type { Region } from '../places/regions';
import { regions } from '../places/regions';

/** Somebody in a picture: who, where the feet stand, size (negative looks to the left), clip and its moment. */
export type Standing = readonly [
  who: string,
  x: number,
  y: number,
  size: number,
  clip?: string,
  time?: number,
];

export interface Panel {
  width: number;
  height: number;
  /** How much lower the right end of the upper and of the lower edge lies. */
  slant?: readonly [number, number];
  /** What lies behind: a stretch of the road with its horizon at a height, or plain colours. */
  place?: { region: Region; horizon: number; zoom?: number; x?: number };
  ground?: readonly string[];
  /** Laid over the place, under the figures. */
  haze?: string;
  /** What is left of the place's light. */
  dusk?: string;
  /** Vanishes downwards from this height on. */
  sinks?: number;
  /** Lines that run from a point, as when something happens fast. */
  rays?: { x: number; y: number; colour: string };
  cast?: readonly Standing[];
  /** A huge shape in the sky, dark, with burning eyes. */
  menace?: Standing;
  /** A star that gives light. */
  star?: boolean;
}

const named = (name: string): Region => regions.find(region => region.name === name)!;
const night = named('night city');
/** The same town without its lights. */
const dark: Region = {
  ...night,
  sky: ['#140f2e', '#3a1c4c', '#8a2f4e'],
  light: { x: 560, y: 250, colour: '#e0506a', moon: true },
  clouds: '#4a2c58',
  mountains: '#33264e',
  hills: '#2c2446',
  ground: ['#463f66', '#262040'],
  road: '#776a8a',
  tall: [['spire', '#3c3156']],
};
const dawn: Region = {
  ...named('plain'),
  sky: ['#5b7cc8', '#f3a98c', '#ffe6a8'],
  light: { x: 372, y: 330, colour: '#fff3c0' },
  clouds: '#ffd9c4',
};

/** Somebody from the belt up. */
const bust = (who: string, x = 104): Panel => ({ width: 270, height: 230, cast: [[who, x, 282, 1.24]] });

export const panels: Readonly<Record<string, Panel>> = {
  bust_qinglin: bust('qinglin'),
  bust_honglian: bust('honglian', 78),
  bust_luochuan: bust('luochuan'),

  prelude_bg: {
    width: 720,
    height: 1400,
    ground: ['#080b26', '#0c1034', '#0c1034'],
    place: { region: { ...night, sky: ['#0c1034', '#232a66', '#7a5a9a'] }, horizon: 1040, zoom: 1 },
    haze: 'rgba(12,14,44,0.3)',
  },
  prelude_dark: {
    width: 720,
    height: 1400,
    ground: ['#05061a', '#0a0820', '#140c2c'],
    place: {
      region: { ...dark, sky: ['#0a0820', '#2a1440', '#6a2444'], light: { ...dark.light!, x: 600, y: 130 } },
      horizon: 1040,
      zoom: 1,
    },
    dusk: '#5a5490',
  },

  // The night when the lights went out
  smallPlot_1: {
    width: 610,
    height: 290,
    slant: [0, 18],
    place: { region: dark, horizon: 214 },
    menace: ['shadeLord', 318, 424, 1.75, 'ready', 0.4],
    cast: [
      ['yunji', 96, 274, 0.62, 'hit', 0.1],
      ['feihua', 160, 284, 0.58, 'hit', 0.14],
      ['moyan', 520, 268, -0.6, 'hit', 0.12],
    ],
  },
  smallPlot_2: {
    width: 610,
    height: 280,
    slant: [18, -14],
    place: { region: dark, horizon: 70, zoom: 1.1 },
    cast: [
      ['yunji', 62, 236, -0.7, 'run', 0.1],
      ['shazhou', 142, 256, -0.74, 'run', 0.3],
      ['shadeArcher', 330, 226, -0.78, 'run', 0.2],
      ['shadeWitch', 430, 214, -0.8, 'run', 0.05],
      ['shade', 390, 264, -0.92, 'run', 0.1],
      ['shade', 530, 256, -0.96, 'run', 0.34],
    ],
  },
  smallPlot_3: {
    width: 610,
    height: 410,
    slant: [-14, 10],
    ground: ['#ffdf8a', '#e8763c', '#7a2746'],
    rays: { x: 305, y: 190, colour: '#fff2b8' },
    cast: [['luochuan', 260, 480, 2.3, 'ready', 0.5]],
  },

  // Nobody walks alone
  smallPlot_4: {
    width: 610,
    height: 310,
    slant: [0, 16],
    place: { region: dark, horizon: 120, zoom: 1.1 },
    cast: [
      ['shadeWitch', 410, 216, -0.84],
      ['shade', 500, 232, -0.96],
      ['shadeArcher', 350, 250, -0.9],
      ['shade', 440, 284, -1.12, 'ready', 0.4],
      ['shade', 560, 292, -1.16, 'ready', 0.2],
      ['luochuan', 128, 282, 1.14, 'ready', 0.5],
    ],
  },
  smallPlot_5: {
    width: 640,
    height: 300,
    slant: [16, -16],
    ground: ['#8fe0ff', '#3f86d8', '#243a86'],
    rays: { x: 40, y: 150, colour: '#e8fbff' },
  },
  smallPlot_6: {
    width: 600,
    height: 330,
    cast: [
      ['qinglin', 350, 322, 1.42, 'run', 0.12],
      ['honglian', 170, 318, 1.42, 'run', 0.36],
    ],
  },
  smallPlot_7: {
    width: 610,
    height: 380,
    slant: [-16, 8],
    ground: ['#fff0a8', '#f08a3c', '#8a2440'],
    rays: { x: 420, y: 200, colour: '#ffffff' },
    cast: [
      ['shade', 470, 210, -0.84, 'hit', 0.14],
      ['shadeArcher', 560, 300, -1.1, 'hit', 0.14],
      ['qinglin', 92, 268, 1.06, 'attack', 0.3],
      ['honglian', 196, 330, 1.16, 'attack', 0.3],
      ['luochuan', 330, 366, 1.36, 'attack', 0.36],
    ],
  },

  // The way to the end of the road
  smallPlot_8: {
    width: 610,
    height: 300,
    slant: [0, 16],
    place: { region: night, horizon: 120, zoom: 1.05 },
    cast: [
      ['yunji', 70, 250, 0.74, 'ok', 0.3],
      ['shazhou', 148, 232, 0.7, 'ok', 0.5],
      ['moyan', 540, 246, -0.74, 'ok', 0.2],
      ['honglian', 230, 280, 1, 'ok', 0.4],
      ['luochuan', 325, 290, 1.06, 'ok', 0.3],
      ['qinglin', 425, 282, -1, 'ok', 0.5],
    ],
  },
  smallPlot_9: {
    width: 610,
    height: 310,
    slant: [16, -14],
    ground: ['#0d0b2a', '#3a1f5e', '#a03a64'],
    rays: { x: 470, y: 90, colour: '#ffd890' },
  },
  'smallPlot_9.1': {
    width: 640,
    height: 400,
    sinks: 230,
    cast: [['shadeLord', 380, 410, 1.28, 'ready', 0.5]],
  },
  'smallPlot_9.2': { width: 180, height: 180, star: true },
  smallPlot_10: {
    width: 610,
    height: 370,
    slant: [-14, 0],
    place: { region: dawn, horizon: 150, zoom: 1 },
    cast: [
      ['qinglin', 200, 318, 1.04, 'run', 0.1],
      ['honglian', 330, 330, 1.08, 'run', 0.3],
      ['luochuan', 440, 348, 1.18, 'run', 0.2],
    ],
  },

  // Before the first steps
  squad: {
    width: 640,
    height: 400,
    slant: [18, -18],
    place: { region: named('plain'), horizon: 130, zoom: 1.1 },
  },
};
