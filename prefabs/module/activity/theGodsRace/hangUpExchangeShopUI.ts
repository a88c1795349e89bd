/*
 * Builds the exchange shop entirely from the shared exchangeShop layout.
 */
import HangUpExchangeShopUI from '~/events/race/HangUpExchangeShopUI';
import { exchangeShop } from '~/events/shops/exchange';

export default exchangeShop(HangUpExchangeShopUI);
