/*
 * Builds the bar that shows the ticket count beside a button for more. The tree names its parts by
 * text, so the component it is built into must have the members that Holding lists.
 */
import type { Component, Label, Node, Tree } from '~/engine';
import { button, dot, flow, label, row, skin } from '~/ui/kit';

interface Holding extends Component {
  held: Label;
  ticketDot: Node;
  showGetCards(): void;
}

/** Tickets for the box of nine, and the way to more. */
export const ticketStrip = <C extends Holding>(): Tree<C> => {
  const strip = skin<Holding>(
    'panelInset',
    { h: 72, dir: 'row', pad: [8, 16], gap: 12, align: 'center' },
    flow(
      { grow: 1, h: 34, gap: 8, justify: 'start', align: 'center' },
      label('', '礼盒券：', { size: 22 }),
      label('held', '0', { size: 24, quality: 5 }),
    ),
    row({ w: 148 }, button('', '获取礼券', 'showGetCards', { look: 'Blue', w: 148 }, dot('ticketDot'))),
  );
  // The strip touches only what Holding declares, so it fits each C that extends it.
  return strip as Tree<C>;
};
