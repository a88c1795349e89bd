/*
 * A 104 by 144 equipment cell with a named slot that reports taps to 'clicked'; newEquipMasterUI
 * places six of them.
 */
import { prefab } from '~/engine';
import PublicEquipItem from '~/gear/equipment/PublicEquipItem';
import { column } from '~/ui/kit';
import { slotCell } from '~/ui/kit/SlotCell';

export default prefab(
  PublicEquipItem,
  column({ w: 104, h: 144 }, slotCell('slot', 'clicked', { named: true })),
);
