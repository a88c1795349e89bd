/*
 * Draws one skill as a card: icon on the left, name, level, kind and description in the middle,
 * and on the right either the growth step or a text for a locked skill. The growth step has a
 * compact layout of its own, bound to the same GrowthStep component as the large ones elsewhere,
 * so the names of its parts (note, grow, growText, dot) must stay as that component expects them.
 */
import { prefab } from '~/engine';
import NewGeneralSkillItem from '~/heroes/NewGeneralSkillItem';
import { button, column, dot, flow, label, row, skin, sprite, use } from '~/ui/kit';
import GrowthStep from '~/ui/kit/GrowthStep';
import { priceTag } from '~/ui/kit/trade';
import Lang from '~/words/Lang';

/** Price and button beside each other. */
const step = prefab(
  GrowthStep,
  row(
    { w: 206, h: 56, justify: 'end', align: 'center', gap: 10 },
    priceTag('note', { icon: 'icon/money', justify: 'end' }),
    button(
      'grow',
      Lang[101151],
      'press',
      { caption: 'growText', look: 'Blue', w: 104, minW: 104, h: 52, size: 22 },
      dot('dot'),
    ),
  ),
);

/**
 * The middle column gets what the others leave: 600 less 24 of padding, 24 of gaps, 66 and 206 is
 * 280. Two description lines of 22 fit into its height of 46. The effect node has no size and sits
 * at 33, half of 66, so an effect spreads from the icon's centre. The lock text is laid over the
 * place of the opened row, so one of them should be hidden at a time.
 */
export default prefab(
  NewGeneralSkillItem,
  skin(
    'card',
    { w: 600, h: 86, dir: 'row', pad: [0, 12], gap: 12, align: 'center' },
    column(
      { w: 66, h: 66, justify: 'center', align: 'center' },
      sprite('ground', 'ui:slotEmpty', { w: 66, h: 66, at: { left: 0, top: 0 } }),
      sprite('icon', '', { w: 58, h: 58 }),
      column({ name: 'effectNode', w: 0, h: 0, at: { left: 33, top: 33 } }),
    ),
    column(
      { grow: 1 },
      flow(
        { gap: 8, justify: 'start', h: 26 },
        label('skillName', '', { size: 20 }),
        label('level', '', { size: 18, quality: 2 }),
        label('kind', '', { size: 18, quality: 5 }),
      ),
      label('description', '', { size: 18, lineHeight: 22, wrap: true, h: 46, color: 0xb9c4e4 }),
    ),
    column(
      { w: 206, h: 86, justify: 'center', align: 'end' },
      row(
        { name: 'opened' },
        use('step', () => step),
        sprite('@arrow', 'ui:up', { at: { right: -4, top: -6 } }),
      ),
      label('lock', '', { size: 20, align: 'right', color: 0xb9c4e4, at: { right: 0, top: 28 } }),
    ),
  ),
);
