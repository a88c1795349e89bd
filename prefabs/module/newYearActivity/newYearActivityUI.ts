/*
 * Builds the festival page from the shared hub layout under a fixed title.
 */
import NewYearActivityUI from '~/events/festival/NewYearActivityUI';
import { hubPage } from '~/events/hub/EventHub';

export default hubPage(NewYearActivityUI, '节日庆典');
