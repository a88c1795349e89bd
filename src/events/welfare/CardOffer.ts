import {
  Component,
  type Label,
  type Method,
  type Name,
  type Node,
  type Options,
  prefab,
  type Tree,
} from '~/engine';
import { button, column, dot, label, skin, sprite, use } from '~/ui/kit';
import { caller } from '~/ui/kit/blocks/binding';
import { rewardStrip } from '~/ui/kit/faces';
import { perLook } from '~/ui/kit/perLook';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { stamp } from '~/ui/kit/stamp';

/** How a card stands: its reward waits, it can be bought, or nothing is left to do today. */
export type CardState = 'claim' | 'buy' | 'done';

export interface CardShown {
  state: CardState;
  price: string;
  /** What it pays each day, and what it brings at once. */
  daily: string;
  first?: string;
  /** How long it still lasts; without it the card isn't held. */
  left?: string;
  /** Above the button. */
  note?: string;
}

/** A card that pays each day, with the one button that fits. */
export class CardOffer extends Component {
  tag!: Node;
  left!: Label;
  daily!: RewardStrip;
  first?: RewardStrip;
  note!: Label;
  price!: Label;
  buyButton!: Node;
  claimButton!: Node;
  done!: Node;
  taps: (() => void)[] = [];

  show({ state, price, daily, first, left = '', note = '' }: CardShown): void {
    this.tag.active = !left;
    this.left.string = left;
    this.daily.show(daily);
    this.first?.show(first);
    this.note.string = note;
    this.price.string = price;
    this.buyButton.active = state === 'buy';
    this.claimButton.active = state === 'claim';
    this.done.active = state === 'done';
  }

  press(): void {
    for (const call of this.taps) call();
  }
}

interface Look {
  title: string;
  icon: string;
  /** Praises it while it isn't held. */
  tag: string;
  /** Above what it brings besides the daily reward. */
  firstText?: string;
  /** No card beside it brings anything at once either. */
  isLow?: boolean;
}

const WIDTH = 298;
const HEIGHT = 568;
const LOW = 440;
const small = { size: 20, color: 0xb9c4e4 };

const offerPrefab = perLook(({ title, icon, tag, firstText = '', isLow }: Look) =>
  prefab(
    CardOffer,
    skin(
      'cardLight',
      { w: WIDTH, h: isLow ? LOW : HEIGHT, pad: [20, 12, 20, 12], gap: 6, align: 'center' },
      sprite('', icon, { w: 96, h: 96 }),
      label('', title, { size: 28, quality: 5 }),
      label('left', '', { size: 20, quality: 2, h: 28, align: 'center' }),
      label('', '每天领取', small),
      rewardStrip('daily', { w: 266, side: 'center' }),
      !isLow && label('', firstText, { ...small, h: 28 }),
      !isLow && rewardStrip('first', { w: 266, side: 'center' }),
      label('note', '', { size: 18, h: 24, align: 'center' }),
      column(
        { w: 200, h: 64 },
        button('@buyButton', '', 'press', { w: 200, caption: 'price', at: { left: 0, top: 0 } }),
        button(
          '@claimButton',
          '领 取',
          'press',
          { w: 200, at: { left: 0, top: 0 } },
          dot('', { hidden: false }),
        ),
        stamp('已领取', { name: 'done', at: { left: 34, top: 2 } }),
      ),
      skin(
        'tag',
        { name: 'tag', w: 92, h: 40, pad: [0, 18, 6, 10], justify: 'center', at: { left: -4, top: 16 } },
        label('', tag, { size: 20, align: 'center' }),
      ),
    ),
  ),
);

/** A card on sale: `this.card.show({ state: 'buy', price: '30元', daily: row.monthCardRewards })`. */
export const cardOffer = <C>(
  name: Name<C, CardOffer>,
  on: Method<C>,
  { title, icon, tag, firstText, isLow, ...box }: Options & Look,
): Tree<C> =>
  use<C, CardOffer>(
    name,
    () => offerPrefab({ title, icon, tag, firstText, isLow }),
    box,
    (made, owner) => {
      made.taps = caller(owner, on);
    },
  );
