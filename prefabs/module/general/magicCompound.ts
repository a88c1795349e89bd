/*
 * Binds the shared four-to-one layout to MagicCompound, set up with the rules in magicJoining.
 */
import { prefab } from '~/engine';
import { fourToOne } from '~/gear/fourToOne/FourToOne';
import MagicCompound from '~/gear/fourToOne/MagicCompound';
import { magicJoining } from '~/gear/fourToOne/magic';

export default prefab(MagicCompound, fourToOne(magicJoining));
