import { playerOf } from '../../world/login';
import { seasonOf, workOf } from '../../world/shared/captives';
import { befriend } from '../../world/shared/friends';
import { lords } from '../../world/shared/hunters';
import { setPhase } from '../../world/shared/phases';
import type { Flow, Play } from '../play';

const AWAY = 120;

async function leaveBattle(play: Play): Promise<void> {
  await play.hurry(10);
  await play.see('fightResult', 90_000);
  await play.hurry(1);
  await play.tap('fightResult');
  await play.gone('fightResult');
}

/** The same role on two servers: one catches the other, who is told at once, calls a friend, rebels and is free. */
const captives: Flow = async (play, { world }) => {
  setPhase(world, lords, 'open', 5 * 86_400);
  await play.signIn('max');
  await play.see('挑战');
  const lord = playerOf(world, 'max');
  const captive = playerOf(world, 'max', AWAY);
  befriend(world, captive.userId, playerOf(world, 'late', AWAY).userId);
  // The login offers the server on which one has played last
  world.edit(captive.userId, me => {
    me.lastLoginTime = world.seconds() + 1;
    me.userName = '异乡客';
  });
  const other = await play.another();
  await other.open('as=max');
  await other.tap('enterBtn');
  await other.see('挑战');

  /** Who is about to lose has one hero left. */
  const weaken = (userId: number) => {
    const { stanceList } = world.state.players[userId]!;
    world.edit(userId, me => {
      for (const slot of me.stanceList.slice(1)) slot.generalId = 0;
    });
    return () =>
      world.edit(userId, me => {
        me.stanceList = stanceList;
      });
  };
  const isCaught = () => !!workOf(seasonOf(world)!, captive.userId);

  await play.call('uicreator', 'showCatchLoserUI');
  await play.see('自由之身');
  await play.tap('catchLoserUI/抓苦工');
  await play.tap('catchLoserItem/抓捕');
  await play.see('catchLoserCatchUI/异乡客');
  const recover = weaken(captive.userId);
  // The lucky may get away
  while (!isCaught()) {
    await play.tap('catchLoserCatchUI/0/抓捕');
    await leaveBattle(play);
  }
  recover();

  await other.see('catchLoserTanBeiZhuaUI/走遍天下');
  await other.tap('catchLoserTanBeiZhuaUI/反抗');
  await other.see('我是苦工');
  await other.tap('catchLoserItem/求助');
  await other.tap('catchLoserQiuZhuItem/求助');
  await other.gone('catchLoserQiuZhuUI');
  const { calls } = seasonOf(world)!;
  if (calls.length !== 1) throw new Error('nobody was called');

  weaken(lord.userId);
  await other.tap('catchLoserItem/反抗');
  await leaveBattle(other);
  await other.see('自由之身');
  if (isCaught()) throw new Error('still a captive');

  for (const one of [play, other]) {
    await one.call('uicreator', 'showCatchLoserCatchLogUI');
    await one.see('catchLoserCatchLogUI');
  }
  const lines = [lord, captive].map(({ userId }) =>
    world.state.players[userId]!.own.logs[15]!.map(({ cid }) => cid),
  );
  if (!lines[0]!.includes(15_012) || !lines[1]!.includes(15_011)) throw new Error(`logs tell ${lines}`);
  if (other.errors.length) throw new Error(other.errors.join('\n'));
};

export default captives;
