import modelData from '~/data/modelData';
import type { LookforRow } from '~/data/rows';
import { Call, channels } from '~/data/talk';
import type { Player } from '../player';
import { HOME } from '../servers';
import { legionsOn } from '../shared/legions';
import { circles, say } from '../shared/messages';
import type { World } from '../world';

const MINUTE = 60;
const RAID_LASTS = 6 * 3600;

const lines: readonly (readonly [channel: keyof typeof channels, text: string])[] = [
  ['world', '有人一起打世界首领吗？'],
  ['servers', '各位别的服的朋友，大家好！'],
  ['world', '新手求问，前排放谁比较稳？'],
  ['world', '坦克放前排，治疗放最后，别挤在同一行就行。'],
  ['servers', '昨天竞技场那位，打得漂亮。'],
  ['world', '谢谢！'],
  ['world', '渡口那一关终于过了……打了整整三天😂'],
  ['servers', '我们服今天又开新活动了'],
  ['world', '恭喜恭喜，后面还有更难的。'],
];

const news: readonly (readonly [template: number, ...values: string[]])[] = [
  [10001, '12|3_0'],
  [10002, '12|7_12'],
  [10003, '13|30501_0'],
  [10004, '2|20'],
];

/** The world's own people have talked before anybody comes in. */
export function sampleTalk(world: World): void {
  const people = world.players().filter(({ own }) => own.zone === HOME);
  const now = world.seconds();
  const who = (i: number) => people[i % people.length]!;
  const before = (i: number) => now - (30 - 2 * i) * MINUTE;
  lines.forEach(([name, msg], i) => {
    const channel = channels[name];
    const circle = name === 'servers' ? circles.everybody : circles.server(HOME);
    say(world, circle, { channel, userId: who(2 * i).userId, msg, time: before(i) });
  });
  news.forEach(([tpId, value], i) => {
    const msg = `6|${who(i).userName}&${value}`;
    say(world, circles.everybody, { channel: channels.system, tpId, msg, time: before(2 * i) + 20 });
  });
  // Heard by the legion alone
  const home = legionsOn(world, HOME)[0]?.id;
  const caller = people.find(({ corpsId }) => corpsId === home) ?? who(5);
  say(world, circles.legion(caller.corpsId), {
    channel: channels.tasks,
    type: Call.Legion,
    userId: caller.userId,
    msg: '公会驻地缺一位援军！',
    time: before(3),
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
