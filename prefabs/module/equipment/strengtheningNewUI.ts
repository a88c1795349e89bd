/*
 * Holds two growth steps of equipment, strengthening and refining, in one modal, with buttons for
 * stepping back and for finding material. Both steps share one look and one place, so
 * NewStrengtheningUI has to keep one of them hidden. The effect node has no size: it is a point at
 * 280, 200, above the rest through z 9.
 */
import { prefab } from '~/engine';
import { stepBackButton, waysToMore } from '~/gear/equipment/besideGrow';
import NewStrengtheningUI from '~/gear/equipment/NewStrengtheningUI';
import { column, flow, label, modal } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';

const look = { w: 504, faces: true, lines: 2 };

export default prefab(
  NewStrengtheningUI,
  modal(
    Lang[100693],
    { title: 'titleText' },
    flow(
      // It stands there in place of refining, not above it
      { name: 'strengtheningNode', dir: 'column', gap: 10, margin: [0, 0, -200, 0] },
      growthStep('strengthening', { ...look, many: Lang[101130], notes: 'icon/item/money' }),
      label('luckHint', Lang[101131], { size: 20, quality: 5, align: 'center' }),
    ),
    growthStep('refining', {
      ...look,
      bar: true,
      price: { digits: 7, enough: ColorType.TAVRIN_WHITE },
      rows: 2,
    }),
    stepBackButton('degeneration'),
    waysToMore('btn_getAway'),
    column({ name: 'effectLvUpNode', w: 0, h: 0, at: { left: 280, top: 200 }, z: 9 }),
  ),
);
