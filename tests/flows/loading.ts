import { startAgain } from '../again';
import type { Flow } from '../play';

const ASKS = '您的网络已经断开，请重连。';

/**
 * The tables fail to load and are asked for again; then the server is gone until the player wants it back, who is
 * asked anew after closing the question.
 */
const loading: Flow = async (play, first) => {
  let isFirst = true;
  await play.page.route('**/data.pack', async route => {
    if (isFirst) {
      isFirst = false;
      await route.abort();
    } else {
      await first.close();
      await route.continue();
    }
  });
  await play.signIn('mid');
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
