/*
 * Binds the shared recipe layout to GeneralGemCompoundItem, with no options of its own.
 */
import { prefab } from '~/engine';
import { recipe } from '~/gear/fourToOne/FourToOne';
import GeneralGemCompoundItem from '~/gear/fourToOne/GeneralGemCompoundItem';

export default prefab(GeneralGemCompoundItem, recipe());
