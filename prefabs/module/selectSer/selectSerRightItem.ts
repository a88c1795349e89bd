/*
 * Lays out one server row: its state lamp and name on the left, and the player's level and VIP
 * badge there on the right.
 */
import { prefab } from '~/engine';
import selectSerRightItem from '~/login/selectSerRightItem';
import { column, gap, label, row, skin, sprite } from '~/ui/kit';
import { vipBadge } from '~/ui/kit/vipBadge';

/**
 * The level and badge share roleNode, so both can be hidden together for a server without a role.
 */
export default prefab(
  selectSerRightItem,
  column(
    { w: 356, h: 76, pad: [0, 0, 8, 0] },
    skin(
      'card',
      { grow: 1, dir: 'row', pad: [0, 16], gap: 12, align: 'center' },
      skin('white', { name: 'stripe', at: { left: 3, right: 3, top: 3, bottom: 3 }, opacity: 18 }),
      sprite('state', 'selectSer:green'),
      label('nameT', '', { size: 22 }),
      gap(),
      row(
        { name: 'roleNode', gap: 8, w: 164, justify: 'end' },
        label('levelT', '', { size: 20, quality: 5, align: 'right', w: 60 }),
        vipBadge('vipBadge', 'vip'),
      ),
    ),
  ),
);
