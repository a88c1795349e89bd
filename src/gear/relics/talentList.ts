import type { Tree } from '~/engine';
import { label, list, skin } from '~/ui/kit';
import type tableView from '~/ui/list/tableView';
import Lang from '~/words/Lang';
import type ReliceJinJieItem from './ReliceJinJieItem';

/** Height of a line, and of the title with the edges. */
const LINE = 32;
const TITLE = 46;

/** What each grade of a relic's advancement adds, two in a line and so many lines at once: for `showTalents`. */
export const talentList = <C extends { talents: tableView<ReliceJinJieItem> }>(lines: number): Tree<C> =>
  skin<C>(
    'panelInset',
    { w: 504, h: TITLE + lines * LINE, pad: [8, 12], gap: 4 },
    label('', Lang[101417], { size: 20, quality: 5 }),
    list('talents' as never, 'module/general/reliceJinJieItem'),
  );
