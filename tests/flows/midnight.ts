import { toEvening } from '../evening';
import type { Flow } from '../play';

/** Seconds before midnight to which both clocks are set. */
const BEFORE = 10;

/**
 * The day changes while somebody plays: the game signs in again by itself, an event that has ended leaves the city, and
 * nobody is thrown out.
 */
const midnight: Flow = async (play, server) => {
  const { world } = server;
  const endTime = new Date(world.now()).setHours(24, 0, 0, 0) / 1000;
  world.state.events.push({ type: 16, beginTime: world.seconds(), endTime, param: 0 });
  await play.signIn('mid');
  await play.see('挑战');
  await play.see('openQuizzes_btn');
  const userId = (await play.value('gameRoleDataManager', 'roleVo.userId')) as number;
  const day = world.day();

  const evening = await toEvening(play, server, BEFORE);
  const { lastLoginTime } = world.state.players[userId]!;
  await play.until('the login of the new day', () => {
    const me = world.state.players[userId]!;
    return me.own.day === day + 1 && me.lastLoginTime > lastLoginTime;
  });
  if (world.lines.get(userId) !== evening) throw new Error('the day began on another connection');
  await play.see('挑战');
  await play.gone('openQuizzes_btn');
  if (await play.find('emailTip')) throw new Error('the player was thrown out');
};

export default midnight;
