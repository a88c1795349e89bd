/*
 * Builds one hero for the list of the preview dialog: a named face and a frame for the choice.
 */
import { prefab } from '~/engine';
import NewSeeHeroItem from '~/heroes/NewSeeHeroItem';
import { column, skin } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

/**
 * The frame is 116 in a column of 120, so 2 on the left centres it. It starts hidden.
 */
export default prefab(
  NewSeeHeroItem,
  column(
    { w: 120, h: 144, align: 'center', pad: [8, 0, 0, 0] },
    itemFace('face', { named: true, untouched: true }),
    skin('selected', { name: 'choiceNode', hidden: true, at: { left: 2, top: 2 }, w: 116, h: 116 }),
  ),
);
