import { linear, type Node } from '~/engine';
import { glide, play } from '~/ui/motion/feel';

/** A part of a show: how long it lasts, what it sets to its share from 0 to 1, and the sound that it begins with. */
export type Scene = readonly [seconds: number, set: (share: number) => void, sound?: string];

/** Plays scenes one after the other; the next touch ends them. Each comes to its end. Then `done` runs, once. */
export function playScenes(node: Node, scenes: readonly Scene[], done: () => void): void {
  const all = scenes.reduce((sum, [seconds]) => sum + seconds, 0);
  let next = 0;
  let begun = 0;
  let heard = -1;
  const set = (share: number) => {
    for (let scene = scenes[next]; scene; scene = scenes[next]) {
      const [seconds, show, sound] = scene;
      const part = share < 1 ? Math.min(1, (share * all - begun) / seconds) : 1;
      if (sound && share < 1 && heard < next) play(sound);
      heard = next;
      show(part);
      if (part < 1) return;
      begun += seconds;
      next++;
    }
  };
  glide(node, all, set, { easing: linear, reveals: true, done });
}
