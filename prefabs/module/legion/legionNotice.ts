/*
 * Shows a titled dialog with a list of legionNoticeItem rows, limited by upTo to 6.
 */
import { prefab } from '~/engine';
import LegionNotice from '~/legion/home/LegionNotice';
import { list, modal } from '~/ui/kit';

export default prefab(
  LegionNotice,
  modal('', { title: 'titleT' }, list('tableView', 'module/legion/legionNoticeItem', { upTo: 6 })),
);
