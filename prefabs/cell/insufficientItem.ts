/*
 * Shows one item on a card: its icon, a name over a fainter description, and a button for onClick.
 * The middle column grows, so it takes the width left between the icon and the button.
 */
import { prefab } from '~/engine';
import { button, card, column, label, sprite } from '~/ui/kit';
import InsufficientItem from '~/ui/panels/InsufficientItem';
import Lang from '~/words/Lang';

export default prefab(
  InsufficientItem,
  column(
    { w: 500, h: 104 },
    card(
      { h: 96 },
      sprite('icon_Srpite', '', { w: 68, h: 68 }),
      column(
        { grow: 1, gap: 8 },
        label('shoppingName', '', { size: 24, w: 240, h: 32, fit: true }),
        label('shoppingdis', '', { size: 18, w: 240, h: 26, fit: true, opacity: 200 }),
      ),
      button('', Lang[100245], 'onClick', { look: 'Blue', w: 120, h: 56, size: 24 }),
    ),
  ),
);
