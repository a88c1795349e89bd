/*
 * Lowers the enhance level of a dragon ball with each press and gives back what that level took.
 * The opener passes the ball through init; start draws the first step, and each answer draws the
 * next until the level is 0 and the panel closes. The opener's callback then runs from afterClose.
 */
import { isFree } from '~/data/bag/pieces';
import { backwards, growth, returnedBy } from '~/data/growth';
import stanceData from '~/data/stanceData';
import type DragonBallVo from '~/data/vo/DragonBallVo';
import type FightBeastVo from '~/data/vo/FightBeastVo';
import { Component } from '~/engine';
import gameContext from '~/ui/gameContext';
import type GrowthStep from '~/ui/kit/GrowthStep';
import { ballFace, ballLines, freshBall } from './balls';

/** Takes back levels of a dragon ball, one after the other. */
export default class dragonBallRefiningBackUI extends Component {
  step!: GrowthStep;
  private ball!: DragonBallVo;
  private callBack?: (hasChanged: number) => void;

  init(ball: DragonBallVo, _pet: FightBeastVo, callBack?: (hasChanged: number) => void): void {
    Object.assign(this, { ball, callBack });
  }

  start(): void {
    this.step.price!.left = () => gameContext.closePanel(this.node);
    this.refresh();
  }

  refresh(): void {
    // Takes the bag's present ball, so the level shown and tested below is the current one.
    const ball = freshBall(this.ball);
    this.ball = ball;
    // Reached after the last level is taken back, and also when the panel is opened for a ball at
    // 0.
    if (!ball.enhanceLevel) {
      gameContext.closePanel(this.node);
      return;
    }
    this.step.show({
      way: backwards(growth.dragonBall),
      thing: ball,
      face: ballFace,
      lines: ballLines,
      returned: returnedBy(growth.dragonBall, ball),
      caption: '退化',
      dot: false,
      quiet: isFree(ball),
      send: () => ['dragonBallEnhanceReturn', { id: ball.id }],
      toasts: { [-2]: '当前阶段不能够继续退化', [-5000]: 'ID不对' },
      redraw: () => {
        this.refresh();
        stanceData.newGeneralUI?.refreshMainPanel?.();
      },
    });
  }

  afterClose(): void {
    // Passes 1 whether or not a level was taken back.
    this.callBack?.(1);
  }
}
