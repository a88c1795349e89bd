/*
 * Builds the settings window: a welcome line, then cards for server, player number, sound and gift
 * code. In the cards a gap stands between the content and the button. SetUpPanel handles the
 * buttons and the sound check.
 */
import SetUpPanel from '~/city/player/SetUpPanel';
import { prefab } from '~/engine';
import { button, card, check, edit, gap, label, modal } from '~/ui/kit';

/**
 * Shared look of the lesser buttons. As const keeps 'Blue' a literal type instead of a plain
 * string.
 */
const small = { look: 'Blue', size: 22, minW: 104, h: 52 } as const;

/**
 * The user centre button spreads the shared look and adds its own placing. It starts hidden, so
 * the component must reveal it where it applies.
 */
export default prefab(
  SetUpPanel,
  modal(
    '设置',
    { gap: 12 },
    label('T_welcome', '', { size: 24, quality: 5, align: 'center' }),
    card(
      { h: 80 },
      label('', '服务器', { size: 20 }),
      label('serverT', '', { size: 22, quality: 2 }),
      gap(),
      button('', '刷新', 'switchServer', small),
    ),
    card(
      { h: 80 },
      label('', '编 号', { size: 20 }),
      label('idT', '', { size: 22, quality: 2 }),
      gap(),
      button('', '复制', 'copy', small),
    ),
    card(
      { h: 80 },
      check('musicToggle', '音乐与音效', 'changeMusic'),
      gap(),
      button('', '公告', 'openNotice', small),
    ),
    card(
      { name: 'setup1', h: 88 },
      edit('codeEdit', '点击输入兑换码', { w: 300 }),
      gap(),
      button('exchangeBtn', '兑换', 'exchange', { size: 24 }),
    ),
    button('@userCenterBtn', '个人中心', 'enterUserCenter', { ...small, self: 'center', hidden: true }),
  ),
);
