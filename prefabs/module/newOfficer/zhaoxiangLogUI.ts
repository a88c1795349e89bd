/*
 * Shows the log in a modal, as a list of lines with a notice in the same column for when there is
 * nothing to list.
 */
import { prefab } from '~/engine';
import ZhaoXiangLogUI from '~/officer/ZhaoXiangLogUI';
import { column, list, modal } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import Lang from '~/words/Lang';

export default prefab(
  ZhaoXiangLogUI,
  modal(
    Lang[104320],
    { w: 608, h: 720, title: 'rank_title' },
    column(
      { grow: 1 },
      list('lines', 'module/newOfficer/zhaoxiangLogItem'),
      nothing('nothing', '这两天还没有消息', { icon: 'sign/task' }),
    ),
  ),
);
