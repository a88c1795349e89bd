/*
 * Builds the dialog for levelling a relic: its attributes in an inset list, the growth step with
 * essence as notes, and a button that leads to rebirth.
 */
import { prefab } from '~/engine';
import ReliceLvUp from '~/gear/relics/ReliceLvUp';
import { button, label, list, modal, row, skin } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import Lang from '~/words/Lang';

/**
 * The inset leaves 504 - 2 * 16 = 472 for its rows, the width that reliceLvUpItem is built with;
 * change both together.
 */
export default prefab(
  ReliceLvUp,
  modal<ReliceLvUp>(
    Lang[101426],
    {},
    skin<ReliceLvUp>(
      'panelInset',
      { w: 504, pad: [8, 16], gap: 4 },
      label('', Lang[101427], { size: 20, quality: 5 }),
      list('rows', 'module/general/reliceLvUpItem', { h: 152 }),
    ),
    growthStep('step', {
      w: 504,
      faces: true,
      price: true,
      many: Lang[101428],
      notes: 'icon/item/essence',
    }),
    row<ReliceLvUp>(
      { w: 504, justify: 'between', align: 'center' },
      label('', Lang[101429], { size: 20, quality: 5 }),
      button('', '重生', 'btn_return', { look: 'Blue', h: 52, size: 22 }),
    ),
  ),
);
