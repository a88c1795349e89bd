/*
 * Builds one boss row for the cross-server list: life bar, current owner, rare drops, a gift icon
 * that opens the reward panel, and the attack button.
 */
import { bossCard } from '~/contests/bosses/bossCard';
import CrossServerWildbossItem from '~/contests/bosses/CrossServerWildbossItem';
import { prefab } from '~/engine';
import { bar, button, column, flow, iconButton, label } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';

/**
 * The attack button and the revival countdown sit in the same corner, and the level label reaches
 * into it too. The class has to show them by turns, or they cover each other.
 */
export default prefab(
  CrossServerWildbossItem,
  bossCard(
    230,
    bar('life', 'Red', { h: 26, w: 372, text: 'lifeText' }),
    flow(
      { h: 30, gap: 4, justify: 'start', align: 'center' },
      label('', '当前归属：', { size: 20 }),
      label('owner', '', { size: 20, quality: 2 }),
      label('share', '', { size: 20, quality: 5 }),
    ),
    label('', '几率掉落（珍稀）:', { size: 20 }),
    rewardStrip('rare', { size: 64, w: 210 }),
    iconButton('', 'sign/gift', 'showPanel', { w: 40, h: 40, at: { right: 4, top: -4 } }),
    button('@attackButton', '挑 战', 'btn_atk', { at: { right: 4, bottom: 4 } }),
    column(
      { name: 'revival', at: { right: 4, bottom: 4 }, w: 150, align: 'center' },
      label('', '复活倒计时：', { size: 20 }),
      label('revivalTime', '', { size: 22, quality: 5, align: 'center' }),
    ),
    label('level', '', { size: 22, align: 'right', quality: 7, at: { right: 8, bottom: 16 } }),
  ),
);
