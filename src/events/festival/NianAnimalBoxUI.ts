/*
 * Shows one box of the hunt, with the points it needs and its rewards, and lets the player claim
 * it. `init` must come first, as drawing and claiming use the row it keeps. A claim is written
 * into `wildBossData`, from which the box is drawn again.
 */
import { Claim, claimOf } from '~/data/kit/ladder';
import { addId, hasId } from '~/data/kit/textLists';
import type { FestivalBossBoxRow } from '~/data/rows';
import wildBossData from '~/data/stores/WildBossData';
import { Component, type Label, type Node } from '~/engine';
import { claimReward } from '~/events/ladders/claimReward';
import type RewardStrip from '~/ui/kit/RewardStrip';
import Lang from '~/words/Lang';
import type NianAnimalUI from './NianAnimalUI';
import type { Hunt } from './NianAnimalUI';

/** A box for the points of a hunter. */
export default class NianAnimalBoxUI extends Component {
  needs!: Label;
  rewards!: RewardStrip;
  claimButton!: Node;
  state!: Label;
  private row!: FestivalBossBoxRow;
  private given!: Hunt;
  private page?: NianAnimalUI;

  init(row: FestivalBossBoxRow, given: Hunt, page?: NianAnimalUI): void {
    Object.assign(this, { row, given, page });
    this.draw();
  }

  /** The hunt goes on below the open box. */
  private get hunt(): Hunt {
    // The shared state goes first, so points won while the box is open count. What was handed over
    // at the opening serves only while there is none.
    return wildBossData.nianBody ?? this.given;
  }

  private draw(): void {
    const { id, need, award } = this.row;
    const { killScore, rewardLog } = this.hunt;
    // With 120 points of 100 needed, the box can be claimed until its id stands in the log.
    const state = claimOf(killScore, need, hasId(rewardLog, id));
    this.needs.string = `猎魔积分 ${killScore}/${need}`;
    this.rewards.show(award);
    this.claimButton.active = state === Claim.Ready;
    this.state.node.active = state !== Claim.Ready;
    this.state.string = state === Claim.Taken ? Lang[100243] : Lang[100465];
  }

  claim(): void {
    const { id } = this.row;
    claimReward(
      this,
      ['getFestivalBossReward', { id }],
      id,
      () => {
        const { hunt } = this;
        // Built from the hunt as it is when the answer comes, so newer points aren't overwritten
        // by those from the opening.
        wildBossData.initNianData({ ...hunt, rewardLog: addId(hunt.rewardLog, id) });
      },
      () => this.draw(),
    );
  }

  afterClose(): void {
    this.page?.ask();
  }
}
