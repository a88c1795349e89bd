import type { Method, Name, Node, Tree } from '~/engine';
import { button, label, tapArea } from '~/ui/kit';
import Lang from '~/words/Lang';

/** What stands at the left and at the right of the button by which a piece grows. */

const SIDE = 28;

export const stepBackButton = <C extends { back: Node }>(on: Method<C>): Tree<C> =>
  button<C>('@back' as Name<C, never>, Lang[101146], on, {
    look: 'Blue',
    h: 52,
    size: 22,
    at: { left: SIDE, bottom: SIDE + 2 },
  });

export const waysToMore = <C extends { getAway: Node }>(on: Method<C>): Tree<C> =>
  tapArea<C>(
    '@getAway' as Name<C, never>,
    on,
    { h: 52, align: 'center', justify: 'center', at: { right: SIDE, bottom: SIDE + 2 } },
    label('', Lang[101154], { size: 20, quality: 3 }),
  );
