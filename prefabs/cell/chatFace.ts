import { prefab } from '~/engine';
import ChatFace from '~/social/ChatFace';
import { column, skin, sprite } from '~/ui/kit';

export default prefab(
  ChatFace,
  column(
    { w: 80, h: 80 },
    skin('slotEmpty', { w: 80, h: 80 }, sprite('heroIcon', '', { w: 68, h: 68, at: { left: 6, top: 6 } })),
    sprite('flame', '', { at: { left: 40, top: 76 } }),
    column({ name: 'vipNode', w: 0, h: 0, at: { left: 40, top: 76 } }),
  ),
);
