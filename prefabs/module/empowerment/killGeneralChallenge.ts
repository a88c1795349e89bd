/*
 * Builds the challenge dialog for one floor: the hero under a heading, the power figure,
 * first-clear rewards, possible drops and the fight button.
 */
import KillGeneralChallenge from '~/contests/killGeneral/KillGeneralChallenge';
import { prefab } from '~/engine';
import { button, column, digits, flow, label, modal, skin } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';

/**
 * The heading is assembled from separate nodes, so floor 12 reads 第, the digits 12, 层, then the
 * hero's name. 'hero' has no size and serves as an anchor point, centred 16 units above the
 * bottom.
 */
export default prefab(
  KillGeneralChallenge,
  modal(
    '挑战',
    {},
    column(
      { h: 250 },
      column({ name: 'hero', w: 0, h: 0, at: { left: '50%', bottom: 16 } }),
      flow(
        { at: { left: 0, right: 0, top: 0 }, h: 40, gap: 8, align: 'center' },
        label('', '第', { size: 24 }),
        digits('layer', 'tavrin_killGeneral', 'KillGeneral-'),
        label('', '层', { size: 24 }),
        label('heroName', '', { size: 24, quality: 6 }),
      ),
    ),
    digits('power', 'tavrin_mainCity', 'main_fight_num-', '', {
      spacing: -9,
      self: 'center',
      align: 'center',
    }),
    skin(
      'card',
      { pad: [10, 16], gap: 6 },
      label('', '首次通关奖励', { size: 20, quality: 5 }),
      rewardStrip('first', { size: 84 }),
    ),
    skin(
      'card',
      { pad: [10, 16], gap: 6 },
      label('', '几率掉落', { size: 20, quality: 3 }),
      rewardStrip('drops', { size: 84 }),
    ),
    button('', '挑战', 'fight', { self: 'center', w: 220 }),
  ),
);
