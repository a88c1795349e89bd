import EventHub from '~/events/hub/EventHub';
import { raceTabs } from './raceTabs';

/** The race of the gods: three days in which all that is paid and spent is rewarded. */
export default class TheGodsRaceUI extends EventHub {
  readonly tabs = raceTabs;
}
