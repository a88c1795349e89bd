import { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import type { SevendayRow } from '~/data/rows';
import { onNewDay } from '~/data/server/newDay';
import activeData from '~/data/stores/activeData';
import sevenCamivalData from '~/data/stores/SevenCamivalData';
import { Component } from '~/engine';
import type { RewardList } from '~/ui/kit/rewardList';
import type TabStrip from '~/ui/kit/TabStrip';
import type TimeLine from '~/ui/kit/TimeLine';
import type { DayTask } from './sevenTask';
import { dayTasks } from './sevenTask';

const EVENT = 102;
const DAYS = 7;
const PAGES = [1, 2, 3, 4];

/** The first seven days of a role: four pages of tasks a day. */
export default class sevenCamivalUI extends Component {
  days!: TabStrip;
  pages!: TabStrip;
  time!: TimeLine;
  list!: RewardList;
  private day = 0;
  private page = 1;

  start(): void {
    sevenCamivalData.sevenUI = this;
    sevenCamivalData.init(this);
    onNewDay(this, () => sevenCamivalData.init(this));
  }

  afterClose(): void {
    if (sevenCamivalData.sevenUI === this) sevenCamivalData.sevenUI = undefined;
  }

  /** The shown day stays, until there is none or its day has passed. */
  draw(): void {
    const today = Math.min(DAYS, sevenCamivalData.getDays());
    this.time.of(activeData.getInfoByType(EVENT));
    const isLit = (day: number) => () => this.rowsOf(day).some(isDue);
    const days = Array.from({ length: DAYS }, (_, i) => ({
      type: i + 1,
      caption: `第${i + 1}天`,
      icon: `sign/${i + 1 > today ? 'hourglass' : 'sign'}`,
      dot: isLit(i + 1),
    }));
    if (this.days.tabs.length) this.days.refresh();
    else this.days.show(days, today || 1);
    this.pages.refresh();
    this.fill();
  }

  chooseDay(day: number): void {
    this.day = day;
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
    return Object.values(modelData.getSevenDaysInfo() ?? {}).filter(
      row => row.days === day && (!page || row.index === page),
    );
  }

  private fill(): void {
    const array: DayTask[] = dayTasks(this, this.rowsOf(this.day, this.page));
    this.list.show({ array });
  }
}

const isDue = (row: SevendayRow): boolean => sevenCamivalData.stateOf(row)?.state === Claim.Ready;
