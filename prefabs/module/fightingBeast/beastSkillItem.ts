/*
 * Builds a 76 by 76 tappable skill slot with an empty-slot sprite, the icon over it and a star
 * number drawn with digit sprites.
 */
import { prefab } from '~/engine';
import BeastSkillItem from '~/pets/BeastSkillItem';
import { digits, sprite, tapArea } from '~/ui/kit';

/**
 * The icon is SIDE - 10 = 66 wide and starts at 5, which leaves a rim of 5 on each side.
 */
const SIDE = 76;

export default prefab(
  BeastSkillItem,
  tapArea(
    '',
    'onClicked',
    { w: SIDE, h: SIDE, pressed: 0.94 },
    sprite('', 'ui:slotEmpty', { w: SIDE, h: SIDE }),
    sprite('icon', '', { w: SIDE - 10, h: SIDE - 10, at: { left: 5, top: 5 } }),
    digits('star', 'tavrin_common', 'common_quality-', '', { spacing: -5, at: { left: 6, top: 14 } }),
  ),
);
