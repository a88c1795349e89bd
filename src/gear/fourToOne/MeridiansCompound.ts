import FourToOne from './FourToOne';
import { stoneJoining } from './stone';

/** Four equal stones of the formation make one of the next level. */
export default class MeridiansCompound extends FourToOne {
  joining = stoneJoining;
}
