/*
 * Builds the notice that presents awards. There are two ways to show them: one enlarged item with
 * a light behind it, or a list for several. AwardPanel picks between them, and also reveals the
 * chapter ribbon and the critical title, which start hidden.
 */
import { prefab } from '~/engine';
import AwardPanel from '~/ui/items/AwardPanel';
import { button, column, figure, label, list, skin, title, use } from '~/ui/kit';
import { notice } from '~/ui/kit/notices';
import itemShow from '../cell/itemShow';

/**
 * The light comes before the item, so it stays behind it. Its left of 80 is the middle of the 160
 * wide box.
 */
export default prefab(
  AwardPanel,
  notice(
    { title: 'banner' },
    skin(
      'ribbon',
      { name: 'chapterTitle', hidden: true, h: 88, minW: 360, pad: [0, 44, 8, 44], justify: 'center' },
      title('', '章节奖励', { size: 44 }),
    ),
    title('@critical', '暴 击', { size: 40, quality: 7, hidden: true }),
    label('bought', '', { size: 24, quality: 5, align: 'center' }),
    column(
      { name: 'single', w: 160, h: 200, justify: 'center', align: 'center' },
      figure('light', 'vfx/daojuguang', { at: { left: 80, top: 84 } }),
      use('item', () => itemShow, { scale: 1.3 }),
    ),
    list('list', 'cell/itemShow', { w: 570, h: 438, grow: undefined }),
    button('@sure', '确 定', 'onClose', { w: 200, harmless: true }),
  ),
);
