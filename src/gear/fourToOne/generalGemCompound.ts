import FourToOne from './FourToOne';
import { gemJoining } from './gem';

/** Four equal gems make one of the next level. */
export default class generalGemCompound extends FourToOne {
  joining = gemJoining;
}
