/*
 * Lays out one floor of the tower, with its number, power and status drawn over a full-size
 * picture.
 */
import KillGeneralItem from '~/contests/killGeneral/KillGeneralItem';
import { prefab } from '~/engine';
import { button, column, digits, skin, sprite } from '~/ui/kit';
import { stamp } from '~/ui/kit/stamp';

const WIDTH = 600;
const HEIGHT = 160;

/**
 * The stamp, lock and button share one spot and none starts hidden, so the component has to pick
 * one. The picture lies outside 'inside', so hiding that node keeps it.
 */
export default prefab(
  KillGeneralItem,
  column(
    { w: WIDTH, h: HEIGHT },
    sprite('picture', '', { w: WIDTH, h: HEIGHT, at: { left: 0, top: 0 } }),
    column(
      { name: 'inside', at: { left: 0, right: 0, top: 0, bottom: 0 } },
      digits('layer', 'tavrin_killGeneral', 'layer_', '', { at: { left: 130, top: 58 } }),
      digits('power', 'tavrin_mainCity', 'main_fight_num-', '', {
        spacing: -9,
        scale: 0.8,
        at: { left: 130, top: 106 },
      }),
      stamp('已击败', { name: 'beaten', at: { left: 340, top: 52 } }),
      skin('lock', { name: 'locked', at: { left: 384, top: 56 } }),
      button('@challengeButton', '挑战', 'challenge', { at: { left: 340, top: 50 } }),
    ),
  ),
);
