import type { CostLook } from '~/ui/kit/CostLine';
import ColorType from '~/ui/uiUtils/ColorType';

/** How the school and the sacrifices write what they cost. */
export const studyPrice: CostLook = {
  digits: 4,
  alone: 'coins',
  enough: ColorType.TAVRIN_WHITE,
  explains: true,
};
