/*
 * Builds the 领地战奖励 modal, with city rewards on one page and rank holders on the other. `own`
 * stands below the pages and so stays in view whichever is open.
 */
import { prefab } from '~/engine';
import CountryWarRewordRankUI from '~/legion/wars/CountryWarRewordRankUI';
import { column, HIGHEST, label, modal, skin, tabs } from '~/ui/kit';
import { rankHolders } from '~/ui/kit/RankHolders';
import { rewardList } from '~/ui/kit/rewardList';
import Lang from '~/words/Lang';

const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

/**
 * Three tabs face two pages, so a tab's index cannot be used directly as an index into `pages[]`.
 */
export default prefab(
  CountryWarRewordRankUI,
  modal(
    '领地战奖励',
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    tabs('tabs', [Lang[101620], Lang[101621], Lang[101622]], 'onClickToggleHandler'),
    column(
      { grow: 1 },
      column({ name: 'pages[]', ...FULL }, rewardList('cities', { belowText: '未占领' })),
      column({ name: 'pages[]', ...FULL }, rankHolders('ranks')),
    ),
    skin(
      'panelInset',
      { h: 52, pad: [0, 16], justify: 'center' },
      label('own', '', { size: 20, quality: 5 }),
    ),
  ),
);
