import UnitBar from '~/battle/UnitBar';
import { prefab } from '~/engine';
import { column, sprite } from '~/ui/kit';

/** Life and calling of a unit on the idle map. */
export default prefab(
  UnitBar,
  column(
    { w: 76, h: 12, scale: 0.8 },
    sprite('', 'tavrin_fight:unitBar', { at: { left: 0, top: 0 }, w: 76, h: 12 }),
    sprite('hp', 'tavrin_fight:att_progress', { at: { left: 2, top: 2 }, w: 72, h: 8 }),
    sprite('occupation', '', { at: { left: -26, top: -8 }, w: 28, h: 28 }),
  ),
);
