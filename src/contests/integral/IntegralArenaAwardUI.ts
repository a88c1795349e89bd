/*
 * Switches between three pages of rewards and claims those of dans and points. A claim adds the id
 * to the log in integralArenaData and then redraws the page from that data; if it fails, the whole
 * contest state is requested again first. On closing, the panel that opened it updates its red
 * dot.
 */
import globalManager from '~/data/globalManager';
import { canClaim, type Rung } from '~/data/kit/ladder';
import type { ScoreArenaDanRow, ScoreArenaScoreRow } from '~/data/rows';
import { Component, type Node, type ToggleGroup } from '~/engine';
import { act } from '~/ui/kit/act';
import type { RewardText } from '~/ui/kit/RewardRow';
import type { RewardList } from '~/ui/kit/rewardList';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { dans } from './dans';
import type IntegralArenaAwardItem_dw from './IntegralArenaAwardItem_dw';
import type IntegralArenaAwardItem_sj from './IntegralArenaAwardItem_sj';
import type IntegralArenaUI from './IntegralArenaUI';
import integralArenaData from './integralArenaData';

/**
 * The numbers follow the order of the pages, counted from 1, and Dans and Score are also sent as
 * the type of a claim. Reordering the pages alone would break both.
 */
export const Tab = { Dans: 1, Score: 2, Season: 3 } as const;

/** What dans and points of the season give, each once, and what the season pays at its end. */
export default class IntegralArenaAwardUI extends Component {
  tabs!: ToggleGroup;
  dots: Node[] = [];
  pages: Node[] = [];
  dans!: tableView<IntegralArenaAwardItem_dw>;
  scores!: RewardList;
  season!: tableView<IntegralArenaAwardItem_sj>;
  private hub?: IntegralArenaUI;

  /**
   * Without a hub the panel works too; afterClose then has no dot to update.
   */
  init(hub?: IntegralArenaUI): void {
    this.hub = hub;
  }

  start(): void {
    this.toggleHandler(undefined, Tab.Dans);
  }

  toggleHandler(_: unknown, tab: number): void {
    commonUtil.resetToggleState(this.pages.length, this.tabs, tab);
    this.pages.forEach((page, i) => {
      page.active = i + 1 === tab;
    });
    this.initList(tab);
  }

  initList(tab: number): void {
    // Fetched whichever tab is open, because the dot of the first tab depends on these rows.
    const rows = integralArenaData.danRewards();
    this.dots[0]!.active = canClaim(rows);
    if (tab === Tab.Dans) this.dans.renew({ array: rows, listUI: this });
    if (tab === Tab.Score) this.scores.renew({ array: this.scoreOffers() });
    if (tab === Tab.Season) this.season.renew({ array: dans() });
  }

  private scoreOffers(): RewardText[] {
    return integralArenaData.scoreRewards().map(row => ({
      text: format(Lang[101549], row.needScore),
      progress: [integralArenaData.score, row.needScore],
      rewards: row.rewards,
      state: row.state,
      claim: () => this.claim(Tab.Score, row),
    }));
  }

  claim(type: number, { id }: Rung<ScoreArenaDanRow> | Rung<ScoreArenaScoreRow>): void {
    act(
      this,
      {
        send: ['getScoreArenaReward', { type, id }],
        // The id must be logged before redraw runs, since the rows are read anew there. The type
        // picks the log: 1 goes to danlog, otherwise scorelog.
        ok({ rewardList }) {
          integralArenaData[type === Tab.Dans ? 'danlog' : 'scorelog'].push(id);
          globalManager.receiveAndShow(rewardList);
        },
        redraw: () => this.initList(type),
        // Somebody has pushed the player out of that dan: its reward came by letter
        failed: () => this.ask(type),
      },
      `${type} ${id}`,
    );
  }

  /**
   * Replaces the local state with a fresh answer and stays on the same tab.
   */
  private ask(type: number): void {
    act(this, {
      send: ['getScoreArenaInfo'],
      ok: body => integralArenaData.initInfoList(body),
      redraw: () => this.initList(type),
    });
  }

  afterClose(): void {
    if (this.hub?.isValid) this.hub.drawDot();
  }
}
