/*
 * Builds an item picker: a list with one confirm button below, and a notice for an empty bag.
 */
import { prefab } from '~/engine';
import { button, column, label, list, modal } from '~/ui/kit';
import CommonChoiceUI from '~/ui/panels/CommonChoiceUI';
import Lang from '~/words/Lang';

/**
 * The notice starts hidden and is stretched over the list's area, so showing it moves nothing else
 * in the window.
 */
export default prefab(
  CommonChoiceUI,
  modal(
    '道具选择',
    { h: 660, w: 580, pad: [56, 28, 24, 28] },
    column(
      { grow: 1 },
      list('tableView', 'cell/choseGodCirdItem'),
      column(
        {
          name: 'none',
          hidden: true,
          at: { left: 0, right: 0, top: 0, bottom: 0 },
          justify: 'center',
          align: 'center',
        },
        label('', '背包里还没有可用的道具', { size: 22, align: 'center', opacity: 170 }),
      ),
    ),
    button('', Lang[100140], 'sureBtn', { w: 200, self: 'center' }),
  ),
);
