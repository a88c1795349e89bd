/*
 * Plays server replies into the shared record of spending and checks what it keeps of them.
 * `answer` prepares the reply to one request, so it has to run before the `init` that it is meant
 * for.
 */
import { expect, test, vi } from 'vitest';
import serviceProxy from '~/net/serviceProxy';
import consumeData from './ConsumeData';

test('a good load replaces totals and claims; a refused one changes nothing', () => {
  const panel = { initList: vi.fn() };
  const ask = vi.spyOn(serviceProxy, 'getConsumeActivityInfo');
  const answer = (result: number, total: number, totalLog: string) =>
    ask.mockImplementationOnce(callback =>
      callback?.({
        head: { cmd: 517, result, sendTime: 0 },
        body: { total, consumeRechargeSum: 0, totalLog },
      }),
    );
  answer(1, 50, '3|1|2');
  consumeData.init(panel);
  consumeData.addTotalLog(9);
  expect([consumeData.getTotal(), consumeData.getTotalLog()]).toEqual([50, [1, 2, 3, 9]]);
  answer(-1, 99, '7');
  consumeData.init(panel);
  // The refused reply returns before anything is written or drawn, so the one draw counted is that
  // of the first load.
  expect([consumeData.getTotal(), panel.initList.mock.calls.length]).toEqual([50, 1]);
  answer(1, 0, '');
  consumeData.init(panel);
  expect(consumeData.getTotalLog()).toEqual([]);
  ask.mockRestore();
});
