import type { ArenaPlayerVo } from '~/net/messages.generated';

/** The ladder with the player's own entry, if the server has left it out: before the first one who stands below. */
export function withSelf(ladder: readonly ArenaPlayerVo[], own: ArenaPlayerVo): ArenaPlayerVo[] {
  if (ladder.some(({ userId }) => userId === own.userId)) return [...ladder];
  const at = ladder.findIndex(({ rank }) => rank > own.rank);
  return at < 0 ? [...ladder, own] : ladder.toSpliced(at, 0, own);
}
