/*
 * Builds a small gift window with a line of text, a list of rewards and one button. The function
 * takes the words and returns a new prefab for FinshCheckpoint, so evaluateGiftUI can use it too,
 * and a change of layout here shows in both windows.
 */
import FinshCheckpoint from '~/campaign/FinshCheckpoint';
import { prefab } from '~/engine';
import { button, column, label, list, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

/** The same for a passed stage and for a review. */
export const gift = (title: string, text: string) =>
  prefab(
    FinshCheckpoint,
    modal(
      title,
      { h: 400 },
      label('', text, { size: 22, align: 'center', self: 'center' }),
      column(
        { grow: 1, justify: 'center', align: 'center' },
        list('list', 'module/CustomsPass/earningsItem', { w: 448, h: 140, grow: 0 }),
      ),
      button('', Lang[100140], 'onClose', { arg: 1, w: 200, self: 'center' }),
    ),
  );

export default gift('通关礼', '走到这里不容易，收下这份礼物吧');
