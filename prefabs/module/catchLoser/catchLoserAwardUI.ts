/*
 * Builds the season rewards modal, its whole content being the shared rank awards block.
 */
import CatchLoserAwardUI from '~/contests/captives/CatchLoserAwardUI';
import { prefab } from '~/engine';
import { HIGHEST, modal } from '~/ui/kit';
import { rankAwards } from '~/ui/kit/RankAwards';

export default prefab(
  CatchLoserAwardUI,
  modal('赛季奖励', { h: HIGHEST, pad: [56, 16, 20, 16] }, rankAwards('awards')),
);
