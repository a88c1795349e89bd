/*
 * Makes the whole 320 by 96 row one tap area for clickSelf, with portrait and name side by side.
 * The parchment has z -1, so that it lies behind them.
 */
import { prefab } from '~/engine';
import ChatFriendItem from '~/social/ChatFriendItem';
import { label, skin, tapArea } from '~/ui/kit';
import { portrait } from '~/ui/kit/faces';

export default prefab(
  ChatFriendItem,
  tapArea(
    '',
    'clickSelf',
    { w: 320, h: 96, dir: 'row', gap: 16, pad: [8, 12] },
    skin('parchment', { at: { left: 0, right: 0, top: 2, bottom: 2 }, z: -1 }),
    portrait('heroIcon', { ground: 'heroFlame', vip: ['vipFlame', 'vipNode'] }),
    label('showName', '', { size: 22, style: 14, outline: 0, w: 190, h: 32, fit: true }),
  ),
);
