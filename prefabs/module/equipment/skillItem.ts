/*
 * A tappable skill cell: the icon on its slot, the name below and the level under that.
 */
import { prefab } from '~/engine';
import SkillItem from '~/heroes/SkillItem';
import { label, sprite, tapArea } from '~/ui/kit';

/**
 * The other places follow from this side. The slot stands at (88 - 68) / 2 = 10, the icon is 60
 * wide and sits 4 further in, the name starts at 70 and the level at 94, where two lines of 20 fit
 * its 42.
 */
const SIDE = 68;
const text = { size: 18, w: 88, align: 'center', at: { left: 44, top: 0 } } as const;

export default prefab(
  SkillItem,
  tapArea(
    '',
    'clicked',
    { w: 88, h: 140, pressed: 0.94 },
    sprite('ground', 'ui:slotEmpty', { w: SIDE, h: SIDE, at: { left: 10, top: 0 } }),
    sprite('icon', '', { w: SIDE - 8, h: SIDE - 8, at: { left: 14, top: 4 } }),
    label('skillName', '', { ...text, h: 24, fit: true, at: { left: 0, top: SIDE + 2 } }),
    label('levelT', '', {
      ...text,
      quality: 2,
      lineHeight: 20,
      h: 42,
      fit: true,
      at: { left: 0, top: SIDE + 26 },
    }),
  ),
);
