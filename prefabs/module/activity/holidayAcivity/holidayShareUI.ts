/*
 * Builds the invitation tab, with a list above a line that holds the count and the share button.
 */
import HolidayShareUI from '~/events/holiday/HolidayShareUI';
import { tabPage } from '~/events/hub/TabPage';
import { button, label, list, row } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The list finds its row prefab by path, so moving or renaming holidayShareItem needs a change
 * here too.
 */
export default tabPage(
  HolidayShareUI,
  {
    title: '邀请好友',
    text: '每天三次，次次有礼',
    picture: 'bg/holidayActivity/share_bg',
    time: Lang[100347],
  },
  list('list', 'module/activity/holidayAcivity/holidayShareItem'),
  row(
    { h: 64, gap: 24, justify: 'center', align: 'center' },
    label('count', '', { size: 22, w: 180, quality: 5, align: 'right' }),
    button('', '分 享', 'getgifts', { w: 200 }),
  ),
);
