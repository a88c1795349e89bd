/*
 * Gives MeridiansCompound the shared four-to-one layout, set up for joining stones.
 */
import { prefab } from '~/engine';
import { fourToOne } from '~/gear/fourToOne/FourToOne';
import MeridiansCompound from '~/gear/fourToOne/MeridiansCompound';
import { stoneJoining } from '~/gear/fourToOne/stone';

export default prefab(MeridiansCompound, fourToOne(stoneJoining));
