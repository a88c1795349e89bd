/*
 * Shows the outcome of an enchantment: the item before and after, the attribute rows beneath, and
 * a centred button that closes the panel without going through EnchantmentEffect.
 */
import { prefab } from '~/engine';
import EnchantmentEffect from '~/gear/equipment/EnchantmentEffect';
import { button, closePanel, modal } from '~/ui/kit';
import { attributes } from '~/ui/kit/Attributes';
import { nowNext } from '~/ui/kit/NowNext';
import Lang from '~/words/Lang';

export default prefab(
  EnchantmentEffect,
  modal(
    Lang[103036],
    {},
    nowNext('faces'),
    attributes('rows', { w: 504, lines: 2 }),
    button('', Lang[100140], closePanel, { self: 'center', w: 200 }),
  ),
);
