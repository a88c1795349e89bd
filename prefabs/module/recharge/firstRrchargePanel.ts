/*
 * Lays out a window that sets the choice already made beside the highest one and lets the player
 * take either. Both buttons call btnclick, with 1 for the chosen offer and 2 for the best.
 */
import { type Label, type Name, prefab, type Tree } from '~/engine';
import FirstRrchargePanel from '~/shop/recharge/FirstRrchargePanel';
import { button, flow, label, modal, row, skin, sprite } from '~/ui/kit';

/**
 * Ties the names passed to offer to the panel class and its labels, where plain strings would
 * accept anything.
 */
type Member = Name<FirstRrchargePanel, Label>;

/**
 * The value drives the look as well as the answer: 2 gives the light card and gold button, 1 the
 * plain card and blue button.
 */
const offer = (caption: string, what: Member, price: Member, value: 1 | 2): Tree<FirstRrchargePanel> =>
  skin(
    value === 2 ? 'cardLight' : 'card',
    { w: 236, h: 196, pad: [14, 12, 18, 12], gap: 12, align: 'center' },
    label('', caption, { size: 20 }),
    flow(
      { h: 44, gap: 6, justify: 'center', align: 'center' },
      sprite('', 'icon/item/diamond', { w: 38, h: 38 }),
      label(what, '', { size: 24, quality: 5 }),
    ),
    button(value === 2 ? '#btn_sure' : '#btn_close', '', 'btnclick', {
      caption: price,
      arg: value,
      look: value === 2 ? 'Gold' : 'Blue',
      w: 190,
    }),
  );

export default prefab(
  FirstRrchargePanel,
  modal(
    '四倍钻石仅此一次',
    { w: 560 },
    label('', '最高一档送得最多，要换成它吗？', { size: 22, self: 'center', align: 'center' }),
    row(
      { gap: 16, justify: 'center' },
      offer('已选', 'chosen', 'chosenPrice', 1),
      offer('最高档', 'best', 'bestPrice', 2),
    ),
  ),
);
