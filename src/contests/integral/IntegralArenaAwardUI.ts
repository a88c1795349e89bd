import globalManager from '~/data/globalManager';
import { canClaim, type Rung } from '~/data/kit/ladder';
import type { ScoreArenaDanRow, ScoreArenaScoreRow } from '~/data/rows';
import { Component, type Node, type ToggleGroup } from '~/engine';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import { dans } from './dans';
import type IntegralArenaAwardItem_dw from './IntegralArenaAwardItem_dw';
import type IntegralArenaAwardItem_jf from './IntegralArenaAwardItem_jf';
import type IntegralArenaAwardItem_sj from './IntegralArenaAwardItem_sj';
import type IntegralArenaUI from './IntegralArenaUI';
import integralArenaData from './integralArenaData';

export const Tab = { Dans: 1, Score: 2, Season: 3 } as const;

/** What dans and points of the season give, each once, and what the season pays at its end. */
export default class IntegralArenaAwardUI extends Component {
  tabs!: ToggleGroup;
  dots: Node[] = [];
  pages: Node[] = [];
  dans!: tableView<IntegralArenaAwardItem_dw>;
  scores!: tableView<IntegralArenaAwardItem_jf>;
  season!: tableView<IntegralArenaAwardItem_sj>;
  private hub?: IntegralArenaUI;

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
    const rows = integralArenaData.danRewards();
    this.dots[0]!.active = canClaim(rows);
    if (tab === Tab.Dans) this.dans.renew({ array: rows, listUI: this });
    if (tab === Tab.Score) this.scores.renew({ array: integralArenaData.scoreRewards(), listUI: this });
    if (tab === Tab.Season) this.season.renew({ array: dans() });
  }

  claim(type: number, { id }: Rung<ScoreArenaDanRow> | Rung<ScoreArenaScoreRow>): void {
    act(
      this,
      {
        send: ['getScoreArenaReward', { type, id }],
        ok({ rewardList }) {
          integralArenaData[type === Tab.Dans ? 'danlog' : 'scorelog'].push(id);
          globalManager.receiveAndShow(rewardList);
        },
        redraw: () => this.initList(type),
      },
      `${type} ${id}`,
    );
  }

  afterClose(): void {
    if (this.hub?.isValid) this.hub.drawDot();
  }
}
