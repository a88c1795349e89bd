/*
 * Binds choseCaiLiaoUI to the same shared material chooser tree that the rune panel uses.
 */
import { prefab } from '~/engine';
import choseCaiLiaoUI from '~/support/choseCaiLiaoUI';
import { materialChooser } from '~/ui/kit/MaterialChooser';

export default prefab(choseCaiLiaoUI, materialChooser());
