import { Component } from '~/engine';
import type DanBadge from './DanBadge';
import integralArenaData from './integralArenaData';

/** The dan that a won bout has led to. */
export default class IntegralArenaChallengeSuccessUI extends Component {
  dan!: DanBadge;

  init(place: number): void {
    this.dan.show(integralArenaData.getInfoByRank(place));
  }
}
