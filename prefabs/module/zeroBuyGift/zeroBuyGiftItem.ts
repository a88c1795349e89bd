/*
 * Builds one name tab of the zero-price gift window. The plain and the lit background fill the
 * same area, and the lit one is named so that ZeroBuyGiftItem can switch it.
 */
import { prefab } from '~/engine';
import ZeroBuyGiftItem from '~/shop/recharge/ZeroBuyGiftItem';
import { column, label, skin } from '~/ui/kit';

/**
 * Shared by both backgrounds, so they cover each other exactly. The padding of 4 and 2 leaves 156
 * by 56 of the 164 by 60 cell.
 */
const full = { at: { left: 0, right: 0, top: 0, bottom: 0 }, justify: 'center', align: 'center' } as const;

export default prefab(
  ZeroBuyGiftItem,
  column(
    { w: 164, h: 60, pad: [2, 4] },
    column(
      { w: 156, h: 56, justify: 'center', align: 'center' },
      skin('tabOff', full),
      skin('tabOn', { name: 'frame_light', ...full }),
      label('T_name', '', { size: 22, align: 'center' }),
    ),
  ),
);
