import {
  actions,
  call,
  type Easing,
  ease,
  forever,
  type Label,
  type Node,
  type ProgressBar,
  rotateBy,
  sequence,
  sineInOut,
  sineOut,
  touch,
  tween,
  wallClock,
} from '~/engine';
import audioPlayer from '../sound/audioPlayer';

// The few things that move in panels. The next touch, wherever it lands, brings each to its end.

export interface Course {
  easing?: Easing;
  /** Clip that is heard at the beginning. */
  sound?: string;
  /** Something is revealed: the touch that ends it does nothing else. */
  reveals?: boolean;
  done?: () => void;
}

const heard = new Map<string, number>();
/** Several that begin together sound like one. */
const TOGETHER = 100;

export function play(sound: string): void {
  const now = wallClock.now();
  if (now - (heard.get(sound) ?? 0) < TOGETHER) return;
  heard.set(sound, now);
  audioPlayer.loadSound(`audio/${sound}`);
}

/** Sets something to its share of the way, from 0 to 1. Answers what ends it at once. */
export function glide(
  node: Node,
  seconds: number,
  set: (share: number) => void,
  { easing = sineOut, sound, reveals = false, done }: Course = {},
): () => void {
  const cut = () => {
    const seen = node.live;
    end();
    return reveals && seen;
  };
  const forget = () => touch.watchers.delete(cut);
  const end = () => {
    if (!forget()) return;
    actions.stop(run);
    node.off('destroyed', forget);
    set(1);
    done?.();
  };
  touch.watchers.add(cut);
  node.once('destroyed', forget);
  const run = actions.run(
    node,
    sequence(
      ease(
        tween(seconds, () => set),
        easing,
      ),
      call(end),
    ),
  );
  if (!node.live) end();
  else if (sound) play(sound);
  return end;
}

/** A number rises to its new value; `write` makes its text. */
export function countUp(
  label: Label,
  from: number,
  to: number,
  write: (value: number) => string = String,
): void {
  const set = (share: number) => {
    label.string = write(Math.round(from + (to - from) * share));
  };
  if (from === to) set(1);
  else glide(label.node, 0.6, set, { sound: 'rise' });
}

/** A bar fills, or empties, to its new share. */
export function fillTo(bar: ProgressBar, share: number): void {
  const from = bar.progress;
  const to = Math.max(0, Math.min(1, share || 0));
  const set = (part: number) => {
    bar.progress = from + (to - from) * part;
  };
  if (from === to) return;
  glide(bar.node, 0.4, set, { sound: to > from ? 'rise' : undefined });
}

/** A card turns over; `change` shows its other side. One of many lets the touch that ends it reach what lies there. */
export function turnOver(node: Node, change: () => void, done?: () => void, reveals = true): () => void {
  // Where a press still grows back, its width follows the height
  const ratio = node.scaleX / node.scaleY;
  let turned = false;
  const set = (share: number) => {
    if (share >= 0.5 && !turned) {
      turned = true;
      change();
    }
    node.scaleX = ratio * node.scaleY * Math.abs(1 - 2 * share);
  };
  return glide(node, 0.3, set, { easing: sineInOut, sound: 'flip', reveals, done });
}

/** Something waits to be opened. */
export function shake(node: Node, on = true): void {
  node.stopAllActions();
  node.rotation = 0;
  const still = call(target => {
    target.rotation = 0;
  });
  if (on) node.runAction(forever(sequence(still, rotateBy(0.1, 5), rotateBy(0.1, -10))));
}
