/*
 * Builds the reward dialog, with three tabs over three pages that share one area: ranking awards,
 * damage rewards and task rewards.
 */
import RevoltAwardUI from '~/contests/bosses/RevoltAwardUI';
import { prefab } from '~/engine';
import { button, column, gap, HIGHEST, label, modal, row, tabs } from '~/ui/kit';
import { rankAwards } from '~/ui/kit/RankAwards';
import { rewardList } from '~/ui/kit/rewardList';

/**
 * Pins each page to all edges of the area, so the pages overlap.
 */
const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 }, gap: 8 };

/**
 * The 'pages[]' nodes are listed in the same order as the tab captions and none is hidden here, so
 * reordering one means reordering the other.
 */
export default prefab(
  RevoltAwardUI,
  modal(
    '奖 励',
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    tabs('', ['排名奖励', '累积伤害', '挑战功绩'], 'choose', { dots: 'dots[]' }),
    column(
      { grow: 1 },
      column(
        { name: 'pages[]', ...FULL },
        label('', '活动结束后，排名奖励通过邮件发送！', { size: 20, align: 'center' }),
        rankAwards('awards'),
      ),
      column(
        { name: 'pages[]', ...FULL },
        row(
          { h: 60, align: 'center' },
          label('damageText', '', { size: 22, quality: 5 }),
          gap(),
          button('takeAll', '一键领取', 'claimAll', { w: 170 }),
        ),
        rewardList('damages'),
      ),
      column({ name: 'pages[]', ...FULL }, rewardList('tasks')),
    ),
  ),
);
