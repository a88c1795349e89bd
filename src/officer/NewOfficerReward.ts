/*
 * Plays the show for a title just gained: a turning light, a badge that drops into place and a
 * sound. The title is read from the role in start, so the role must already hold the new one by
 * then.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import { Component, forever, type Node, rotateBy, scaleTo, sequence } from '~/engine';
import { play } from '~/ui/motion/feel';
import type TitleBadge from './TitleBadge';

/** Seconds of a turn. */
const TURN = 3;

/** Celebrates the new title. What follows it, follows however it is closed. */
export default class NewOfficerReward extends Component {
  badge!: TitleBadge;
  bg_light!: Node;
  private closed?: () => void;

  init(closed?: () => void): void {
    this.closed = closed;
  }

  start(): void {
    const title = modelData.getTitlesById(gameRoleDataManager.roleVo.title);
    if (title) this.badge.show(title);
    this.bg_light.runAction(forever(rotateBy(TURN, 360)));
    const { node } = this.badge;
    // Starts at double size, shrinks to 0.9 in 0.2 seconds and settles at 1 in another 0.08.
    node.scale = 2;
    node.runAction(sequence(scaleTo(0.2, 0.9), scaleTo(0.08, 1)));
    play('levelUp');
  }

  onDestroy(): void {
    this.closed?.();
  }
}
