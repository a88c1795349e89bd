/*
 * Turns the siege's candidates into rows for a ranking list, once, when the component starts. A
 * row's rank is its place in the received list, so the first gets 1 and nothing is sorted here.
 */
import { Component } from '~/engine';
import type RankList from '~/ui/kit/RankList';
import { getServerInfoById } from '~/ui/uiUtils/texts';
import imperialCityData from './imperialCityData';

/** Of whom the guards are chosen, the strongest first. */
export default class ImperialCityInfoUI extends Component {
  ranks!: RankList;

  start(): void {
    const ranking = imperialCityData.candidateVo.map(
      ({ userId, serverId, name, head, vipLv, capacity: power }, i) => ({
        rank: i + 1,
        userId,
        name: `${getServerInfoById(serverId).name} ${name}`,
        head,
        vipLv,
        power,
        rankValue: 0,
      }),
    );
    this.ranks.show(ranking, () => '');
  }
}
