import type { Component, Kids, Name, Node, Tree } from '~/engine';
import { column, row, sprite } from '~/ui/kit';
import type { Board } from './boards';

interface BoardOptions<C> {
  picture: string;
  board: Board;
  /** Side of a place. */
  side: number;
  place: (index: number) => Tree<C> | readonly Tree<C>[];
  /** Binds what holds them all. */
  holder?: Name<C, Node>;
  /** What stands below them: the price of the next draw. */
  foot: Kids<C>;
}

/** The ground of a pool with its places; what follows lies on all of them. */
export const poolBoard = <C extends Component>(
  { picture, board, side, place, holder, foot }: BoardOptions<C>,
  ...over: Kids<C>
): Tree<C> => {
  const { width, height, places } = board;
  return row(
    { grow: 1, justify: 'center', align: 'start' },
    column(
      { w: width, h: height },
      sprite('', picture, { at: { left: 0, top: 0 } }),
      column<C>(
        { name: holder, at: { left: 0, top: 0 }, w: width, h: height },
        ...places.map(([right, up], i) =>
          column<C>(
            {
              at: { left: width / 2 + right - side / 2, top: height / 2 - up - side / 2 },
              w: side,
              h: side,
              justify: 'center',
              align: 'center',
            },
            place(i),
          ),
        ),
      ),
      row(
        { at: { left: 0, right: 0, bottom: 0 }, h: 56, justify: 'center', align: 'center', gap: 28 },
        ...foot,
      ),
      ...over,
    ),
  );
};
