/*
 * Lays out one league row with emblem, server and league name. The card is 70 high in a column of
 * 80, which leaves 10 between rows.
 */
import LeagueListItem from '~/contests/leagues/LeagueListItem';
import { prefab } from '~/engine';
import { column, label, skin, sprite } from '~/ui/kit';

export default prefab(
  LeagueListItem,
  column(
    { w: 500, h: 80 },
    skin(
      'card',
      { dir: 'row', h: 70, pad: [6, 16], gap: 16, align: 'center' },
      sprite('emblem', 'league/1', { w: 54, h: 54 }),
      label('serverName', '', { size: 22, grow: 1 }),
      label('leagueName', '', { size: 22, quality: 5, align: 'right' }),
    ),
  ),
);
