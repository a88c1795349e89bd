/*
 * Stacks an item face over a green bar of the same width; 88 + 4 + 16 fits the height of 112.
 */
import NewTeamItem from '~/battle/NewTeamItem';
import { prefab } from '~/engine';
import { bar, column } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

export default prefab(
  NewTeamItem,
  column(
    { w: 92, h: 112, gap: 4, align: 'center' },
    itemFace('face', { size: 88, untouched: true }),
    bar('progressBar', 'Green', { w: 88, h: 16 }),
  ),
);
