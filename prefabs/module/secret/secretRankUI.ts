/*
 * Lays out the ranking window, which is one rank list inside a modal frame.
 */
import SecretRankUI from '~/contests/secretArea/SecretRankUI';
import { prefab } from '~/engine';
import { HIGHEST, modal } from '~/ui/kit';
import { rankList } from '~/ui/kit/RankList';

export default prefab(
  SecretRankUI,
  modal('秘境排行', { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] }, rankList('ranks')),
);
