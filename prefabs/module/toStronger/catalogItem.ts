/*
 * Builds one entry of a catalogue for `CatalogItem`. The lit skin lies over the unlit one and
 * starts hidden, so showing `selectedNode` is enough to mark the entry.
 */
import CatalogItem from '~/city/CatalogItem';
import { prefab } from '~/engine';
import { column, label, skin } from '~/ui/kit';

const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

export default prefab(
  CatalogItem,
  column(
    { w: 144, h: 84 },
    column(
      { w: 144, h: 76, justify: 'center', align: 'center' },
      skin('sideTabOff', FULL),
      skin('sideTabOn', { name: 'selectedNode', hidden: true, ...FULL }),
      label('label_catalog', ' ', {
        size: 24,
        align: 'center',
        w: 128,
        h: 36,
        fit: true,
        at: { left: 8, top: 20 },
      }),
    ),
  ),
);
