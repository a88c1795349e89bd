/*
 * Builds a page headed by two tabs, with a narrow list of categories beside a wide list of advice.
 * The tabs call chooseType on ToStrongerUI.
 */
import ToStrongerUI from '~/city/ToStrongerUI';
import { prefab } from '~/engine';
import { list, page, row, tabs } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The row is 144 + 12 + 452 = 608 wide and neither list grows, so width given to one has to be
 * taken from the other.
 */
export default prefab(
  ToStrongerUI,
  page(
    '变 强',
    {},
    tabs('tabs', [Lang[103074], Lang[103075]], 'chooseType'),
    row(
      { grow: 1, gap: 12, align: 'stretch' },
      list('categories', 'module/toStronger/catalogItem', { grow: 0, w: 144 }),
      list('advice', 'module/toStronger/detailItem', { grow: 0, w: 452 }),
    ),
  ),
);
