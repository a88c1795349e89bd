import { prefab } from '~/engine';
import ChatFriendItem from '~/social/ChatFriendItem';
import { column, label, skin, sprite, tapArea } from '~/ui/kit';

export default prefab(
  ChatFriendItem,
  tapArea(
    '',
    'clickSelf',
    { w: 320, h: 96, dir: 'row', gap: 16, pad: [8, 12] },
    skin('parchment', { at: { left: 0, right: 0, top: 2, bottom: 2 }, z: -1 }),
    column(
      { w: 80, h: 80 },
      sprite('heroFlame', 'ui:slotEmpty', { w: 80, h: 80 }),
      sprite('heroIcon', '', { w: 68, h: 68, at: { left: 6, top: 6 } }),
      sprite('vipFlame', '', { at: { left: 40, top: 76 } }),
      column({ name: 'vipNode', w: 0, h: 0, at: { left: 40, top: 76 } }),
    ),
    label('showName', '', { size: 22, style: 14, outline: 0, w: 190, h: 32, fit: true }),
  ),
);
