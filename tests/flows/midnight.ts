import type { Flow } from '../play';

/** Seconds before midnight to which both clocks are set. */
const BEFORE = 10;

/** Runs in the page: sets the game's clock, which it otherwise keeps from its first login on. */
function setClock(seconds: number): void {
  const { getModule } = globalThis as unknown as { getModule(name: string): never };
  (getModule('timeUtil') as { initServerTime(seconds: number): void }).initServerTime(seconds);
}

/**
 * The day changes while somebody plays: the game signs in again by itself, an event that has ended leaves the city, and
 * nobody is thrown out.
 */
const midnight: Flow = async (play, { world }) => {
  const endTime = new Date(world.now()).setHours(24, 0, 0, 0) / 1000;
  world.state.events.push({ type: 16, beginTime: world.seconds(), endTime, param: 0 });
  await play.signIn('mid');
  await play.see('挑战');
  await play.see('openQuizzes_btn');
  const userId = (await play.value('gameRoleDataManager', 'roleVo.userId')) as number;
  const day = world.day();

  // The login that follows a broken line winds the game's timer up again
  const line = world.lines.get(userId)!;
  world.state.ahead += new Date(world.now()).setHours(24, 0, -BEFORE, 0) - world.now();
  await play.page.evaluate(setClock, world.seconds());
  line.cut();
  await play.tap('newTask');
  await play.until('the new login', () => ![undefined, line].includes(world.lines.get(userId)));
  const evening = world.lines.get(userId);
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
