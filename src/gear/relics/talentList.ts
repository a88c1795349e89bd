import type { Tree } from '~/engine';
import { label, list, skin } from '~/ui/kit';
import Lang from '~/ui/Lang';
import type tableView from '~/ui/list/tableView';
import type ReliceJinJieItem from './ReliceJinJieItem';

/** What each grade of a relic's advancement adds: for `showTalents`. */
export const talentList = <C extends { talents: tableView<ReliceJinJieItem> }>(h: number): Tree<C> =>
  skin<C>(
    'panelInset',
    { w: 504, h, pad: [8, 12], gap: 4 },
    label('', Lang[101417], { size: 20, quality: 5 }),
    list('talents' as never, 'module/general/reliceJinJieItem'),
  );
