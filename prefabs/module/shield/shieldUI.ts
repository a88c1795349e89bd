/*
 * Lays out the shield window: a picture with the ring, phase and power, then the attributes, then
 * the growth step. Each of these areas stacks alternatives in one place, and the class picks what
 * to show by name.
 */
import { prefab } from '~/engine';
import { shieldRing } from '~/gear/shield/ShieldRing';
import ShieldUI from '~/gear/shield/ShieldUI';
import { button, clip, column, digits, label, modal, sprite } from '~/ui/kit';
import { attributes } from '~/ui/kit/Attributes';
import { growthStep } from '~/ui/kit/GrowthStep';
import Lang from '~/words/Lang';

/**
 * Width shared by the three areas. The ring, counted as 380 wide, starts at (548 - 380) / 2 = 84.
 */
const WIDTH = 548;
/**
 * Height of the picture; the power digits start 34 above its lower edge, at 426.
 */
const HALL = 460;
const whole = { cover: true, at: { left: 0, right: 0, top: 0, bottom: 0 } } as const;
/**
 * Common look of the lines that stand in for attributes or growth. The tip spreads it first and
 * then gives its own position, so its top of 8 wins over 20.
 */
const told = { size: 22, align: 'center', at: { left: 0, right: 0, top: 20 } } as const;

/**
 * The inactive ground is built before the active one, so they are at index 0 and 1. In the lowest
 * area the step, the maxNode text and the note overlap, and one of them should be visible at a
 * time.
 */
export default prefab(
  ShieldUI,
  modal<ShieldUI>(
    '护盾',
    { w: 604 },
    clip<ShieldUI>(
      { w: WIDTH, h: HALL },
      sprite('@grounds[]', 'bg/shield/shield_inactive_bg', whole),
      sprite('@grounds[]', 'bg/shield/shield_bg', whole),
      shieldRing('ring', { at: { left: (WIDTH - 380) / 2, top: 12 } }),
      digits('phase', 'tavrin_shield', 'shield_phase_num-', '', { spacing: -5, at: { left: 16, top: 30 } }),
      digits('power', 'tavrin_mainCity', 'main_fight_num-', '', {
        spacing: -5,
        align: 'center',
        at: { left: WIDTH / 2, top: HALL - 34 },
      }),
      button('@more', Lang[101154], 'getMore', {
        look: 'Blue',
        size: 20,
        h: 52,
        at: { right: 8, top: 8 },
      }),
    ),
    column<ShieldUI>(
      { w: WIDTH, h: 76 },
      attributes('rows', { w: WIDTH, lines: 2, at: { left: 0, top: 0 } }),
      label('@tip', Lang[102139], { ...told, at: { left: 0, right: 0, top: 8 } }),
    ),
    column<ShieldUI>(
      { w: WIDTH, h: 136 },
      growthStep('step', { w: WIDTH, price: { digits: 4 }, many: Lang[101382], at: { left: 0, top: 0 } }),
      label('@maxNode', Lang[100737], { ...told, quality: 5 }),
      label('@note', Lang[102142], told),
    ),
  ),
);
