/*
 * Builds the equipment breach modal around the shared growth step, which gets faces, two lines and
 * a price. A step-back button stands beside it.
 */
import { prefab } from '~/engine';
import { stepBackButton } from '~/gear/equipment/besideGrow';
import EquipBreachUI from '~/gear/equipment/EquipBreachUI';
import { label, modal } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';

/**
 * The label for the highest level is placed from the bottom edge, so it lies over the step instead
 * of taking room.
 */
export default prefab(
  EquipBreachUI,
  modal(
    Lang[100734],
    {},
    growthStep('step', {
      w: 504,
      faces: true,
      lines: 2,
      price: { digits: 7, enough: ColorType.TAVRIN_WHITE, coinsLast: true },
      rows: 2,
    }),
    stepBackButton('degeneration'),
    label('@maxNode', Lang[100737], {
      size: 24,
      quality: 5,
      align: 'center',
      at: { left: 28, right: 28, bottom: 150 },
    }),
  ),
);
