/*
 * Lays out the friend screen: three tabs, a line with the count and the prestige, a list, and a
 * bar of buttons at the bottom. The tabs share the one list, filled with friendItem lines, while
 * the notices and button bars come in several versions to switch between.
 */
import { prefab } from '~/engine';
import FriendUI from '~/social/FriendUI';
import { button, column, dot, flow, label, list, page, row, sprite, tabs } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import Lang from '~/words/Lang';

/**
 * Stretches the list and the button bars over their whole parent.
 */
const FULL = { at: { left: 0, right: 0, top: 0, bottom: 0 } };
/**
 * Both bars use groups[] and cover each other: index 0 is for friends, index 1 for requests.
 */
const bar = { name: 'groups[]', justify: 'between', ...FULL } as const;
/**
 * Four such buttons take 4 x 144 = 576 of the first bar before any gap.
 */
const own = { look: 'Blue', w: 144, minW: 144, size: 22 } as const;

/**
 * The three empty notices match the three tabs by order. Only the first offers a way on, wired to
 * addFriend. The second bar sets justify after spreading bar, since the shared 'between' would win
 * in the other order.
 */
export default prefab(
  FriendUI,
  page(
    Lang[101263],
    {},
    tabs('tabs', [Lang[101245], Lang[101246], Lang[101247]], 'clickToggleHandler', { dots: 'dots[]' }),
    row(
      { h: 32, justify: 'between', align: 'center' },
      label('count', '', { size: 20, w: 240 }),
      flow(
        { name: 'prestigeLine', h: 32, gap: 6, justify: 'end', align: 'center' },
        label('', Lang[101250], { size: 20 }),
        sprite('', 'icon/item/prestige', { w: 32, h: 32 }),
        label('prestige', '', { size: 20, quality: 5 }),
      ),
    ),
    column(
      { grow: 1 },
      column({ ...FULL }, list('list', 'module/friend/friendItem')),
      nothing('empty[]', Lang[101253], { icon: 'sign/friend', way: [Lang[101235], 'addFriend'] }),
      nothing('empty[]', Lang[101254], { icon: 'sign/friend' }),
      nothing('empty[]', Lang[101255], { icon: 'sign/friend' }),
    ),
    column(
      { h: 64 },
      row(
        bar,
        button('', Lang[101235], 'addFriend', own),
        button('', Lang[101248], 'removeFriend', own),
        button('', Lang[101249], 'oneKeySend', own, dot('sendDot')),
        button('takeAll', Lang[101036], 'oneKeyGet', { ...own, look: 'Gold' }, dot('takeDot')),
      ),
      row(
        { ...bar, justify: 'center', gap: 40 },
        button('answers[]', Lang[101251], 'oneKeyRefuse', { look: 'Blue', w: 200 }),
        button('answers[]', Lang[101252], 'oneKeyPass', { w: 200 }),
      ),
    ),
  ),
);
