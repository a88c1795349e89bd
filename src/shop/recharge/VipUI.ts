/*
 * Shows two things that move apart: the player's own VIP progress, and the privileges and gift of
 * the level that is looked at. vipLevel holds the second; it starts at the player's level when the
 * panel is enabled, and clickHandler moves it. draw renews both parts, while paging renews only
 * the second. Whether the gift can be bought comes from the state getter, which the display and
 * the purchase share, so they follow the same rule.
 */
import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import ItemXmlId from '~/data/ItemXmlId';
import { imageOf, infoOf } from '~/data/itemKinds';
import { offerState, Sale } from '~/data/kit/offer';
import modelData from '~/data/modelData';
import rechargeInfo from '~/data/player/RechargeInfo';
import activeData from '~/data/stores/activeData';
import welfareData from '~/data/stores/welfareData';
import {
  Component,
  type Digits,
  forever,
  type Label,
  type Node,
  type ProgressBar,
  type Sprite,
  scaleTo,
  sequence,
} from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type GoodsCell from '~/ui/kit/GoodsCell';
import { showHero } from '~/ui/kit/showHero';
import { thingsOf } from '~/ui/kit/things';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import uiUtils from '~/ui/uiUtils';
import Lang from '~/words/Lang';
import { privilegesOf } from './privileges';
import type vipTxtItem from './vipTxtItem';

const HERO = 4;

/** The player's VIP level and the way to the next, and what each level brings: privileges, and a gift to buy once. */
export default class VipUI extends Component {
  vipNode!: Digits;
  progress!: ProgressBar;
  progressT!: Label;
  /** How much is missing; nothing at the top. */
  noMax!: Node;
  moneyT!: Label;
  upVipT!: Label;
  charge!: Node;

  vip_last_normal!: Node;
  vip_next_normal!: Node;
  vipUp!: Digits;
  vipDown!: Digits;
  privileges!: tableView<vipTxtItem>;
  /** The best of the gift: a hero's figure, or a picture. */
  hero!: Node;
  picture!: Sprite;
  gift!: GoodsCell;

  /** The level that is looked at. */
  vipLevel = 0;

  onLoad(): void {
    this.charge.active = !config.isCloseCharge;
    activeData.follow(this, () => this.draw());
  }

  onEnable(): void {
    this.vipLevel = gameRoleDataManager.roleVo.vipLv;
    // Drawn at once from what the client holds, so the gift can be seen and bought before the
    // record has come.
    this.draw();
    act(this, {
      send: ['getWelfareRecord'],
      ok: ({ superKacLog }) => {
        // state looks up the bought gifts here, so the redraw after this answer can mark them.
        activeData.superKacLog = superKacLog;
      },
      redraw: () => this.draw(),
    });
  }

  private draw(): void {
    this.showNormalInfo();
    this.showVipInfo();
  }

  private showNormalInfo(): void {
    const { vipLv, totalRecharge: total } = gameRoleDataManager.roleVo;
    // Undefined at the highest level: the bar is full, its text empty and noMax hidden. The early
    // return then leaves the two labels about the next level as they were.
    const next = modelData.getVipItemByVipLv(vipLv + 1);
    const { moneyTransfer } = commonUtil;
    this.vipNode.text = `-${vipLv}`;
    this.progress.progress = next ? total / next.rexp : 1;
    this.progressT.string = next ? `${moneyTransfer(total)}/${moneyTransfer(next.rexp)}` : '';
    this.noMax.active = !!next;
    if (!next) return;
    // Held at zero in case the total has passed the mark while the level has not risen yet.
    this.moneyT.string = Lang[100398].replace('%s', String(moneyTransfer(Math.max(0, next.rexp - total))));
    this.upVipT.string = `VIP${next.vipLv}`;
  }

  private showVipInfo(): void {
    const { vipLevel: level } = this;
    const row = modelData.getVipItemByVipLv(level);
    if (!row) return;
    this.vipUp.text = `-${level}s`;
    this.vipDown.text = `-${level}x`;
    // Nothing lies before level 0 or after the last row. clickHandler tests no limits itself and
    // relies on these two being hidden there.
    this.vip_last_normal.active = level > 0;
    this.vip_next_normal.active = !!modelData.getVipItemByVipLv(level + 1);
    this.privileges.show({ array: privilegesOf(row), vipLv: level });
    this.showBest(row.superReward);
    this.gift.show({
      name: '专属礼包',
      rewards: row.superReward,
      price: { id: ItemXmlId.GOLD, num: row.superPrice },
      oldPrice: row.superOldPrice,
      ...this.state,
    });
  }

  /**
   * The level serves both as the gift's id in the log and as the VIP level it asks for. For a
   * player of VIP 2 whose log is [2], gift 2 is bought and gift 3 still locked. It is worked out
   * anew at each read, so it follows paging and purchases without being stored.
   */
  private get state() {
    const { vipLevel: id } = this;
    return offerState({ id, vip: id }, gameRoleDataManager.roleVo, activeData.superKacLog, 0);
  }

  private showBest(rewards: string): void {
    // Only the first reward is pictured, so the order in the row matters. With no rewards both the
    // figure and the picture are hidden.
    const [best] = thingsOf(rewards);
    const { hero, picture } = this;
    // Both breathe, a figure less than a picture
    for (const [node, large] of [
      [hero, 0.9],
      [picture.node, 1.1],
    ] as const) {
      // Each draw passes here again. Without the stop, endless actions would pile up on the node,
      // and without the reset a new one could start from a half-scaled size.
      node.stopAllActions();
      node.scale = 1;
      node.runAction(forever(sequence(scaleTo(0.8, large), scaleTo(0.8, 1))));
    }
    const info = best && infoOf(best.id ?? 0, best.kind);
    const isHero = best?.kind === HERO;
    hero.active = isHero;
    picture.node.active = !isHero && !!info;
    if (!info) return;
    if (isHero) showHero(hero, info.id);
    else uiUtils.loadItemIcon(imageOf(info), picture);
  }

  /** 1 for the level before, 2 for the next, 3 to pay. */
  clickHandler(_touch: unknown, what: number): void {
    if (what === 3) this.goCharge();
    else {
      this.vipLevel += what === 1 ? -1 : 1;
      this.showVipInfo();
    }
  }

  private goCharge(): void {
    // Returns before the panel is closed, so where paying is off the player stays on the gift.
    if (config.isCloseCharge) return;
    rechargeInfo.choseRecharge();
    if (this.isValid) gameContext.closePanel(this.node);
  }

  buySuperKacRequest(): void {
    // Taken before the request, so that paging while the answer is under way can't change which
    // gift is noted as bought.
    const { vipLevel: kacId } = this;
    act(this, {
      // A lack of diamonds doesn't stop the request here. It comes back as -1000, which shows its
      // own toast and leads to the recharge.
      check: () => (this.state.sale === Sale.Open ? undefined : Lang[100475]),
      send: ['buySuperKac', { kacId }],
      ok: ({ itemVoList }) => {
        // Noted before the redraw, which then finds the gift bought.
        welfareData.noteKac(kacId);
        globalManager.receiveAndShow(itemVoList);
      },
      redraw: () => this.draw(),
      failed: result => {
        if (result === -1000) this.goCharge();
      },
      toasts: { [-1000]: Lang[100324], other: Lang[104374] },
    });
  }
}
