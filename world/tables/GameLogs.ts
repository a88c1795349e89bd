import type { GameLogRow } from '~/data/rows';
import { table } from './kit';

const line = (id: number, value: string): GameLogRow => ({ id, value: value.split('%s') });

/** Lines of the game's logs. Values stand between the pieces. */
export default table([
  line(1001, '%s成功征召了%s！'),
  line(3001, '%s中花费%s，换得%s。'),
  line(3002, '%s，获得%s。'),
  line(5001, '你向%s挑战，惜败。'),
  line(5002, '你战胜了%s，获得积分%s，奥义结晶%s。'),
  line(5003, '%s前来挑战，被你击退了。'),
  line(5004, '%s前来挑战，夺走奥义结晶%s。'),
]);
