import {
  boughtWith,
  type DrawTerms,
  drawPrice,
  drawTerms,
  drawWays,
  MOST_DRAWS,
  SURE_DRAW,
} from '~/data/draws';
import ItemXmlId from '~/data/ItemXmlId';
import { imageOf, infoOf } from '~/data/itemKinds';
import packageData from '~/data/packageData';
import summonVo from '~/data/player/SummonVo';
import taskData, { LAST_GUIDED } from '~/data/stores/TaskData';
import { Component, type Figure, type Label, type Node, type Sprite } from '~/engine';
import type { AbstractItemVo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import uiUtils from '~/ui/uiUtils';
import Lang from '~/words/Lang';
import type DrawButton from './DrawButton';
import type DrawQuestion from './DrawQuestion';
import { drawnOf } from './drawn';
import type Reveal from './Reveal';

type Reward = Pick<AbstractItemVo, 'type' | 'itemId' | 'num'>;

/** What an event's draw says of itself. */
interface EventDraw {
  /** Price in diamonds. */
  expend: number;
  /** Words on the button that draws again. */
  des: string;
  /** What the next draw costs, where that can differ. */
  terms?: () => DrawTerms;
}

const gifts: Record<number, string> = {
  1: '赠送以下道具',
  2: '赠送以下道具',
  3: '赠送以下装备',
  4: '赠送以下英雄',
  5: '赠送以下符文',
  6: '赠送以下宝石',
};
/** Tasks of the first guide that lead through a draw. */
const GUIDED = [1001, 1004, 1011];

/** What a draw gave, card by card, and the same draw again. It keeps kind and number of the draw that opened it. */
export default class CongratulationsPanel extends Component {
  reveal!: Reveal;
  /** Around the cards; there once these come in. */
  head!: Node;
  banner!: Figure;
  foot!: Node;
  currency!: Sprite;
  purchase!: Label;
  gift!: Label;
  sure!: Node;
  sureVerb!: Label;
  sureCount!: Label;
  sureKind!: Label;
  back!: Node;
  again!: DrawButton;
  question!: DrawQuestion;

  private terms!: () => DrawTerms;
  private callback?: (count: number) => void;
  private callback2?: () => void;
  private isCommonSummon = false;
  private caption!: (count: number) => string;
  /** The price that stands on the button. */
  private told?: number;

  /** A draw at the desk, of one of its types. */
  init(
    bought: Pick<AbstractItemVo, 'itemId' | 'num'> | undefined,
    rewards: readonly Reward[],
    drawn: number | undefined,
    type: number,
    again?: (count: number) => void,
    closed?: () => void,
  ): void {
    this.isCommonSummon = true;
    this.callback2 = closed;
    const { verb, sort, drawn: isSure } = drawWays[type]!;
    // Orbs may have become fewer, or more
    const count = () => (isSure ? rewards.length : orbDraws(type));
    this.sure.active = !!isSure;
    this.sureVerb.string = `再${verb}`;
    this.sureCount.string = String(SURE_DRAW - (drawn ?? 0));
    this.sureKind.string = sort;
    this.fill(rewards, type, () => drawTerms(type, count(), summonVo), again);
    if (bought) this.tellPurchase(bought.itemId, bought.num);
    this.caption = count => `再${verb}${count}次`;
    this.update();
  }

  /** A draw of an event. */
  init2(rewards: readonly Reward[], { expend, des, terms }: EventDraw, again?: () => void): void {
    // A single draw may bring something besides its prize
    const count = terms?.().count ?? (rewards.length > 1 ? MOST_DRAWS : 1);
    const usual = { count, cost: { id: ItemXmlId.GOLD, num: expend }, buys: boughtWith(count) };
    this.sure.active = false;
    this.fill(rewards, 0, terms ?? (() => usual), again);
    this.tellPurchase(usual.buys.id, usual.buys.num);
    this.caption = () => des;
    this.update();
  }

  /** Midnight brings a free draw, and orbs come and go. */
  update(): void {
    const { count, cost } = this.terms();
    if (cost.num === this.told) return;
    this.told = cost.num;
    this.again.show(this.caption(count), cost);
  }

  private fill(
    rewards: readonly Reward[],
    type: number,
    terms: () => DrawTerms,
    again?: (count: number) => void,
  ): void {
    this.terms = terms;
    this.callback = again;
    this.gift.string = gifts[rewards[0]?.type ?? 0] ?? '';
    this.reveal.show(
      rewards.map(reward => drawnOf(reward, type)),
      () => this.showContent(),
    );
  }

  private tellPurchase(id: number, num: number): void {
    const info = infoOf(id);
    if (info) uiUtils.loadItemIcon(imageOf(info), this.currency);
    this.purchase.string = String(num);
  }

  /** The newest result takes the place of the one before. */
  onEnable(): void {
    const { node } = this;
    for (const other of node.parent?.children.slice() ?? [])
      if (other !== node && other.resName === node.resName) other.destroy();
  }

  private showContent(): void {
    this.head.active = this.foot.active = true;
    this.banner.play('idle', false);
    if (this.isCommonSummon) this.scheduleOnce(() => this.refreshGuide(), 0.2);
  }

  refreshGuide(): void {
    const task = taskData.ordinaryTask[0]?.taskId ?? 0;
    if (task <= LAST_GUIDED && GUIDED.includes(task))
      taskData.newTask?.refreshHand(this, undefined, this.back, 0, Lang[100717]);
  }

  againClick(): void {
    const terms = this.terms();
    const draw = () => this.callback?.(terms.count);
    this.question.ask(terms, draw, () => {
      // The desk below tells what is missing
      gameContext.closePanel(this.node);
      draw();
    });
  }

  onDestroy(): void {
    taskData.newTask?.removeHand(this);
    this.callback2?.();
  }
}

/** So many draws do the orbs pay for; without any it is one that can't be paid. */
export const orbDraws = (type: number): number =>
  Math.max(1, Math.min(MOST_DRAWS, packageData.getItemNumByXmlId(drawPrice(type).id)));
