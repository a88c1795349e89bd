/*
 * Shows one item with its owned count, the ways to get more of it and, where a quick charge fits,
 * an offer to buy. The opener hands everything over through init, and start reads those fields, so
 * init has to run first. start fills the labels, then settles the offer and the list of ways.
 * Buying and following a way both end in closeBtn, which tells the opener's callback about them
 * but stays silent on a plain close.
 */
import config from '~/boot/config';
import { gradeOf, imageOf, infoOf } from '~/data/itemKinds';
import modelData from '~/data/modelData';
import type { ChargeRow } from '~/data/rows';
import { Component, type Label, type Node, type Sprite } from '~/engine';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import { showheroHeadAndLabel } from '../badges';
import gameContext from '../gameContext';
import { ownedOf } from '../items/owned';
import { pay } from '../kit/buyPack';
import type RewardStrip from '../kit/RewardStrip';
import type tableView from '../list/tableView';
import uiUtils from '../uiUtils';
import type InsufficientItem from './InsufficientItem';

/** Offers with a background of their own. */
const OWN_GROUND = new Set([5, 8, 16, 17]);
const RELIC_PICTURE = 21;
/** The player left for what was missing, or bought it. */
const LEFT = 5;

type Left = (way?: number) => void;

/** Tells that something is missing, where it can be had, and sells it where there is an offer. */
export default class InsufficientPanel extends Component {
  item_flame_bg!: Sprite;
  item_icon!: Sprite;
  item_name!: Label;
  item_describe!: Label;
  haveNum!: Label;
  tableView!: tableView<InsufficientItem>;
  /** What the list of ways says when it has none. */
  none!: Node;
  /** The offer: what it gives, for which price. */
  insuBuyNode!: Node;
  itemBg!: Sprite;
  icon_title!: Sprite;
  icon_button!: Sprite;
  itemShowNode!: RewardStrip;
  itemId = 0;
  quickParam?: number;
  /** What the shop offers at once. */
  needBuyId = 0;
  needBuyNum = 0;
  showChargeInfo?: ChargeRow;
  private callback?: Left;

  init(itemId: number, callback?: Left, quickParam?: number, needBuyId = 0, needBuyNum = 0): void {
    this.itemId = itemId;
    this.callback = callback;
    this.quickParam = quickParam;
    // Id and number count as a pair: if either is missing or 0, both fields keep what they had,
    // which is 0 on a fresh panel.
    if (!needBuyId || !needBuyNum) return;
    this.needBuyId = needBuyId;
    this.needBuyNum = needBuyNum;
  }

  onLoad(): void {
    uiUtils.getLabelColor(this.item_name, 5);
    uiUtils.getLabelColor(this.haveNum);
    uiUtils.getLabelColor(this.item_describe);
  }

  start(): void {
    const info = infoOf(this.itemId);
    showheroHeadAndLabel(0, undefined, gradeOf(info), this.item_flame_bg);
    if (info) uiUtils.loadItemIcon(imageOf(info), this.item_icon);
    this.item_name.string = info?.name ?? '';
    this.item_describe.string = info?.desc ?? '';
    this.refresh();
    this.showOffer();
    const ways = (info?.accesssType ?? '').split('|');
    // Splitting an empty text gives [''] and not an empty array, so the first entry is tested
    // instead of the length.
    this.none.active = !ways[0];
    this.tableView.node.active = !!ways[0];
    this.tableView.show({ array: ways, fatherUI: this });
  }

  refresh(): void {
    this.haveNum.string = format(Lang[100250], convertMoneyNum2Str(ownedOf(this.itemId)));
  }

  private showOffer(): void {
    const { quickParam: key } = this;
    const row = key && !config.isCloseCharge ? modelData.getQuickCharges(key) : undefined;
    this.showChargeInfo = row ?? undefined;
    this.insuBuyNode.active = !!row;
    if (!row || !key) return;
    // Keys 52000 to 52999 share one picture: 52003 gets title_21 and, as 21 has no ground of its
    // own, the plain bg_info. Key 8 stays 8 and gets title_8 on bg_info_8.
    const picture = key >= 52_000 && key < 53_000 ? RELIC_PICTURE : key;
    const ground = OWN_GROUND.has(picture) ? `getWay/bg_info_${picture}` : 'getWay/bg_info';
    uiUtils.loadItemIcon(ground, this.itemBg);
    uiUtils.loadItemIcon(`getWay/title_${picture}`, this.icon_title);
    // The button's picture is named after the price, so an offer at a new price needs a picture of
    // that name.
    uiUtils.loadItemIcon(`getWay/${row.price}`, this.icon_button);
    this.itemShowNode.show(row.monthCardRewards);
  }

  buyBtn(): void {
    if (this.showChargeInfo) pay(this, this.showChargeInfo, () => this.closeBtn(undefined, LEFT));
  }

  closeBtn(_event?: unknown, kind?: number | string, way?: number): void {
    gameContext.closePanel(this.node);
    // The callback runs after the panel was told to close. The comparison is strict, so a text '5'
    // handed over by a button would not count as LEFT.
    if (kind === LEFT) this.callback?.(way);
  }

  /** Closes and tells the opener before the way is followed. */
  leave(way: number): void {
    this.closeBtn(undefined, LEFT, way);
  }
}
