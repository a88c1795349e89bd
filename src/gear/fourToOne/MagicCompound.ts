import FourToOne from './FourToOne';
import { magicJoining } from './magic';

/** Four equal magics make one of the next level. */
export default class MagicCompound extends FourToOne {
  joining = magicJoining;
}
