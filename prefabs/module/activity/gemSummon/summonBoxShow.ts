/*
 * Builds a reward dialog with a list of item cells, a text for the empty case and a button that
 * closes the panel.
 */
import { prefab } from '~/engine';
import summonBoxShow from '~/ui/items/summonBoxShow';
import { button, closePanel, label, list, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The 448 wide list is centred in the 540 wide dialog, which leaves 46 on each side.
 */
export default prefab(
  summonBoxShow,
  modal(
    Lang[100241],
    { w: 540 },
    list('list', 'cell/newItem', { w: 448, h: 272, grow: undefined, self: 'center' }),
    label('@empty', '这里没有奖励', { size: 22, align: 'center', self: 'center' }),
    button('', Lang[100140], closePanel, { self: 'center', w: 200 }),
  ),
);
