import { prefab } from '~/engine';
import BroadcastUI from '~/social/BroadcastUI';
import { clip, rich, skin, sprite } from '~/ui/kit';

export default prefab(
  BroadcastUI,
  skin(
    'toast',
    { w: 600, h: 48 },
    sprite('', 'icon/notice', { w: 32, h: 32, at: { left: 14, top: 8 } }),
    clip(
      { at: { left: 54, right: 20, top: 0, bottom: 0 } },
      rich('msgNode', '', { size: 20, wrap: false, at: { left: 263, top: 24 } }),
    ),
  ),
);
