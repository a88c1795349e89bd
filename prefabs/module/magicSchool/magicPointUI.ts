/*
 * Lays out the skill tree dialog: the points left, the skills in centred rows and a reset button.
 * The row counts make 2 + 2 + 4 + 2 + 4 + 2 + 1 = 17 skills, and magicPointUI reaches them as
 * skills[].
 */
import { prefab } from '~/engine';
import type magicPointItem from '~/support/magicPointItem';
import magicPointUI from '~/support/magicPointUI';
import { button, column, modal, pair, row, skin, use } from '~/ui/kit';
import Lang from '~/words/Lang';
import skill from './magicPointItem';

/** Skills beside one another, from those that come first to the last. */
const rows = [2, 2, 4, 2, 4, 2, 1];

/**
 * Skills are created row by row, so counted from 0 the third row holds 4 to 7 and the last one 16.
 * Changing a count shifts the later ones. The widest row takes 4 * 68 + 3 * 56 = 440.
 */
export default prefab(
  magicPointUI,
  modal(
    '专精',
    { w: 600, pad: [52, 24, 20, 24] },
    row({ h: 30, justify: 'center' }, pair(Lang[105126], 'points')),
    skin(
      'panelInset',
      { pad: [12, 0, 8, 0] },
      column(
        { gap: 4 },
        ...rows.map(count =>
          row<magicPointUI>(
            { justify: 'center', gap: 56 },
            ...Array.from({ length: count }, () =>
              use<magicPointUI, magicPointItem>('skills[]', () => skill),
            ),
          ),
        ),
      ),
    ),
    button('', Lang[100985], 'reset', { look: 'Blue', self: 'center', w: 180 }),
  ),
);
