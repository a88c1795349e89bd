import { nextBout } from './tree';

/** A point or a box in design units, from the upper left corner. */
type Point = readonly [x: number, y: number];

/** Where a tree's places, bouts and lines lie. */
export interface Form {
  w: number;
  h: number;
  /** The first place that is drawn; those before it are passed through. */
  first: number;
  /** Box of a place. */
  face: { w: number; h: number };
  /** Upper left corner of each place that is drawn. */
  faces: Point[];
  /** Where the two of a bout come together. */
  joints: Point[];
  /** The way from each place but the champion's to the place above it. */
  ways: Point[][];
}

const WIDTH = 608;
/** Between the rows: lines and a button. */
const ROOM = 50;

/** Rows below one another, the champion on top. Places stand upright, as wide as the lowest row lets them. */
function rows(count: number, face: Form['face']): Form {
  const places = 2 ** count - 1;
  const row = (place: number) => Math.floor(Math.log2(place + 1));
  const middle = (place: number): Point => {
    const share = WIDTH / 2 ** row(place);
    return [share * (place + 1.5 - 2 ** row(place)), row(place) * (face.h + ROOM)];
  };
  const middles = Array.from({ length: places }, (_, place) => middle(place));
  const joints = middles.slice(0, 2 ** (count - 1) - 1).map(([x, y]): Point => [x, y + face.h + ROOM / 2]);
  return {
    w: WIDTH,
    h: count * (face.h + ROOM) - ROOM,
    first: 0,
    face,
    faces: middles.map(([x, y]) => [x - face.w / 2, y]),
    joints,
    ways: middles.slice(1).map(([x, y], i) => {
      const joint = joints[nextBout(i + 1)]!;
      return [[x, y], [x, joint[1]], joint, [joint[0], joint[1] - ROOM / 2]];
    }),
  };
}

/** Eight round a throne: four above it and four below, each half meets on its side. */
function ring(): Form {
  const face = { w: 146, h: 226 };
  const h = 2 * face.h + 236;
  const step = (WIDTH - face.w) / 3;
  const [upper, lower] = [face.h, h - face.h];
  // Two of the upper row, two of the lower one, and the same on the right
  const corners = [0, 1, 0, 1, 2, 3, 2, 3].map((column, i): Point => [step * column, i % 4 < 2 ? 0 : lower]);
  const side = (half: number) => face.w / 2 + step * (half ? 2.5 : 0.5);
  const joints: Point[] = [
    [WIDTH / 2, h / 2],
    [side(0), h / 2],
    [side(1), h / 2],
    ...[0, 1, 2, 3].map((pair): Point => [side(pair >> 1), pair % 2 ? lower - 36 : upper + 36]),
  ];
  const from = (place: number): Point => {
    if (place < 7) return joints[place]!;
    const [x, y] = corners[place - 7]!;
    return [x + face.w / 2, y ? lower : upper];
  };
  return {
    w: WIDTH,
    h,
    first: 7,
    face,
    faces: corners,
    joints,
    ways: Array.from({ length: 14 }, (_, i) => {
      const [x, y] = from(i + 1);
      const joint = joints[nextBout(i + 1)]!;
      return [[x, y], [x, joint[1]], joint];
    }),
  };
}

const FACE = { w: 72, h: 158 };

export const forms = {
  /** 15 places of a group of eight. */
  eight: rows(4, FACE),
  /** 7 places of the last four. */
  four: rows(3, FACE),
  /** Eight players round a throne. */
  throne: ring(),
};
