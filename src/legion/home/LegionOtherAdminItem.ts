/*
 * Shows one applicant as a list row, with ways to look at him or to let him in. The row sends no
 * request to join itself: it passes the whole entry to the admin panel behind `fatherUI`.
 */
import type { CorpsPlayerVo } from '~/net/messages.generated';
import type PlayerLine from '~/social/PlayerLine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import type LegionAdminUI from './LegionAdminUI';

/** Somebody who would like to be a member. */
export default class LegionOtherAdminItem extends viewCell {
  player!: PlayerLine;
  private vo?: CorpsPlayerVo;
  private fatherUI?: LegionAdminUI;

  init(index: number, { array, fatherUI }: ListData<CorpsPlayerVo> & { fatherUI: LegionAdminUI }): void {
    const vo = array[index];
    this.node.active = !!vo;
    // Also stores an undefined `vo`, so a row without an entry forgets its former applicant and
    // its buttons do nothing.
    Object.assign(this, { vo, fatherUI });
    if (vo) this.player.show(vo, '想要加入公会');
  }

  look(): void {
    if (this.vo) uicreator.showFriendDetial({ userId: this.vo.userId });
  }
  agree(): void {
    if (this.vo) this.fatherUI?.agreeJoinCorpsRequest(this.vo);
  }
}
