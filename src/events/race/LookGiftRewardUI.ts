import { prizesOf } from '~/data/events/pools';
import modelData from '~/data/modelData';
import raceData from '~/data/stores/TheGodsRaceData';
import { Component } from '~/engine';
import type LookRewardItem from '~/events/pools/LookRewardItem';

/** Kind of the row that holds them, and how many there are of each tier. */
const PREVIEW = 6;
const TIERS = [1, 3, 4];

/** What there is to be had in the race's sets. */
export default class LookGiftRewardUI extends Component {
  tiers: LookRewardItem[] = [];

  start(): void {
    const row = modelData.getLookRewardByType(PREVIEW, raceData.data);
    const tiers = prizesOf(row?.reward.split(',') ?? [], TIERS);
    this.tiers.forEach((tier, i) => void tier.show(tiers[i]!));
  }
}
