/*
 * Lays out the task page for `TaskUI`, with two tabs and two pages in the same order. Both pages
 * hold a list of `taskItem` rows; the first also has a liveness bar with boxes along it.
 */
import type ActivityTaskItem from '~/city/ActivityTaskItem';
import TaskUI, { LIVENESS_BAR } from '~/city/TaskUI';
import { prefab } from '~/engine';
import { bar, column, label, list, page, row, tabs, use } from '~/ui/kit';
import Lang from '~/words/Lang';
import activityItem from './activityItem';

const WIDTH = 608;
/**
 * Stretches both pages over the same area, so they cover one another unless one is hidden.
 */
const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

/**
 * At most the first four entries of `LIVENESS_BAR` get a box, placed by their share of the width
 * less 42: a share of 0.5 would give 304 - 42 = 262.
 */
export default prefab(
  TaskUI,
  page(
    '任 务',
    {},
    tabs('tabs', [Lang[102210], Lang[102211]], 'choose', { dots: 'dots[]' }),
    column(
      { grow: 1 },
      column(
        { name: 'pages[]', gap: 12, ...FULL },
        row(
          { justify: 'between', align: 'center' },
          label('liveness', Lang[102212], { size: 24, quality: 5 }),
          label('', Lang[100893], { size: 20, align: 'right', color: 0xb9c4e4 }),
        ),
        column(
          { h: 108 },
          bar('bar', 'Gold', { at: { left: 0, right: 0, top: 42 } }),
          ...LIVENESS_BAR.slice(0, 4).map(([, share]) =>
            use<TaskUI, ActivityTaskItem>('boxes[]', () => activityItem, {
              at: { left: share * WIDTH - 42, top: 0 },
            }),
          ),
        ),
        list('lists[]', 'module/task/taskItem'),
      ),
      column({ name: 'pages[]', ...FULL }, list('lists[]', 'module/task/taskItem')),
    ),
  ),
);
