import type { GameLogRow } from '~/data/rows';
import { table } from './kit';

const line = (id: number, value: string): GameLogRow => ({ id, value: value.split('%s') });

/** Lines of the game's logs. Values stand between the pieces. */
export default table([
  line(1001, '%s成功征召了%s！'),
  line(3001, '%s中花费%s，换得%s。'),
  line(3002, '%s，获得%s。'),
]);
