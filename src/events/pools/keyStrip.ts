import type { Component, Kids, Label, Node, Tree } from '~/engine';
import { button, dot, flow, label, row, skin } from '~/ui/kit';

interface Holding extends Component {
  held: Label;
  keyDot: Node;
  showGetCards(): void;
}

/** How many keys of a pool the player has, and the way to more. Other buttons may stand before that. */
export const keyStrip = <C extends Holding>(caption: string, way: string, ...buttons: Kids<C>): Tree<C> => {
  const strip = skin<Holding>(
    'panelInset',
    { h: 72, dir: 'row', pad: [8, 16], gap: 12, align: 'center' },
    flow(
      { grow: 1, h: 34, gap: 8, justify: 'start', align: 'center' },
      label('', caption, { size: 22 }),
      label('held', '0', { size: 24, quality: 5 }),
    ),
    ...(buttons as unknown as Kids<Holding>),
    row({ w: 148 }, button('', way, 'showGetCards', { look: 'Blue', w: 148 }, dot('keyDot'))),
  );
  return strip as unknown as Tree<C>;
};

/** Leads to a look at all that a pool holds. */
export const previewButton = <C extends Component & { showLookRewards(): void }>(): Tree<C> => {
  const look = row<Component & { showLookRewards(): void }>(
    { w: 148 },
    button('', '奖励预览', 'showLookRewards', { look: 'Blue', w: 148 }),
  );
  return look as unknown as Tree<C>;
};
