import type { Tree } from '~/engine';
import { column, label, sprite } from '~/ui/kit';

/** The landscape and the game's name, which stay where they are from the first picture to the city. */
export const cover = <C>(bg: Parameters<typeof sprite<C>>[0] = ''): Tree<C>[] => [
  // Raised, so that the party stands above what is typed and tapped
  sprite<C>(bg, 'loginGame_bg', { at: { left: -40, right: -40, top: -186, bottom: -78 } }),
  column<C>(
    { at: { left: 0, right: 0, top: 66 }, align: 'center' },
    label<C>('', '云路英雄', { size: 96, font: 'title', quality: 5, outline: 6, align: 'center' }),
    label<C>('', '带上伙伴，走过十一方云路', { size: 24, outline: 3, align: 'center' }),
  ),
];
