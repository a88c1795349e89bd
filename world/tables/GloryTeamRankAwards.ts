import type { GloryTeamRankAwardRow } from '~/data/rows';
import { DIAMONDS, items, table } from './kit';

const places = ['1:1', '2:2', '3:3', '4:10', '11:20', '21:50', '51:100'];
/** Those who were asked to fight along most often, and those who won most. */
const kinds = [
  { type: 1, glory: 600 },
  { type: 2, glory: 1000 },
];

/** What a season of the teams pays by place. */
export default table<GloryTeamRankAwardRow>(
  kinds.flatMap(({ type, glory }) =>
    places.map((ranking, i) => {
      const share = 1 - i / (places.length + 1);
      return {
        id: (type - 1) * places.length + i + 1,
        type,
        ranking,
        award: items([DIAMONDS, glory * share], [10_024, 2 * glory * share], [20_104, 10 * share]),
      };
    }),
  ),
);
