/** One cell of the idle road's grid. There is one record for each, so cells are compared as they are. */
export interface Cell {
  readonly x: number;
  readonly y: number;
}

/** How somebody moves and strikes. */
export interface Walk {
  steps: number;
  /** Distances from which it strikes. */
  reaches: readonly number[];
  /** Terrain that it may enter. */
  terrains: readonly string[];
}

/** What somebody does in its turn. */
export interface Decision {
  /** From its own cell to where it goes; empty when it does nothing. */
  paths: Cell[];
  /** The cell of the foe that it strikes from there. */
  target?: Cell;
  moveForceGrids: Cell[];
  attackGrids: Cell[];
}

type Offset = readonly [x: number, y: number];

/** The order decides between equal ways. */
const around: readonly Offset[] = [
  [1, 0],
  [-1, 0],
  [0, 1],
  [0, -1],
];
const twoAway: readonly Offset[] = [
  [2, 0],
  [-2, 0],
  [0, 2],
  [0, -2],
  [1, 1],
  [-1, 1],
  [-1, -1],
  [1, -1],
];
/** Further than any two cells are apart. */
const FAR = 100;

export const distance = (a: Cell, b: Cell): number => Math.abs(a.x - b.x) + Math.abs(a.y - b.y);

/** The grid of the idle road, columns from left to right and rows upwards. */
export class Board {
  readonly grids: readonly (readonly Cell[])[];

  constructor(
    readonly columns: number,
    readonly rows: number,
    /** Terrain codes by column and row. */
    private readonly terrains: readonly (readonly string[])[] = [],
  ) {
    this.grids = Array.from({ length: columns }, (_, x) =>
      Array.from({ length: rows }, (_, y) => ({ x, y })),
    );
  }

  cell(x: number, y: number): Cell | undefined {
    return this.grids[x]?.[y];
  }

  /** Cells of a text such as "1,2-3,2". */
  read(text: string): Cell[] {
    return text.split('-').flatMap(pair => {
      const [x = -1, y = -1] = pair.split(',').map(Number);
      return this.cell(x, y) ?? [];
    });
  }

  canStand(cell: Cell, terrains: readonly string[]): boolean {
    return terrains.includes(this.terrains[cell.x]?.[cell.y] ?? '1');
  }

  private next(from: Cell, [x, y]: Offset): Cell | undefined {
    return this.cell(from.x + x, from.y + y);
  }

  /** Where somebody can go; own people let it pass, foes don't. */
  reachable(from: Cell, { steps, terrains }: Walk, foes: readonly Cell[]): Cell[] {
    const found = new Set<Cell>();
    const walk = (at: Cell, left: number) => {
      for (const offset of around) {
        const to = this.next(at, offset);
        if (!to || foes.includes(to) || !this.canStand(to, terrains)) continue;
        found.add(to);
        if (left > 1) walk(to, left - 1);
      }
    };
    walk(from, steps);
    return [...found];
  }

  /** Cells that can be struck, each with the first cell from which that works. */
  private strikes(reachable: readonly Cell[], reaches: readonly number[]): Map<Cell, Cell> {
    const from = new Map<Cell, Cell>();
    for (const reach of reaches) {
      for (const stand of reachable) {
        for (const offset of reach === 1 ? around : twoAway) {
          const cell = this.next(stand, offset);
          if (cell && !from.has(cell) && !reachable.includes(cell)) from.set(cell, stand);
        }
      }
    }
    return from;
  }

  /** Goes for the nearest foe that can be struck, or else nearer to any. */
  decide(from: Cell, walk: Walk, own: readonly Cell[], foes: readonly Cell[]): Decision {
    const moveForceGrids = this.reachable(from, walk, foes);
    const strikes = this.strikes(moveForceGrids, walk.reaches);
    const attackGrids = [...strikes.keys()];
    const target = nearest(
      foes.filter(foe => strikes.has(foe)),
      foe => distance(foe, from),
    );
    const free = () => moveForceGrids.filter(cell => !own.includes(cell));
    const goal = target
      ? strikes.get(target)
      : nearest(free(), cell => Math.min(FAR, ...foes.map(foe => distance(foe, cell))));
    const paths = goal ? this.path(from, goal, moveForceGrids, own) : [];
    return { paths, target, moveForceGrids, attackGrids };
  }

  /** Steps straight towards the goal, sideways first; only the start when that way is closed. */
  path(start: Cell, goal: Cell, reachable: readonly Cell[], own: readonly Cell[]): Cell[] {
    const aside = Math.sign(goal.x - start.x);
    const up = Math.sign(goal.y - start.y);
    const ways: Offset[] = [];
    if (aside) ways.push([aside, 0]);
    if (up) ways.push([0, up]);
    const search = (at: Cell): Cell[] | undefined => {
      for (const way of ways) {
        const cell = this.next(at, way);
        if (!cell || !reachable.includes(cell)) continue;
        if (cell === goal && !own.includes(cell)) return [cell];
        const rest = search(cell);
        if (rest) return [cell, ...rest];
      }
      return undefined;
    };
    return [start, ...(search(start) ?? [])];
  }
}

/** The first of the nearest. */
function nearest(cells: readonly Cell[], far: (cell: Cell) => number): Cell | undefined {
  let best: Cell | undefined;
  let least = FAR;
  for (const cell of cells) {
    const d = far(cell);
    if (d >= least) continue;
    least = d;
    best = cell;
  }
  return best;
}
