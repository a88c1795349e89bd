/*
 * Lays out one row of partitionListUI, holding two legion names side by side.
 */
import { prefab } from '~/engine';
import PartitionListItem from '~/legion/wars/PartitionListItem';
import { column, label, skin } from '~/ui/kit';

/**
 * Both labels share the name labelNode[]; together with the gap they take 252 + 16 + 252 = 520,
 * which is the 548 card less its padding.
 */
const legion = () => label<PartitionListItem>('labelNode[]', '', { size: 20, w: 252, h: 30, fit: true });

export default prefab(
  PartitionListItem,
  column(
    { w: 548, h: 68 },
    skin('card', { w: 548, h: 60, dir: 'row', pad: [0, 14], gap: 16, align: 'center' }, legion(), legion()),
  ),
);
