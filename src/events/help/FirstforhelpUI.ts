import modelData from '~/data/modelData';
import type { Node, Toggle } from '~/engine';
import gameContext from '~/ui/gameContext';
import type RewardStrip from '~/ui/kit/RewardStrip';
import uicreator from '~/ui/uicreator';
import BoxOpener, { isShared } from './BoxOpener';

/** The first box that is opened with friends; from then on there is a panel for them. */
export default class FirstforhelpUI extends BoxOpener {
  rewards!: RewardStrip;
  /** Whether to share it; without it the box opens as well. */
  shares!: Toggle;
  choice!: Node;

  start(): void {
    this.rewards.show(modelData.gethelpBoxReward()?.firstReward);
    this.choice.active = !isShared();
    this.shares.isChecked = !isShared();
  }

  receive(): void {
    const open = () =>
      this.openBox(() => {
        if (this.isValid) gameContext.closePanel(this.node);
        uicreator.showForHelpFunctionTestUI();
      });
    if (this.shares.isChecked) this.share(open);
    else open();
  }
}
