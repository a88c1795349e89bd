import type { Flow } from '../play';

const HEARTBEAT = 10_000;

/** A login on a second page ends the game on the first, which says so and doesn't fight back. */
const elsewhere: Flow = async (play, { world }) => {
  await play.signIn('mid');
  await play.see('挑战');
  const userId = (await play.value('gameRoleDataManager', 'roleVo.userId')) as number;

  const second = await play.another();
  await second.open('as=mid');
  await second.tap('enterBtn');
  await second.see('挑战');
  await play.see('您的账号已在其他地点登录');
  const line = world.lines.get(userId);
  await play.page.waitForTimeout(HEARTBEAT + 2000);
  if (world.lines.get(userId) !== line) throw new Error('the first page took the player back');
  if (await second.find('emailTip')) throw new Error('the second page was told, too');
  if (second.errors.length) throw new Error(second.errors.join('\n'));

  const start = play.page.waitForEvent('load');
  await play.tap('emailTip/确 定');
  await start;
  await play.see('enterBtn');
};

export default elsewhere;
