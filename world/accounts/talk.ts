/*
 * Gives a world some chat from before play: sampleTalk runs the last day's talk in order and adds
 * two calls, while samplePrivate adds a short exchange with the player's first friend. Both change
 * the world they are given and return nothing.
 */
import { DAY } from '~/data/kit/days';
import { channels } from '~/data/talk';
import { callToRaid, callToStage, talk } from '../folk/talking';
import type { Player } from '../player';
import { HOME } from '../servers';
import { legionsOn } from '../shared/legions';
import { circles, say } from '../shared/messages';
import { inOrder } from '../shared/moments';
import type { World } from '../world';

const MINUTE = 60;

/** The world's own people have talked before anybody comes in. */
export function sampleTalk(world: World): void {
  const { lived } = world.state;
  for (const { does } of inOrder(talk(world, lived - DAY, lived))) does();
  const people = world.players().filter(({ own }) => own.zone === HOME);
  // The index wraps, so with five people who(8) is the fourth. At least one person must have the
  // home zone.
  const who = (i: number) => people[i % people.length]!;
  // Heard by the legion alone
  const home = legionsOn(world, HOME)[0]?.id;
  const caller = people.find(({ corpsId }) => corpsId === home) ?? who(5);
  callToStage(world, caller, world.seconds() - 24 * MINUTE);
  callToRaid(world, who(4), who(8), world.seconds());
}

/** A friend has written to the player. */
export function samplePrivate(world: World, me: Player): void {
  const friend = me.own.friends[0]?.id;
  if (!friend) return;
  const circle = circles.pair(me.userId, friend);
  const channel = channels.private;
  const time = world.seconds() - 10 * MINUTE;
  say(world, circle, { channel, userId: friend, msg: '上次说的阵容，我试了，真好用！', time });
  // Said nine minutes ago, since the answer follows the friend's line by one minute.
  say(world, circle, { channel, userId: me.userId, msg: '那就好，改天切磋。', time: time + MINUTE });
}
