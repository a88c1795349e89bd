import type { SubscribeRow } from '~/data/rows';
import { table } from './kit';

/** Messages that a chat app sends for the game: offline earnings, the new servers' contest, an offer. */
export default table<SubscribeRow>([1, 2, 3].map(id => ({ id, templateId: `message${id}` })));
