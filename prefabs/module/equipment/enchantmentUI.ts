/*
 * Lays out the enchanting panel: two hint lines, the shared growth step with its faces, bar and
 * price, and a link to further sources of material.
 */
import { prefab } from '~/engine';
import { waysToMore } from '~/gear/equipment/besideGrow';
import EnchantmentUI from '~/gear/equipment/EnchantmentUI';
import { label, modal } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import Lang from '~/words/Lang';

/**
 * Shared by both hints, which differ only in quality. The const assertion keeps align as the
 * literal 'center'; widened to string, it would no longer fit an option that takes fixed words.
 */
const line = { size: 20, w: 504, h: 28, align: 'center', fit: true } as const;

export default prefab(
  EnchantmentUI,
  modal(
    Lang[103057],
    {},
    label('hint', '', { ...line, quality: 2 }),
    label('lowerHint', '', { ...line, quality: 5 }),
    growthStep('step', {
      w: 504,
      faces: true,
      bar: true,
      lines: 2,
      price: { digits: 6, explains: true },
      rows: 2,
    }),
    waysToMore('btn_getAway'),
    label('@maxNode', Lang[100737], {
      size: 24,
      quality: 5,
      align: 'center',
      at: { left: 28, right: 28, bottom: 130 },
    }),
  ),
);
