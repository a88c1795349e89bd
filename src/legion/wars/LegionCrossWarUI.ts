import type { ContestHub } from '~/contests/contests';
import legionData from '~/data/stores/legionData';
import WarMap from './WarMap';
import { crossWar } from './war';

/** The war between servers, for the first legion of each. */
export default class LegionCrossWarUI extends WarMap {
  readonly war = crossWar;

  override init(_flag?: unknown, hub?: ContestHub): void {
    super.init(hub);
  }

  /** The war's record tells its times. */
  override ask(): void {
    legionData.getCrossCorpsBattleInfo(() => this.isValid && super.ask());
  }
}
