import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startWorld } from '../../world/main';
import type { Flow } from '../play';

const ASKS = '您的网络已经断开，请重连。';

/** The server goes away and comes back; later it leaves a request without an answer. The game goes on both times. */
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
    await play.tap('newTask');
    await play.until('the reward', () => world.state.players[userId]!.diamond > diamond);

    const line = world.lines.get(userId)!;
    line.silent = ['heart_beat'];
    await play.until('another login', () => ![undefined, line].includes(world.lines.get(userId)));
    await play.see('挑战');
    if ((await play.find('emailTip')) || (await play.find(ASKS))) throw new Error('the player was disturbed');
  } finally {
    await close();
    rmSync(folder, { recursive: true });
  }
};

export default connection;
