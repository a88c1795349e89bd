/*
 * Builds the washing dialog: the weapon, its list of up to six places, two lines of notes and the
 * actions. The script MagicWeaponWash fills 'pane' and 'places' and answers the three buttons.
 */
import { prefab } from '~/engine';
import MagicWeaponWash from '~/gear/magicWeapon/MagicWeaponWash';
import { button, column, iconButton, label, list, modal, row } from '~/ui/kit';
import { thingPane } from '~/ui/kit/ThingPane';
import Lang from '~/words/Lang';

/**
 * The two action buttons sit in a row of their own, so that 'between' pushes them to the right as
 * one group (170 + 20 + 170 = 360) with the help button on the left.
 */
export default prefab(
  MagicWeaponWash,
  modal(
    Lang[104189],
    {},
    thingPane('pane', { w: 504 }),
    label('', Lang[104190], { size: 20, quality: 5 }),
    list('places', 'module/magicWeapon/magicWeaponWashItem', { upTo: 6 }),
    column(
      { gap: 2, align: 'center' },
      label('', Lang[104193], { size: 18, quality: 6 }),
      label('', Lang[104194], { size: 18, quality: 6 }),
    ),
    row(
      { justify: 'between', align: 'center' },
      iconButton('', 'ui:btnHelp', 'btn_detial'),
      row(
        { gap: 20 },
        button('', '重生', 'btn_birth', { look: 'Blue', w: 170 }),
        button('', Lang[104237], 'btn_wash', { w: 170 }),
      ),
    ),
  ),
);
