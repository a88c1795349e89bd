import type { GeneralAideSiteRow } from '~/data/rows';
import { table } from './kit';

/** Places for aides, and what opens them. */
export default table<GeneralAideSiteRow>([
  { id: 1, condition: [{ c: 1, p1: 110 }], desc: '110级开启' },
  { id: 2, condition: [{ c: 1, p1: 120 }], desc: '120级开启' },
  {
    id: 3,
    condition: [
      { c: 1, p1: 130 },
      { c: 2, p1: 2, p2: 2 },
    ],
    desc: '130级且拥有2位史诗SSR',
  },
  {
    id: 4,
    condition: [
      { c: 1, p1: 150 },
      { c: 2, p1: 3, p2: 1 },
    ],
    desc: '150级且拥有1位传说SSR',
  },
]);
