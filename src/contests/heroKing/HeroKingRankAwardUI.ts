/*
 * Shows the rewards of the last eight by pairing the configured rows of one type with fixed labels
 * for the places.
 */
import modelData from '~/data/modelData';
import type RankAwards from '~/ui/kit/RankAwards';
import KingPanel, { type Below } from './KingPanel';

const PLACES = 2;
/**
 * Matched to the filtered rows by position, so their order in the table matters: the third row is
 * labelled 3:4. A row beyond the fourth would get an empty label.
 */
const places = ['1', '2', '3:4', '5:8'];

/** What the last eight earn. */
export default class HeroKingRankAwardUI extends KingPanel {
  awards!: RankAwards;

  init(_data?: undefined, fatherUI?: Below): void {
    this.cover(fatherUI?.content);
  }

  start(): void {
    const rows = Object.values(modelData.getAllGeneralKingRewards() ?? {}).filter(
      ({ type }) => type === PLACES,
    );
    this.awards.show(rows.map(({ reward: award }, i) => ({ ranking: places[i] ?? '', award })));
  }
}
