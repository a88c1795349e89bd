/*
 * Builds the 复仇 modal: tabs over one list, with a strip of remaining counts and a rules button
 * below. The `empty` notice shares the growing column with the list.
 */
import LeagueBattleUI from '~/contests/leagues/LeagueBattleUI';
import { prefab } from '~/engine';
import { column, flow, HIGHEST, iconButton, label, list, modal, row, skin, tabs } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import Lang from '~/words/Lang';

/**
 * Joins a count to its plus button. Both plus buttons call `bugBtn`, so only `kind` tells it which
 * count was tapped: 17 for `revenges`, 16 for `helps`.
 */
const count = (name: 'helps' | 'revenges', kind: number) =>
  flow<LeagueBattleUI>(
    { h: 44, w: 210, gap: 8, justify: 'start', align: 'center' },
    label(name, '', { size: 20 }),
    iconButton('', 'ui:btnPlus', 'bugBtn', { w: 40, h: 40, arg: kind }),
  );

/**
 * Side padding of 16 leaves 608 of the 640, exactly the width of a `leagueBattleItem`.
 */
export default prefab(
  LeagueBattleUI,
  modal(
    '复仇',
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    tabs('tabs', [Lang[104267], Lang[104268]], 'toggleHandler', { dots: 'dots[]' }),
    label('', Lang[104269], { size: 18, align: 'center', color: 0xb9c4e4 }),
    column(
      { grow: 1 },
      list('list', 'module/leagueInvade/leagueBattleItem'),
      nothing('empty', '没有仇人，暂时可以安心', { icon: 'sign/fight' }),
    ),
    skin(
      'panelInset',
      { h: 60, pad: [0, 16], justify: 'center' },
      row(
        { h: 44, align: 'center', justify: 'between' },
        count('revenges', 17),
        count('helps', 16),
        iconButton('', 'ui:btnHelp', 'showRules', { w: 40, h: 40 }),
      ),
    ),
  ),
);
