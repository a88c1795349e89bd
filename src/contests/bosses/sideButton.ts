import type { Tree } from '~/engine';
import { dot, label, sprite, type Tap, tapArea } from '~/ui/kit';

const SIDE = 76;

/** A way to something beside the boss: a sign with its caption. `red` binds its dot. */
export const sideButton = <C>(
  caption: string,
  sign: string,
  on: Tap<C>,
  { red, ...at }: { red?: string; left?: number; right?: number; top: number },
): Tree<C> =>
  tapArea<C>(
    '',
    on,
    { w: SIDE, h: SIDE + 22, pressed: 0.94, at },
    sprite<C>('', `sign/${sign}`, { w: SIDE - 12, h: SIDE - 12, at: { left: 6, top: 0 } }),
    label<C>('', caption, { size: 20, align: 'center', at: { left: -12, right: -12, top: SIDE - 10 } }),
    !!red && dot<C>(red as never, { at: { top: -2, right: 2 } }),
  );
