import UnitBar from '~/battle/UnitBar';
import { prefab } from '~/engine';
import { column, sprite } from '~/ui/kit';

/** Life and rage over a unit in a battle. */
export default prefab(
  UnitBar,
  column(
    { w: 76, h: 16 },
    sprite('', 'tavrin_fight:unitBar', { at: { left: 0, top: 0 }, w: 76, h: 16 }),
    sprite('lost', 'tavrin_fight:lost_progress', { at: { left: 2, top: 2 }, w: 72, h: 8 }),
    sprite('hp', 'tavrin_fight:att_progress', { at: { left: 2, top: 2 }, w: 72, h: 8 }),
    sprite('sp', 'tavrin_fight:sp_progress', { at: { left: 2, top: 11 }, w: 72, h: 3 }),
  ),
);
