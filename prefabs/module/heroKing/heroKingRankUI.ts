/*
 * Builds the final ranking dialog: a list of players, a placeholder for when there are none yet,
 * and a footer with the player's own rank and power.
 */
import HeroKingRankUI from '~/contests/heroKing/HeroKingRankUI';
import { prefab } from '~/engine';
import { column, flow, gap, HIGHEST, label, list, modal, skin } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import Lang from '~/words/Lang';

/**
 * The name also picks the alignment: `rank` packs to the start and `power` to the end, which puts
 * them at opposite edges of the footer.
 */
const fact = (caption: string, name: 'rank' | 'power') =>
  flow<HeroKingRankUI>(
    { h: 32, gap: 6, justify: name === 'rank' ? 'start' : 'end' },
    label('', caption, { size: 20 }),
    label(name, '', { size: 22, quality: 5 }),
  );

export default prefab(
  HeroKingRankUI,
  modal(
    '最终排名',
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    column(
      { grow: 1 },
      list('players', 'module/heroKing/kingPlayerItem'),
      nothing('empty', '八强产生后会出现在这里', { icon: 'sign/trophy' }),
    ),
    skin(
      'cardLight',
      { dir: 'row', h: 56, pad: [0, 16], align: 'center' },
      fact(Lang[105221], 'rank'),
      gap(),
      fact(Lang[105222], 'power'),
    ),
  ),
);
