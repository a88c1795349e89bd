import { Season } from '~/data/events/seasons';
import { Component, type Label } from '~/engine';
import gameContext from '~/ui/gameContext';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { claimLogin } from './claimLogin';
import { holiday } from './seasons';

/** Greets who comes for the first time on a day of the holiday; the day's reward is given, however it is closed. */
export default class HolidayFirstLoginUI extends Component {
  day!: Label;
  rewards!: RewardStrip;

  init(): void {}

  start(): void {
    this.day.string = format(Lang[105341], (holiday.store.told.sevenDays ?? 0) + 1);
    this.rewards.show(this.due?.reward);
  }

  /** The next reward, as long as today's waits. */
  private get due() {
    const { sevenDays = 0, sevenDaysTime } = holiday.store.told;
    return sevenDaysTime === 0 ? holiday.rows(Season.LOGIN)[sevenDays] : undefined;
  }

  claim(): void {
    const { due } = this;
    if (due) this.ask(due.id);
    else gameContext.closePanel(this.node);
  }

  /** What is asked already isn't asked again; after a refusal it can be. */
  private ask(id: number): void {
    claimLogin(this, holiday, id, () => gameContext.closePanel(this.node));
  }

  afterClose(): void {
    const { due } = this;
    if (due) this.ask(due.id);
  }
}
