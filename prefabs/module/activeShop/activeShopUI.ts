/*
 * Dresses ActiveShopUI as a hub page under the event shop title.
 */
import ActiveShopUI from '~/events/hub/ActiveShopUI';
import { hubPage } from '~/events/hub/EventHub';

export default hubPage(ActiveShopUI, '活动商店');
