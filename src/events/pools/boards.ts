/**
 * Where the places of a pool lie on its ground: each by its middle, from the middle of the ground, to the right and up.
 * Below them the price of the next draw has its room.
 */
export interface Board {
  width: number;
  height: number;
  places: readonly (readonly [right: number, up: number])[];
}

const SIZE = { width: 608, height: 510 };

/** Shelves of boxes. */
export const shelves: Board = {
  ...SIZE,
  places: [172, 24, -124].flatMap(up => [-192, 0, 192].map(right => [right, up] as const)),
};

/** Veins of a mine. */
export const veins: Board = {
  ...SIZE,
  places: [
    [-204, 150],
    [-16, 184],
    [196, 168],
    [-98, 38],
    [76, 42],
    [212, 4],
    [-206, -96],
    [-16, -118],
    [184, -130],
  ],
};

/** Ten cards in two rows of four, and one of two. */
export const table: Board = {
  ...SIZE,
  places: [
    ...[176, 34].flatMap(up => [-216, -72, 72, 216].map(right => [right, up] as const)),
    [-72, -108],
    [72, -108],
  ],
};

/** Targets of a shooting range: the great one far behind, the others nearer and nearer. */
export const range: Board = {
  ...SIZE,
  places: [
    [0, 176],
    [-184, 92],
    [0, 40],
    [184, 92],
    [-232, -38],
    [-84, -64],
    [84, -64],
    [232, -38],
  ],
};

/** Three eggs, each in its nest. */
export const nests: Board = {
  ...SIZE,
  places: [
    [-196, 24],
    [0, 56],
    [196, 24],
  ],
};

/** A floor of the tower: its places run to and fro from storey to storey, up to the top and the door. */
export const storeys: Board = {
  width: 608,
  height: 594,
  places: [
    ...[-183, -78, 27].flatMap((up, storey) =>
      [-240, -144, -48, 48, 144, 240].map(x => [storey % 2 ? -x : x, up] as const),
    ),
    [240, 132],
    [144, 132],
    [48, 132],
    [-62, 132],
    [-206, 132],
  ],
};

/** The six corners of a star, and three in a row between them. */
export const corners: Board = {
  ...SIZE,
  places: [
    [0, -139],
    [-108, 27],
    [108, 27],
    [-215, 110],
    [215, 110],
    [-215, -56],
    [215, -56],
    [0, 193],
    [0, 27],
  ],
};
