import { startAgain } from '../again';
import type { Flow } from '../play';

const ASKS = '您的网络已经断开，请重连。';

/**
 * The game's scripts are late: the player signs in, reads and chooses a server without them. The tables fail to load and
 * are asked for again; then the server is gone until the player wants it back, who is asked anew after closing the
 * question.
 */
const loading: Flow = async (play, first) => {
  const missing: string[] = [];
  play.page.on('console', message => {
    if (message.text().startsWith('no picture')) missing.push(message.text());
  });
  let release = () => {};
  const released = new Promise<void>(done => {
    release = done;
  });
  await play.page.route(/modulePackage/i, async route => {
    await released;
    await route.continue();
  });
  // Once while the player signs in, once while he waits
  let failures = 2;
  await play.page.route('**/data.pack', async route => {
    if (failures-- > 0) await route.abort();
    else {
      await first.close();
      await route.continue();
    }
  });

  await play.open('as=mid');
  await play.tap('notice/同意');
  await play.tap('notice/确定');
  await play.tap('serverGroup');
  await play.tap('newSelectSerUI/ownList/state');
  await play.gone('newSelectSerUI');
  await play.tap('enterBtn');
  await play.see('bigBar');
  if (missing.length) throw new Error(missing.join('\n'));
  release();

  await play.see('数据加载失败，1秒后重试');
  await play.see(ASKS, 60_000);
  // The next question may come before anybody sees that this one has gone
  const question = await play.page.evaluateHandle('director.canvas.getChildByName("confirmLayer")');
  await play.tap('confirmLayer/close');
  await play.until('the question closes', () =>
    question.evaluate(node => !(node as { isValid: boolean }).isValid),
  );
  await play.see(ASKS);
  const { close } = await startAgain(first);
  try {
    await play.tap('确定');
    await play.see('挑战');
  } finally {
    await close();
  }
};

export default loading;
