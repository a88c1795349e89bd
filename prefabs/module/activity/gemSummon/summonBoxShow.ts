import { prefab } from '~/engine';
import summonBoxShow from '~/ui/items/summonBoxShow';
import { button, column, list, modal } from '~/ui/kit';

export default prefab(
  summonBoxShow,
  modal(
    '奖励预览',
    { w: 540, title: 'T_title', close: 'close' },
    column(
      { h: 316, justify: 'center', align: 'center' },
      list('list', 'cell/newItem', { w: 448, h: 272, grow: undefined }),
    ),
    button('', '确 定', 'close', { caption: 'T_sure', self: 'center', w: 200 }),
  ),
);
