/*
 * Shows the legions taking part in a dialog, two to a row through partitionListItem.
 */
import { prefab } from '~/engine';
import PartitionListUI from '~/legion/wars/PartitionListUI';
import { column, list, modal } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';

/**
 * The list and the empty notice share one growing column, so the notice appears where the rows
 * would be.
 */
export default prefab(
  PartitionListUI,
  modal(
    '参战公会',
    { w: 600, h: 560, pad: [56, 26, 24, 26] },
    column(
      { grow: 1 },
      list('tableView', 'module/legion/partitionListItem'),
      nothing('empty', '没有入围的公会', { icon: 'sign/legion' }),
    ),
  ),
);
