/*
 * Builds a modal with a grid of choices and one button that confirms the pick; the title is a
 * named node.
 */
import { prefab } from '~/engine';
import ChoseGodCird from '~/gear/bag/ChoseGodCird';
import { button, list, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The grid's fixed 520 fits within the 588 - 56 = 532 inside the pads.
 */
export default prefab(
  ChoseGodCird,
  modal(
    Lang[100718],
    { title: 'titleT', w: 588, pad: [64, 28, 28, 28] },
    list('grid', 'cell/choseGodCirdItem', { w: 520, h: 168, grow: 0, self: 'center' }),
    button('', Lang[100140], 'sureItem', { w: 200, self: 'center' }),
  ),
);
