/*
 * Shows one of four packs at a time and sells it until a common end time. The answer to the
 * request goes into vipLimitData, which copies the end time to wildBossData, and the offer is put
 * together from there, from the table row and from the log of purchases. Choosing another toggle
 * only changes the current type and draws again, without a new request.
 */
import { hasId } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import { canDrawForPurchase } from '~/data/offers';
import wildBossData from '~/data/stores/WildBossData';
import timeUtil from '~/data/timeUtil';
import type { Node, ToggleGroup } from '~/engine';
import OfferPage, { type ClockOffer, chargeAt } from '~/shop/offers/OfferPage';
import { act } from '~/ui/kit/act';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import vipLimitData from './vipLimitData';

const VIP_PACKS = 16;
/**
 * Found by row id minus 1, so the order must follow the ids 1 to 4; the length also sets the
 * number of toggles.
 */
const looks = [
  { name: Lang[105235], banner: 'market' },
  { name: Lang[105236], banner: 'fortune' },
  { name: Lang[105237], banner: 'treasure' },
  { name: Lang[105238], banner: 'glory' },
];

/** Four packs for a player, for a short time. What is paid for them unlocks draws. */
export default class vipLimitShopUI extends OfferPage {
  packs!: ToggleGroup;
  drawDot!: Node;
  private curType = 1;
  protected says = { done: Lang[100405] };

  /**
   * Has to run before start, which sets the toggles by this type.
   */
  init(type = 1): void {
    this.curType = type;
  }

  override start(): void {
    commonUtil.resetToggleState(looks.length, this.packs, this.curType);
    super.start();
    // Followed before the request goes out, as its answer is only stored and draws nothing itself.
    vipLimitData.follow(this, () => this.draw());
    act(this, {
      send: ['getActivityVipLimitBuyInfo'],
      ok: body => vipLimitData.take(body),
      toasts: { [-1]: Lang[104309], other: Lang[105245] },
    });
  }

  protected offer(): ClockOffer | undefined {
    const { vipLimitEndTime: end } = wildBossData;
    const row = modelData.getVipLimitBuyById(this.curType);
    // At the very second of the end the offer is already gone.
    if (!row || end <= timeUtil.getCurTime()) return undefined;
    return {
      ...looks[row.id - 1],
      rewards: row.item,
      charge: chargeAt(VIP_PACKS, row.price),
      end,
      isBought: hasId(vipLimitData.told.buyLog, row.id),
    };
  }

  protected override draw(): void {
    super.draw();
    this.drawDot.active = canDrawForPurchase();
  }

  btnHandle(_toggle: unknown, type: number): void {
    this.curType = type;
    this.draw();
  }

  btn_xunbao(): void {
    // Any end time that was told will do, even a past one, so unlocked draws stay within reach.
    if (vipLimitData.told.endTime) uicreator.showChoujiangUI();
    else uicreator.showToast(Lang[100867]);
  }
}
