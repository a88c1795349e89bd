/*
 * Builds one row for the list in `Summon_zrtj_DescUI`: an item face with two lines of text beside
 * it.
 */
import Summon_zrtj_DescItem from '~/draws/Summon_zrtj_DescItem';
import { prefab } from '~/engine';
import { card, column, label } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

const line = { size: 20, w: 400, h: 30, fit: true } as const;

/**
 * The 10 between column and card, 132 against 122, separates the rows.
 */
export default prefab(
  Summon_zrtj_DescItem,
  column(
    { w: 544, h: 132 },
    card(
      { h: 122 },
      itemFace('face', { size: 74, named: 92 }),
      column(
        { gap: 10, pad: [0, 0, 0, 8] },
        label('desc', '', line),
        label('way', '', { ...line, quality: 5 }),
      ),
    ),
  ),
);
