import { type ClaimLadder, isDue, noteClaim, reachedOf, type Step, stepsOf } from '~/data/events/ladders';
import globalManager from '~/data/globalManager';
import type { Rung } from '~/data/kit/ladder';
import rechargeInfo from '~/data/player/RechargeInfo';
import activeData from '~/data/stores/activeData';
import { recordsOf } from '~/events/hub/records';
import TabPage, { type Followed } from '~/events/hub/TabPage';
import { act } from '~/ui/kit/act';
import Lang from '~/ui/Lang';
import { showInPlace } from '~/ui/list/inPlace';
import type tableView from '~/ui/list/tableView';
import type LadderRow from './LadderRow';

/** How the server refuses a claim. */
export const Refused = { TAKEN: -1, BELOW: -2, CLOSED: -3 } as const;

/**
 * The rewards of an event that pays for an amount: all of it follows from its row in `src/data/events/ladders.ts`.
 *
 *     export default class MoneyCat extends LadderPage {
 *       readonly ladder = ladders.moneyCat;
 *     }
 *     export default tabPage(MoneyCat, { title: '招财猫' }, list('list', 'cell/ladderRow'));
 */
export default abstract class LadderPage extends TabPage {
  list!: tableView<LadderRow>;
  abstract readonly ladder: ClaimLadder;

  /** How far the player is comes from there; an event with a store of its own names that. */
  protected override get store(): Followed & { readonly told: object; changed?(): void } {
    return recordsOf[this.ladder.record]!;
  }

  protected draw(): void {
    const { ladder } = this;
    const { told } = this.store;
    this.time?.of(activeData.getInfoByType(ladder.event), 'end');
    const data = { page: this, reached: reachedOf(ladder, told) };
    showInPlace(this.list, stepsOf(ladder, told), data);
  }

  claim({ id }: Rung<Step>): void {
    const { ladder } = this;
    const taken = () => {
      const { store } = this;
      noteClaim(ladder, store.told, id);
      activeData.changeStatus(ladder.event, isDue(ladder, store.told));
      store.changed?.();
    };
    act(
      this,
      {
        // All of these commands are answered with things
        send: [ladder.claim as 'getTotalRechargeActivityReward', { ...ladder.with, id }],
        ok: ({ itemVoList }) => {
          taken();
          globalManager.receiveAndShow(itemVoList);
        },
        // The answer to the first press was lost
        failed: result => {
          if (result !== Refused.TAKEN) return;
          taken();
          if (this.isValid) this.draw();
        },
        redraw: () => this.draw(),
        toasts: { [Refused.TAKEN]: Lang[100369], [Refused.CLOSED]: Lang[100077] },
      },
      id,
    );
  }

  /** Leads to where more is reached. */
  go(): void {
    rechargeInfo.choseRecharge();
  }
}
