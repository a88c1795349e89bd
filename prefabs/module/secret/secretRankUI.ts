import { prefab } from '~/engine';
import { rankList } from '~/modes/RankList';
import SecretRankUI from '~/modes/SecretRankUI';
import { HIGHEST, modal } from '~/ui/kit';

export default prefab(
  SecretRankUI,
  modal('秘境排行', { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] }, rankList('ranks')),
);
