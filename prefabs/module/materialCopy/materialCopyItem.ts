/*
 * Gives MaterialCopyItem the shared mode tile without changing its options.
 */
import MaterialCopyItem from '~/contests/dungeons/MaterialCopyItem';
import { modeTile } from '~/contests/ModeTile';
import { prefab } from '~/engine';

export default prefab(MaterialCopyItem, modeTile());
