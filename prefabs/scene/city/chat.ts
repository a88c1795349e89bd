import MainChatPanel from '~/city/MainChatPanel';
import { prefab } from '~/engine';
import { column, label, skin, sprite, tapArea, use } from '~/ui/kit';
import line from '../../cell/chatItemPanel';

/** Two lines of chat over the bottom bar. */
export default prefab(
  MainChatPanel,
  tapArea(
    '',
    'btn_chatUI',
    { w: 640, h: 58, dir: 'row', pad: [4, 16], gap: 10 },
    skin('dark', { opacity: 130, at: { left: 0, right: 0, top: 0, bottom: 0 } }),
    sprite('', 'icon/chat', { w: 38, h: 38 }),
    column(
      { grow: 1, gap: 1 },
      use('lines[]', () => line),
      use('lines[]', () => line),
    ),
    label('@hint', '和大家打个招呼吧', { size: 18, color: 0xb5c0dd, at: { left: 64, top: 17 } }),
  ),
);
