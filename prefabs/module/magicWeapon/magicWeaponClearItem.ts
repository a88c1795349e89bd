/*
 * Builds one row of the clearing dialog's list, where a tap anywhere on the card calls btn_toggle.
 * The column is 68 high and the card 60, which leaves 8 between rows.
 */
import { prefab } from '~/engine';
import MagicWeaponClearItem from '~/gear/magicWeapon/MagicWeaponClearItem';
import { column, label, skin, sprite, tapArea } from '~/ui/kit';

/**
 * The selection frame starts hidden and reaches 4 beyond the card on every side. The star hangs by
 * its right middle at top 30, half of the card's 60.
 */
export default prefab(
  MagicWeaponClearItem,
  column(
    { w: 504, h: 68 },
    tapArea(
      '',
      'btn_toggle',
      { h: 60 },
      skin(
        'card',
        { grow: 1, dir: 'row', pad: [0, 18], align: 'center' },
        label('T_attr', '', { size: 22, w: 340, h: 32, fit: true }),
        sprite('icon_star', '', { anchor: [1, 0.5], at: { right: 18, top: 30 } }),
      ),
      skin('selected', {
        name: 'toggle_select',
        hidden: true,
        at: { left: -4, right: -4, top: -4, bottom: -4 },
      }),
    ),
  ),
);
