/*
 * Puts the list of pet bonds into the 'otherPanel' of fightingBeastUI; the rows are loaded by path
 * from beastMapItem.
 */
import { prefab } from '~/engine';
import BeastMaps from '~/pets/BeastMaps';
import { column, list } from '~/ui/kit';
import fightingBeastUI from './fightingBeastUI';

export default prefab(
  BeastMaps,
  column({}, list('list', 'module/fightingBeast/beastMapItem')),
  fightingBeastUI,
  'otherPanel',
);
