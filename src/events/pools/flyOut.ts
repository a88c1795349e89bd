import type { Node } from '~/engine';
import { glide } from '~/ui/motion/feel';

const SECONDS = 0.8;
const HIGH = 220;

/** Lets a node jump from a place into the middle of its parent, and grow. A touch cuts it short. */
export function flyOut(flying: Node, from: Node, done: () => void): void {
  const { x, y } = flying.parent!.toLocal(from.toWorld());
  flying.active = true;
  glide(
    flying,
    SECONDS,
    share => {
      flying.scale = 0.2 + 0.8 * share;
      flying.setPosition(x * (1 - share), y * (1 - share) + 4 * HIGH * share * (1 - share));
    },
    {
      done: () => {
        flying.active = false;
        done();
      },
    },
  );
}
