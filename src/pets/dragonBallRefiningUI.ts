/*
 * Raises the enhance level of a dragon ball by using up others, and leads to the panel that lowers
 * it. init stores the ball, the pet and the callback before start draws the first step. Each
 * answer redraws this panel and then calls back, so the opener can follow.
 */
import { getCanCostDragonBallList } from '~/data/bag/gearLists';
import { isFree } from '~/data/bag/pieces';
import { growth } from '~/data/growth';
import type DragonBallVo from '~/data/vo/DragonBallVo';
import type FightBeastVo from '~/data/vo/FightBeastVo';
import { Component } from '~/engine';
import gameContext from '~/ui/gameContext';
import type GrowthStep from '~/ui/kit/GrowthStep';
import uicreator from '~/ui/uicreator';
import { ballFace, ballLines, freshBall } from './balls';

const BREATH = 20_184;

/** Refines a dragon ball, which takes others of its kind. */
export default class dragonBallRefiningUI extends Component {
  step!: GrowthStep;
  private ball!: DragonBallVo;
  private pet!: FightBeastVo;
  private callBack?: () => void;

  init(ball: DragonBallVo, pet: FightBeastVo, callBack?: () => void): void {
    Object.assign(this, { ball, pet, callBack });
  }

  start(): void {
    this.step.price!.left = () => gameContext.closePanel(this.node);
    this.refresh();
  }

  refresh(): void {
    // Swaps in the bag's present ball, which btn_back also relies on when it tests the level.
    const ball = freshBall(this.ball);
    this.ball = ball;
    this.step.show({
      way: growth.dragonBall,
      thing: ball,
      face: ballFace,
      lines: ballLines,
      spares: {
        held: getCanCostDragonBallList(ball).length,
        thing: { info: ball.xmlInfo, kind: ball.type, name: '同品龙珠' },
        short: '同品质龙珠数量不足',
      },
      caption: '进阶',
      topCaption: '已满级',
      dot: false,
      quiet: isFree(ball),
      send: () => ['dragonBallEnhance', { id: ball.id }],
      toasts: { [-1]: '已经达到最高级或者配表不存在', [-5000]: 'ID不对', [-1000]: '进阶材料不足' },
      news: { 1: '进阶成功' },
      redraw: () => {
        this.refresh();
        this.callBack?.();
      },
    });
  }

  btn_back(): void {
    // At level 0 there is nothing to take back, so a toast comes instead of a panel that would
    // close at once.
    if (!this.ball.enhanceLevel) uicreator.showToast('当前阶段不能够继续退化');
    else
      uicreator.showDragonBallRefiningBackUI(this.ball, this.pet, () => {
        // This panel may have been closed meanwhile; the opener is called either way.
        if (this.isValid) this.refresh();
        this.callBack?.();
      });
  }

  btn_getAway(): void {
    // Hands over the closing of this panel, which start has put into left.
    uicreator.showInsufficientPanel(BREATH, this.step.price!.left);
  }
}
