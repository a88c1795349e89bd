/*
 * Lays out one record of welfareDetailUI: a player row with the result text on it.
 */
import { prefab } from '~/engine';
import WelfareDetailItem from '~/legion/days/WelfareDetailItem';
import { column, label } from '~/ui/kit';
import { playerRow } from '~/ui/kit/PlayerRow';

/**
 * result is placed by hand, 16 from the right and 62 down, so it has to follow if playerRow
 * changes its layout.
 */
export default prefab(
  WelfareDetailItem,
  column(
    { w: 608, h: 108 },
    playerRow('player', { unplaced: true }),
    label('result', '', { size: 20, w: 200, align: 'right', at: { right: 16, top: 62 } }),
  ),
);
