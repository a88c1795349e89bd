import { prefab } from '~/engine';
import summonBoxShow from '~/ui/items/summonBoxShow';
import { button, closePanel, column, label, list, modal } from '~/ui/kit';

export default prefab(
  summonBoxShow,
  modal(
    '奖励预览',
    { w: 540, title: 'T_title' },
    column(
      { h: 316, justify: 'center', align: 'center' },
      list('list', 'cell/newItem', { w: 448, h: 272, grow: undefined }),
      label('@empty', '这里没有奖励', { size: 22, align: 'center', at: { left: 0, right: 0, top: 145 } }),
    ),
    button('', '确 定', closePanel, { caption: 'T_sure', self: 'center', w: 200 }),
  ),
);
