/*
 * Shows both sides of one bout and takes a stake on either. On start it remembers the round and
 * its deadline, then asks for the line-ups; their answer draws the bout, with a price only while
 * stakes are open. A stake is checked against deadline and money before it is sent, and once
 * placed it refreshes the bracket and closes the dialog.
 */
import { configured } from '~/data/configured';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Component } from '~/engine';
import type { TopBattlefieldFormationVo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type TimeLine from '~/ui/kit/TimeLine';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type Bout from '../tournament/Bout';
import { DECIDED } from '../tournament/Bout';
import { ownTag } from '../tournament/BoutSide';
import { contenders } from './contenders';
import type PeakBattlePeakUI from './PeakBattlePeakUI';
import model from './PealBattleModel';
import { roundOf } from './season';

const STAKE = 10_192;

/** A bout that is still to come: the player can back one of its sides. */
export default class PeakBattlePeakSelectGuessUI extends Component {
  bout!: Bout;
  time!: TimeLine;
  private group = 0;
  private index = 0;
  /** The round that was open to stakes when the dialog opened, and when it is decided. */
  private round = 0;
  private deadline = 0;
  private bracket!: PeakBattlePeakUI;
  /** Red and blue. */
  private rivals: readonly (Pick<TopBattlefieldFormationVo, 'userId'> | undefined)[] = [];

  init(group: number, index: number, bracket: PeakBattlePeakUI): void {
    Object.assign(this, { group, index, bracket });
  }

  start(): void {
    // The status has to be set before the round and the deadline are read from the model.
    model.setStatus();
    this.round = roundOf(model.peakStatus);
    this.deadline = model.nextBouts;
    this.ask();
  }

  /**
   * Open only while the model still names the deadline remembered on start. Once the model has
   * moved on to another round, a dialog left open takes no stake for it; a deadline of 0 is closed
   * from the beginning.
   */
  private get isOpen(): boolean {
    model.setStatus();
    return this.deadline > 0 && model.nextBouts === this.deadline;
  }

  private get price(): number {
    return Math.floor(configured(STAKE));
  }

  private ask(): void {
    const { group, index } = this;
    act(this, {
      send: ['getTopBattlefieldBothInfo', { group, index }],
      ok: ({ voList }) => {
        if (!this.isValid) return;
        if (voList.length) this.show(voList);
        else {
          uicreator.showToast(Lang[102012]);
          gameContext.closePanel(this.node);
        }
      },
    });
  }

  private show(voList: readonly TopBattlefieldFormationVo[]): void {
    const { isOpen } = this;
    const price = isOpen ? format('%s金币', this.price) : undefined;
    const sides = contenders(voList, ({ userId }) => ({ price, tag: ownTag(userId) }));
    // Kept in the order shown, so that the number of a pressed button finds its player.
    this.rivals = sides;
    this.bout.show({ sides });
    this.time.node.active = isOpen;
    // In the end all stakes are shown, and no more can be placed
    if (isOpen) this.time.until(this.deadline, () => this.ask());
  }

  /** Backs the side 0 or 1. */
  btn_yazhuHandler(side: number): void {
    const betOnUserId = this.rivals[side]?.userId;
    if (!betOnUserId) return;
    act(this, {
      check: () => {
        if (!this.isOpen) return DECIDED;
        return Math.floor(gameRoleDataManager.roleVo.money) < this.price ? Lang[102014] : undefined;
      },
      send: ['betOnTopBattlefield', { round: this.round, betOnUserId }],
      ok: () => this.placed(),
      // The deadline can pass while the request is on its way; the refusal is then explained.
      failed: () => !this.isOpen && uicreator.showToast(DECIDED),
    });
  }

  private placed(): void {
    uicreator.showToast(Lang[102015]);
    // Bracket and dialog can be closed independently while the answer is awaited, so each is
    // tested by itself.
    if (this.bracket.isValid) this.bracket.ask();
    if (this.isValid) gameContext.closePanel(this.node);
  }
}
