import type { Tree } from '~/engine';
import { column, label, skin, tapArea } from '~/ui/kit';
import type BoxOpener from './BoxOpener';

/** Points to the page's own button for sharing, in its upper right corner; a tap puts it away. */
export const shareHint = <C extends BoxOpener>(): Tree<C> => {
  const hint = tapArea<BoxOpener>(
    '@hint',
    'hideHint',
    { hidden: true, z: 9, at: { left: 0, right: 0, top: 0, bottom: 0 } },
    column(
      { justify: 'center', align: 'center', at: { left: 0, right: 0, top: 0, bottom: 0 } },
      skin(
        'tip',
        { w: 420, h: 96, justify: 'center', align: 'center' },
        label('', '请点击右上角分享给好友', { size: 24, align: 'center' }),
      ),
    ),
  );
  return hint as Tree<C>;
};
