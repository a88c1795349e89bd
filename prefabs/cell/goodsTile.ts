import { prefab } from '~/engine';
import GoodsRow from '~/events/shops/GoodsRow';
import { goodsCell } from '~/ui/kit/GoodsCell';

/** Three goods in a row, each a single thing. */
export default prefab(GoodsRow, goodsCell('goods', 'buy'));
