/*
 * Makes two prefabs for LeagueRankItem from one builder, a list row and a bare one for use outside
 * a list.
 */
import LeagueRankItem from '~/contests/leagues/LeagueRankItem';
import { prefab } from '~/engine';
import { column, label, skin, sprite } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { placeMark } from '~/ui/kit/PlaceMark';

/**
 * Both prefabs need the same named parts, since one class drives them; only the skin differs.
 */
const row = (look: 'card' | 'cardLight') =>
  skin<LeagueRankItem>(
    look,
    { w: 608, h: 112, dir: 'row', pad: [8, 16, 12, 12], gap: 12, align: 'center' },
    placeMark('place'),
    sprite('emblem', 'league/1', { w: 84, h: 84 }),
    column(
      { grow: 1, gap: 4 },
      label('who', '', { size: 24, w: 180, h: 32, fit: true, quality: 5 }),
      label('score', '', { size: 20 }),
    ),
    rewardStrip('rewards', { size: 72, w: 232 }),
  );

/** The own league's, which stands below the list. */
export const leagueRow = prefab(LeagueRankItem, row('cardLight'));

/**
 * The outer column adds 10 below the 112 high card as spacing in the list.
 */
export default prefab(LeagueRankItem, column({ w: 608, h: 122 }, row('card')));
