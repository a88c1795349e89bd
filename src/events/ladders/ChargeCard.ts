/*
 * Shows one recharge reward with its progress and a button or stamp that depends on its state. The
 * card knows nothing of ladders: a page hands it plain values through `show`, and presses go back
 * through the callbacks that `chargeCard` ties to the page's methods.
 */
import { Claim } from '~/data/kit/ladder';
import {
  Component,
  type Label,
  type Method,
  type Name,
  type Node,
  type Options,
  type ProgressBar,
  prefab,
  type Tree,
} from '~/engine';
import { bar, button, column, dot, flow, label, skin, use } from '~/ui/kit';
import { caller } from '~/ui/kit/blocks/binding';
import { rewardStrip } from '~/ui/kit/faces';
import { perLook } from '~/ui/kit/perLook';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { stamp } from '~/ui/kit/stamp';
import { fillTo } from '~/ui/motion/feel';
import commonUtil from '~/ui/tools/commonUtil';

export interface ChargeReward {
  rewards: string;
  /** Money that it asks for, and what was paid so far. */
  needed: number;
  paid: number;
  state: Claim;
}

/** One reward for recharging: what it gives, how much is missing, and the one button that fits. */
export default class ChargeCard extends Component {
  rewards!: RewardStrip;
  bar!: ProgressBar;
  reached!: Label;
  missing!: Label;
  claimButton!: Node;
  goButton!: Node;
  taken!: Node;
  /**
   * Empty until `chargeCard` fills it; a press before that does nothing.
   */
  claims: (() => void)[] = [];
  goes: (() => void)[] = [];

  show({ rewards, needed, paid, state }: ChargeReward): void {
    const money = commonUtil.moneyTransfer;
    this.rewards.show(rewards);
    // Paying on past the goal must not overfill the bar: 45 of 30 would be 1.5 and is held at 1.
    // `needed` has to be above 0 for the division.
    fillTo(this.bar, Math.min(1, paid / needed));
    this.reached.string = `${money(paid)}/${money(needed)}元`;
    // With 30 needed and 12 paid, the line is written for the 18 still missing; in other states it
    // is emptied, since the same card is shown again for other rewards.
    this.missing.string = state === Claim.Below ? `再充 ${money(needed - paid)} 元即可领取` : '';
    // The three nodes share one place in the layout, and each compares with a different state, so
    // no two of them show together.
    this.claimButton.active = state === Claim.Ready;
    this.goButton.active = state === Claim.Below;
    this.taken.active = state === Claim.Taken;
  }

  claim(): void {
    for (const call of this.claims) call();
  }
  go(): void {
    for (const call of this.goes) call();
  }
}

const cardPrefab = perLook(({ w }: { w: number }) =>
  prefab(
    ChargeCard,
    column(
      { w, h: 322, gap: 14 },
      skin(
        'panelInset',
        { h: 156, pad: 12, align: 'center', justify: 'center' },
        rewardStrip('rewards', { size: 96, named: true, side: 'center', w: w - 40 }),
      ),
      bar('bar', 'Gold', { h: 30, text: 'reached' }),
      flow({ h: 28, justify: 'center' }, label('missing', '', { size: 20, align: 'center' })),
      flow(
        { h: 66, justify: 'center', align: 'center' },
        button('@claimButton', '领 取', 'claim', { w: 200, hidden: true }, dot('', { hidden: false })),
        button('@goButton', '充 值', 'go', { look: 'Blue', w: 200, hidden: true }),
        stamp('已领取', { name: 'taken', hidden: true }),
      ),
    ),
  ),
);

/** `this.card.show({ rewards: row.rewards, needed: row.needCharge, paid, state })` */
export const chargeCard = <C>(
  name: Name<C, ChargeCard>,
  { w = 560, claim, go, ...box }: Omit<Options, 'w'> & { w?: number; claim: Method<C>; go: Method<C> },
): Tree<C> =>
  use<C, ChargeCard>(
    name,
    () => cardPrefab({ w }),
    box,
    (card, owner) => {
      // Replaces the whole list, so a press reaches the method of this owner once.
      card.claims = caller(owner, claim);
      card.goes = caller(owner, go);
    },
  );
