/*
 * Builds the elite ranking window, a tall modal around the shared rank list.
 */
import EliteCopyRankUI from '~/contests/dungeons/EliteCopyRankUI';
import { prefab } from '~/engine';
import { HIGHEST, modal } from '~/ui/kit';
import { rankList } from '~/ui/kit/RankList';

export default prefab(
  EliteCopyRankUI,
  modal('精英排行', { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] }, rankList('ranks')),
);
