import { Component, type Label } from '~/engine';
import { gameContext } from '../gameContext';
import type RewardStrip from '../kit/RewardStrip';
import Lang from '../Lang';

/** What a reward box holds, before it is taken. */
export default class summonBoxShow extends Component {
  T_title!: Label;
  T_sure!: Label;
  rewards!: RewardStrip;

  init(rewards: string): void {
    this.T_title.string = Lang[100241];
    this.T_sure.string = Lang[100140];
    this.rewards.show(rewards);
  }

  close(): void {
    gameContext.mainCity?.removeModule?.(this.node);
  }
}
