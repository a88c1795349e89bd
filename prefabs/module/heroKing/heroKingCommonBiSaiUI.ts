/*
 * Builds the contest dialog with two tabs, one for the player's own bouts and one for the
 * contenders of the server. `toggleHandler` receives the tab changes, and a cheer button stays
 * below both panels.
 */
import HeroKingCommonBiSaiUI from '~/contests/heroKing/HeroKingCommonBiSaiUI';
import { prefab } from '~/engine';
import { button, column, HIGHEST, list, modal, tabs } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';

/**
 * Stretches a panel over its whole parent, so the two panels lie on top of each other.
 */
const full = { at: { left: 0, right: 0, top: 0, bottom: 0 } } as const;

/**
 * Both panels start hidden, so nothing shows between tabs and button until one is revealed.
 */
export default prefab(
  HeroKingCommonBiSaiUI,
  modal(
    Lang[105196]!,
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    tabs('tabs', [Lang[105210]!, Lang[105211]!], 'toggleHandler'),
    column(
      { grow: 1 },
      column(
        { name: 'mine', hidden: true, gap: 8, ...full },
        timeLine('time', '', { centred: true }),
        list('bouts', 'module/heroKing/kingTitledBoutItem'),
        nothing('noBouts', '还没有比赛', { icon: 'sign/fight' }),
      ),
      column(
        { name: 'server', hidden: true, ...full },
        list('people', 'module/heroKing/heroKingCommonBiSaiTongFuItem'),
        nothing('nobody', '本服没有选手入围', { icon: 'sign/fight' }),
      ),
    ),
    button('', '鼓舞', 'btn_guWu1', { self: 'center', w: 200 }),
  ),
);
