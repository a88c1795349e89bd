/*
 * Builds the upgrade dialog: the contract cell on top, the growth step with its price below, then
 * a note on where to get more.
 */
import { prefab } from '~/engine';
import HeroContractLvUp from '~/support/HeroContractLvUp';
import { column, label, modal, skin, use } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import Lang from '~/words/Lang';
import heroContractItem from './heroContractItem';

/**
 * The column of no size sits at 74, 128, the middle of the 148 by 256 cell. Its ribbon therefore
 * lies over the card without moving the content below.
 */
export default prefab(
  HeroContractLvUp,
  modal(
    Lang[100655],
    { w: 600, pad: [56, 28, 24, 28], gap: 16 },
    column(
      { self: 'center', w: 148, h: 256 },
      use('card', () => heroContractItem),
      column(
        { w: 0, h: 0, at: { left: 74, top: 128 } },
        skin(
          'ribbon',
          { name: 'activated', hidden: true, w: 200, h: 64, justify: 'center', align: 'center' },
          label('', '激活成功', { size: 26, align: 'center' }),
        ),
      ),
    ),
    growthStep('step', { w: 540, lines: 4, price: true }),
    label('', '注：前往公会BOSS获取', { size: 18, self: 'center' }),
  ),
);
