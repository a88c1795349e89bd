/*
 * Builds the broadcast strip: a notice icon beside a clipped window in which a single-line message
 * can run.
 */
import { prefab } from '~/engine';
import BroadcastUI from '~/social/BroadcastUI';
import { clip, rich, skin, sprite } from '~/ui/kit';

/**
 * Without wrapping, a long message exceeds the 394 - 46 - 14 = 334 window, and the clip cuts it.
 */
export default prefab(
  BroadcastUI,
  skin(
    'tip',
    { w: 394, h: 48 },
    sprite('sign', 'icon/notice', { w: 32, h: 32, at: { left: 10, top: 8 } }),
    clip(
      { name: 'view', at: { left: 46, right: 14, top: 0, bottom: 0 } },
      rich('msgNode', '', { size: 20, wrap: false, at: { left: '50%', top: 24 } }),
    ),
  ),
);
