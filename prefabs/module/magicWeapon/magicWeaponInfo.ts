/*
 * Shows one magic weapon with its skill and up to six places, without any action buttons of its
 * own. The places use the same row prefab as the washing dialog.
 */
import { prefab } from '~/engine';
import MagicWeaponInfo from '~/gear/magicWeapon/MagicWeaponInfo';
import { skillBox } from '~/gear/magicWeapon/skillBox';
import { label, list, modal } from '~/ui/kit';
import { thingPane } from '~/ui/kit/ThingPane';
import Lang from '~/words/Lang';

export default prefab(
  MagicWeaponInfo,
  modal(
    Lang[105200],
    {},
    thingPane('pane', { w: 504 }),
    skillBox(),
    label('', Lang[104190], { size: 20, quality: 5 }),
    list('places', 'module/magicWeapon/magicWeaponWashItem', { upTo: 6 }),
  ),
);
