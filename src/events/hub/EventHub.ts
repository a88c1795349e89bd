import { onNewDay } from '~/data/server/newDay';
import activeData from '~/data/stores/activeData';
import { Component, type Node, type Prefab, prefab, type Tree } from '~/engine';
import gameContext, { type OnStack } from '~/ui/gameContext';
import { column, page } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import type TabStrip from '~/ui/kit/TabStrip';
import { tabStrip } from '~/ui/kit/TabStrip';
import uicreator from '~/ui/uicreator';
import { type HubTab, listed } from './tabs';

/**
 * Events behind one button of the city: a strip of tabs over the page of the chosen one. What it has is a list of
 * records; its prefab is `hubPage(ActiveUI, '精彩活动')`.
 *
 *     export default class ActiveUI extends EventHub {
 *       readonly tabs = activeTabs;
 *     }
 */
export default abstract class EventHub extends Component implements OnStack {
  abstract readonly tabs: readonly HubTab<never>[];
  strip!: TabStrip;
  empty!: Node;
  /** Holds the page of the chosen tab. */
  otherPanel!: Node;
  /** The tab to begin with, without one the first; then the chosen one. */
  type?: number;
  /** Whoever opened the hub goes on with it. */
  protected closed?: () => void;
  /** It was open before this one. */
  private below?: EventHub;

  /** Choose a tab here by what the opener says. */
  init(type?: number, closed?: () => void): void {
    this.type = type;
    this.closed = closed;
  }

  get hubPages(): Node {
    return this.otherPanel;
  }

  start(): void {
    this.below = activeData.activeUI as EventHub | undefined;
    activeData.activeUI = this;
    this.initList();
    // Other events may be open, and each page begins its day anew
    onNewDay(this, () => this.initList());
    activeData.follow(this, () => this.refreshItem());
  }

  afterClose(): void {
    this.closed?.();
  }

  onDestroy(): void {
    if (activeData.activeUI !== this) return;
    let { below } = this;
    while (below && !below.isValid) below = below.below;
    activeData.activeUI = below;
    below?.refreshItem();
  }

  /** Lists the tabs anew and opens the present one again. One that has left the list gives way to the first. */
  initList(): void {
    const tabs = listed(this.tabs);
    const wasListed = this.strip.tabs.some(({ type }) => type === this.type);
    if (wasListed && !tabs.some(({ type }) => type === this.type)) this.type = undefined;
    this.strip.show(tabs, this.type);
    this.empty.active = !tabs.length && !this.strip.chosen;
  }

  /** Opens a tab's page, also one that isn't listed. */
  showTableView(type: number): void {
    this.type = type;
    const tab = this.tabs.find(one => one.type === type) as HubTab | undefined;
    if (!tab) return;
    const show = uicreator[tab.page] as (...args: readonly unknown[]) => void;
    show(...(tab.given?.(this.otherPanel, this) ?? [this.otherPanel, this]));
  }

  /** Looks at the dots of all tabs again: pages call it when something was claimed. */
  refreshItem(): void {
    this.strip.refresh();
  }
  refreshSelect(): void {
    this.refreshItem();
  }

  onclose(): void {
    gameContext.closePanel(this.node);
  }
}

const frame = (title: string) =>
  page<EventHub>(
    title,
    { purse: true },
    tabStrip('strip', 'showTableView', { area: 'otherPanel' }),
    column({ name: 'otherPanel', grow: 1 }),
    nothing('empty', '现在没有活动，过几天再来看看', { icon: 'icon/event' }),
  );

/** The prefab of a hub. */
export const hubPage = <H extends EventHub>(type: new () => H, title: string): Prefab<H> =>
  prefab(type, frame(title) as Tree<H>);

/** All hubs leave the same room for their pages: `prefab(Page, column(…), hubFrame, 'otherPanel')`. */
export const hubFrame = hubPage(
  class extends EventHub {
    readonly tabs = [];
  },
  '',
);
