import { DAY } from '~/data/kit/days';
import modelData from '~/data/modelData';
import type { LookforRow } from '~/data/rows';
import { Call, channels } from '~/data/talk';
import { talk } from '../folk/talking';
import type { Player } from '../player';
import { HOME } from '../servers';
import { legionsOn } from '../shared/legions';
import { circles, say } from '../shared/messages';
import { inOrder } from '../shared/moments';
import type { World } from '../world';

const MINUTE = 60;
const RAID_LASTS = 6 * 3600;

/** The world's own people have talked before anybody comes in. */
export function sampleTalk(world: World): void {
  const { lived } = world.state;
  for (const { does } of inOrder(talk(world, lived - DAY, lived))) does();
  const people = world.players().filter(({ own }) => own.zone === HOME);
  const who = (i: number) => people[i % people.length]!;
  // Heard by the legion alone
  const home = legionsOn(world, HOME)[0]?.id;
  const caller = people.find(({ corpsId }) => corpsId === home) ?? who(5);
  say(world, circles.legion(caller.corpsId), {
    channel: channels.tasks,
    type: Call.Legion,
    userId: caller.userId,
    msg: '公会驻地缺一位援军！',
    time: world.seconds() - 24 * MINUTE,
  });
  raid(world, who(4), who(8));
}

const isRaid = ({ eventType }: LookforRow): boolean => eventType === 1;

/** Two are fighting bandits, and look for a third. */
function raid(world: World, { userId }: Player, helper: Player): void {
  const { id: cid, eventIcon } = Object.values(modelData.data?.Lookfors ?? {}).find(isRaid)!;
  const find = {
    id: 1,
    cid,
    endTime: world.seconds() + RAID_LASTS,
    members: [userId, helper.userId],
    called: 0,
  };
  world.edit(userId, ({ own }) => {
    own.finds = [find];
  });
  say(world, circles.server(HOME), {
    channel: channels.tasks,
    type: Call.Raid,
    userId,
    tpId: 10301,
    msg: `8|${eventIcon}`,
    param1: String(userId),
    param2: String(find.id),
  });
}

/** A friend has written to the player. */
export function samplePrivate(world: World, me: Player): void {
  const friend = me.own.friends[0]?.id;
  if (!friend) return;
  const circle = circles.pair(me.userId, friend);
  const channel = channels.private;
  const time = world.seconds() - 10 * MINUTE;
  say(world, circle, { channel, userId: friend, msg: '上次说的阵容，我试了，真好用！', time });
  say(world, circle, { channel, userId: me.userId, msg: '那就好，改天切磋。', time: time + MINUTE });
}
