/*
 * Builds the welfare hub page from the shared hubPage layout.
 */
import { hubPage } from '~/events/hub/EventHub';
import WelfareUI from '~/events/welfare/WelfareUI';

export default hubPage(WelfareUI, '福 利');
