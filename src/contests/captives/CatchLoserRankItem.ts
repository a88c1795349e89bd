/*
 * Fills one line of a ranking: the base class shows the lord with his score, and a style of its
 * own marks the line of the player himself.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { CrossSlaveRankVo } from '~/net/messages.generated';
import type { ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMainTopNum2Str } from '~/words/shortNumbers';
import LoserCell from './LoserCell';

const OWN_STYLE = 2;

/** A lord and his score. */
export default class CatchLoserRankItem extends LoserCell {
  init(index: number, { array }: ListData<CrossSlaveRankVo>): void {
    const { master, power = 0, isSlave } = array[index] ?? {};
    // A missing entry or lord hides the whole cell.
    this.node.active = !!master;
    if (!master) return;
    this.show(master, format(Lang[105494], convertMainTopNum2Str(power, 9)));
    this.stand(isSlave ? 'captive' : 'lord');
    const isOwn = master.userId === gameRoleDataManager.roleVo.userId;
    uiUtils.getLabelColor(this.title, undefined, isOwn ? OWN_STYLE : undefined);
    // Nothing is sorted here: the place is the position in the array, counted from 1, so index 0
    // gets place 1.
    this.place?.show(index + 1);
  }
}
