import modelData from '~/data/modelData';
import { onNewDay } from '~/data/server/newDay';
import timeUtil, { type FunctionState } from '~/data/timeUtil';
import { Component } from '~/engine';
import gameContext from '~/ui/gameContext';
import type tableView from '~/ui/list/tableView';
import { type Contest, contests, enterContest } from './contests';
import type EmpowermentItem from './EmpowermentItem';
import rankMainData from './rankMainData';

/** A mode as its tile shows it. */
export interface Entry {
  id: number;
  icon: string;
  contest: Contest;
  open: FunctionState;
}

const PER_ROW = 2;
/** Seconds. */
const LOOK_EVERY = 60;

/** Titles of the tabs: trials, contests between servers, dungeons, modes with their hours. */
const titles = ['', 'common_lilian', 'common_cross', 'common_copy', 'common_timeActive'];

/** What runs now stands first, then what is open, then by the level that opens it. */
const standing = ({ contest, open }: Entry): number =>
  (open.isOpen ? (contest.running?.() ? -1e6 : 0) : 1e6) + open.finishNum;

/** The modes on a tab of the contest hub, in their order. */
export const listContests = (tab: number): Entry[] =>
  modelData
    .getExperiences(tab)
    .flatMap(({ id, icon, functionOpenId }) => {
      const contest = contests[id];
      return contest && functionOpenId
        ? [{ id, icon, contest, open: timeUtil.functionOpen(functionOpenId) }]
        : [];
    })
    .sort((a, b) => standing(a) - standing(b) || a.id - b.id);

/** All that can be fought: dungeons, bosses and contests, a tab each. */
export default class Empowerment extends Component {
  list!: tableView<EmpowermentItem>;
  type = 1;
  private entries: Entry[] = [];
  /** The mode that is opened with the hub. */
  private autoOpenId?: number;

  get topBar(): string | undefined {
    return titles[this.type];
  }

  init(type: number, autoOpenId?: number): void {
    const entry = autoOpenId ? modelData.getExperiencesInfoById(autoOpenId) : undefined;
    Object.assign(this, { type: entry?.type ?? type, autoOpenId });
  }

  onLoad(): void {
    onNewDay(this, () => this.initList());
    // Turns come back while it is open
    this.schedule(() => this.initList(), LOOK_EVERY);
  }
  /** Also after a battle: the title is that of the mode then. */
  onEnable(): void {
    this.initList();
  }
  start(): void {
    const place = this.entries.findIndex(({ id }) => id === this.autoOpenId);
    const entry = this.entries[place];
    if (!entry) return;
    // Its tile is seen once the mode is closed
    this.list.scrollToIndex(Math.max(0, Math.floor(place / PER_ROW) - 1), true);
    this.enter(entry);
  }

  /** Looks at all modes of the tab again. Their panels ask for it when they close. */
  initList(): void {
    this.entries = listContests(this.type);
    for (const { id } of this.entries) rankMainData.refresh(id - 1);
    gameContext.mainCity?.refreshExperienceRedAll?.();
    this.list.renew({ array: this.entries, fatherUI: this });
  }

  enter({ contest }: Entry): void {
    enterContest(contest, this);
  }
}
