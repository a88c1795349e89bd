import { prefab } from '~/engine';
import MaterialCopyItem from '~/modes/MaterialCopyItem';
import { modeTile } from '~/modes/ModeTile';

export default prefab(MaterialCopyItem, modeTile());
