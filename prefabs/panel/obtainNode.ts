/*
 * Builds a toast for something obtained: a fixed caption, then the item's name and number in one
 * line. ObtainNode fills in the last two.
 */
import { prefab } from '~/engine';
import { flow, label, skin } from '~/ui/kit';
import ObtainNode from '~/ui/panels/ObtainNode';
import Lang from '~/words/Lang';

export default prefab(
  ObtainNode,
  skin(
    'toast',
    { w: 420, h: 52, justify: 'center', align: 'center' },
    flow(
      { name: 'layerNode', gap: 12 },
      label('', Lang[100267], { size: 22 }),
      label('itemName', '', { size: 22 }),
      label('itemNum', '', { size: 22, quality: 5 }),
    ),
  ),
);
