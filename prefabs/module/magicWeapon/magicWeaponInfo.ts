import { prefab } from '~/engine';
import MagicWeaponInfo from '~/gear/magicWeapon/MagicWeaponInfo';
import { label, list, modal, skin } from '~/ui/kit';
import { thingPane } from '~/ui/kit/ThingPane';
import Lang from '~/ui/Lang';

export default prefab(
  MagicWeaponInfo,
  modal(
    Lang[105200],
    {},
    thingPane('pane', { w: 504 }),
    skin(
      'panelInset',
      { h: 96, pad: [10, 16], gap: 2 },
      label('', Lang[104180], { size: 20, quality: 5 }),
      label('skill', '', { size: 18, w: 472, wrap: true }),
    ),
    label('', Lang[104190], { size: 20, quality: 5 }),
    list('places', 'module/magicWeapon/magicWeaponWashItem', { upTo: 6 }),
  ),
);
