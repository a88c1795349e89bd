import type { Beat } from '~/data/kit/beats';
import {
  Component,
  type Kids,
  linear,
  type Name,
  type Node,
  type Options,
  prefab,
  type Tree,
} from '~/engine';
import { glide, play } from '../motion/feel';
import { column, flow, skin, use } from './blocks';
import { CAPTION, itemFace, SECOND_LINE } from './faces';
import type ItemFace from './ItemFace';
import type { Thing } from './ItemFace';
import { perLook } from './perLook';
import { CELL, CELLS } from './places';
import { thingsOf } from './things';

/** Things round a free middle or in a row, and a light that runs over them until it stands on one. */
export default class LightRing extends Component {
  faces: ItemFace[] = [];
  lights: Node[] = [];
  /** Of a row: it is as long as its things need. */
  places: Node[] = [];
  private end?: () => void;

  /** A ring's things stand clockwise from the upper left corner. */
  show(things: string | readonly Thing[]): void {
    const shown = typeof things === 'string' ? thingsOf(things) : things;
    this.faces.forEach((face, i) => void face.show(shown[i]));
    this.places.forEach((place, i) => {
      place.active = i < shown.length;
    });
  }

  light(lit?: Beat['lit']): void {
    this.lights.forEach((light, i) => {
      light.active = lit === 'all' || lit === i;
    });
  }

  /**
   * Plays the beats, such as `runBeats` makes; the next touch ends them. Then `done` runs, once. `shown` is told of each
   * result at which the light has stood.
   */
  run(beats: readonly Beat[], done?: () => void, shown?: (result: number) => void): void {
    this.end?.();
    const last = beats.at(-1)?.time ?? 0;
    let next = 0;
    const set = (share: number) => {
      const before = next;
      while (next < beats.length && beats[next]!.time <= share * last + 1e-6) {
        const result = beats[next++]!.shown;
        if (result !== undefined) shown?.(result);
      }
      if (next === before) return;
      const { lit } = beats[next - 1]!;
      this.light(lit);
      if (share < 1 && lit !== undefined) play('tick');
    };
    this.light();
    this.end = glide(this.node, last, set, { easing: linear, reveals: true, done });
  }
}

const ringPrefab = perLook(({ columns, rows, size }: { columns: number; rows: number; size: number }) => {
  const step = size + CELLS;
  const around: [column: number, row: number][] = [];
  for (let x = 0; x < columns; x++) around.push([x, 0]);
  for (let y = 1; y < rows; y++) around.push([columns - 1, y]);
  for (let x = columns - 2; x >= 0; x--) around.push([x, rows - 1]);
  for (let y = rows - 2; y > 0; y--) around.push([0, y]);
  const edge = Math.round(size * 0.06);
  return prefab(
    LightRing,
    column(
      { w: columns * step - CELLS, h: rows * step - CELLS },
      around.map(([x, y]) => itemFace<LightRing>('faces[]', { size, at: { left: x * step, top: y * step } })),
      around.map(([x, y]) => {
        const at = { left: x * step - edge, top: y * step - edge };
        const side = size + 2 * edge;
        return skin<LightRing>('selected', { name: 'lights[]', hidden: true, w: side, h: side, at });
      }),
    ),
  );
});

/**
 * Things on the edge of a grid, twelve in 4 × 4, and what stands in its middle: `this.ring.show(rewards)`, then
 * `this.ring.run(runBeats(12, paces), done)`.
 */
export function lightRing<C>(
  name: Name<C, LightRing>,
  {
    columns = 4,
    rows = 4,
    size = CELL,
    ...box
  }: Options & { columns?: number; rows?: number; size?: number },
  ...middle: Kids<C>
): Tree<C> {
  const free = size + CELLS;
  return column<C>(
    box,
    use<C, LightRing>(name, () => ringPrefab({ columns, rows, size })),
    column<C>(
      {
        at: { left: free, right: free, top: free, bottom: free },
        justify: 'center',
        align: 'center',
        gap: 12,
      },
      ...middle,
    ),
  );
}

const rowPrefab = perLook(({ most, size }: { most: number; size: number }) => {
  const edge = Math.round(size * 0.06);
  const side = size + 2 * edge;
  const h = size + CAPTION + SECOND_LINE;
  const place = () =>
    column<LightRing>(
      { name: 'places[]', w: size, h },
      itemFace('faces[]', { size, named: true }),
      skin('selected', { name: 'lights[]', hidden: true, w: side, h: side, at: { left: -edge, top: -edge } }),
    );
  const box = { w: most * side, h, justify: 'center', align: 'center' } as const;
  return prefab(LightRing, column(box, flow({ gap: 2 * edge }, Array.from({ length: most }, place))));
});

/** At most so many things in a row with their names, and the same light: `this.row.run(swingBeats(3, won), done)`. */
export const lightRow = <C>(
  name: Name<C, LightRing>,
  { most = 5, size = CELL, ...box }: Options & { most?: number; size?: number } = {},
): Tree<C> => use<C, LightRing>(name, () => rowPrefab({ most, size }), box);
