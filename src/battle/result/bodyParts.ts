import { type Component, type Label, type Name, type Node, type Tree, tree } from '~/engine';
import type { MineInfoVO } from '~/net/messages.generated';
import { label, row } from '~/ui/kit';
import type { Rewards } from '~/ui/kit/rewards';
import FadeOutAndIn from '~/ui/motion/FadeOutAndIn';
import Lang from '~/words/Lang';

/** Seconds until a result closes by itself. */
const PATIENCE = 5;

/** Tells how to go on; the words come and go. */
export const goOnWords = <C>(name: Name<C, Node> = ''): Tree<C> =>
  tree<C>(name, {}, [{ type: FadeOutAndIn }], [label<C>('', Lang[101578], { size: 20 })]);

/** The same with the seconds until it happens by itself. */
export const goOnLine = <C>(time: Name<C, Label>): Tree<C> =>
  row<C>(
    { gap: 8, align: 'center', self: 'center' },
    goOnWords<C>(),
    label<C>(time, '', { size: 20, quality: 5, w: 40 }),
  );

/** Counts down on a label, once a second, then goes on. */
export function countTo(
  panel: Component,
  time: Label,
  goOn: () => void,
  seconds = PATIENCE,
  write = (left: number) => `(${left})`,
): void {
  let left = seconds;
  const tick = () => {
    time.string = write(left);
    if (left-- === 0) goOn();
  };
  tick();
  panel.schedule(tick, 1, seconds - 1);
}

/** What a body asks of the panel round it. */
export interface ResultFrame {
  /** What goes into the bag when the panel closes. */
  rewordList: Rewards;
  readonly resultData?: { mineInfo?: MineInfoVO };
  lazyShowUserFightResult(node: Node): void;
  moveAction(node: Node): void;
  showFailureNode(): void;
  /** A tap beside the body goes on, too. */
  closeByTap(goOn: () => void): void;
  onClose(): void;
}

const OUTSIDE = 640;

/** Lets a part come in from the left after some seconds. */
export function slideIn(panel: Component, node: Node, frame: ResultFrame, after: number): void {
  node.x -= OUTSIDE;
  node.opacity = 0;
  panel.scheduleOnce(() => frame.moveAction(node), after);
}
