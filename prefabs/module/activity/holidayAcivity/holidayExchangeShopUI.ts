/*
 * Binds HolidayExchangeShopUI to the shared exchange shop, with no options added.
 */
import HolidayExchangeShopUI from '~/events/holiday/HolidayExchangeShopUI';
import { exchangeShop } from '~/events/shops/exchange';

export default exchangeShop(HolidayExchangeShopUI);
