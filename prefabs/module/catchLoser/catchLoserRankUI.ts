/*
 * Builds the modal with the ranking of lords, with a notice for when it is empty; its rows are
 * catchLoserRankItem, the ranked form.
 */
import CatchLoserRankUI from '~/contests/captives/CatchLoserRankUI';
import { prefab } from '~/engine';
import { HIGHEST, list, modal } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import Lang from '~/words/Lang';

export default prefab(
  CatchLoserRankUI,
  modal(
    '领主排行',
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    list('list', 'module/catchLoser/catchLoserRankItem'),
    nothing('@empty', Lang[104292], { icon: 'sign/rank', low: true }),
  ),
);
