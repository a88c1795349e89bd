/*
 * Shows a success screen with a title and a box over a backdrop that calls onClose.
 */
import { prefab } from '~/engine';
import XunFangSuccessPanel from '~/officer/XunFangSuccessPanel';
import { backdrop, column, label, skin, sprite, title } from '~/ui/kit';

/**
 * The light and the line asking to continue both start hidden, and the component has to reveal
 * them. The light is 460 wide in a column of 520, so left 30 centres it.
 */
export default prefab(
  XunFangSuccessPanel,
  column(
    { justify: 'center', align: 'center' },
    backdrop('onClose', 200),
    column(
      { w: 520, h: 460, align: 'center', justify: 'center', gap: 24 },
      skin('shine', { name: 'light', hidden: true, w: 460, h: 460, at: { left: 30, top: 0 } }),
      title('title', '剿匪成功', { size: 42 }),
      sprite('box', 'bg/box/box_4_0', { w: 180, h: 180 }),
      column(
        { name: 'contiuneNode', hidden: true, h: 32 },
        label('', '点击继续', { size: 22, align: 'center' }),
      ),
    ),
  ),
);
