import { prefab } from '~/engine';
import RunesSealCutting from '~/gear/runes/RunesSealCutting';
import { column, label } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import Lang from '~/words/Lang';

export default prefab(
  RunesSealCutting,
  column(
    { w: 560, h: 486, align: 'center' },
    column(
      { grow: 1, justify: 'center' },
      label('', Lang[104041], { size: 22, quality: 5, align: 'center' }),
    ),
    growthStep('step', { w: 540, bar: true, lines: 2, price: { digits: 6 } }),
    label('@top', Lang[100737], {
      size: 26,
      quality: 5,
      align: 'center',
      at: { left: 0, right: 0, bottom: 14 },
    }),
  ),
);
