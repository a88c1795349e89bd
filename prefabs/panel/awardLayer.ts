import { prefab } from '~/engine';
import AwardPanel from '~/ui/items/AwardPanel';
import { button, column, figure, label, list, row, skin, title, use } from '~/ui/kit';
import { notice } from '~/ui/kit/notices';
import itemShow from '../cell/itemShow';

export default prefab(
  AwardPanel,
  notice(
    { title: 'banner' },
    row(
      { name: 'chapterTitle', hidden: true, at: { left: 0, right: 0, top: 280 }, justify: 'center' },
      skin(
        'ribbon',
        { h: 88, minW: 360, pad: [0, 44, 8, 44], justify: 'center' },
        title('', '章节奖励', { size: 44 }),
      ),
    ),
    title('@critical', '暴 击', { size: 40, quality: 7, hidden: true }),
    label('bought', '', { size: 24, quality: 5, align: 'center' }),
    column(
      { w: 570, h: 482, justify: 'center', align: 'center' },
      column(
        { name: 'single', at: { left: 205, top: 152 }, w: 160, h: 170, justify: 'center', align: 'center' },
        figure('', 'vfx/daojuguang', { at: { left: 80, top: 70 } }),
        use('item', () => itemShow, { scale: 1.3 }),
      ),
      list('list', 'cell/itemShow', { w: 570, h: 438 }),
    ),
    // Pressing the button stops its own actions
    column({ name: 'sure' }, button('', '确定', 'onClose', { w: 200 })),
  ),
);
