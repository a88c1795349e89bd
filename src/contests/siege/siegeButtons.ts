import type { Name, Node, Tree } from '~/engine';
import { button, row } from '~/ui/kit';
import type SiegePanel from './SiegePanel';

type WithAwards = SiegePanel & { showAwards(): void };

/** Ways from the panels of the siege: rules, shop, prizes, and of whom the guards are chosen. */
export function siegeButtons<C extends WithAwards>(list: Name<C, Node> | '' = ''): Tree<C> {
  const look = { look: 'Blue', grow: 1, minW: 0 } as const;
  const made = row<WithAwards>(
    { h: 64, gap: 12, align: 'center' },
    button('', '规则', 'showRules', look),
    button('', '商店', 'openShop', look),
    button('', '奖励', 'showAwards', look),
    button(list as '', '名单', 'showCandidates', look),
  );
  return made as unknown as Tree<C>;
}
