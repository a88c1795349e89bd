/*
 * Draws one reward of the overflow event as a narrow card, with its first item large and the rest
 * small below. It has no button: the page that owns the slots fills them through `show` and does
 * the claiming.
 */
import type { Step } from '~/data/events/ladders';
import { Claim, type Rung } from '~/data/kit/ladder';
import { Component, type Label, type Name, type Node, prefab, type Tree } from '~/engine';
import { label, skin, use } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { perLook } from '~/ui/kit/perLook';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { stamp } from '~/ui/kit/stamp';
import commonUtil from '~/ui/tools/commonUtil';
import { format } from '~/words/format';

/** A reward that stands below its place on the bar: what it is about, and all that comes with it. */
export default class OverflowTotalChargeItem extends Component {
  needed!: Label;
  main!: RewardStrip;
  others!: RewardStrip;
  ready!: Node;
  taken!: Node;

  show({ needCharge, rewards, state }: Rung<Step>, text: string): void {
    // "a,b,c" gives "a" for the large strip and "b,c" for the small one; a single item leaves the
    // small strip with an empty text.
    const [first = '', ...others] = rewards.split(',');
    this.needed.string = format(text, commonUtil.moneyTransfer(needCharge));
    this.main.show(first);
    this.others.show(others.join(','));
    // A reward still below its sum shows neither the highlight nor the stamp.
    this.ready.active = state === Claim.Ready;
    this.taken.active = state === Claim.Taken;
  }
}

/**
 * Width of a slot. The strips take 16 less, which is the padding of 8 on both sides: 180 of 196.
 */
export const SLOT = 196;

const slotPrefab = perLook(() =>
  prefab(
    OverflowTotalChargeItem,
    skin(
      'card',
      { w: SLOT, h: 306, pad: [14, 8, 14, 8], gap: 14, align: 'center' },
      skin('cardLight', { name: 'ready', hidden: true, at: { left: 0, right: 0, top: 0, bottom: 0 } }),
      label('needed', '', { size: 22, h: 28, align: 'center', quality: 5 }),
      rewardStrip('main', { size: 108, named: true, side: 'center', w: SLOT - 16 }),
      rewardStrip('others', { size: 72, side: 'center', w: SLOT - 16 }),
      stamp('已领取', { name: 'taken', at: { left: 32, top: 90 } }),
    ),
  ),
);

export const overflowSlot = <C>(name: Name<C, OverflowTotalChargeItem>): Tree<C> =>
  use<C, OverflowTotalChargeItem>(name, () => slotPrefab({}));
