/*
 * Builds one row for a place of a magic weapon, used by both the info and the washing dialogs.
 */
import { prefab } from '~/engine';
import MagicWeaponWashItem from '~/gear/magicWeapon/MagicWeaponWashItem';
import { column, label, skin, sprite } from '~/ui/kit';

/**
 * Padding, both labels and the gap take 428 of 504 (28 + 68 + 12 + 320), which leaves 76 for the
 * grade and the lock.
 */
export default prefab(
  MagicWeaponWashItem,
  column(
    { w: 504, h: 54 },
    skin(
      'card',
      { h: 48, dir: 'row', pad: [0, 14], gap: 12, align: 'center' },
      label('place', '', { size: 20, quality: 5, w: 68 }),
      label('told', '', { size: 20, w: 320, h: 30, fit: true }),
      sprite('grade', '', { anchor: [1, 0.5], at: { right: 14, top: 24 } }),
      sprite('@lock', 'ui:lock', { scale: 0.7, at: { right: 16, top: 2 } }),
    ),
  ),
);
