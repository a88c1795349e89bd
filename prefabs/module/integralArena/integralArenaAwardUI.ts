/*
 * Builds the reward dialog, whose three tabs each have a page stacked in the same area.
 */
import IntegralArenaAwardUI from '~/contests/integral/IntegralArenaAwardUI';
import { prefab } from '~/engine';
import { column, list, modal, tabs } from '~/ui/kit';
import { rewardList } from '~/ui/kit/rewardList';
import Lang from '~/words/Lang';

/**
 * The three pages share this name and position, so their order below has to match the order of the
 * tab captions: ranks, scores, season.
 */
const page = { name: 'pages[]', at: { left: 0, right: 0, top: 0, bottom: 0 } } as const;

export default prefab(
  IntegralArenaAwardUI,
  modal(
    '奖励',
    { w: 632, h: 860, pad: [56, 20, 24, 20] },
    tabs('tabs', [Lang[101550], Lang[100547], Lang[101551]], 'toggleHandler', { dots: 'dots[]' }),
    column(
      { grow: 1 },
      column(page, list('dans', 'module/integralArena/integralArenaAwardItem_dw')),
      column(page, rewardList('scores', { belowText: Lang[100242] })),
      column(page, list('season', 'module/integralArena/integralArenaAwardItem_sj')),
    ),
  ),
);
