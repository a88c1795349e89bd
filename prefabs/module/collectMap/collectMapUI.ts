/*
 * Builds the collection page: tabs with red dots, a progress line beside a reward box, and the
 * list of rows. The list finds its row by path, so moving newCollectMapItem means changing that
 * string too.
 */
import CollectMapBox from '~/campaign/CollectMapBox';
import CollectMapUI from '~/campaign/CollectMapUI';
import { prefab } from '~/engine';
import { bar, column, label, list, page, row, tabs, use } from '~/ui/kit';
import { rewardBox } from '~/ui/kit/BoxBar';
import Lang from '~/words/Lang';

/**
 * Wraps the shared reward box in a prefab of its own, so the page can embed it with its
 * CollectMapBox class attached.
 */
const box = prefab(CollectMapBox, column({ w: 84, h: 108 }, rewardBox('box')));

export default prefab(
  CollectMapUI,
  page(
    '图 鉴',
    {},
    tabs('tabs', [Lang[100766], Lang[100603], Lang[103125], Lang[105198]], 'onClickToggleHandler', {
      dots: 'dots[]',
    }),
    row(
      { gap: 16, align: 'center' },
      column({ grow: 1, gap: 8 }, label('progressT', '0/0', { size: 24, quality: 5 }), bar('bar', 'Gold')),
      use('box', () => box),
    ),
    list('list', 'module/collectMap/newCollectMapItem'),
  ),
);
