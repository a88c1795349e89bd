/*
 * Shows the leagues in a plain modal, one `leagueListItem` to a row.
 */
import LeagueListUI from '~/contests/leagues/LeagueListUI';
import { prefab } from '~/engine';
import { list, modal } from '~/ui/kit';

export default prefab(
  LeagueListUI,
  modal('联盟列表', {}, list('list', 'module/leagueInvade/leagueListItem', { upTo: 8 })),
);
