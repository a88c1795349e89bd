/*
 * Shows the limited-time activities as one list in a dialog of the greatest height the kit names.
 */
import LimitActivitiesUI from '~/contests/limited/LimitActivitiesUI';
import { prefab } from '~/engine';
import { HIGHEST, list, modal } from '~/ui/kit';

export default prefab(
  LimitActivitiesUI,
  modal('限时玩法', { w: 640, h: HIGHEST }, list('tableview', 'module/limitActivities/limitActivityItem')),
);
