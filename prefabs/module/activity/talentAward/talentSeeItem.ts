/*
 * Builds one row of the talent odds list: three hero faces on the left and their multiple in
 * picture digits on the right.
 */
import { prefab } from '~/engine';
import TalentSeeItem from '~/events/wheels/TalentSeeItem';
import { card, column, digits, row } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

/**
 * Array.from calls itemFace afresh for each slot, so heroes[] gets three separate nodes, indexes 0
 * to 2.
 */
export default prefab(
  TalentSeeItem,
  column(
    { w: 504, h: 100 },
    card(
      { h: 92, align: 'center' },
      row(
        { w: 300, gap: 12 },
        Array.from({ length: 3 }, () => itemFace<TalentSeeItem>('heroes[]', { size: 72 })),
      ),
      digits('multiple', 'font', 'count_', '', { align: 'right', at: { right: 44, top: 44 } }),
    ),
  ),
);
