/*
 * Pairs TabCell with the tree built by its own module.
 */
import { prefab } from '~/engine';
import { TabCell, tabCell } from '~/ui/kit/TabStrip';

export default prefab(TabCell, tabCell());
