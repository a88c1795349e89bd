import type { ExchangeRow } from '~/data/rows';
import { table } from './kit';

/** Diamonds for each draw of a day: coins begin with free ones, heroes' experience doesn't. The last price goes on. */
export default table<ExchangeRow>([
  { id: 1, cost: '0,0,0,10,10,20,20,30,30,50' },
  { id: 2, cost: '20,20,30,30,50,50,80' },
]);
