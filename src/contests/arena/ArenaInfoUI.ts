/*
 * Switches between two pages, the awards for places and the log of fights, by a tab number that
 * counts from 1. `init` has to run before `start`, which draws at once from the tab and the arena
 * handed over there. Opening and switching both end in `initList`, so toggles, pages and contents
 * follow the same `index`.
 */
import modelData from '~/data/modelData';
import { Component, type Label, type Node, type ToggleGroup } from '~/engine';
import { act } from '~/ui/kit/act';
import type RankAwards from '~/ui/kit/RankAwards';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import Lang from '~/words/Lang';
import type ArenaDayItem from './ArenaDayItem';
import type NewArenaUI from './NewArenaUI';

const AWARDS = 1;
const LOG = 2;

/** What the arena's places earn, and how the player's fights of late went. */
export default class ArenaInfoUI extends Component {
  tabs!: ToggleGroup;
  hint!: Label;
  pages: Node[] = [];
  awards!: RankAwards;
  log!: tableView<ArenaDayItem>;
  empty!: Node;
  index = AWARDS;
  fatherUI!: Pick<NewArenaUI, 'rank' | 'rankMax'>;

  init(index: number, arena: Pick<NewArenaUI, 'rank' | 'rankMax'>): void {
    this.index = index;
    this.fatherUI = arena;
  }

  start(): void {
    this.initList();
  }

  toggleHandler(_toggle: unknown, tab: number): void {
    this.index = tab;
    this.initList();
  }

  initList(): void {
    const { index } = this;
    commonUtil.resetToggleState(this.pages.length, this.tabs, index);
    this.pages.forEach((page, i) => {
      // Tabs count from 1 and pages from 0: tab 2 shows `pages[1]`.
      page.active = i + 1 === index;
    });
    if (index === AWARDS) this.showAwards();
    if (index === LOG) this.askForLog();
  }

  private showAwards(): void {
    const { rank = 0, rankMax } = this.fatherUI;
    // The last row is for all others
    const rows = Object.values(modelData.getArenaRankAwards() ?? {}).slice(0, -1);
    // A best place of 0 means none yet, and a text stands in for the number.
    this.awards.show(rows, { rank, value: `${Lang[102218]}${rankMax || Lang[100091]}` });
  }

  private askForLog(): void {
    act(this, {
      send: ['getArenaLog'],
      ok: ({ record }) => {
        // The answer may come after the panel was closed or the tab changed; then it is dropped.
        if (!this.isValid || this.index !== LOG) return;
        // Newest first, sorted in a copy so that the answer keeps its order.
        this.log.show({ array: record.toSorted((a, b) => b.time - a.time) });
        this.empty.active = !record.length;
      },
    });
  }
}
