import type { Body } from '~/net/codec';
import type { Messages } from '~/net/messages.generated';
import { blank, type Player } from './player';
import type { World } from './world';

/**
 * What others see of a player, as a message of that kind tells it: name, picture, level, strength, and since when the
 * player is away. Its other fields are left at their defaults.
 */
export function cardOf<M extends keyof Messages>(message: M, player: Player, world: World): Body<M> {
  const { userId, userName, headIcon, level, title, playerTitle, vipLv, capacity, corpsName, own } = player;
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
    capacity,
    power: capacity,
    corps: corpsName,
    corpsName,
    logoutTime: world.lines.has(userId) ? 0 : own.seen,
  };
  const card = blank(message) as Record<string, unknown>;
  for (const field of Object.keys(card)) card[field] = known[field] ?? card[field];
  return card as Body<M>;
}
