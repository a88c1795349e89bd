import { prefab } from '~/engine';
import MaterialCopyUI from '~/modes/MaterialCopyUI';
import { list, page } from '~/ui/kit';

export default prefab(
  MaterialCopyUI,
  page('材料副本', {}, list('list', 'module/materialCopy/materialCopyItem')),
);
