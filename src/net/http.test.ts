/*
 * Checks the HTTP client against a real server on the loopback address, and the request engine
 * above it against a stubbed `httpUtil.post`. The server answers with whatever `answer` holds and
 * logs what it received in `asked`, so a test sets the first before it sends and reads the second
 * afterwards. Time is moved by hand through `clock`, which lets waits of seconds pass at once. The
 * last test covers the address helpers, which need neither server nor clock.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import ConnectType from '~/data/enums/ConnectType';
import globalManager from '~/data/globalManager';
import { type HandClock, useClock } from '~/engine/clock';
import uicreator from '~/ui/uicreator';
import { secured, shown } from './address';
import httpUtil from './httpUtil';
import loginServiceProxy from './loginServiceProxy';
import netEngine from './netEngine';
import SendData from './SendData';
import { takeClock } from './testing';
import { onConnectionLost } from './waiting';

let server: Server;
let address: string;
/**
 * Status 0 is a signal to the test server and not an HTTP status: the request is logged and then
 * left without an answer.
 */
let answer: [status: number, text: string];
const asked: { method?: string; url?: string; body: string; tag?: unknown }[] = [];

beforeAll(async () => {
  server = createServer(async (request, response) => {
    let body = '';
    for await (const piece of request) body += piece;
    asked.push({ method: request.method, url: request.url, body, tag: request.headers['x-tag'] });
    if (answer[0]) response.writeHead(answer[0]).end(answer[1]);
  }).listen(0, '127.0.0.1');
  await new Promise(listening => server.once('listening', listening));
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterAll(() => {
  // Kept-alive and unanswered sockets would hold up the closing of the server, so they are cut
  // first.
  server.closeAllConnections();
  server.close();
});

let clock: HandClock;
beforeEach(() => {
  clock = takeClock();
  asked.length = 0;
  for (const level of ['info', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
});

afterEach(() => {
  netEngine.init(ConnectType.webSocket, '');
  useClock();
  vi.restoreAllMocks();
});

const post = () =>
  new Promise(end => {
    // Success resolves with the record and failure with the bare status, so one table can state
    // both outcomes.
    httpUtil.post(
      `${address}/a?secret=1`,
      '{}',
      reply => end(reply),
      ({ status }) => end(status),
      { 'x-tag': 'b' },
    );
  });

// 299 is the last status that counts as success and 300 the first that does not. An empty, broken
// or `null` body fails too, yet reports 200, because the status is stored before the body is
// parsed.
it.each([
  [200, '{"ok":1}', { ok: 1 }],
  [299, '[]', []],
  [300, '{"ok":1}', 300],
  [500, '', 500],
  [200, '', 200],
  [200, '{"ok":', 200],
  [200, 'null', 200],
])('takes status %i with the text "%s"', async (status, text, outcome) => {
  answer = [status, text];
  expect(await post()).toEqual(outcome);
  expect(asked).toEqual([{ method: 'POST', url: '/a?secret=1', body: '{}', tag: 'b' }]);
  // The expected line ends at the path: the query with `secret=1` must not reach the log.
  expect(console.info).toHaveBeenCalledExactlyOnceWith(`http POST ${address}/a ${status}`);
});

it('fails once after 15 s without an answer', async () => {
  answer = [0, ''];
  const [onReply, onFailure] = [vi.fn(), vi.fn()];
  httpUtil.get(address, '', onReply, onFailure);
  await vi.waitFor(() => expect(asked.length).toBe(1));
  clock.advance(14_999);
  expect(onFailure).not.toHaveBeenCalled();
  clock.advance(1);
  // Waits in real time for the aborted fetch to reject. That second failure finds the request
  // already settled, so the count stays at one.
  await new Promise(soon => setTimeout(soon, 20));
  expect([onReply.mock.calls.length, onFailure.mock.calls]).toEqual([0, [[{ status: 0 }]]]);
});

it('signs in to the login server as JSON and hands its flat answer on', async () => {
  answer = [200, '{"retcode":200,"secret":"s"}'];
  netEngine.init(ConnectType.http, `${address}/login/loginGame`);
  const identity = { formatSendBody: () => ({ openid: 'test001', platform: 0 }) };
  const reply = await new Promise(end => loginServiceProxy.loginServer(identity, end));
  expect(reply).toEqual({ retcode: 200, secret: 's' });
  expect(asked[0]).toMatchObject({
    url: '/login/loginGame',
    body: '{"head":{"cmd":"login"},"body":{"openid":"test001","platform":0}}',
  });
});

/** Posts a request in the HTTP form and plays the answers. */
function send(): { callback: ReturnType<typeof vi.fn>; posts: Parameters<typeof httpUtil.post>[] } {
  // Each entry holds the arguments of one call in order: index 2 is the reply handler and index 3
  // the failure handler.
  const posts: Parameters<typeof httpUtil.post>[] = [];
  vi.spyOn(httpUtil, 'post').mockImplementation((...args) => void posts.push(args));
  netEngine.init(ConnectType.http, address);
  const request = new SendData();
  request.isBinary = false;
  const callback = vi.fn();
  request.init({ cmd: 184 }, {}, true, callback);
  netEngine.sendData(request);
  return { callback, posts };
}

it('posts ten times, 5 s apart, and then lets the player try again', () => {
  const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
  const notice = vi.spyOn(uicreator, 'showEmailTip').mockImplementation(() => {});
  vi.spyOn(uicreator, 'hideWaiting').mockImplementation(() => {});
  const { callback, posts } = send();
  // The first post and nine repeats make ten, which is why the last retry toast counts 9. The
  // tenth failure brings the final toast and no further post.
  for (let count = 1; count <= 10; count++) {
    expect(posts.length).toBe(count);
    posts.at(-1)![3]!({ status: 0 });
    clock.advance(5000);
  }
  expect(toast.mock.calls.slice(-2)).toEqual([['网络请求失败，第9次重连中'], ['请求超时，请检查您的网络']]);
  expect(callback.mock.calls).toEqual([[{ head: { result: -100001 } }]]);
  expect(notice).toHaveBeenCalledExactlyOnceWith(0, undefined, expect.any(Function));
  // Runs the handler given to the notice, as a tap would, and expects an eleventh post.
  notice.mock.lastCall![2]!();
  expect(posts.length).toBe(11);
});

it('hands pushes on before the reply, and a refused session to the notice alone', () => {
  const order: unknown[] = [];
  vi.spyOn(globalManager, 'notifyMsgListener').mockImplementation(pushes => {
    order.push(pushes);
    // A listener that throws must not keep the reply from its callback.
    throw new Error('oops');
  });
  const notice = vi.spyOn(uicreator, 'showEmailTip').mockImplementation(() => {});
  const { callback, posts } = send();
  const stop = onConnectionLost(() => order.push('nobody answers'));
  callback.mockImplementation(({ head }) => order.push(head.result));
  const rl = [{ head: { cmd: 602 }, body: {} }];
  posts[0]![2]!({ head: { result: 1 }, body: { rl } });
  posts[0]![2]!({ head: { result: 2 }, body: { rl: [] } });
  posts[0]![2]!({ head: { result: -8002 }, body: { rl } });
  stop();
  // The empty `rl` of the second answer is not handed on. The answer with -8002 loses both its
  // pushes and its reply and reaches the `onConnectionLost` listener instead.
  expect(order).toEqual([rl, 1, 2, 'nobody answers']);
  expect(notice).toHaveBeenCalledExactlyOnceWith(2, undefined, undefined);
});

it('reaches other machines by secure schemes where the page is secure', () => {
  const urls = ['ws://a.b/websocket', 'http://a.b/', 'ws://127.0.0.1:9100/', 'wss://a.b/'];
  // With no secure page around, the addresses come back unchanged.
  expect(urls.map(secured)).toEqual(urls);
  vi.stubGlobal('location', { protocol: 'https:' });
  expect(urls.map(secured)).toEqual([
    'wss://a.b/websocket',
    'https://a.b/',
    'ws://127.0.0.1:9100/',
    'wss://a.b/',
  ]);
  vi.unstubAllGlobals();
  expect(shown('wss://a.b/connect_ups?id=7')).toBe('wss://a.b/connect_ups');
});
