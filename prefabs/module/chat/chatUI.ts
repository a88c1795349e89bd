/*
 * Lays out the chat window: channel tabs on top, then one column that stacks the message list, an
 * empty notice, a private-chat bar, the input row and a friend picker over one another by fixed
 * edges. The tree holds no logic; it names parts and handlers for ChatUI to fill and answer.
 * Labels with an empty name are fixed captions.
 */
import { LONGEST } from '~/data/talk';
import { prefab } from '~/engine';
import ChatUI, { FIELD } from '~/social/ChatUI';
import { button, column, edit, flow, iconButton, label, list, modal, row, skin, tabs } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import { HIGHEST } from '~/ui/kit/places';
import Lang from '~/words/Lang';

/**
 * Caption ids in tab order, which isn't numeric order, so sorting them would reorder the tabs.
 */
const TABS = [100750, 100749, 100752, 100751, 100753, 103018] as const;
const full = { left: 0, right: 0, top: 0, bottom: 0 };

/**
 * The send button and the input's return key both go to btn_send, so a message leaves by one path.
 * FIELD comes from ChatUI, and the new-message button sits 8 above it; change the input height in
 * both places. The replace call drops just the first line break of a caption, as a string pattern
 * does. The friend picker starts hidden and has its own close button.
 */
export default prefab(
  ChatUI,
  modal(
    '聊天',
    { w: 632, h: HIGHEST, pad: [56, 20, 24, 20], gap: 8 },
    tabs(
      'tabs',
      TABS.map(id => Lang[id].replace('\n', '')),
      'btnHandler',
    ),
    column(
      { grow: 1 },
      list('list', 'cell/chatItem', { at: full, anchor: [0.5, 1] }),
      nothing('empty', '还没有人说话', { icon: 'icon/chat' }),
      row(
        { name: 'selfNode', h: 48, align: 'center', at: { left: 0, right: 0, top: 0 } },
        flow(
          { name: 'partner', gap: 8, justify: 'start', align: 'center' },
          label('', Lang[100755], { size: 20 }),
          label('playerNameT', '', { size: 22, quality: 5 }),
          label('', Lang[100756], { size: 20 }),
        ),
        button('', '选择好友', 'btn_friend', { look: 'Blue', h: 48, size: 20, at: { right: 0, top: 0 } }),
      ),
      button('@newer', '新消息', 'toNewest', {
        look: 'Blue',
        h: 44,
        size: 18,
        at: { right: 8, bottom: FIELD + 8 },
      }),
      row(
        { name: 'putInNode', h: 64, gap: 12, align: 'center', at: { left: 0, right: 0, bottom: 0 } },
        edit('editBox', Lang[104357], {
          grow: 1,
          maxLength: LONGEST,
          ended: 'editingDidEnded',
          returned: 'btn_send',
        }),
        button('', Lang[100754], 'btn_send', { w: 132 }),
      ),
      skin(
        'panel',
        { name: 'friendChoiceNode', hidden: true, w: 368, h: 520, pad: [24, 20], at: { left: 104, top: 56 } },
        list('friends', 'cell/chatFriendItem'),
        iconButton('', 'ui:btnClose', 'btn_closeFriend', { at: { right: -16, top: -16 }, harmless: true }),
      ),
    ),
  ),
);
