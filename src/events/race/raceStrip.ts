import type { Component, Label, Method, Tree } from '~/engine';
import { button, flow, label, row, skin } from '~/ui/kit';

interface Summed extends Component {
  sum: Label;
}

/** Above a page's list: how far the player is, and the way to more. */
export const raceStrip = <C extends Summed>(caption: string, text: string, on: Method<C>): Tree<C> =>
  skin<C>(
    'panelInset',
    { h: 76, dir: 'row', pad: [10, 16], gap: 12, align: 'center' },
    flow<C>(
      { grow: 1, h: 34, gap: 8, justify: 'start', align: 'center' },
      label('', caption, { size: 22 }),
      label('sum' as never, '0', { size: 24, quality: 5 }),
    ),
    row<C>({ w: 148 }, button('', text, on, { look: 'Blue', w: 148 })),
  );
