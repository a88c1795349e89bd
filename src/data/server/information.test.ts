/*
 * Feeds `askReadInfo` a successful answer with an empty body while the chat store throws, and
 * checks that mail is still filled and the caller still called.
 */
import { expect, test, vi } from 'vitest';
import serviceProxy from '~/net/serviceProxy';
import rechargeInfo from '../player/RechargeInfo';
import { useStores } from '../stores';
import { askReadInfo } from './information';

test('neither a missing record nor a store that fails keeps the player out', () => {
  const initEmailData = vi.fn();
  const initChatList = () => {
    throw new Error('no chat');
  };
  const known: Record<string, object> = {
    RechargeInfo: rechargeInfo,
    chatData: { initChatList },
    mailData: { initEmailData },
  };
  useStores(name => known[name]);
  const head = { cmd: 0, result: 1, sendTime: 0 };
  const ask = vi
    .spyOn(serviceProxy, 'getReadInfo')
    .mockImplementation(answer => answer?.({ head, body: {} }));
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  const done = vi.fn();
  askReadInfo(done);
  // One error, from chat, so the real recharge store took `{}` without throwing; mail, filled
  // after chat, got one empty list; `done` ran once, without arguments.
  expect([told.mock.calls.length, initEmailData.mock.calls, done.mock.calls]).toEqual([1, [[[]]], [[]]]);
  useStores();
  for (const mock of [ask, told]) mock.mockRestore();
});
