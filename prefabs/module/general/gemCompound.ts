/*
 * Builds the gem joining view by giving the gemJoining settings to the shared fourToOne layout.
 */
import { prefab } from '~/engine';
import { fourToOne } from '~/gear/fourToOne/FourToOne';
import { gemJoining } from '~/gear/fourToOne/gem';
import generalGemCompound from '~/gear/fourToOne/generalGemCompound';

export default prefab(generalGemCompound, fourToOne(gemJoining));
