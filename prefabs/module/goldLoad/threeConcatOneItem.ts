/*
 * Lays out a one-line card with a name and a fixed caption on the left and a result on the right.
 */
import ThreeConcatOneItem from '~/contests/goldRoad/ThreeConcatOneItem';
import { prefab } from '~/engine';
import { column, flow, gap, label, skin } from '~/ui/kit';
import Lang from '~/words/Lang';

const WIDTH = 504;

/**
 * The `gap()` between the two groups takes up the spare width, which pushes the result to the
 * right edge however long the name is.
 */
export default prefab(
  ThreeConcatOneItem,
  column(
    { w: WIDTH, h: 52 },
    skin(
      'card',
      { w: WIDTH, h: 46, dir: 'row', pad: [0, 16], align: 'center' },
      flow(
        { h: 32, gap: 8, justify: 'start', align: 'center' },
        label('T_name', '', { size: 20, quality: 2 }),
        label('', Lang[101501], { size: 20 }),
      ),
      gap(),
      label('T_result', '', { size: 20, align: 'right' }),
    ),
  ),
);
