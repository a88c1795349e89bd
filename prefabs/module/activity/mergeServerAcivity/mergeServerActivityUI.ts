/*
 * Binds MergeServerActivityUI to the shared hub page under the server merge title.
 */
import { hubPage } from '~/events/hub/EventHub';
import MergeServerActivityUI from '~/events/merge/MergeServerActivityUI';

export default hubPage(MergeServerActivityUI, '合服活动');
