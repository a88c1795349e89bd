/*
 * Lays out the result dialog of the guessing game, with a win picture, a miss picture and a line
 * of text.
 */
import { prefab } from '~/engine';
import LegionWelfarePanel from '~/legion/days/LegionWelfarePanel';
import { column, label, modal, sprite } from '~/ui/kit';

/**
 * Size of both pictures and of the columns around them.
 */
const BOX = { w: 160, h: 160 };

/**
 * win and miss lie at the same left 132 and top 70, so LegionWelfarePanel has to show one and hide
 * the other.
 */
export default prefab(
  LegionWelfarePanel,
  modal(
    '竞猜结果',
    { w: 480 },
    column(
      { h: 250 },
      column(
        { name: 'win', ...BOX, at: { left: 132, top: 70 }, align: 'center' },
        sprite('', 'icon/item/bag', BOX),
      ),
      column(
        { name: 'miss', ...BOX, at: { left: 132, top: 70 }, align: 'center' },
        sprite('', 'icon/item/bag', BOX),
      ),
    ),
    label('text', '', { size: 24, quality: 5, align: 'center', wrap: true, w: 420, h: 64 }),
  ),
);
