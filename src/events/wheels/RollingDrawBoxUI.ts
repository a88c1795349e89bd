/*
 * Shows one box of rollingDrawData, picked by the index given to init(), and claims it. The box is
 * read from the store at each use, so a redraw sees its present state.
 */
import globalManager from '~/data/globalManager';
import { Claim } from '~/data/kit/ladder';
import { type Button, Component, type Label } from '~/engine';
import { act } from '~/ui/kit/act';
import type RewardStrip from '~/ui/kit/RewardStrip';
import Lang from '~/words/Lang';
import type RollingDrawUI from './RollingDrawUI';
import rollingDrawData from './rollingDrawData';

/** A box for who hunts often: what is in it, and the button that takes it once it is reached. */
export default class RollingDrawBoxUI extends Component {
  rewards!: RewardStrip;
  claimButton!: Button;
  caption!: Label;
  private index = 0;

  init(index: number, _panel?: RollingDrawUI): void {
    this.index = index;
    this.draw();
    rollingDrawData.follow(this, () => this.draw());
  }

  private get box() {
    return rollingDrawData.boxes[this.index]!;
  }

  private draw(): void {
    const { rewards, state } = this.box;
    this.rewards.show(rewards ?? '');
    this.claimButton.interactable = state === Claim.Ready;
    // Below and Ready share a caption; only the button tells them apart.
    this.caption.string = Lang[state === Claim.Taken ? 100243 : 100350];
  }

  getGifts(): void {
    // Taken before the request, so the answer is noted for the box that was asked for.
    const { id } = this.box;
    act(
      this,
      {
        send: ['getActivityRecruitBoxReward', { id }],
        toasts: { [-3]: Lang[100077] },
        ok: ({ itemVoList }) => {
          rollingDrawData.addBoxInfo(id);
          globalManager.receiveAndShow(itemVoList);
        },
      },
      id,
    );
  }
}
