/*
 * Lays out the login scene from top to bottom: side buttons, the account field beside the server
 * choice, the enter button, the agreement line and the notices. The loading module is part of the
 * tree from the start but hidden, near the lower edge, while the touch layer covers everything at
 * the mask layer's depth. Ticking the agreement calls changeAgree and tapping its title calls
 * readAgreement; they are separate tap areas, so reading does not tick the box. Field and server
 * choice need 212 + 12 + 384 = 608 units side by side.
 */
import { cover } from '~/boot/cover';
import { prefab } from '~/engine';
import Login from '~/login/Login';
import { button, check, column, edit, flow, label, row, skin, sprite, tapArea, use } from '~/ui/kit';
import zorderConfig from '~/ui/tools/zorderConfig';
import Lang from '~/words/Lang';
import loading from '../module/loginServer/loading';
import touchSpace from './touchSpace';

/**
 * Only the edges, without the surrounding at, so it must be passed as at: EVERYWHERE; spread into
 * the options it would not be a position.
 */
const EVERYWHERE = { left: 0, right: 0, top: 0, bottom: 0 };

/** Sign in, choose a server, enter; then the loading bars. */
export default prefab(
  Login,
  column(
    {},
    ...cover<Login>('bg'),
    column(
      { at: { right: 16, top: 24 }, gap: 12 },
      button('', '公告', 'openNotice', { look: 'Blue', size: 22, minW: 100, h: 52 }),
      button('@switchBtn', '换号', 'switchUser', { look: 'Blue', size: 22, minW: 100, h: 52, hidden: true }),
    ),
    tapArea(
      '@refreshBtn',
      'refreshGame',
      { at: { left: 16, top: 34 }, hidden: true },
      label('', Lang[103076], { size: 18 }),
    ),
    column(
      { at: { left: 0, right: 0, bottom: 150 }, align: 'center', gap: 10 },
      flow(
        { gap: 12, h: 52 },
        row({ name: 'visitorBox' }, edit('openIdEdit', Lang[104355], { w: 212, h: 52, maxLength: 32 })),
        tapArea(
          '@serverGroup',
          'openServerList',
          {},
          skin(
            'input',
            { w: 384, h: 52, dir: 'row', gap: 8, pad: [0, 18], align: 'center' },
            sprite('lamp', '', { w: 24, h: 24 }),
            label('T_state', '', { size: 20, w: 44 }),
            row({ grow: 1, justify: 'center' }, label('serverName', '', { size: 24, align: 'center' })),
            label('', Lang[103001], { size: 22, quality: 2, align: 'right' }),
          ),
        ),
      ),
      column(
        { name: 'enterGroup' },
        button('enterBtn', '进入游戏', 'clickEnter', { size: 32, w: 280, h: 74, pressed: 0.96 }),
      ),
    ),
    use('loading', () => loading, { hidden: true, at: { left: 0, bottom: 126 } }),
    column(
      { at: { left: 0, right: 0, bottom: 12 }, align: 'center', gap: 5 },
      row(
        { name: 'agreeNode', gap: 4 },
        check('agreeToggle', '我已阅读并同意', 'changeAgree'),
        tapArea('', 'readAgreement', {}, label('', '《用户协议》', { size: 20, quality: 3 })),
      ),
      label('', Lang[104301], { size: 18, align: 'center' }),
      label(
        'companyT',
        '抵制不良游戏 ， 拒绝盗版游戏 。 注意自我保护 ， 谨防受骗上当。\n适度游戏益脑 ， 沉迷游戏伤身 。 合理安排时间 ， 享受健康生活。',
        { size: 14, lineHeight: 20, align: 'center' },
      ),
      label('versionT', '', { size: 14, align: 'center' }),
    ),
    use('', () => touchSpace, { z: zorderConfig.maskLayer, at: EVERYWHERE }),
  ),
);
