/*
 * Shows the rewards of the star pool and marks those already won. The button passes the pool's
 * next draw to the inherited take(), and reveal() lets the light swell while all faces swing, then
 * calls done().
 */
import { pools } from '~/data/events/pools';
import { linear, type Node } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import { thingsOf } from '~/ui/kit/things';
import { glide } from '~/ui/motion/feel';
import Lang from '~/words/Lang';
import BoxPage from './BoxPage';

const SECONDS = 1.6;
/** Degrees to each side, and how often. */
const SWING = 25;
const TIMES = 2;

/** A star that holds nine rewards, all of them to be seen; it gives one after the other. */
export default class SixStarUI extends BoxPage {
  protected readonly event = pools.stars;
  protected readonly help = Lang[105058];
  faces: ItemFace[] = [];
  marks: Node[] = [];
  light!: Node;

  protected override draw(): void {
    super.draw();
    const { rewards, won } = this.pool;
    this.faces.forEach((face, i) => {
      // The reward now being played for is not marked yet, so the result isn't given away before
      // the swing ends.
      const isWon = won.includes(i) && i !== this.playing?.reward;
      const [thing] = thingsOf(rewards[i] ?? '');
      face.show(thing && { ...thing, grey: isWon });
      this.marks[i]!.active = isWon;
    });
  }

  btn_getReward(): void {
    this.take(this.pool.next);
  }
  protected override objection(): string | undefined {
    // With no next draw this text takes the place of the base's own checks.
    return this.pool.next ? super.objection() : Lang[105061];
  }

  protected reveal(_: number, __: number, done: () => void): void {
    const { light, faces } = this;
    light.active = true;
    glide(
      light,
      SECONDS,
      share => {
        // Half a sine wave: 0 at the start, 255 at share 0.5, 0 again at the end.
        light.opacity = 255 * Math.sin(Math.PI * share);
        // Two full swings: 25 degrees at share 0.125, -25 at 0.375. At share 1 the sine is back at
        // 0, so the faces end upright.
        for (const { node } of faces) node.rotation = SWING * Math.sin(2 * Math.PI * TIMES * share);
      },
      {
        easing: linear,
        reveals: true,
        done: () => {
          light.active = false;
          done();
        },
      },
    );
  }
}
