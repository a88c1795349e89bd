/*
 * Builds the dialog that lists up to six attributes and offers two ways to wash them. Both ways
 * call the same handler, btn_wash, and differ in the number passed as its argument.
 */
import { prefab } from '~/engine';
import MagicWeaponClear from '~/gear/magicWeapon/MagicWeaponClear';
import { button, column, flow, iconButton, label, list, modal, row } from '~/ui/kit';
import { costLine } from '~/ui/kit/trade';
import Lang from '~/words/Lang';

/**
 * Stacks a cost line above its button. Both calls name their cost line 'costs[]', so the order of
 * the calls should follow kind: the Gold one with 0 comes first, the Blue one with 1 second.
 */
const wash = (caption: string, kind: number, look: 'Gold' | 'Blue') =>
  column<MagicWeaponClear>(
    { w: 230, gap: 10, align: 'center' },
    costLine('costs[]', { w: 230 }),
    button('', caption, 'btn_wash', { arg: kind, look, w: 190 }),
  );

export default prefab(
  MagicWeaponClear,
  modal(
    Lang[104197],
    {},
    row(
      { h: 44, justify: 'between', align: 'center' },
      flow(
        { gap: 4 },
        label('', Lang[104198], { size: 20 }),
        label('', Lang[104199], { size: 20, quality: 6 }),
        label('', Lang[104200], { size: 20 }),
      ),
      iconButton('', 'ui:btnHelp', 'btn_detial'),
    ),
    list('list', 'module/magicWeapon/magicWeaponClearItem', { upTo: 6 }),
    row({ justify: 'between' }, wash(Lang[104201], 0, 'Gold'), wash(Lang[104202], 1, 'Blue')),
  ),
);
