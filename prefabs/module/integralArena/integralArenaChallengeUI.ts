/*
 * Builds the promotion challenge dialog: an explanation, three rivals that call `fight`, and the
 * remaining turns with a way to buy more.
 */
import IntegralArenaChallengeUI from '~/contests/integral/IntegralArenaChallengeUI';
import { rivalCell } from '~/contests/integral/IntegralArenaItem';
import { turnsLine } from '~/contests/TurnsLine';
import { prefab } from '~/engine';
import { button, flow, label, modal, row } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The exchange button is pinned to the right edge, so the width of the turns text does not move
 * it.
 */
export default prefab(
  IntegralArenaChallengeUI,
  modal(
    Lang[101565],
    { w: 632, pad: [60, 24, 24, 24] },
    label('', Lang[101557], { size: 20, align: 'center' }),
    flow(
      { h: 240, gap: 7 },
      [0, 1, 2].map(() => rivalCell<IntegralArenaChallengeUI>('rivals[]', 'fight')),
    ),
    row(
      { h: 72, align: 'center' },
      turnsLine('turns', 'buy', { before: Lang[101558] }),
      button('', Lang[101559], 'exchange', { look: 'Blue', at: { right: 0, top: 6 } }),
    ),
  ),
);
