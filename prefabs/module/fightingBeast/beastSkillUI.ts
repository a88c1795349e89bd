/*
 * Lays out the dialog of one skill: the present effect in the first panel, the unlock text and the
 * next effect in the second.
 */
import { prefab } from '~/engine';
import BeastSkillUI from '~/pets/BeastSkillUI';
import { label, modal, skin } from '~/ui/kit';

const text = { size: 20, w: 460, wrap: true, h: 60, anchor: [0, 1] } as const;
const box = { w: 504, h: 130, pad: [14, 20], gap: 8 } as const;

export default prefab(
  BeastSkillUI,
  modal(
    '技能',
    { title: 'skillName' },
    skin('panelInset', box, label('now', '', { size: 22, quality: 5 }), label('nowText', '', text)),
    skin(
      'panelInset',
      { ...box, h: box.h + 30 },
      label('unlock', '', { size: 18, quality: 6 }),
      label('next', '', { size: 22, quality: 3 }),
      label('nextText', '', text),
      label('@top', '已达到最大星级', {
        size: 24,
        quality: 5,
        align: 'center',
        at: { left: 0, right: 0, top: 62 },
      }),
    ),
  ),
);
