/*
 * Builds the promotion notice: the new badge with a glow and a line of text beneath.
 */
import { danBadge } from '~/contests/integral/DanBadge';
import IntegralArenaChallengeSuccessUI from '~/contests/integral/IntegralArenaChallengeSuccessUI';
import { prefab } from '~/engine';
import { column, label, modal, skin } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The shine is placed before the badge so that it lies behind it, and being pinned, it does not
 * push the badge aside.
 */
export default prefab(
  IntegralArenaChallengeSuccessUI,
  modal(
    '晋级成功',
    { w: 480 },
    column(
      { h: 240, justify: 'center', align: 'center' },
      skin('shine', { at: { left: 52, top: -40 }, opacity: 150 }),
      danBadge('dan'),
    ),
    label('', Lang[101556], { size: 20, align: 'center' }),
  ),
);
