import type { Label, Name, Node, Options, Tree } from '~/engine';
import { label, skin } from './blocks';

/** A small "V8" beside the badge's crown: `vipBadge('vipBadge', 'vip')` binds the badge and its text. */
export const vipBadge = <C>(name: Name<C, Node>, text: Name<C, Label>, at?: Options['at']): Tree<C> =>
  skin<C>(
    'vipBadge',
    { name, w: 66, h: 28, dir: 'row', pad: [0, 6, 0, 24], justify: 'center', align: 'center', at },
    label(text, '', { size: 18, align: 'center' }),
  );
