/*
 * Lays out one server group in the left list: a card with its name and a highlight that fills the
 * card behind the text.
 */
import { prefab } from '~/engine';
import selectSerLeftItem from '~/login/selectSerLeftItem';
import { column, label, skin } from '~/ui/kit';

/**
 * Of the 84 in height, the lowest 8 are padding that parts the rows.
 */
export default prefab(
  selectSerLeftItem,
  column(
    { w: 156, h: 84, pad: [0, 0, 8, 0] },
    skin(
      'card',
      { grow: 1, justify: 'center', align: 'stretch', pad: [0, 6] },
      skin('sideTabOn', { name: 'highlight', at: { left: 0, right: 0, top: 0, bottom: 0 } }),
      label('nameT', '', { size: 20, h: 60, align: 'center', fit: true }),
    ),
  ),
);
