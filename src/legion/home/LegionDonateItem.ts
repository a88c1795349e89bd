/*
 * Draws one way to give and passes a tap on to the panel, which checks the price and sends the
 * gift. init keeps the row and the panel, works out the gains and the price, and then picks one of
 * three states from the player's VIP level and the shared corpsAll.donate. It holds no state of
 * the gift itself, so the row has to be drawn again after one.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { imageOf, infoOf } from '~/data/itemKinds';
import { readItems } from '~/data/kit/textLists';
import type { CorpsDonateRow } from '~/data/rows';
import instanceData from '~/data/stores/InstanceData';
import legionData from '~/data/stores/legionData';
import type { Label, Node, Sprite } from '~/engine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import type LegionDonate from './LegionDonate';

/** Passed chapters raise the contribution. */
const BONUS = 10;

/** One way to give: what the legion and the member gain, and its price. */
export default class LegionDonateItem extends viewCell {
  icon!: Sprite;
  gains!: Label;
  currency!: Sprite;
  price!: Label;
  priceLine!: Node;
  donate!: Node;
  given!: Node;
  lock!: Label;
  private vo?: CorpsDonateRow;
  private fatherUI?: LegionDonate;

  init(index: number, { array, fatherUI }: ListData<CorpsDonateRow> & { fatherUI: LegionDonate }): void {
    const vo = array[index];
    this.node.active = !!vo;
    Object.assign(this, { vo, fatherUI });
    if (!vo) return;
    const { id, exp, grade, contribution, cost, vip } = vo;
    // The bonus is a share of the contribution, rounded down: a share of 0.15 on 50 gives 7.5, so
    // 7 is added and the row shows +57.
    const bonus = Math.floor(Number(instanceData.getParsentByIndex(BONUS)) * contribution);
    this.icon.setFrame('legionWelfare', `LegionDonateItem_icon_${id}`);
    this.gains.string = [exp, grade, contribution + bonus].map(gain => `+${gain}`).join('\n');
    // The row shows just the first item of the price, while the request checks all of them.
    const [price] = readItems(cost);
    const info = infoOf(price?.id ?? 0);
    if (info) uiUtils.loadItemIcon(imageOf(info), this.currency);
    this.price.string = convertMoneyNum2Str(price?.num ?? 0);

    const isOpen = gameRoleDataManager.roleVo.vipLv >= vip;
    const isGiven = !!legionData.corpsAll.donate;
    // Too low a VIP level hides both nodes and fills the lock text with the level needed. At or
    // above that level, donate and given exclude each other: a level of 3 with vip 3 shows donate
    // until a gift is made.
    this.donate.active = isOpen && !isGiven;
    this.given.active = isOpen && isGiven;
    this.lock.string = isOpen ? '' : format(Lang[101719], vip);
  }

  press(): void {
    // A hidden row has no vo, so nothing is sent for it.
    if (this.vo) this.fatherUI?.corpsDonateRequest(this.vo);
  }
}
