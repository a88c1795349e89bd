import { good } from '~/net/good';
import type { getGodsActivityBack, updateRechargeActivity } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import gameContext from '~/ui/gameContext';
import Lang from '~/words/Lang';
import { type ClaimLadder, isDue, ladders } from '../events/ladders';
import { Followers } from '../kit/followers';
import { canClaim, ladder } from '../kit/ladder';
import { amountOf } from '../kit/money';
import modelData from '../modelData';
import type { NineGiftRow } from '../rows';
import activeData, { type Told } from './activeData';

const RACE = 66;
/** Tiers of the nine gifts. */
const TIERS = [1, 2, 3];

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

  // The nine gifts: so many are chosen from each tier, once a race

  /** Ids chosen so far, by tier and in their order. What was sent stands in the race's record. */
  selectIdList: number[][] = TIERS.map(() => []);

  get rewardList(): NineGiftRow[][] {
    return TIERS.map(tier => modelData.getRewardByType(tier, this.data));
  }
  /** How many can be chosen, in each tier and in all. */
  get maxSelectNumList(): number[] {
    return this.rewardList.map(([first]) => first?.max ?? 0);
  }
  get maxSelsct(): number {
    return this.maxSelectNumList.reduce((sum, max) => sum + max, 0);
  }

  /** Begins the choice anew. */
  setRewardList(): void {
    this.selectIdList = TIERS.map(() => []);
  }
  getAllId(): number[] {
    return this.selectIdList.flat();
  }
  /** Takes a gift into the choice, or out of it. Answers what speaks against it. */
  choose(tier: number, id: number): string | undefined {
    const ids = this.selectIdList[tier - 1]!;
    if (ids.includes(id)) ids.splice(ids.indexOf(id), 1);
    else if (this.getAllId().length >= this.maxSelsct) return Lang[105527];
    else if (ids.length < this.maxSelectNumList[tier - 1]!) ids.push(id);
    else return Lang[105526];
    return undefined;
  }
  /** What lies in the box, in the order in which it was chosen. */
  getAllReward(): string[] {
    const { chooseIds = [] } = this.allActivityData;
    return chooseIds.map(id => modelData.getSelectRewardById(id)?.reward ?? '');
  }
  get hasChosen(): boolean {
    return !!this.allActivityData.chooseIds?.length;
  }

  // What the server tells

  /** Asks for the race's record: whenever that of all events has come, and where something was refused. */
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
    this.initData();
  }

  updateRechargeTotal({ total }: Pick<updateRechargeActivity, 'total'>): void {
    activeData.serverData.godsMoney = total;
    this.changed();
  }
  /** Diamonds were spent; the race counts them as it does money. */
  updateConsumeTotal(spent: number): void {
    const { serverData } = activeData;
    serverData.godsCost = (serverData.godsCost ?? 0) + amountOf(spent);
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
