/*
 * Shows points and coins above two tabs, one for point rewards and one for goods, which call
 * showTab.
 */
import { prefab } from '~/engine';
import RotaryTableSmall from '~/events/wheels/RotaryTableSmall';
import { column, flow, label, list, page, tabs } from '~/ui/kit';
import { rewardList } from '~/ui/kit/rewardList';
import Lang from '~/words/Lang';

/**
 * Both lists fill the same area, so RotaryTableSmall has to keep one of them out of sight.
 */
const full = { at: { left: 0, right: 0, top: 0, bottom: 0 } } as const;

export default prefab(
  RotaryTableSmall,
  page(
    '积分商城',
    {},
    flow(
      { h: 36, gap: 60, justify: 'center', align: 'center' },
      label('points', '', { size: 22 }),
      label('coins', '', { size: 22 }),
    ),
    tabs('', [Lang[100547], Lang[100548]], 'showTab', { dots: 'dots[]' }),
    column(
      { grow: 1 },
      column(full, rewardList('rewards')),
      column(full, list('goods', 'module/shopping/shoppingItem2')),
    ),
  ),
);
