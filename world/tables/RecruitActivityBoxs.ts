import type { RecruitActivityBoxRow } from '~/data/rows';
import { items, table } from './kit';
import { ringDraws } from './ringDraws';

/** Boxes of the events for draws by the number of draws, with the token of the event in each. */
const needs = [10, 30, 60, 100];

const boxes = (type: number, token: number) =>
  needs.map((need, i) => ({
    id: 10 * type + i + 1,
    type,
    need,
    reward: items([token, 5 * (i + 1)], [20_102, need / 5], [20_112, need]),
  }));

export default table<RecruitActivityBoxRow>([
  ...[10, 11, 12, 13].flatMap((type, event) => boxes(type, 20_311 + event)),
  ...ringDraws.flatMap(({ type, token }) => (token ? boxes(type, token) : [])),
]);
