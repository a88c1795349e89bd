/*
 * Lays out one rank reward row, with an icon before the shared reward row.
 */
import IntegralArenaAwardItem_dw from '~/contests/integral/IntegralArenaAwardItem_dw';
import { prefab } from '~/engine';
import { row, sprite } from '~/ui/kit';
import { rewardRow } from '~/ui/kit/RewardRow';
import Lang from '~/words/Lang';

/**
 * The widths fill the row exactly: 84 for the icon, 8 of gap and 500 for the rewards make 592.
 */
export default prefab(
  IntegralArenaAwardItem_dw,
  row(
    { w: 592, h: 144, gap: 8 },
    sprite('icon', '', { w: 84, h: 84, margin: [24, 0, 0, 0] }),
    rewardRow('row', { w: 500, claim: 'getAwardBtn', belowText: Lang[100242] }),
  ),
);
