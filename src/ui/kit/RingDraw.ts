import { resultBeats } from '~/data/kit/beats';
import { Component, type Kids, type Name, type Node, type Options, prefab, type Tree } from '~/engine';
import { column, skin, use } from './blocks';
import { itemFace } from './faces';
import type ItemFace from './ItemFace';
import type { Thing } from './ItemFace';
import type LightRing from './LightRing';
import { lightRing } from './LightRing';
import { perLook } from './perLook';
import { CELL, CELLS } from './places';
import { thingsOf } from './things';

/** Twelve places in 4 × 4; within them three times three of what was won. */
const SIDES = 4;
const WON = 3;

/** Prizes in a ring. A light runs to what was won; of several draws each joins those that lie in the middle. */
export default class RingDraw extends Component {
  ring!: LightRing;
  middle!: Node;
  won: ItemFace[] = [];
  private prizes: readonly Thing[] = [];

  show(prizes: string | readonly Thing[]): void {
    this.prizes = typeof prizes === 'string' ? thingsOf(prizes) : prizes;
    this.ring.show(this.prizes);
  }

  /** Plays to each result, a place from 0; the next touch ends it. Then `done` runs, once. */
  play(results: readonly number[], done: () => void): void {
    for (const face of this.won) face.node.active = false;
    // The award shows the last one with all others
    const join = (result: number) => {
      const face = this.won[result];
      if (!face || result === results.length - 1) return;
      this.middle.active = true;
      face.node.active = true;
      face.show(this.prizes[results[result]!]);
    };
    const end = () => {
      this.middle.active = false;
      done();
    };
    this.ring.run(resultBeats(this.ring.faces.length, results), end, join);
  }
}

const drawPrefab = perLook(({ size }: { size: number }) => {
  const free = size + CELLS;
  const small = (2 * size + CELLS - (WON + 1) * CELLS) / WON;
  const places = Array.from({ length: WON * WON }, (_, i) => ({
    left: CELLS + (i % WON) * (small + CELLS),
    top: CELLS + Math.floor(i / WON) * (small + CELLS),
  }));
  return prefab(
    RingDraw,
    column(
      { w: SIDES * free - CELLS, h: SIDES * free - CELLS },
      lightRing('ring', { size }),
      skin(
        'panelInset',
        { name: 'middle', hidden: true, at: { left: free, right: free, top: free, bottom: free } },
        places.map(at => itemFace<RingDraw>('won[]', { size: small, at, hidden: true })),
      ),
    ),
  );
});

/**
 * A draw from twelve prizes, and what stands in their middle between the draws. What is won is given once, however it ends:
 *
 *     ok: ({ indexList, itemVoList }) =>
 *       playThen(this, done => this.ring.play(indexList, done), () => globalManager.receiveAndShow(itemVoList)),
 */
export function ringDraw<C>(
  name: Name<C, RingDraw>,
  { size = CELL, ...box }: Options & { size?: number } = {},
  ...middle: Kids<C>
): Tree<C> {
  const free = size + CELLS;
  return column<C>(
    box,
    column<C>(
      {
        at: { left: free, right: free, top: free, bottom: free },
        justify: 'center',
        align: 'center',
        gap: 12,
      },
      ...middle,
    ),
    use<C, RingDraw>(name, () => drawPrefab({ size })),
  );
}
