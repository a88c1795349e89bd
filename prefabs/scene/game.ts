/*
 * Lays out the loading screen: the cover, then a column at the lower edge with the cache link, the
 * loading text, the bar and the notices, and last a hidden question that fills the screen. Its two
 * buttons lead to existGame and hotUpdate; the second one's caption has a name of its own,
 * T_hotupdate, so the component can reach it.
 */
import { cover } from '~/boot/cover';
import game from '~/boot/game';
import { prefab } from '~/engine';
import { bar, button, column, iconButton, label, row, skin, tapArea } from '~/ui/kit';

/**
 * Pins a piece to all four edges of its parent. It is a whole options object, so it is spread next
 * to other options such as opacity.
 */
const EVERYWHERE = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

/** The first picture of the game, with the bar that moves while everything else is fetched. */
export default prefab(
  game,
  column(
    {},
    ...cover<game>(),
    iconButton('@logo', 'ui:star', '', { hidden: true, at: { left: 288, top: 66 } }),
    column(
      { at: { left: 0, right: 0, bottom: 40 }, align: 'center', gap: 14, pad: [0, 40] },
      tapArea(
        '',
        'clearCache',
        { h: 36, align: 'center', at: { left: 0, right: 0, top: -44 } },
        label('refreshT', '', { size: 20, quality: 5, align: 'center' }),
      ),
      label('loadingInfo', '', { size: 24, outline: 3, align: 'center' }),
      bar('progressBar', 'Gold', { w: 520 }),
      label('', '适龄提示：本游戏适合18周岁以上者参与', { size: 18, align: 'center' }),
      label(
        'companyT',
        '抵制不良游戏 ， 拒绝盗版游戏 。 注意自我保护 ， 谨防受骗上当。\n适度游戏益脑 ， 沉迷游戏伤身 。 合理安排时间 ， 享受健康生活。',
        { size: 14, lineHeight: 20, align: 'center' },
      ),
    ),
    column(
      { name: 'updateConfirm', hidden: true, justify: 'center', align: 'center', ...EVERYWHERE },
      skin('dark', { opacity: 170, ...EVERYWHERE }),
      skin(
        'dialog',
        { w: 520, h: 320, pad: [32, 32, 28, 32], gap: 20, align: 'center' },
        label('', '校验', { apart: true, size: 34, font: 'title', quality: 5, align: 'center' }),
        label('contentT', '', { size: 24, wrap: true, align: 'center', grow: 1, self: 'stretch' }),
        row(
          { gap: 40 },
          button('', '退出', 'existGame', { look: 'Blue', w: 170 }),
          button('', '确定', 'hotUpdate', { w: 170, caption: 'T_hotupdate' }),
        ),
      ),
    ),
  ),
);
