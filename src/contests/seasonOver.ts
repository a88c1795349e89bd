import type { Name, Node, Tree } from '~/engine';
import { column, label, skin, sprite } from '~/ui/kit';

/** In the middle of a mode's ground while no season is on: that it is over, and when the next one begins. */
export const seasonOver = <C>(name: Name<C, Node>, text: string, icon: string): Tree<C> =>
  column<C>(
    {
      name,
      hidden: true,
      at: { left: 0, right: 0, top: 0, bottom: 0 },
      justify: 'center',
      align: 'center',
    },
    skin(
      'panelInset',
      { w: 420, h: 240, gap: 16, justify: 'center', align: 'center' },
      sprite('', icon, { w: 104, h: 104 }),
      label('', text, { size: 24, align: 'center' }),
    ),
  );
