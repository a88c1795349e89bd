/*
 * Lays out the dialog for choosing a magic weapon: a chooser and an empty notice share the growing
 * column, and a row of actions runs along the bottom. The script ChoiceMagicWeapon is tied to the
 * nodes by the names given here, and the buttons name its handlers as strings.
 */
import { prefab } from '~/engine';
import ChoiceMagicWeapon from '~/gear/magicWeapon/ChoiceMagicWeapon';
import { button, check, column, modal, row } from '~/ui/kit';
import { chooser } from '~/ui/kit/Chooser';
import { nothing } from '~/ui/kit/nothing';
import { HIGHEST } from '~/ui/kit/places';
import Lang from '~/words/Lang';

/**
 * The 246-wide column holds two alternatives at the same left and top: one wide sureBtn button, or
 * the row 'grow' with two buttons (118 + 10 + 118 = 246). Showing both would stack them, and
 * changing one width means changing the others.
 */
export default prefab(
  ChoiceMagicWeapon,
  modal(
    Lang[105231],
    { w: 608, h: HIGHEST, pad: [54, 24, 20, 24] },
    column(
      { grow: 1 },
      chooser('chooser', { h: 748, pane: 196 }),
      nothing('empty', Lang[104219], { icon: 'icon/item/magicweapon' }),
    ),
    row(
      { h: 60, justify: 'between', align: 'center' },
      check('toggle', Lang[100689], 'btn_toggle'),
      row(
        { gap: 10, align: 'center' },
        button('@info', '详情', 'infoBtn', { look: 'Blue', minW: 96, size: 22 }),
        column(
          { w: 246, h: 60 },
          button('@putIn', Lang[101282], 'sureBtn', { at: { left: 0, right: 0, top: 0 } }),
          row(
            { name: 'grow', gap: 10, at: { left: 0, top: 0 } },
            button('', Lang[101312], 'JJBtn', { w: 118, minW: 118 }),
            button('', Lang[104163].replace(' ', ''), 'washBtn', { look: 'Blue', w: 118, minW: 118 }),
          ),
        ),
      ),
    ),
  ),
);
