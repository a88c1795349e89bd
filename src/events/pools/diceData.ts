import { type DiceStep, diceSteps, type Stand } from '~/data/events/tower';
import { canClaim } from '~/data/kit/ladder';
import { addId } from '~/data/kit/textLists';
import activeData from '~/data/stores/activeData';
import taskData from '~/data/stores/TaskData';
import EventStore from '~/events/hub/EventStore';
import type { updateRechargeActivity } from '~/net/messages.generated';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

const TOWER = 18;
const CLOSED = -3;

/** Where the player stands in the tower, the dice that he has, and what brings more. The page asks whenever it opens. */
class DiceData extends EventStore<'getActivityDiceInfo'> {
  get isKnown(): boolean {
    return this.told.floor !== undefined;
  }
  get stand(): Stand {
    const { floor = 1, index = 0 } = this.told;
    return { floor: Math.max(1, floor), index };
  }
  get diceTimes(): number {
    return this.told.diceTimes ?? 0;
  }

  updateRecharge({ total }: Pick<updateRechargeActivity, 'total'>): void {
    // Before the first answer the record of all events lights the dot
    if (this.isKnown) this.note({ totalRecharge: total });
  }

  /** What brings dice, and how each stands now. */
  getAllTask(): DiceStep[] {
    const liveness = taskData.getactiveTask().at(-1)?.curValue ?? 0;
    return diceSteps(this.told.rewardLog, this.told.totalRecharge ?? 0, liveness);
  }
  /** A task was claimed: its dice are there. */
  addLog({ id, rewards }: DiceStep): void {
    this.note({ rewardLog: addId(this.told.rewardLog, id), diceTimes: this.diceTimes + rewards });
  }

  override changed(): void {
    super.changed();
    this.refreshRed();
  }
  refreshRed(): void {
    if (this.isKnown) activeData.changeStatus(TOWER, canClaim(this.getAllTask()));
  }

  protected override refused(result: number): void {
    uicreator.showToast(result === CLOSED ? Lang[100077] : Lang[100078]);
  }
}

export default new DiceData('getActivityDiceInfo', TOWER);
