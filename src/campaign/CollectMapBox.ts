/*
 * Shows the reward box for an album's current step and claims it. init looks the step up, compares
 * the size of the collection with what the step needs and draws the box; a tap leads to onClicked,
 * which shows the contents or sends the claim. After a claim init runs again with the panel kept
 * from the first call.
 */
import globalManager from '~/data/globalManager';
import { Claim } from '~/data/kit/ladder';
import type { GuideStep } from '~/data/lookups/guides';
import modelData from '~/data/modelData';
import summonVo from '~/data/player/SummonVo';
import { Component } from '~/engine';
import { act } from '~/ui/kit/act';
import type { RewardBox } from '~/ui/kit/BoxBar';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';
import type CollectMapUI from './CollectMapUI';
import { collected } from './collection';

const ALL_TAKEN = 1;

/** The next box of an album; each opens at a larger collection. */
export default class CollectMapBox extends Component {
  box!: RewardBox;
  private panel?: CollectMapUI;
  private step?: GuideStep;

  init(panel: CollectMapUI): void {
    const { album } = panel;
    this.panel = panel;
    // Albums 1 and 2 have their steps in one lookup, higher ones in another. When none is found,
    // the box is hidden.
    this.step = album <= 2 ? modelData.getFieldGuideByType(album) : modelData.getFieldGuideOfRelic(album);
    this.node.active = !!this.step;
    if (!this.step) return;
    const { fieldInfo, state } = this.step;
    const count = collected(album).length;
    const isReached = count >= fieldInfo.needNum;
    // Taken is asked first and wins whatever the count. With 10 needed, 12 collected gives Ready
    // and 8 gives Below.
    const claim = state === ALL_TAKEN ? Claim.Taken : isReached ? Claim.Ready : Claim.Below;
    this.box.show(claim, 3, `${count}/${fieldInfo.needNum}`);
    this.box.caption.node.color = isReached ? ColorType.TAVRIN_WHITE : ColorType.TAVRIN_RED;
    this.box.tapped = () => this.onClicked();
  }

  onClicked(): void {
    if (!this.step) return;
    const { fieldInfo, state } = this.step;
    // Without its dot the box only shows what it holds, and nothing is sent.
    if (!this.box.dot.active) {
      uicreator.showMapRewardPanel(fieldInfo, undefined, state);
      return;
    }
    act(this, {
      send: ['getFieldGuideReward', { id: fieldInfo.id }],
      // The id goes into the player's log, and the items are received and shown.
      ok: ({ itemVoList }) => {
        summonVo.fieldGuideLogList.push(fieldInfo.id);
        globalManager.receiveAndShow(itemVoList);
      },
      // Looks up the step anew, so the box can move on, and then has the panel refresh its own
      // state.
      redraw: () => {
        this.init(this.panel!);
        this.panel!.refreshState();
      },
      toasts: { [-1]: Lang[100243], [-2]: Lang[100414], [-10_000]: Lang[100765] },
    });
  }
}
