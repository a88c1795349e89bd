import { prefab } from '~/engine';
import GeneralCommonUse from '~/heroes/GeneralCommonUse';
import { column } from '~/ui/kit';
import { slotCell } from '~/ui/kit/SlotCell';

/** A hero of the formation. */
export default prefab(
  GeneralCommonUse,
  column({ w: 88, h: 88 }, slotCell('slot', 'clickSelf', { size: 88 })),
);
