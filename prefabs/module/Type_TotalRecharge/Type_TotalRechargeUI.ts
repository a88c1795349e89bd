/*
 * Dresses Type_TotalRechargeUI as a hub page under the recharge title.
 */
import { hubPage } from '~/events/hub/EventHub';
import Type_TotalRechargeUI from '~/events/hub/Type_TotalRechargeUI';

export default hubPage(Type_TotalRechargeUI, '充值活动');
