import { Component, type Label, type Name, type Options, prefab, type Sprite, type Tree } from '~/engine';
import Lang from '~/words/Lang';
import { column, label, sprite, use } from './blocks';
import { perLook } from './perLook';

const MEDALS = 3;

/** The place on a ranking: medals for the first three, then numbers. */
export default class PlaceMark extends Component {
  medal!: Sprite;
  text!: Label;

  /**
   * From 1; 0 for one who isn't ranked, nothing where places don't count. `text` stands for places without a medal
   * in place of the bare number: "第4名", "11-20名".
   */
  show(place: number | undefined, text?: string): void {
    const hasMedal = !!place && place <= MEDALS;
    this.medal.setFrame('ui', hasMedal ? `rank${place}` : place && text === undefined ? 'rankN' : '');
    const unranked = place === 0 ? Lang[100091] : '';
    this.text.string = hasMedal ? '' : (text ?? (place ? String(place) : unranked));
  }
}

interface Look {
  /** Side of the medal. */
  size?: number;
  w?: number;
}

const markPrefab = perLook(({ size, w }: Required<Look>) => {
  const letters = Math.max(20, Math.round(size * 0.36));
  return prefab(
    PlaceMark,
    column(
      { w, h: size },
      sprite('medal', '', { w: size, h: size, at: { left: (w - size) / 2, top: 0 } }),
      label('text', '', {
        size: letters,
        w,
        h: letters + 8,
        fit: true,
        align: 'center',
        at: { left: 0, top: (size - letters - 8) / 2 - 1 },
      }),
    ),
  );
});

/** `this.place.show(rank)`. With `w` there is room for words beside the medal's width. */
export const placeMark = <C>(
  name: Name<C, PlaceMark>,
  { size = 64, w = size, ...box }: Options & Look = {},
): Tree<C> => use<C, PlaceMark>(name, () => markPrefab({ size, w }), box);
