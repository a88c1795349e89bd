import ActivityItem from '~/city/ActivityItem';
import { prefab } from '~/engine';
import { dot, label, sprite, tapArea } from '~/ui/kit';

/** An event or an offer, with its clock where it has one. */
export default prefab(
  ActivityItem,
  tapArea(
    '',
    'onClicked',
    { w: 84, h: 82, align: 'center', pressed: 0.92 },
    sprite('icon', 'plate/event', { w: 46, h: 46 }),
    label('caption', ' ', { size: 18, align: 'center', at: { left: 0, right: 0, top: 40 } }),
    label('time', ' ', { size: 18, quality: 2, align: 'center', at: { left: 0, right: 0, top: 59 } }),
    dot('red', { at: { right: 12, top: -4 } }),
  ),
);
