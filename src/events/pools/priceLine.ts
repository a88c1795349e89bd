/*
 * Builds a centred line of caption, icon and number, whose values the component sets afterwards.
 */
import type { Component, Label, Sprite, Tree } from '~/engine';
import { flow, label, sprite } from '~/ui/kit';

/**
 * The field names equal those given to the sprite and the label below.
 */
interface Priced extends Component {
  price: Label;
  priceIcon: Sprite;
}

/** What the next draw costs. */
export const priceLine = <C extends Priced>(caption: string): Tree<C> => {
  const line = flow<Priced>(
    { h: 40, gap: 8, justify: 'center', align: 'center' },
    label('', caption, { size: 22 }),
    sprite('priceIcon', '', { w: 36, h: 36 }),
    label('price', '0', { size: 24, quality: 5 }),
  );
  return line as unknown as Tree<C>;
};
