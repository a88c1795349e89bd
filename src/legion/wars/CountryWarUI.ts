import WarMap from './WarMap';
import { homeWar } from './war';

/** The war among the legions of the server. */
export default class CountryWarUI extends WarMap {
  readonly war = homeWar;
}
