/*
 * Lays out the first-recharge window: a banner, a strip of gifts, a line of rich text and four
 * priced choices in two rows of two. A press on a choice sends its place to btnclick, while the
 * counts and prices are gathered under shared names for the class to fill.
 */
import { prefab, type Tree } from '~/engine';
import FristRecharge2 from '~/shop/recharge/FristRecharge2';
import { button, column, flow, label, modal, rich, row, skin, sprite, title } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';

/**
 * Place of the choice that gets the light card and the gold button; places 1 to 3 get the plain
 * card and the blue one.
 */
const BEST = 4;
/**
 * Wraps a text in colour markup, so the result belongs in a rich node; a plain label would show
 * the tags.
 */
const gold = (text: string) => `<color=${ColorType.RICH_TAVRIN_YELLOW}>${text}</c>`;
/**
 * Joins five phrases, with the second and fourth in yellow. It is put together once, when the
 * module loads, so the words must be ready by then.
 */
const CHANCE = Lang[102076] + gold(Lang[102077]) + Lang[102078] + gold(Lang[102079]) + Lang[102080];

/** One chance to choose: the best stands out. */
const tier = (place: number): Tree<FristRecharge2> =>
  skin(
    place === BEST ? 'cardLight' : 'card',
    { w: 284, h: 136, pad: [10, 16, 14, 16], gap: 8, align: 'center' },
    flow(
      { h: 42, gap: 6, justify: 'center', align: 'center' },
      label('', Lang[100267], { size: 20 }),
      sprite('', 'icon/item/diamond', { w: 36, h: 36 }),
      label('counts[]', '0', { size: 28, quality: 5 }),
      label('', Lang[102081], { size: 20 }),
    ),
    button('', '', 'btnclick', {
      caption: 'prices[]',
      arg: place,
      look: place === BEST ? 'Gold' : 'Blue',
      w: 200,
    }),
  );

/**
 * The choices are built in the order 1, 2, 3, 4, and their counts and prices line up in that
 * order. Places start at 1 but list positions at 0, so place 3 belongs with the entry at index 2.
 * Swapping two calls would part the prices from the buttons that sell them.
 */
export default prefab(
  FristRecharge2,
  modal(
    '首充豪礼',
    { w: 624, pad: [50, 22, 26, 22] },
    column(
      { h: 172, w: 580 },
      sprite('', 'banner/treasure', { at: { left: 0, top: 0 }, w: 580, h: 172 }),
      column(
        { at: { left: 24, top: 22 }, gap: 6 },
        title('', `${Lang[102079]}${Lang[102081]}`, { size: 46, align: 'left' }),
        label('', '首次充值专享', { size: 24, quality: 5 }),
      ),
    ),
    skin(
      'panelInset',
      { h: 132, pad: [10, 12], align: 'center', justify: 'center' },
      rewardStrip('gifts', { size: 84, named: true, side: 'center', w: 540 }),
    ),
    rich('', CHANCE, { size: 20, self: 'center', align: 'center', wrap: false }),
    row({ gap: 12 }, tier(1), tier(2)),
    row({ gap: 12 }, tier(3), tier(4)),
  ),
);
