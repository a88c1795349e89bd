/*
 * Dresses ActiveUI as a hub page under the events title.
 */
import ActiveUI from '~/events/hub/ActiveUI';
import { hubPage } from '~/events/hub/EventHub';

export default hubPage(ActiveUI, '精彩活动');
