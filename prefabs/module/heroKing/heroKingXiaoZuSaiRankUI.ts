/*
 * Builds the group stage ranking dialog, a heading line above kingPlayerItem rows, which the final
 * ranking also uses.
 */
import HeroKingXiaoZuSaiRankUI from '~/contests/heroKing/HeroKingXiaoZuSaiRankUI';
import { prefab } from '~/engine';
import { HIGHEST, label, list, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  HeroKingXiaoZuSaiRankUI,
  modal(
    Lang[105217],
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    label('head', '', { size: 22, h: 30, quality: 5, self: 'center', align: 'center' }),
    list('players', 'module/heroKing/kingPlayerItem'),
  ),
);
