import { prefab } from '~/engine';
import EliteCopyRankUI from '~/modes/EliteCopyRankUI';
import { rankList } from '~/modes/RankList';
import { HIGHEST, modal } from '~/ui/kit';

export default prefab(
  EliteCopyRankUI,
  modal('精英排行', { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] }, rankList('ranks')),
);
