/*
 * Pages through the members of a league, six cards at a time in two rows. The heading between the
 * arrows shows `who` and `page`, and a team button joins the raid signs.
 */
import type LeagueMemberItem from '~/contests/leagues/LeagueMemberItem';
import LeagueMemberUI from '~/contests/leagues/LeagueMemberUI';
import { raidHeader, raidSigns } from '~/contests/leagues/raidHeader';
import { prefab } from '~/engine';
import { column, iconButton, label, page, row, title, use } from '~/ui/kit';
import { signButton } from '~/ui/kit/signButton';
import leagueMemberItem from './leagueMemberItem';

/**
 * Three cards of 196 and two gaps of 10 come to 608, so a wider card needs a smaller gap.
 */
const three = () =>
  row<LeagueMemberUI>(
    { gap: 10 },
    [0, 1, 2].map(() => use<LeagueMemberUI, LeagueMemberItem>('members[]', () => leagueMemberItem)),
  );

/**
 * Both arrows call `changePages`, and the sign of `arg` gives the direction.
 */
export default prefab(
  LeagueMemberUI,
  page(
    '',
    { underBar: true, ground: 'bg/leagueInvade/bg', gap: 8 },
    raidHeader(),
    row(
      { h: 50, justify: 'center', align: 'center', gap: 16 },
      iconButton('@arrows[]', 'ui:arrowLeft', 'changePages', { arg: -1 }),
      title('who', '', { size: 32, w: 210 }),
      label('page', '', { size: 22, w: 60, align: 'center' }),
      iconButton('@arrows[]', 'ui:arrowRight', 'changePages', { arg: 1 }),
    ),
    column({ grow: 1, justify: 'around' }, three(), three()),
    raidSigns(signButton('team', '阵容', 'showTeam')),
  ),
);
