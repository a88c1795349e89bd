/*
 * Shows one piece of equipment with its description and, below, the set it belongs to: the pieces
 * in a list and the bonuses as marked lines. The 492 by 240 list has room for three by two cells
 * of 164 by 120.
 */
import { prefab } from '~/engine';
import NewEquipDetailsUI from '~/gear/equipment/NewEquipDetailsUI';
import { flow, label, list, modal, skin, sprite } from '~/ui/kit';
import { thingPane } from '~/ui/kit/ThingPane';

const WIDTH = 528;
/**
 * Rows are built up front, each with one mark and one text, so the same index in 'bonuses[]',
 * 'marks[]' and 'bonusTexts[]' means the same row. A tenth bonus would have no row.
 */
const LINES = 9;

export default prefab(
  NewEquipDetailsUI,
  modal(
    '装备详情',
    { w: 584 },
    thingPane('pane', { w: WIDTH }),
    label('descT', '', { size: 20, quality: 5, w: WIDTH, wrap: true }),
    skin(
      'panelInset',
      { name: 'suit', pad: [12, 16], gap: 8, w: WIDTH },
      label('suitName', '', { size: 24, quality: 5, h: 32 }),
      list('pieces', 'module/equipment/equipDetailsItem', { w: 492, h: 240, grow: 0, self: 'center' }),
      flow(
        { dir: 'column', gap: 2, h: 160, w: 492, justify: 'start' },
        ...Array.from({ length: LINES }, () =>
          flow<NewEquipDetailsUI>(
            { name: 'bonuses[]', w: 492, h: 28, gap: 6, justify: 'start', align: 'center' },
            sprite('marks[]', 'ui:starOff', { w: 22, h: 22 }),
            label('bonusTexts[]', '', { size: 20 }),
          ),
        ),
      ),
    ),
  ),
);
