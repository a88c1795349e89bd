import type { OpenRankNamesRow } from '~/data/rows';
import { table } from './kit';
import { contests } from './OpenRanks';

/** What is contested on each of a new server's first fourteen days. */
export default table<OpenRankNamesRow>(
  contests.map(([, name], i) => ({ id: i + 1, name, desc: `今日比拼：${name}` })),
);
