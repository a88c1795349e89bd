/*
 * Builds the page that lists the material dungeons, using the tile from materialCopyItem.
 */
import MaterialCopyUI from '~/contests/dungeons/MaterialCopyUI';
import { prefab } from '~/engine';
import { list, page } from '~/ui/kit';

export default prefab(
  MaterialCopyUI,
  page('材料副本', {}, list('list', 'module/materialCopy/materialCopyItem')),
);
