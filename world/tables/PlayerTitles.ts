import type { PlayerTitleRow } from '~/data/rows';
import { table } from './kit';

/** Wearable titles of the tournament. */
export default table<PlayerTitleRow>([
  { id: 1, name: '天下第一', attr: 0.1, resUrl: 'title/1' },
  { id: 2, name: '独步一方', attr: 0.08, resUrl: 'title/2' },
  { id: 3, name: '名动四海', attr: 0.06, resUrl: 'title/3' },
  { id: 4, name: '百战老兵', attr: 0.04, resUrl: 'title/4' },
  { id: 5, name: '初露锋芒', attr: 0.02, resUrl: 'title/5' },
]);
