/*
 * Lays out the pointing hand around a parent without size, with rings, light, glove, flame and
 * text all placed at its origin, so moving the parent moves them together.
 */
import HandHint from '~/city/HandHint';
import { prefab } from '~/engine';
import { column, figure, label, sprite } from '~/ui/kit';

const HERE = { at: { left: 0, top: 0 } };
const FRAME = 'tavrin_mainCity';

/** A hand that points at its own origin. */
export default prefab(
  HandHint,
  column(
    { w: 0, h: 0 },
    sprite('@rings[]', `${FRAME}:hand_ring`, HERE),
    sprite('@rings[]', `${FRAME}:hand_ring`, HERE),
    figure('light', 'vfx/touch', HERE),
    column(
      { name: 'hand', w: 0, h: 0, ...HERE },
      sprite('@glove', `${FRAME}:hand_point`, { anchor: [0.12, 0.97], ...HERE }),
    ),
    sprite('flame', `${FRAME}:hand_flame_2`, HERE),
    label('text', ' ', { size: 22, align: 'center', outline: 3, ...HERE }),
  ),
);
