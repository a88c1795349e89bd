import { type ClaimLadder, isDue } from '~/data/events/ladders';
import { loginSteps, Season } from '~/data/events/seasons';
import { Claim, canClaim } from '~/data/kit/ladder';
import type { SeasonRow } from '~/data/rows';
import activeData from '~/data/stores/activeData';
import EventStore from '~/events/hub/EventStore';
import type { TaskVo } from '~/net/messages.generated';

/** What differs between events that fill a week with rewards. Their answers have the same fields. */
interface Rules {
  question: 'getNationalDayInfo' | 'getMergerServerInfo';
  event: number;
  rows: (kind: number) => readonly SeasonRow[];
  ladder: ClaimLadder;
  /** The tabs whose dots follow from what was told. */
  tabs: { readonly LOGIN: number; readonly PAID: number; readonly TASKS: number };
}

/** What the server tells of such an event. */
export default abstract class SeasonData extends EventStore<'getNationalDayInfo'> {
  protected override readonly flags: { readonly [tab: number]: () => unknown };

  constructor(protected readonly rules: Rules) {
    super(rules.question as 'getNationalDayInfo', rules.event);
    this.flags = this.waiting();
  }

  /** What lights the dots of the tabs. */
  protected waiting(): { readonly [tab: number]: () => unknown } {
    const { rows, ladder, tabs } = this.rules;
    return {
      [tabs.LOGIN]: () => canClaim(loginSteps(rows(Season.LOGIN), this.told)),
      [tabs.PAID]: () => isDue(ladder, this.told),
      [tabs.TASKS]: () => this.told.taskList?.some(({ status }) => status === Claim.Ready),
    };
  }

  /** Something was paid. */
  UpdateTotalRed(total: number): void {
    this.note({ totalRecharge: total });
  }

  /** Tasks have come further. */
  updateTask(tasks: readonly TaskVo[]): void {
    const { taskList = [] } = this.told;
    this.note({ taskList: taskList.map(old => tasks.find(({ taskId }) => taskId === old.taskId) ?? old) });
  }

  override changed(): void {
    super.changed();
    activeData.activeUI?.refreshSelect?.();
    this.lightCity();
  }

  /** Looks at the event's button in the city again. */
  protected abstract lightCity(): void;
}
