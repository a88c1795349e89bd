/*
 * Shows the content of one altar box and claims it when it is ready. `init` stores what `start`
 * draws; after a claim the altar's info is asked for again, the altar redrawn and this panel
 * closed.
 */
import globalManager from '~/data/globalManager';
import { Claim } from '~/data/kit/ladder';
import altarData from '~/data/stores/altarData';
import { Component, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { thingsOf } from '~/ui/kit/things';
import type AltarUI from './AltarUI';

/** What is in a box of the altar, and the way to take it. */
export default class altarRewardPanel extends Component {
  reward!: RewardStrip;
  notReach!: Node;
  btnGet!: Node;
  haveGet!: Node;
  private panel?: AltarUI;
  private shown: [box: number, state: Claim, reward: string] = [1, Claim.Below, ''];

  init(panel: AltarUI | undefined, box: number, state: Claim, reward: string): void {
    this.panel = panel;
    this.shown = [box, state, reward];
  }

  start(): void {
    const [, state, reward] = this.shown;
    // One thing needs no number
    this.reward.show(thingsOf(reward).map(thing => (thing.count === 1 ? { ...thing, count: '' } : thing)));
    // The three states exclude each other, so just one of these nodes is seen.
    this.notReach.active = state === Claim.Below;
    this.btnGet.active = state === Claim.Ready;
    this.haveGet.active = state === Claim.Taken;
  }

  getBtn(): void {
    // The box counts from 1 here but from 0 in the request: box 2 is sent as type 1.
    act(this, {
      send: ['getAltarBoxReward', { type: this.shown[0] - 1 }],
      ok: ({ itemVoList }) => {
        globalManager.receiveAndShow(itemVoList);
        // The altar may have risen
        altarData.ask(() => {
          // Either panel may have been closed before this second answer comes, so each is checked
          // by itself.
          if (this.panel?.isValid) this.panel.initList();
          if (this.isValid) gameContext.closePanel(this.node);
        });
      },
    });
  }
}
