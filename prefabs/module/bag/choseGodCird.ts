import { prefab } from '~/engine';
import ChoseGodCird from '~/gear/bag/ChoseGodCird';
import { button, column, list, modal } from '~/ui/kit';
import Lang from '~/ui/Lang';

export default prefab(
  ChoseGodCird,
  modal(
    Lang[100718],
    { title: 'titleT', w: 588, h: 520, pad: [60, 28, 28, 28] },
    column(
      { grow: 1, justify: 'center', align: 'center' },
      list('grid', 'cell/choseGodCirdItem', { w: 520, h: 336, grow: 0 }),
    ),
    button('', Lang[100140], 'sureItem', { w: 200, self: 'center' }),
  ),
);
