/*
 * Hands FlashSale and a heading to the shared goods page.
 */
import FlashSale from '~/events/shops/FlashSale';
import { goodsPage } from '~/events/shops/GoodsPage';
import Lang from '~/words/Lang';

export default goodsPage(FlashSale, { title: '限时抢购', picture: 'banner/market', time: Lang[100507] });
