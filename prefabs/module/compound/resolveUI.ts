/*
 * Builds the resolve window on the same slots, fee line and one-key button as the compound window,
 * with six kinds to choose from.
 */
import { prefab } from '~/engine';
import { places } from '~/gear/spare/Places';
import ResolveUI from '~/gear/spare/ResolveUI';
import { button, modal, row, tabs } from '~/ui/kit';
import { priceTag } from '~/ui/kit/trade';
import Lang from '~/words/Lang';

/**
 * Captions in tab order; adding or moving one shifts the positions of those after it.
 */
const kinds = [Lang[100801], Lang[100802], Lang[100803], Lang[100804], Lang[104205], Lang[104217]];

export default prefab(
  ResolveUI,
  modal<ResolveUI>(
    Lang[100800],
    { w: 604 },
    tabs('tabs', kinds, 'chooseKind', { w: 548, size: 18 }),
    places('places'),
    priceTag('fee', { icon: 'icon/item/money' }),
    row<ResolveUI>(
      { justify: 'center', gap: 28 },
      button('', Lang[100778], 'oneKeyBtn', { look: 'Blue', w: 200 }),
      button('#go', Lang[100800], 'resolveBtn', { w: 200 }),
    ),
  ),
);
