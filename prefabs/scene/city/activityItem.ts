import ActivityItem from '~/city/ActivityItem';
import { prefab } from '~/engine';
import { dot, label, sprite, tapArea } from '~/ui/kit';

/** An event or an offer, with its clock where it has one. */
export default prefab(
  ActivityItem,
  tapArea(
    '',
    'onClicked',
    { w: 84, h: 72, align: 'center', pressed: 0.92 },
    sprite('icon', 'plate/event', { w: 48, h: 48 }),
    label('caption', ' ', { size: 16, align: 'center', at: { left: 0, right: 0, top: 44 } }),
    label('time', ' ', { size: 14, quality: 2, align: 'center', at: { left: 0, right: 0, top: 60 } }),
    dot('red', { at: { right: 12, top: -4 } }),
  ),
);
