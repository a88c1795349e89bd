/*
 * Draws the targets of the arrow pool and plays a shot. A tap on the button goes to the inherited
 * take(), and the outcome is played by reveal(), which moves the player's arrow and the rain along
 * one clock computed in arrowRain. When that clock has run out, everything is put back before
 * done() hands control on.
 */
import { pools } from '~/data/events/pools';
import { linear, type Node, random } from '~/engine';
import { glide, play } from '~/ui/motion/feel';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { type Arrow, arrowAt, fallingAt, Moment, rain, SHOT } from './arrowRain';
import PoolPage, { type Draw } from './PoolPage';
import type ShootArrowItem from './ShootArrowItem';

/** Eight targets, and arrows that always hit one of them. */
export default class ShootArrowUI extends PoolPage {
  protected readonly event = pools.arrows;
  protected readonly help = Lang[100570];
  protected override readonly toasts = {
    [-1]: Lang[100571],
    [-2]: Lang[100414],
    [-3]: Lang[100077],
    [-1000]: Lang[100506],
  };
  targets: ShootArrowItem[] = [];
  arrow!: Node;
  /** The arrows that rain down. */
  falling: Node[] = [];

  protected override draw(): void {
    super.draw();
    const { rewards, won } = this.pool;
    this.targets.forEach((target, i) => {
      // The target being played for still stands although its reward may already count as won;
      // otherwise it would vanish before the arrow arrives.
      target.show(rewards[i], won.includes(i) && i !== this.playing?.reward);
    });
  }

  shoot_btn(): void {
    this.take();
  }
  /** Whether there are arrows the server says. */
  protected override objection(): undefined {}
  protected ask(): Draw {
    return ['shootArrowActivity'];
  }

  protected reveal(_: number, reward: number, done: () => void): void {
    const { arrow, falling } = this;
    // Taken before the first frame moves the arrow: every frame starts from it, and the arrow
    // returns to it at the end.
    const rest = { x: arrow.x, y: arrow.y };
    // The target hangs under another parent, so its place goes through world coordinates into
    // those of the arrow's parent.
    const spot = arrow.parent!.toLocal(this.targets[reward]!.node.toWorld());
    const others = rain(random);
    const place = (node: Node, { x, y, opacity, isDown }: Arrow) => {
      node.setPosition(x, y);
      node.opacity = opacity;
      node.rotation = isDown ? 180 : 0;
    };
    // The latest moment whose sound was played. It keeps each sound to one play per shot, though
    // the callback runs on many frames.
    let heard = 0;
    glide(
      arrow,
      SHOT,
      share => {
        // With linear easing the share is plain time: SHOT is 6.8 seconds, so a share of 0.5 is
        // second 3.4.
        const time = share * SHOT;
        place(arrow, arrowAt(time, rest, spot));
        others.forEach((one, i) => {
          // rain() makes 50 arrows, so `falling` needs a node for each of them.
          const node = falling[i]!;
          place(node, fallingAt(time, one));
          node.active = node.opacity > 0;
        });
        for (const moment of [Moment.FLIES, Moment.HITS])
          if (heard < moment && time >= moment) {
            heard = moment;
            play('arrow');
          }
      },
      {
        easing: linear,
        reveals: true,
        done: () => {
          // Without isDown the rotation goes back to 0, so the arrow points up again for the next
          // shot.
          place(arrow, { ...rest, opacity: 255 });
          for (const node of falling) node.active = false;
          done();
        },
      },
    );
  }

  override showGetCards(): void {
    uicreator.showShootArrowGetPanel(this);
  }
  showLookRewards(): void {
    uicreator.showShootArrowRewardUI('');
  }
}
