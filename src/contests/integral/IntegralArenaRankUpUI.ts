/*
 * Requests the contest state anew and then shows the player's dan, score and the dan's rewards.
 */
import { Component, type Label } from '~/engine';
import { act } from '~/ui/kit/act';
import type RewardStrip from '~/ui/kit/RewardStrip';
import type DanBadge from './DanBadge';
import { danOf, dans } from './dans';
import integralArenaData from './integralArenaData';

/** The player's present dan, and what it gives. */
export default class IntegralArenaRankUpUI extends Component {
  dan!: DanBadge;
  rewards!: RewardStrip;
  score!: Label;

  start(): void {
    act(this, {
      send: ['getScoreArenaInfo'],
      ok: body => integralArenaData.initInfoList(body),
      redraw: () => this.draw(),
    });
  }

  draw(): void {
    const { rank, score } = integralArenaData;
    this.dan.show(integralArenaData.getInfoByRank(rank));
    this.score.string = String(score);
    // danOf finds nothing for place 0 or one below all dans. The last row, which is the lowest
    // dan, then supplies the rewards.
    this.rewards.show((danOf(rank)?.dan ?? dans().at(-1))?.rewards);
  }
}
