import { DAY } from '~/data/kit/days';
import type { FaithWingVo } from '~/net/messages.generated';
import { cardOf } from '../card';
import type { Player } from '../player';
import type { World } from '../world';
import { readers, sendLetter } from './letters';

/** The wings of faith: one player owns them for some days, and all of his server have something of them. */

export const Wings = { WON: 0, ACTIVATED: 1, SPENT: 2 } as const;

export interface FaithWings extends FaithWingVo {
  since: number;
  /** Up to when the nights' gifts were sent. */
  paid: number;
}

/** How long they shine, and the hour at which each day's gift comes. */
const SHINES = 3 * DAY;
const HOUR = 22;
const Mail = { NIGHT: 121, ACTIVATED: 122 } as const;
const GIFT = '10002_50,20016_1,10001_50000';

/** The wings, while they shine. */
export const wingsNow = (world: World): FaithWings | undefined => {
  const { wings } = world.state;
  return wings && world.present() < wings.since + SHINES ? wings : undefined;
};

/** They shine over a player's server. */
export const isWinged = ({ own }: Player, world: World): boolean => wingsNow(world)?.serverId === own.zone;

const told = ({ userId, serverId, name, generalXmlId, status }: FaithWings): FaithWingVo => ({
  userId,
  serverId,
  name,
  generalXmlId,
  status,
});

/** Those who share in them. */
const peopleOf = (world: World, { serverId }: FaithWings): number[] =>
  readers(world).filter(id => world.state.players[id]!.own.zone === serverId);

/** Tells everybody on that server who is there; who is away hears of new ones when he comes. */
function tell(world: World, wings: FaithWings): void {
  for (const id of peopleOf(world, wings)) {
    const line = world.lines.get(id);
    if (!line) continue;
    line.push('updateFaithWing', { faithWingInfo: told(wings) });
    world.edit(id, them => {
      them.own.wingsSeen = wings.since;
    });
  }
  world.save();
}

export function giveWings(
  world: World,
  owner: Player,
  status: number = Wings.WON,
  since = world.seconds(),
): void {
  const { name, serverId, generalXmlId } = cardOf('RankVo', owner, world) as unknown as FaithWingVo;
  const { headIcon, userId } = owner;
  world.state.wings = {
    userId,
    serverId,
    name,
    generalXmlId: generalXmlId || headIcon,
    status,
    since,
    paid: since,
  };
  tell(world, world.state.wings);
}

/** Their owner lets them shine once more: a gift for everybody on his server. */
export function activateWings(world: World, wings: FaithWings): void {
  wings.status++;
  sendLetter(world, peopleOf(world, wings), { mail: Mail.ACTIVATED, values: [wings.name], rewards: GIFT });
  tell(world, wings);
}

/** Makes up for the nights that have come since somebody was last there. */
export function payNights(world: World): void {
  const { wings } = world.state;
  if (!wings) return;
  const until = Math.min(world.seconds(), wings.since + SHINES);
  for (;;) {
    const date = new Date(wings.paid * 1000);
    date.setHours(HOUR, 0, 0, 0);
    const night = date.getTime() / 1000 + (date.getTime() / 1000 <= wings.paid ? DAY : 0);
    if (night > until) return;
    wings.paid = night;
    sendLetter(world, peopleOf(world, wings), {
      mail: Mail.NIGHT,
      values: [wings.name],
      rewards: GIFT,
      time: night,
    });
    world.save();
  }
}

/** What a login tells of them: new ones are announced to each player once. */
export function wingsFor(me: Player, world: World): { faithWingInfo?: FaithWingVo; faithWingFlag: number } {
  const wings = wingsNow(world);
  if (!wings) return { faithWingInfo: undefined, faithWingFlag: 0 };
  const isNew = wings.serverId === me.own.zone && me.own.wingsSeen < wings.since;
  if (isNew)
    world.edit(me.userId, them => {
      them.own.wingsSeen = wings.since;
    });
  return { faithWingInfo: told(wings), faithWingFlag: Number(isNew) };
}
