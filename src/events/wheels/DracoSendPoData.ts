import { Claim } from '~/data/kit/ladder';
import activeData from '~/data/stores/activeData';
import type { SkyDragonVo } from '~/net/messages.generated';
import EventStore from '../hub/EventStore';

const EVENT = 59;
const states = [Claim.Below, Claim.Ready, Claim.Taken] as const;
const order = [Claim.Ready, Claim.Below, Claim.Taken];

export const stateOf = ({ status }: SkyDragonVo) => states[status] ?? Claim.Taken;

/** The treasure tree: what hangs there, and the tasks that give coupons for it. */
class DracoSendPoData extends EventStore<'skyDragonInfoActivity'> {
  get allDiadomns(): number {
    return this.told.allDiadomns ?? 0;
  }

  /** Coupons that can be had now first, what was taken last. */
  getAllTask(): SkyDragonVo[] {
    const tasks = this.told.tasks ?? [];
    return order.flatMap(state => {
      const some = tasks.filter(task => stateOf(task) === state);
      return state === Claim.Taken ? some.sort((a, b) => a.id - b.id) : some;
    });
  }

  get canGetCount(): number {
    return this.getAllTask().filter(task => stateOf(task) === Claim.Ready).length;
  }

  /** The coupons of a task were taken. */
  claimed(id: number): void {
    this.note({ tasks: this.told.tasks?.map(task => (task.id === id ? { ...task, status: 2 } : task)) });
  }

  override changed(): void {
    activeData.changeStatus(EVENT, this.canGetCount > 0);
    super.changed();
  }
}

export default new DracoSendPoData('skyDragonInfoActivity', EVENT);
