import { prefab } from '~/engine';
import HubSign from '~/heroes/HubSign';
import { dot, label, sprite, tapArea } from '~/ui/kit';

export const SIGN = { w: 68, h: 90 };

/** A button that leads to another panel: its picture with a few words below. */
export default prefab(
  HubSign,
  tapArea(
    '',
    'tap',
    { ...SIGN, align: 'center', pressed: 0.94 },
    sprite('icon', '', { w: 62, h: 62 }),
    label('caption', '', { size: 18, w: SIGN.w, h: 26, fit: true, align: 'center' }),
    sprite('@lock', 'ui:lock', { hidden: true, scale: 0.7, at: { right: -2, top: -4 } }),
    dot('red', { at: { right: -2, top: -4 } }),
  ),
);
