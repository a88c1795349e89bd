/*
 * Lays out a modal for `ArenaInfoUI` with two tabs: the first page lists awards by rank, the
 * second is the log of `arenaDayItem` rows with a notice for when it is empty.
 */
import ArenaInfoUI from '~/contests/arena/ArenaInfoUI';
import { prefab } from '~/engine';
import { column, label, list, modal, tabs } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import { rankAwards } from '~/ui/kit/RankAwards';
import Lang from '~/words/Lang';

/**
 * Puts both pages in the same area, one over the other.
 */
const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

export default prefab(
  ArenaInfoUI,
  modal(
    '竞技场',
    { h: 860 },
    tabs('tabs', [Lang[101032], Lang[102216]], 'toggleHandler'),
    column(
      { grow: 1 },
      column(
        { name: 'pages[]', gap: 8, ...FULL },
        label('', Lang[102217], { size: 20, align: 'center' }),
        rankAwards('awards'),
      ),
      column(
        { name: 'pages[]', ...FULL },
        list('log', 'module/thefirstinword/arenaDayItem'),
        nothing('empty', '还没有人与你交过手', { icon: 'sign/fight' }),
      ),
    ),
  ),
);
