import CatchLoserAwardUI from '~/captives/CatchLoserAwardUI';
import { prefab } from '~/engine';
import { rankAwards } from '~/modes/RankAwards';
import { HIGHEST, modal } from '~/ui/kit';

export default prefab(
  CatchLoserAwardUI,
  modal('赛季奖励', { h: HIGHEST, pad: [56, 16, 20, 16] }, rankAwards('awards')),
);
