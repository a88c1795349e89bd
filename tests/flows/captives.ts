import { playerOf } from '../../world/login';
import type { Player } from '../../world/player';
import { seasonOf, workOf } from '../../world/shared/captives';
import { lords } from '../../world/shared/hunters';
import { admit, legionsOn, takeOut } from '../../world/shared/legions';
import { setPhase } from '../../world/shared/phases';
import type { Flow, Play } from '../play';

const AWAY = 120;

/** Lets a battle run its course; its result goes away by itself. */
async function leaveBattle(play: Play): Promise<void> {
  const isFighting = () => play.value('gameContext', 'mainCity.isFighting');
  await play.until('the battle begins', isFighting);
  await play.hurry(10);
  await play.until('the battle ends', async () => !(await isFighting()), 90_000);
  await play.hurry(1);
}

/** The same role on two servers: one catches the other, who is told at once, calls a companion of his legion, rebels and is free. */
const captives: Flow = async (play, { world }) => {
  setPhase(world, lords, 'open', 5 * 86_400);
  await play.signIn('max');
  await play.see('挑战');
  const lord = playerOf(world, 'max');
  const captive = playerOf(world, 'max', AWAY);
  // No friend, but a member of his legion can be called
  const companion = playerOf(world, 'late', AWAY).userId;
  const legion = legionsOn(world, AWAY).find(({ members }) => members.length)!;
  for (const userId of [captive.userId, companion]) {
    takeOut(world, userId);
    admit(world, legion, userId);
  }
  // The login offers the server on which one has played last
  world.edit(captive.userId, me => {
    me.lastLoginTime = world.seconds() + 1;
    me.userName = '异乡客';
    me.own.friends = [];
  });
  const other = await play.another();
  await other.open('as=max');
  await other.see('enterBtn', 90_000);
  await other.tap('enterBtn');
  await other.see('挑战');

  /** Who is about to lose has one hero left. */
  const stand = ({ userId, stanceList }: Player, isAlone = false) =>
    world.edit(userId, me => {
      me.stanceList = stanceList.map((slot, i) => (isAlone && i ? { ...slot, generalId: 0 } : slot));
    });
  const isCaught = () => !!workOf(seasonOf(world)!, captive.userId);

  await play.call('uicreator', 'showCatchLoserUI');
  await play.see('自由之身');
  await play.tap('catchLoserUI/抓苦工');
  await play.tap('catchLoserItem/抓捕');
  await play.see('catchLoserCatchUI/异乡客');
  stand(captive, true);
  // The lucky may get away
  while (!isCaught()) {
    await play.tap('catchLoserCatchUI/0/抓捕');
    await leaveBattle(play);
  }
  stand(captive);

  await other.see('catchLoserTanBeiZhuaUI/走遍天下');
  await other.tap('catchLoserTanBeiZhuaUI/反抗');
  await other.see('我是苦工');
  await other.tap('catchLoserItem/求助');
  await other.tap('catchLoserQiuZhuItem/求助');
  await other.gone('catchLoserQiuZhuUI');
  if (!seasonOf(world)!.calls.some(({ from }) => from === captive.userId))
    throw new Error('nobody was called');

  stand(lord, true);
  await other.tap('catchLoserItem/反抗');
  await leaveBattle(other);
  await other.see('自由之身', 90_000);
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
