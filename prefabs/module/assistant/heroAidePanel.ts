/*
 * Builds a modal summing up the aides: total bonus and count on top, the hero list or its empty
 * notice in a fixed 500-high area, then a close button.
 */
import { prefab } from '~/engine';
import HeroAidePanel from '~/support/HeroAidePanel';
import { button, closePanel, column, list, modal, pair } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import Lang from '~/words/Lang';

export default prefab(
  HeroAidePanel,
  modal(
    Lang[100685],
    { w: 608, pad: [56, 24, 24, 24] },
    column({ gap: 4 }, pair(Lang[100676], 'bonus'), pair(Lang[100686], 'count')),
    column(
      { h: 500 },
      list('list', 'module/assistant/heroLine'),
      nothing('empty', Lang[100683], { icon: 'sign/hero' }),
    ),
    button('', Lang[100225], closePanel, { self: 'center', w: 180 }),
  ),
);
