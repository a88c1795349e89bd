/*
 * Builds a preview of rewards still to come: the list, and beneath it either a state text or a
 * button to collect. FutureAward can rewrite both the title and the button's caption.
 */
import { prefab } from '~/engine';
import FutureAward from '~/ui/items/FutureAward';
import { button, column, label, list, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The state text is placed freely, so it takes no room in the 60 high column and the button stays
 * centred.
 */
export default prefab(
  FutureAward,
  modal(
    Lang[100241],
    { h: 360, title: 'titleT', close: 'close' },
    column(
      { grow: 1, justify: 'center', align: 'center' },
      list('list', 'module/CustomsPass/earningsItem', { w: 448, h: 140, grow: 0 }),
    ),
    column(
      { h: 60, justify: 'center', align: 'center' },
      label('stateT', '', { size: 24, align: 'center', at: { left: 0, right: 0, top: 14 } }),
      button('@getBtn', Lang[100240], 'getAward', { w: 200, caption: 'getText' }),
    ),
  ),
);
