/*
 * Lists the rewards for points, on one tab those of the player and on the other those of his
 * league, and claims them. Every change goes through initList, which rebuilds the toggles, the
 * dots and the rows from leagueInvadeData. A claim is noted in the local reward log first, so the
 * redraw finds it taken without asking for the raid again. On closing, the dots of the panel
 * behind are renewed.
 */
import globalManager from '~/data/globalManager';
import type { Rung } from '~/data/kit/ladder';
import type { CoalitionInvadedAwardRow } from '~/data/rows';
import { Component, type Node, type ToggleGroup } from '~/engine';
import { act } from '~/ui/kit/act';
import type { RewardText } from '~/ui/kit/RewardRow';
import type { RewardList } from '~/ui/kit/rewardList';
import commonUtil from '~/ui/tools/commonUtil';
import Lang from '~/words/Lang';
import leagueInvadeData from './leagueInvadeData';
import type RaidPanel from './RaidPanel';
import { closesWithRaid } from './raid';
import { Award } from './rules';

/** What the points of the player earn, and those of his league. */
export default class LeagueScoreRewardUI extends Component {
  tabs!: ToggleGroup;
  dots: Node[] = [];
  list!: RewardList;
  /** Type of the rewards that are shown. */
  index: number = Award.PlayerScore;
  private hub?: RaidPanel;

  init(type: number = Award.PlayerScore, hub?: RaidPanel): void {
    Object.assign(this, { index: type, hub });
  }

  start(): void {
    closesWithRaid(this);
    this.initList();
  }

  toggleHandler(_: unknown, tab: number): void {
    // Tab 1 gives Award.PlayerScore itself and tab 2 the number after it. initList reckons back
    // the same way to set the toggle.
    this.index = tab + Award.PlayerScore - 1;
    this.initList();
  }

  initList(): void {
    const { index } = this;
    commonUtil.resetToggleState(2, this.tabs, index - Award.PlayerScore + 1);
    this.dots[0]!.active = leagueInvadeData.myScoreRed;
    this.dots[1]!.active = leagueInvadeData.leagueScoreRed;
    // The most points ever reached, not those of now: who had 500 and lost 200 still sees 500.
    const total = leagueInvadeData.reached(index);
    const array = leagueInvadeData.rewards(index).map(
      (row): RewardText => ({
        text: '积分达到',
        progress: [total, row.needScore],
        rewards: row.award,
        state: row.state,
        claim: () => this.claim(row),
      }),
    );
    this.list.renew({ array });
  }

  claim({ id }: Rung<CoalitionInvadedAwardRow>): void {
    act(
      this,
      {
        send: ['getCoalitionInvadedReward', { rewardId: id }],
        ok: ({ itemVoList }) => {
          // rewards() takes this log for what has been taken. Without the entry, the row and its
          // dot would stay claimable until the next full answer.
          leagueInvadeData.leagueData?.rewardLog.push(id);
          globalManager.receiveAndShow(itemVoList);
        },
        redraw: () => this.initList(),
        toasts: { [-1]: Lang[104314], [-2]: Lang[100369], [-3]: Lang[100386] },
      },
      id,
    );
  }

  afterClose(): void {
    // The panel behind may have closed first, as both close with the raid.
    if (this.hub?.isValid) this.hub.drawDots();
  }
}
