/*
 * Fills a modal of 616 by 800 with one list of `browseItem` cells.
 */
import BrowseUI from '~/draws/BrowseUI';
import { prefab } from '~/engine';
import { list, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  BrowseUI,
  modal(Lang[102169], { w: 616, h: 800 }, list('list', 'module/summon/browseItem')),
);
