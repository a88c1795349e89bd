/*
 * Announces a new record in a dialog under a ribbon, over a backdrop that calls onClose. Its three
 * lines share the name lines[] and the height 52: the old record, the new one with its gain behind
 * an arrow, and the diamonds earned.
 */
import RecordHighUI from '~/campaign/RecordHighUI';
import { prefab } from '~/engine';
import { column, digits, flow, label, row, skin, sprite, title } from '~/ui/kit';
import { backdrop } from '~/ui/kit/templates';
import Lang from '~/words/Lang';

/**
 * Figures start at 0 until RecordHighUI sets them. They are drawn from pictures, and the spacing
 * of -8 pulls neighbouring digits closer together than their pictures are wide.
 */
const number = (name: 'before' | 'now' | 'gained' | 'diamonds') =>
  digits<RecordHighUI>(name, 'recordHigh', 'recordHigh_number_Num-', '0', { spacing: -8 });

export default prefab(
  RecordHighUI,
  column(
    { justify: 'center', align: 'center' },
    backdrop('onClose', undefined, true),
    skin(
      'dialog',
      { w: 560, pad: [64, 32, 36, 32], gap: 18, align: 'center' },
      row(
        { name: 'seal', at: { left: 0, right: 0, top: -40 }, h: 84, justify: 'center', align: 'center' },
        skin(
          'ribbon',
          { h: 84, minW: 320, pad: [0, 40, 8, 40], justify: 'center' },
          title('', '历史新高', { size: 44 }),
        ),
      ),
      flow(
        { name: 'lines[]', gap: 12, align: 'center', h: 52 },
        label('', Lang[101907], { size: 24 }),
        number('before'),
      ),
      flow(
        { name: 'lines[]', gap: 12, align: 'center', h: 52 },
        label('', Lang[101908], { size: 24, quality: 5 }),
        number('now'),
        sprite('@arrow', 'ui:up', { w: 32, h: 32 }),
        number('gained'),
      ),
      flow(
        { name: 'lines[]', gap: 12, align: 'center', h: 52 },
        sprite('', 'icon/gold', { w: 44, h: 44 }),
        number('diamonds'),
      ),
    ),
  ),
);
