/*
 * Asks the server for one tower's ranking and shows it with the player's own place beneath the
 * same request. The tower's type must be set by init before start sends it.
 */
import { Component } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type RankList from '~/ui/kit/RankList';
import { format } from '~/words/format';
import killGeneralData from './killGeneralData';

/** The ranking of each tower. */
const rankings: { readonly [type: number]: number } = { 1: 7, 2: 8, 3: 15 };

/** Who has climbed highest. */
export default class KillGeneralRank extends Component {
  ranks!: RankList;
  private type = 1;

  init(type: number): void {
    this.type = type;
  }

  start(): void {
    act(this, {
      send: ['getRankInfo', { type: rankings[this.type]! }],
      ok: ({ rankList, myRank }) => {
        // The panel may have been closed while the request was under way.
        if (!this.isValid) return;
        // The answer gives the player's place, but his height comes from the local record, or 0 if
        // that tower isn't loaded.
        const rankValue = killGeneralData.of(this.type)?.maxLayer ?? 0;
        this.ranks.show(rankList, layers => format('%s层', layers), { rank: myRank, rankValue });
      },
      failed: () => this.isValid && gameContext.closePanel(this.node),
      toasts: { other: '获取修炼之塔排行信息失败' },
    });
  }
}
