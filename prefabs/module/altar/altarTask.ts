/*
 * Builds the altar task modal: two tabs that call choose, each with a dot in dots[], above the
 * altarTaskItem list. The empty notice shares the list's column.
 */
import { prefab } from '~/engine';
import AltarTask from '~/legion/altar/AltarTask';
import { column, label, list, modal, tabs } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import Lang from '~/words/Lang';

export default prefab(
  AltarTask,
  modal(
    Lang[100612],
    { w: 640, h: 800, pad: [56, 16, 20, 16] },
    tabs('tabs', [Lang[100614], Lang[100615]], 'choose', { dots: 'dots[]' }),
    column(
      { grow: 1 },
      list('list', 'module/altar/altarTaskItem'),
      nothing('empty', '昨天的任务都完成了', { icon: 'sign/altar' }),
    ),
    label('', Lang[100613], { size: 18, align: 'center' }),
  ),
);
