/*
 * Builds a skill button with a veil and a countdown over its icon while the skill rests. The owner
 * calls `rest` with the instant at which the rest ends, and may repeat this at every draw.
 * `coolButton` puts the button into a layout and fills `taps` with calls of the owner's method. A
 * tap gets through during the rest too, so the owner has to ask `isResting` itself.
 */
import timeUtil from '~/data/timeUtil';
import {
  Component,
  type Label,
  type Method,
  type Name,
  type Node,
  type Options,
  prefab,
  type Tree,
} from '~/engine';
import { column, label, skin, sprite, tapArea, use } from '~/ui/kit';
import { caller } from '~/ui/kit/blocks/binding';
import { countDown } from '~/ui/kit/countDown';
import { perLook } from '~/ui/kit/perLook';

/** A skill that rests after each use. */
export default class CoolButton extends Component {
  veil!: Node;
  time!: Label;
  taps: (() => void)[] = [];
  private until = 0;
  private stop?: () => void;

  get isResting(): boolean {
    return this.veil.active;
  }

  /** It can be used again from an instant of the server's clock on; `over` runs there. */
  rest(until: number, over: () => void): void {
    // The same instant again leaves the running countdown alone, and its first `over` stays in
    // force.
    if (until === this.until) return;
    this.until = until;
    // The old countdown has to end first, or two would write the time and the veil.
    this.stop?.();
    this.veil.active = until > timeUtil.getCurTime();
    // An instant already reached starts no countdown, and `over` does not run.
    if (!this.veil.active) return;
    const show = (left: number) => {
      this.time.string = timeUtil.second2Str(left);
      this.veil.active = left > 0;
    };
    this.stop = countDown(this, until, show, over);
  }

  tap(): void {
    for (const call of this.taps) call();
  }
}

const SIDE = 92;

const coolPrefab = perLook(({ icon, name }: { icon: string; name: string }) =>
  prefab(
    CoolButton,
    tapArea(
      '',
      'tap',
      { w: 124, h: SIDE + 34, align: 'center', pressed: 0.94 },
      skin(
        'btnBlue',
        { w: SIDE, h: SIDE, justify: 'center', align: 'center' },
        sprite('', icon, { w: 62, h: 62 }),
        column(
          { name: 'veil', hidden: true, at: { left: 0, right: 0, top: 0, bottom: 0 } },
          skin('dark', { opacity: 190, at: { left: 4, right: 4, top: 4, bottom: 4 } }),
          label('time', '', { size: 24, align: 'center', at: { left: 0, right: 0, top: 30 } }),
        ),
      ),
      label('', name, { size: 22, h: 30, align: 'center' }),
    ),
  ),
);

/** `coolButton('wall', 'sign/wall', '城墙加固', 'use', 2)`; a tap calls the method with the last argument. */
export const coolButton = <C>(
  member: Name<C, CoolButton>,
  icon: string,
  name: string,
  on: Method<C>,
  arg?: number,
  box: Options = {},
): Tree<C> =>
  use<C, CoolButton>(
    member,
    () => coolPrefab({ icon, name }),
    box,
    (made, owner) => {
      // `undefined` takes the place of the touch, so `arg` arrives as the second parameter, as in
      // `useSkill(_touch, skill)`.
      made.taps = caller(owner, on).map(call => () => call(undefined, arg));
    },
  );
