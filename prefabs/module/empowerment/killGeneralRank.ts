/*
 * Shows a modal 640 wide and HIGHEST tall, filled by one ranking list named 'ranks'.
 */
import KillGeneralRank from '~/contests/killGeneral/KillGeneralRank';
import { prefab } from '~/engine';
import { HIGHEST, modal } from '~/ui/kit';
import { rankList } from '~/ui/kit/RankList';

export default prefab(
  KillGeneralRank,
  modal('英雄榜', { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] }, rankList('ranks')),
);
