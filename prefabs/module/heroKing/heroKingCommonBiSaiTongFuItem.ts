/*
 * Lays out one player row for the server tab of the contest dialog: the contender, two lines for
 * group and place, and a reward slot.
 */
import HeroKingCommonBiSaiTongFuItem from '~/contests/heroKing/HeroKingCommonBiSaiTongFuItem';
import { contender } from '~/contests/tournament/Bout';
import { prefab } from '~/engine';
import { button, column, label, skin } from '~/ui/kit';
import { stamp } from '~/ui/kit/stamp';

const line = { size: 20, w: 150, h: 30, fit: true, align: 'center' } as const;

/**
 * The claim button and the taken stamp share the last slot, and the stamp starts hidden. At 116
 * wide it is set in by 7 to centre over the 130 button.
 */
export default prefab(
  HeroKingCommonBiSaiTongFuItem,
  column(
    { w: 608, h: 142 },
    skin(
      'card',
      { w: 608, h: 130, dir: 'row', pad: [8, 14], gap: 8, align: 'center' },
      contender('player'),
      column({ w: 150 }, label('group', '', line), label('place', '', line)),
      column(
        { w: 130, h: 60 },
        button('@reward', '领取', 'claim', { w: 130, at: { left: 0, top: 0 } }),
        stamp('已领取', { name: 'taken', hidden: true, w: 116, h: 50, at: { left: 7, top: 4 } }),
      ),
    ),
  ),
);
