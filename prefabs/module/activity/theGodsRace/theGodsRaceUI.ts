/*
 * Builds the race event's hub page from the shared hubPage layout.
 */
import { hubPage } from '~/events/hub/EventHub';
import TheGodsRaceUI from '~/events/race/TheGodsRaceUI';

export default hubPage(TheGodsRaceUI, '诸神竞赛');
