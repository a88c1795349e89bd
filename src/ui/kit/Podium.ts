import {
  Component,
  type Label,
  type Method,
  type Name,
  type Node,
  type Options,
  prefab,
  type Tree,
} from '~/engine';
import { column, label, skin, tapArea, use } from './blocks';
import { caller } from './blocks/binding';
import { perLook } from './perLook';
import { showHero } from './showHero';

/** One of the first three. */
export interface Winner {
  name: string;
  /** The hero that stands for the player. */
  hero: number;
  /** Rebirths of that hero. */
  reborn?: number;
  /** What the ranking counts: "980万". */
  value?: string;
}

const WIDTH = 600;
const HEIGHT = 416;
/** Above the steps, for the figures with the tallest hats and their names. */
const ABOVE = 206;
const FIGURE = 0.92;
/** Where the first three stand on the steps. */
const FEET = [
  [300, 20],
  [102, 64],
  [498, 96],
] as const;
const WIDE = 190;
/** A name without a figure stands so much lower, on the step. */
const LOWER = ABOVE - 44;

/** The first three of a ranking with their heroes. */
export default class Podium extends Component {
  places: Node[] = [];
  heroes: Node[] = [];
  titles: Label[] = [];
  values: Label[] = [];
  taps: ((index: number) => void)[] = [];
  private readonly tops: number[] = [];

  /** In the order of their places; fewer leave steps empty. */
  show(winners: readonly Winner[]): void {
    this.places.forEach((place, i) => {
      const winner = winners[i];
      place.active = !!winner;
      if (!winner) return;
      const { name, hero, reborn = 0, value = '' } = winner;
      const title = this.titles[i]!;
      title.string = name;
      this.values[i]!.string = value;
      this.tops[i] ??= title.node.y;
      const isShown = showHero(this.heroes[i]!, hero, { size: FIGURE, reborn });
      title.node.y = this.tops[i] - (isShown ? 0 : LOWER);
    });
  }

  tap(_touch: unknown, index: number): void {
    for (const call of this.taps) call(index);
  }
}

const podiumPrefab = perLook(() =>
  prefab(
    Podium,
    column(
      { w: WIDTH, h: HEIGHT },
      skin('podium', { at: { left: 0, top: ABOVE } }),
      FEET.map(([x, y], arg) =>
        tapArea<Podium>(
          '@places[]',
          'tap',
          { arg, w: WIDE, h: ABOVE + 10, at: { left: x - WIDE / 2, top: y } },
          column({ name: 'heroes[]', w: 0, h: 0, at: { left: WIDE / 2, top: ABOVE } }),
          label('titles[]', '', {
            size: 20,
            w: WIDE,
            h: 28,
            fit: true,
            align: 'center',
            at: { left: 0, top: 0 },
          }),
          label('values[]', '', {
            size: 18,
            quality: 5,
            w: WIDE,
            h: 26,
            fit: true,
            align: 'center',
            at: { left: 0, top: ABOVE + 15 },
          }),
        ),
      ),
    ),
  ),
);

/**
 * The first three of a ranking: `this.podium.show([{ name, hero, value }, …])`. A tap on one calls the component's
 * method with the place, from 0.
 */
export const podium = <C>(name: Name<C, Podium>, on: Method<C> | '' = '', options: Options = {}): Tree<C> =>
  use<C, Podium>(
    name,
    () => podiumPrefab({}),
    options,
    (made, owner) => {
      made.taps = caller(owner, on);
    },
  );
