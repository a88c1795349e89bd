import { DAY } from '~/data/kit/days';
import type { Body } from '~/net/codec';
import type { Messages } from '~/net/messages.generated';
import { blank, type Player } from './player';
import { moments } from './shared/moments';
import type { World } from './world';

const HOUR = 3600;

/** For how many days one of the world's own people has been away: some don't come any more. */
const daysAway = (userId: number): number => [0, 0, 0, 3, 8][userId % 9] ?? 0;
export const isLongAway = (userId: number): boolean => daysAway(userId) > 0;

/** Since when a player is away; 0 for one who is there. The world's own people come and go. */
export function awaySince({ userId, own }: Player, world: World, now = world.seconds()): number {
  if (own.login) return world.lines.has(userId) ? 0 : own.seen;
  if (userId % 9 < 3) return 0;
  if (isLongAway(userId)) return DAY * (Math.floor(now / DAY) - daysAway(userId));
  const left = moments(`visit ${userId}`, 2 * HOUR, now - 4 * HOUR, now).at(-1)!.at + HOUR;
  return left > now ? 0 : left;
}

/** The hero who stands for a player: the first of the formation. */
function leaderOf({ stanceList, generalList }: Player) {
  const first = stanceList.find(({ generalId }) => generalId)?.generalId;
  return first ? generalList.find(({ id }) => id === first) : undefined;
}

/** Ten steps make a stage of awakening. */
export const awakening = (hero: { reincarnateLevel: number; intensifyLevel: number }): number =>
  10 * hero.reincarnateLevel + hero.intensifyLevel;

/**
 * What others see of a player, as a message of that kind tells it: name, picture, level, strength, the
 * hero and the pet in front, and since when the player is away. Its other fields are left at their defaults.
 */
export function cardOf<M extends keyof Messages>(message: M, player: Player, world: World): Body<M> {
  const { userId, userName, headIcon, level, title, playerTitle, vipLv, capacity, corpsName, own } = player;
  const leader = leaderOf(player);
  const known: Record<string, unknown> = {
    userId,
    userName,
    name: userName,
    serverId: own.zone,
    head: headIcon,
    lv: level,
    title,
    playerTitle,
    vipLv,
    heroKingEndTime: player.heroKingEndTime,
    capacity,
    power: capacity,
    heroXmlId: leader?.generalXmlId,
    generalXmlId: leader?.generalXmlId,
    generalIntensifyLevel: leader && awakening(leader),
    petId: player.petId,
    fame: own.fame,
    corps: corpsName,
    corpsName,
    logoutTime: awaySince(player, world),
  };
  const card = blank(message) as Record<string, unknown>;
  for (const field of Object.keys(card)) card[field] = known[field] ?? card[field];
  return card as Body<M>;
}
