/*
 * Binds ChoseRunePanel to the shared material chooser tree, built with default options.
 */
import { prefab } from '~/engine';
import ChoseRunePanel from '~/gear/runes/ChoseRunePanel';
import { materialChooser } from '~/ui/kit/MaterialChooser';

export default prefab(ChoseRunePanel, materialChooser());
