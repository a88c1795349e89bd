import { good } from '~/net/good';
import type { getGodsActivityBack, updateRechargeActivity } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import gameContext from '~/ui/gameContext';
import { type ClaimLadder, isDue, ladders } from '../events/ladders';
import { Followers } from '../kit/followers';
import { canClaim, ladder } from '../kit/ladder';
import modelData from '../modelData';
import activeData, { type Told } from './activeData';

const RACE = 66;

type Record = Partial<getGodsActivityBack>;

/**
 * The race of the gods: what the player has reached, bought and chosen in it. What was paid and spent stands in the record
 * of all events, which comes anew after each payment; the race's own record is asked for here.
 */
class TheGodsRaceData {
  /** Phase of the race: which rows of its tables hold. */
  data = 1;
  /** The race's own record; empty until it has come. */
  allActivityData: Record = {};
  /** The daily recharge has a reward; the dots of events tell. */
  dailyRed = false;
  private readonly followers = new Followers();
  readonly follow = this.followers.follow;

  /** Of the phase: 1 enchanted gear, 2 runes, 3 magic patterns. */
  get activityType(): number {
    return modelData.getGodsActivityByType(1, this.data)[0]?.activityType ?? 1;
  }
  /** Nobody knows yet what was chosen and bought. */
  get isKnown(): boolean {
    return this.allActivityData.date !== undefined;
  }

  // Dots

  private waits(one: ClaimLadder, told: object): boolean {
    return activeData.judgeActiveOnByType(RACE) && isDue(one, told);
  }
  get pointRed(): boolean {
    return this.waits(ladders.racePoints, this.allActivityData);
  }
  get chargeRed(): boolean {
    return this.waits(ladders.racePaid, activeData.serverData);
  }
  get consumeRed(): boolean {
    return this.waits(ladders.raceSpent, activeData.serverData);
  }
  get taskRed(): boolean {
    return this.waits(ladders.raceTickets, activeData.serverData);
  }
  get boxRed(): boolean {
    return activeData.judgeActiveOnByType(RACE) && canClaim(this.boxes);
  }

  /** Boxes for buying so many sets, with their states. */
  get boxes() {
    const { buyGiftTimes, buyGiftLog } = this.allActivityData;
    return ladder(modelData.getGodsActivityByType(7, this.data), {
      reached: buyGiftTimes,
      needs: ({ param }) => param,
      taken: buyGiftLog,
    }).toSorted((a, b) => a.id - b.id);
  }

  // What the server tells

  /** Asks for the race's record, at login, on a new day and where something was refused. */
  readonly initData = (): void => {
    if (!activeData.judgeActiveOnByType(RACE)) {
      this.take({});
      return;
    }
    serviceProxy.getGodsActivity(
      { type: 1 },
      good(body => this.take(body)),
    );
  };

  private take(body: Record): void {
    this.allActivityData = body;
    if (body.date) this.data = body.date;
    this.changed();
  }

  /** The record of all events has come. */
  refreRedState({ godsRankDate = 1 }: Told): void {
    this.data = godsRankDate;
    this.changed();
  }

  updateRechargeTotal({ total }: Pick<updateRechargeActivity, 'total'>): void {
    activeData.serverData.godsMoney = total;
    this.changed();
  }
  updateConsumeTotal(spent: number): void {
    const { serverData } = activeData;
    serverData.godsCost = (serverData.godsCost ?? 0) + spent;
    this.changed();
  }
  /** A ticket was claimed. */
  refreshTaskRed(): void {
    this.changed();
  }

  /** Draws what shows the race, and its dots. */
  changed(): void {
    this.followers.tell();
    activeData.activeUI?.refreshSelect?.();
    gameContext.mainCity?.controlAllActive?.godsRaceRed?.();
  }
}

export default new TheGodsRaceData();
