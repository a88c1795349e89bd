/*
 * Sets four league cards in two rows between the raid header and the raid signs.
 */
import type LeagueInvadeItem from '~/contests/leagues/LeagueInvadeItem';
import LeagueInvadeUI from '~/contests/leagues/LeagueInvadeUI';
import { raidHeader, raidSigns } from '~/contests/leagues/raidHeader';
import { prefab } from '~/engine';
import { column, page, row, use } from '~/ui/kit';
import leagueInvadeItem from './leagueInvadeItem';

/**
 * Called once for each row so that each gets its own cards; the four share the name `leagues[]`
 * and are told apart by their place in it.
 */
const pair = () =>
  row<LeagueInvadeUI>(
    { justify: 'between' },
    [0, 1].map(() => use<LeagueInvadeUI, LeagueInvadeItem>('leagues[]', () => leagueInvadeItem)),
  );

export default prefab(
  LeagueInvadeUI,
  page(
    '',
    { underBar: true, ground: 'bg/leagueInvade/bg' },
    raidHeader(),
    column({ grow: 1, justify: 'around' }, pair(), pair()),
    raidSigns(),
  ),
);
