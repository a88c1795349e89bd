/*
 * Turns the prizes of one tier into a strip of things under a title, and builds the three tiers as
 * equal cards that differ in their title only.
 */
import type { Prize } from '~/data/events/pools';
import { Component, type Label, type Name, prefab, type Tree } from '~/engine';
import { label, skin, use } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { perLook } from '~/ui/kit/perLook';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { thingsOf } from '~/ui/kit/things';

/** A tier of what a pool holds. What was won is grey. */
export default class LookRewardItem extends Component {
  heading!: Label;
  prizes!: RewardStrip;

  /**
   * A tier without prizes hides its whole card. One reward may hold several things, and all of
   * them turn grey together once it is won.
   */
  show(prizes: readonly Prize<string>[]): void {
    this.node.active = prizes.length > 0;
    this.prizes.show(
      prizes.flatMap(({ reward, isWon }) => thingsOf(reward).map(thing => ({ ...thing, grey: isWon }))),
    );
  }
}

const tierPrefab = perLook(({ title }: { title: string }) =>
  prefab(
    LookRewardItem,
    skin(
      'card',
      { w: 560, h: 176, pad: [10, 16, 14, 16], gap: 8, align: 'center' },
      label('heading', title, { size: 22, quality: 5, align: 'center' }),
      rewardStrip('prizes', { size: 88, named: true, side: 'center', w: 528 }),
    ),
  ),
);

/**
 * The order counts: callers reach a tier by its index, with the top prize at 0.
 */
const titles = ['头奖', '二等奖', '三等奖'];

/** The three tiers of a pool: `this.tiers[0].show(prizesOf(rewards, [1, 3, 4], won)[0])`. */
export const prizeTiers = <C>(name: Name<C, LookRewardItem>): Tree<C>[] =>
  titles.map(title => use<C, LookRewardItem>(name, () => tierPrefab({ title })));
