/*
 * Lists the reward tiers for siege damage beside the player's own rank and total. The defaults of
 * `init` are read from `imperialCityData` at every call, so opening it without arguments shows the
 * values held then.
 */
import { tierAwards } from '~/data/kit/brackets';
import modelData from '~/data/modelData';
import { Component } from '~/engine';
import type RankAwards from '~/ui/kit/RankAwards';
import { format } from '~/words/format';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import imperialCityData from './imperialCityData';

/** What damage in the siege earns. */
export default class ImperialCityAtkRankAward extends Component {
  awards!: RankAwards;

  init(rank = imperialCityData.myRank, damage = imperialCityData.myDamage): void {
    const value = format('总伤害：%s', convertMoneyNum2Str(damage));
    this.awards.show(tierAwards(modelData.getKindomBattleRankRewardsAll()), { rank, value });
  }
}
