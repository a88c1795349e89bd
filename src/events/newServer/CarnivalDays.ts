/*
 * Shows a week of days as one strip and the four pages of the chosen day as another, with a task
 * list below. On start the panel registers itself with sevenCamivalData and has it load, again on
 * each new day. Choosing a day rebuilds the pages, choosing a page refills the list, and draw
 * brings everything up to date after a claim. Subclasses give the first day, the clock and, if
 * they like, another filling.
 */
import { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import type { SevendayRow } from '~/data/rows';
import { onNewDay } from '~/data/server/newDay';
import sevenCamivalData from '~/data/stores/SevenCamivalData';
import { Component } from '~/engine';
import type { RewardList } from '~/ui/kit/rewardList';
import type TabStrip from '~/ui/kit/TabStrip';
import type TimeLine from '~/ui/kit/TimeLine';
import { dayTasks } from './sevenTask';

const DAYS = 7;
const PAGES = [1, 2, 3, 4];

/** A week of a new role's days, each with four pages: of tasks, unless `fill` shows something else. */
export default abstract class CarnivalDays extends Component {
  days!: TabStrip;
  pages!: TabStrip;
  time!: TimeLine;
  list!: RewardList;
  /** Day of the role with which the week begins. */
  protected abstract readonly first: number;
  /** Role level from which it makes sense to go there, by what tasks count. */
  protected abstract readonly goesFrom: Readonly<Record<number, number>>;
  protected day = 0;
  protected page = 1;
  private today?: number;

  start(): void {
    sevenCamivalData.sevenUI = this;
    sevenCamivalData.init(this);
    onNewDay(this, () => sevenCamivalData.init(this));
  }

  afterClose(): void {
    // A panel opened later may have registered itself already, and closing the older one must not
    // remove it.
    if (sevenCamivalData.sevenUI === this) sevenCamivalData.sevenUI = undefined;
  }

  protected abstract showTime(): void;

  /** The shown day stays until another one begins. */
  draw(): void {
    const { first } = this;
    // Past the week its last day counts as today: with first at 8 that is day 14.
    const today = Math.min(first + DAYS - 1, sevenCamivalData.getDays());
    this.showTime();
    // A function rather than a value, so that refreshing the strip finds out anew whether
    // something is due.
    const isLit = (day: number) => () => this.rowsOf(day).some(isDue);
    const days = Array.from({ length: DAYS }, (_, i) => first + i).map(day => ({
      type: day,
      caption: `第${day}天`,
      icon: `sign/${day > today ? 'hourglass' : 'sign'}`,
      dot: isLit(day),
    }));
    // The strip is built again only when the day has changed, since that moves the choice to
    // today. After a claim a refresh keeps the chosen day.
    if (this.today === today) this.days.refresh();
    else this.days.show(days, today || first);
    this.today = today;
    this.pages.refresh();
    this.fill();
  }

  chooseDay(day: number): void {
    this.day = day;
    // One text names all four pages, parted by commas: page 1 takes the first piece.
    const names = (modelData.getSevenDaysName(day)?.name ?? '').split(',');
    this.pages.show(
      PAGES.map(page => ({
        type: page,
        caption: names[page - 1],
        dot: () => this.rowsOf(this.day, page).some(isDue),
      })),
      1,
    );
  }

  choosePage(page: number): void {
    this.page = page;
    this.fill();
  }

  private rowsOf(day: number, page?: number): SevendayRow[] {
    // Without a page the rows of all pages count, as the dot of a day needs.
    return Object.values(modelData.getSevenDaysInfo() ?? {}).filter(
      row => row.days === day && (!page || row.index === page),
    );
  }

  protected fill(): void {
    this.list.show({ array: dayTasks(this, this.rowsOf(this.day, this.page), this.goesFrom) });
  }
}

/**
 * A task the store does not know yet has no state and so is never due.
 */
const isDue = (row: SevendayRow): boolean => sevenCamivalData.stateOf(row)?.state === Claim.Ready;
