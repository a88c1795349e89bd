import type { Kids, Tree } from '~/engine';
import { label, skin, sprite, type Tap, tapArea } from './blocks';
import type { TapOptions } from './blocks/controls';

const SIDE = 72;

/** A way to another part of a mode: a sign over its name, small enough for a row of six. Children lie on it. */
export const signButton = <C>(
  sign: string,
  text: string,
  on: Tap<C>,
  options: TapOptions = {},
  ...kids: Kids<C>
): Tree<C> =>
  tapArea<C>(
    '',
    on,
    { w: 92, h: 100, pressed: 0.94, ...options },
    skin(
      'panelInset',
      { w: SIDE, h: SIDE, at: { left: 10, top: 0 }, justify: 'center', align: 'center' },
      sprite('', `sign/${sign}`, { w: 56, h: 56 }),
      ...kids,
    ),
    label('', text, { size: 20, w: 92, h: 28, fit: true, align: 'center', at: { left: 0, top: SIDE } }),
  );
