/*
 * Presents the leader of the first legion, the daily worship and the boxes for the days of
 * worship. The server's answer is kept in `data`, and `draw` builds the whole panel from it, so it
 * can run at any time, even before an answer. A worship changes that same object and draws again.
 */
import type BossFigure from '~/contests/bosses/BossFigure';
import ModePanel, { state } from '~/contests/ModePanel';
import globalManager from '~/data/globalManager';
import { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import { type Button, type Label, type Node, scaleTo } from '~/engine';
import type { getCorpsOverlordInfoBack } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import type { RewardBox } from '~/ui/kit/BoxBar';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

/** What the boxes hold, day by day. */
const REWARDS = 10_132;
const speeches = [Lang[100643], Lang[100644], Lang[100645]];
/** Seconds between two boasts, and in which a bubble grows. */
const PAUSE = 8;
const GROWS = 0.5;

/** The leader of the first legion, whom everybody may worship once a day. */
export default class armyGroupFirstUI extends ModePanel {
  readonly mode = {
    state: state(['getCorpsOverlordInfo'], body => {
      // Just keeps the answer; `draw` takes everything it shows from here.
      this.data = body;
    }),
  };
  leader!: BossFigure;
  nameT!: Label;
  legionT!: Label;
  legionBg!: Node;
  countT!: Label;
  bubble!: Node;
  speech!: Label;
  vacancy!: Node;
  worshipBtn!: Button;
  red!: Node;
  boxs: RewardBox[] = [];
  private data?: getCorpsOverlordInfoBack;

  start(): void {
    // Drawn once without data, so the vacancy shows until an answer is there.
    this.draw();
    super.start();
  }

  draw(): void {
    const { overlordVo, corpsOverlordWorshipTimes: times = 0, worship, worshipDays = 0 } = this.data ?? {};
    // An overlord without a legion id counts as none, which switches the panel to its vacant look.
    const first = overlordVo?.corpsId ? overlordVo : undefined;
    this.nameT.string = first ? first.corpsLeaderName : Lang[100648];
    this.legionT.string = first?.corpsName ?? '';
    this.legionBg.active = !!first;
    this.vacancy.active = !first;
    this.countT.string = first ? `${Lang[100646]}${times}${Lang[100647]}` : Lang[100649];
    this.leader.node.active = !!first;
    if (first) this.leader.show(first.heroXmlId);
    this.worshipBtn.greyWhenOff = true;
    this.worshipBtn.interactable = !!first && !worship;
    this.red.active = !!first && !worship;
    // The rewards of the days stand in one text, parted by "|", in the order of the boxes; a
    // missing row gives empty text.
    const rewards = String(modelData.getConfigById(REWARDS)?.value ?? '').split('|');
    this.boxs.forEach((box, i) => {
      // After 2 days the boxes 0 and 1 are taken and the others lie below. No box is ever ready to
      // claim here, so its tap does nothing.
      const state = first && i < worshipDays ? Claim.Taken : Claim.Below;
      box.offer({ at: i + 1, caption: `第${i + 1}天`, state, rewards: rewards[i] }, () => {});
    });
    this.bubble.active = !!first;
    // `draw` runs again after a worship, so the old timer goes first; with no leader it must not
    // go on either.
    this.unschedule(this.boast);
    if (!first) return;
    this.boast();
    this.schedule(this.boast, PAUSE);
  }

  /**
   * An arrow field, so that `schedule` and `unschedule` get the same function, bound to this
   * panel.
   */
  private boast = (): void => {
    this.speech.string = speeches[Math.floor(Math.random() * speeches.length)]!;
    // Stops a growth still under way, which would otherwise run along with the new one from 0.
    this.bubble.stopAllActions();
    this.bubble.scale = 0;
    this.bubble.runAction(scaleTo(GROWS, 1));
  };

  worship(): void {
    act(this, {
      send: ['worshipCorpsOverlord'],
      ok: ({ itemVoList }) => {
        const { data } = this;
        globalManager.receiveAndShow(itemVoList);
        if (!data) return;
        // The kept answer is counted on locally, so the redraw shows the worship without asking
        // the server again.
        data.corpsOverlordWorshipTimes++;
        data.worshipDays++;
        data.worship = 1;
      },
      redraw: () => this.draw(),
      toasts: { [-1]: Lang[100651], [-2]: Lang[100652] },
    });
  }

  playDesBtn(): void {
    uicreator.showHowToPlay(Lang[100650]);
  }
}
