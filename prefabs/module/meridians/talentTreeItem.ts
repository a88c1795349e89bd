/*
 * Builds one talent of the tree: its face with the level below, and marks for selection, lock and
 * news on top. The whole item, level included, is one tap area for onClick.
 */
import { prefab } from '~/engine';
import TalentTreeItem from '~/gear/talents/TalentTreeItem';
import { SIDE } from '~/gear/talents/tree';
import { dot, label, skin, sprite, tapArea } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

/**
 * Room for the level below the face. The tree places items by the middle of the face, so this part
 * hangs below the point.
 */
const LEVEL = 26;

/**
 * The frame is 10 larger than the face and shifted by 5, so it stands out evenly around it.
 */
export default prefab(
  TalentTreeItem,
  tapArea(
    '',
    'onClick',
    { w: SIDE, h: SIDE + LEVEL, pressed: 0.94 },
    itemFace('face', { size: SIDE, untouched: true }),
    skin('selected', {
      name: 'selected',
      hidden: true,
      w: SIDE + 10,
      h: SIDE + 10,
      at: { left: -5, top: -5 },
    }),
    sprite('@lock', 'ui:lock', { at: { left: (SIDE - 44) / 2, top: (SIDE - 44) / 2 } }),
    label('level', '', { size: 18, outline: 4, align: 'center', at: { left: SIDE / 2, top: SIDE } }),
    dot('dot', { at: { top: -4, right: -4 } }),
  ),
);
