/*
 * Lays out one VIP privilege as a single line of rich text.
 */
import { prefab } from '~/engine';
import vipTxtItem from '~/shop/recharge/vipTxtItem';
import { column, rich } from '~/ui/kit';

export default prefab(
  vipTxtItem,
  column({ w: 330, h: 40, justify: 'center' }, rich('text', '', { size: 20, w: 330 })),
);
