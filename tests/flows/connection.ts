import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startWorld } from '../../world/main';
import type { Flow } from '../play';

const ASKS = '您的网络已经断开，请重连。';

/** What two fights cost that are bought first on a day, and one more. */
const [TWO, THIRD] = [40, 30];

/**
 * The server goes away and comes back; later it leaves a request without an answer. The game goes on both times. A
 * purchase whose answer is lost is paid once, and what is shown from then on is what the next one costs.
 */
const connection: Flow = async (play, first) => {
  let attempts = 0;
  play.page.on('console', message => {
    if (message.text().startsWith('ws host is')) attempts++;
  });
  await play.signIn('mid');
  await play.see('挑战');
  const userId = (await play.value('gameRoleDataManager', 'roleVo.userId')) as number;

  await first.close();
  attempts = 0;
  await play.tap('newTask');
  await play.see(ASKS, 60_000);
  if (attempts < 3 || attempts > 10) throw new Error(`${attempts} attempts were made before asking`);

  const folder = mkdtempSync(join(tmpdir(), 'world-'));
  const file = join(folder, 'state.json');
  writeFileSync(file, JSON.stringify(first.world.state));
  const { world, close } = await startWorld({ port: first.port, file });
  try {
    await play.tap('确 定');
    await play.gone(ASKS);
    const { diamond } = world.state.players[userId]!;
    await play.until('the new login', () => world.lines.has(userId));
    await play.see('newTask');
    // While all is asked for anew
    await play.gone('hold');
    await play.tap('newTask');
    await play.until('the reward', () => world.state.players[userId]!.diamond > diamond);

    const line = world.lines.get(userId)!;
    line.silent = ['heart_beat'];
    await play.until('another login', () => ![undefined, line].includes(world.lines.get(userId)));
    await play.see('挑战');
    if ((await play.find('emailTip')) || (await play.find(ASKS))) throw new Error('the player was disturbed');

    const held = () => world.state.players[userId]!.diamond;
    world.edit(userId, me => {
      me.diamond = 1000;
    });
    const choose = async (count: number, bought: number, price: number) => {
      await play.call('uicreator', 'showNewArena');
      await play.see('newArenaUI/排行榜');
      await play.until('the ladder', async () => (await play.value('SummonVo', 'arenaBuyTimes')) === bought);
      await play.call('uicreator', 'showBuyCountUI', 2, bought);
      await play.write('buyCountUI/editBox', String(count));
      await play.see(`buyCountUI/${price}`);
    };
    await choose(2, 0, TWO);
    const deaf = world.lines.get(userId)!;
    deaf.silent = ['all'];
    await play.tap('buyCountUI/兑换');
    await play.until('the purchase', () => held() === 1000 - TWO);
    deaf.cut();
    await play.gone('newArenaUI');
    await play.see('挑战');
    await choose(1, 2, THIRD);
    await play.tap('buyCountUI/兑换');
    await play.until('the next purchase', () => held() === 1000 - TWO - THIRD);
  } finally {
    await close();
    rmSync(folder, { recursive: true });
  }
};

export default connection;
