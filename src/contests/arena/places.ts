import type { ArenaPlayerVo } from '~/net/messages.generated';

/** Said when a rival can't be challenged any more: he has risen meanwhile, or the player has. */
export const MOVED = '排名已变化，请重新选择对手';

/** The ladder with the player's own entry, if the server has left it out: before the first one who stands below. */
export function withSelf(ladder: readonly ArenaPlayerVo[], own: ArenaPlayerVo): ArenaPlayerVo[] {
  if (ladder.some(({ userId }) => userId === own.userId)) return [...ladder];
  const at = ladder.findIndex(({ rank }) => rank > own.rank);
  return at < 0 ? [...ladder, own] : ladder.toSpliced(at, 0, own);
}
