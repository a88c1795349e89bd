/*
 * Draws one row of the member list and opens that member's card on a tap. init gets the whole
 * array with a position and keeps the entry and the panel that owns the list; look hands the entry
 * on, with the panel's lookAgain as the callback.
 */
import type { Sprite } from '~/engine';
import type { CorpsPlayerVo } from '~/net/messages.generated';
import type PlayerLine from '~/social/PlayerLine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';
import type LegionAdminUI from './LegionAdminUI';

const posts = ['', 'Legion_President', 'Legion_VicePresident', 'Legion_member'];

/** A member of the legion; a tap opens the card. */
export default class LegionAdminItem extends viewCell {
  player!: PlayerLine;
  post!: Sprite;
  private vo?: CorpsPlayerVo;
  private fatherUI?: LegionAdminUI;

  init(index: number, { array, fatherUI }: ListData<CorpsPlayerVo> & { fatherUI: LegionAdminUI }): void {
    const vo = array[index];
    // A position past the end of the array hides the row. The stored vo is overwritten even then,
    // so look can't open a member shown here earlier.
    this.node.active = !!vo;
    Object.assign(this, { vo, fatherUI });
    if (!vo) return;
    const { contribution, contributionToday, post, logoutTime } = vo;
    this.player.show(vo, `历史贡献 ${contribution} ${Lang[101629]}${contributionToday})`);
    this.player.seen.node.color = logoutTime ? ColorType.TAVRIN_RED : ColorType.TAVRIN_GREEN;
    // The post is used as an index: 1 gives 'Legion_President', 3 gives 'Legion_member', and a
    // number outside the table falls back to an empty frame name.
    this.post.setFrame('tavrin_legion', posts[post] ?? '');
  }

  look(): void {
    const { vo, fatherUI } = this;
    if (vo) uicreator.showOtherLegionMemberInfo(vo.userId, vo, fatherUI?.lookAgain);
  }
}
