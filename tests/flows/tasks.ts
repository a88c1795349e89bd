import { playerOf } from '../../world/login';
import { standAt } from '../../world/progress';
import { renewDaily } from '../../world/tasks';
import type { Flow } from '../play';
import { winStage } from '../stage';

/** Five stages are to be won, four of which the player has. */
const STAGES = 2001;

/** A task of the day leads to its place, is done there and claimed; its liveness opens a box. */
const tasks: Flow = async (play, { world }) => {
  const { userId } = playerOf(world, 'mid');
  const task = () => world.state.players[userId]!.taskList.find(({ taskId }) => taskId === STAGES)!;
  world.edit(userId, me => {
    standAt(me, 400_106);
    renewDaily(me);
    me.taskList.find(({ taskId }) => taskId === STAGES)!.curValue = 4;
    me.troops = 40;
  });
  await play.signIn('mid');
  await play.tap('taskIcon');
  await play.see('taskUI/活跃度:40');
  await play.tap('taskUI/0/goButton');
  await play.gone('taskUI');
  await winStage(play);
  await play.until('the fifth stage', () => task().status === 1);

  await play.tap('taskIcon');
  await play.tap('taskUI/0/claimButton');
  await play.see('taskUI/活跃度:100');
  await play.until('the claim', () => task().status === 2);
  const { diamond } = world.state.players[userId]!;
  await play.tap('taskUI/90');
  await play.until('the box', () => world.state.players[userId]!.diamond > diamond);
};

export default tasks;
