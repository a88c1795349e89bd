/*
 * Lays out the dialog for raising one skill: its face, name and level on top, then a cost, a
 * caption and a growth step.
 */
import { prefab } from '~/engine';
import magicPointLevelUpUI from '~/support/magicPointLevelUpUI';
import { column, label, modal, row } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';
import { growthStep } from '~/ui/kit/GrowthStep';

/**
 * The face is marked untouched, as in magicPointItem, and here nothing around it takes a tap
 * either. The step has a single line.
 */
export default prefab(
  magicPointLevelUpUI,
  modal(
    '专精',
    { w: 520, pad: [56, 28, 24, 28] },
    row(
      { gap: 16, align: 'center', self: 'center', w: 420 },
      itemFace('face', { size: 92, untouched: true }),
      column({ gap: 6 }, label('skillName', '', { size: 24, quality: 5 }), label('level', '', { size: 20 })),
    ),
    label('cost', '', { size: 20, align: 'center', self: 'center' }),
    label('caption', '', { size: 20, quality: 5, align: 'center', self: 'center' }),
    growthStep('step', { w: 460, lines: 1 }),
  ),
);
