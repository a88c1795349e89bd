/*
 * Fills a line with a beaten player through the base class, then hides the action if the player is
 * this one's lord already; result -15 gets a text of its own.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import Lang from '~/words/Lang';
import { catchResults, HuntedCell, type LoserData } from './LoserList';

/** Somebody who was beaten once, to be caught again. */
export default class CatchLoserBaiJiangItem extends HuntedCell {
  readonly says = { ...catchResults, [-15]: Lang[105395] };

  init(index: number, data: LoserData): void {
    super.init(index, data);
    this.action.active = this.entry?.master?.userId !== gameRoleDataManager.roleVo.userId;
  }
}
