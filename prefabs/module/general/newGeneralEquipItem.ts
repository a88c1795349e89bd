import { prefab } from '~/engine';
import GeneralCommonUse from '~/heroes/GeneralCommonUse';
import { column } from '~/ui/kit';
import { slotCell } from '~/ui/kit/SlotCell';

/** One of the six pieces that a hero wears. */
export default prefab(
  GeneralCommonUse,
  column({ w: 84, h: 124 }, slotCell('slot', 'clickSelf', { size: 84, named: true })),
);
