import { prefab } from '~/engine';
import KillGeneralRank from '~/modes/KillGeneralRank';
import { rankList } from '~/modes/RankList';
import { HIGHEST, modal } from '~/ui/kit';

export default prefab(
  KillGeneralRank,
  modal('英雄榜', { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] }, rankList('ranks')),
);
