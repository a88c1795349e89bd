/*
 * Feeds damaged input to the network layer and checks that it still serves a good request
 * afterwards. One test sends spoilt binary frames through a fake socket, the other spoilt JSON
 * through a stubbed `fetch`. The damage comes from a seeded generator, so adding or moving a call
 * to `random` changes what follows it. Listeners throw as well, which mixes failures of consumers
 * with those of the input.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import ConnectType from '~/data/enums/ConnectType';
import globalManager from '~/data/globalManager';
import { type HandClock, useClock } from '~/engine/clock';
import uicreator from '~/ui/uicreator';
import cmdConfig, { replyMessage } from './cmdConfig';
import { encode } from './codec';
import { writeReply } from './frame';
import httpUtil from './httpUtil';
import netEngine from './netEngine';
import SendData from './SendData';
import serviceProxy from './serviceProxy';
import { FakeSocket, takeClock } from './testing';

const FRAMES = 8000;
const ANSWERS = 2000;

const traceLimit = Error.stackTraceLimit;
let clock: HandClock;
let seed: number;
/** A whole number below a limit; the same row in every run. */
function random(below: number): number {
  // `Math.imul` and `>>> 0` keep the seed an unsigned 32-bit number. From seed 7 the next is
  // 3,429,651,764, about 0.799 of 2^32, so `random(4)` gives 3.
  seed = (Math.imul(seed, 1_103_515_245) + 12_345) >>> 0;
  return Math.floor((seed / 2 ** 32) * below);
}

beforeEach(() => {
  seed = 7;
  Error.stackTraceLimit = 0;
  clock = takeClock();
  vi.stubGlobal('WebSocket', FakeSocket);
  FakeSocket.all = [];
  for (const level of ['info', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockImplementation(() => {});
  for (const name of ['showEmailTip', 'showToast', 'showWaiting', 'hideWaiting', 'showDoneLayer'] as const) {
    vi.spyOn(uicreator, name).mockImplementation(() => {});
  }
  globalManager.is8001 = false;
});

afterEach(() => {
  Error.stackTraceLimit = traceLimit;
  // The engine is shared and the second test leaves it on HTTP, so it is closed and put back to
  // the web socket.
  netEngine.close();
  netEngine.init(ConnectType.webSocket, '');
  globalManager.is8001 = false;
  useClock();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

/** Frames as a server sends them, before they are spoilt. */
function frames(): Uint8Array[] {
  const items = Array.from({ length: 20 }, (_, id) => ({ itemId: 10_000 + id, num: 5 }));
  const changeList = items.map((item, id) => ({ ...item, id, level: 3 }));
  const sent = {
    loginBack: encode('loginBack', {
      sid: 's',
      userName: '勇者',
      backpackList: items,
      playerLog: { levyNum: 3 },
    }),
    syncItemInfo: encode('syncItemInfo', { changeList, propList: [{ itemId: 10_001, num: 2 ** 40 }] }),
    getSecretAreaInfoBack: encode('getSecretAreaInfoBack', { prop: { hpMax: 0.5 }, buffIds: [1, 2, 3] }),
  };
  const bodies = Object.entries(sent);
  // The table maps both ways, so its values mix numbers and names; only the numbers are commands
  // to frame.
  return Object.values(cmdConfig)
    .filter(cmd => typeof cmd === 'number')
    .map(cmd => {
      // A command without a sample of its own gets the body of another message: 104 % 3 is 2, the
      // secret area's. Even unspoilt, such a frame doesn't fit its command.
      const body =
        bodies.find(([name]) => name === replyMessage(cmd))?.[1] ?? bodies[cmd % bodies.length]![1];
      return writeReply(cmd, 1, body);
    });
}

function spoil(frame: Uint8Array): Uint8Array {
  // `slice` copies, so the good frames stay whole for later rounds. One frame in four is cut,
  // possibly to nothing; writing into an empty one has no effect.
  const spoilt = frame.slice(0, random(4) ? frame.length : random(frame.length + 1));
  for (let changes = random(8); changes > 0; changes--) spoilt[random(spoilt.length)] = random(256);
  return spoilt;
}

it(`survives ${FRAMES} spoilt frames and works on`, () => {
  const pushed = vi.spyOn(globalManager, 'notifyMsgListener').mockImplementation(() => {
    if (!random(3)) throw new Error('a store stumbles');
  });
  netEngine.init(ConnectType.webSocket, 'ws://server/websocket');
  netEngine.connect(() => serviceProxy.login({ secret: 's' }));
  FakeSocket.last.open();
  FakeSocket.last.answer('login');
  const good = frames();
  for (let i = 0; i < FRAMES; i++) {
    // Requests keep going out between the frames, so that damaged replies can meet waiting
    // callbacks too.
    if (!(i % 10)) serviceProxy.getReadInfo(() => {});
    FakeSocket.last.bytes(spoil(good[random(good.length)]!));
  }
  FakeSocket.last.onmessage!({ data: 'no frame' });
  // Guards against an empty success: if nearly all frames were dropped early, the listeners would
  // hardly be reached.
  expect(pushed.mock.calls.length).toBeGreaterThan(FRAMES / 2);

  globalManager.is8001 = false;
  FakeSocket.last.isClosed = false;
  netEngine.connect(() => serviceProxy.login({ secret: 's' }));
  FakeSocket.last.open();
  FakeSocket.last.answer('login');
  const callback = vi.fn();
  serviceProxy.getTeamInfo({ userId: 1 }, callback);
  FakeSocket.last.answer('getTeamInfo', 1, { teamInfo: { lv: 7 } });
  expect(callback.mock.lastCall![0].body.teamInfo.lv).toBe(7);
});

it(`survives ${ANSWERS} spoilt answers over HTTP and works on`, async () => {
  vi.spyOn(globalManager, 'notifyMsgListener').mockImplementation(() => {
    throw new Error('a store stumbles');
  });
  const text = '{"head":{"result":1,"cmd":"login"},"body":{"rl":[{"head":{"cmd":602},"body":{}}],"sid":"s"}}';
  let answer = '';
  let status = 200;
  vi.stubGlobal('fetch', async () => ({ ok: status < 300, status, json: async () => JSON.parse(answer) }));
  netEngine.init(ConnectType.http, 'http://server/game/');
  const request = () => {
    const data = new SendData();
    // Must come before `init`, which replaces the command's number by its name only in the JSON
    // form.
    data.isBinary = false;
    return data;
  };
  let ended = 0;
  // Ends on either callback of `httpUtil.post`, so a failed answer doesn't stall the loop. The
  // request through `netEngine` is not waited for.
  const post = () =>
    new Promise<void>(end => {
      httpUtil.post(
        'http://server/',
        '',
        () => end(),
        () => end(),
      );
      const data = request();
      data.init({ cmd: 184 }, {}, true, () => ended++);
      netEngine.sendData(data);
    });
  // Half as many rounds, since each sends two requests.
  for (let i = 0; i < ANSWERS / 2; i++) {
    // About one letter in 60 becomes a random printable one, codes 32 to 126.
    const letters = [...text].map(letter => (random(60) ? letter : String.fromCharCode(32 + random(95))));
    answer = letters.slice(0, random(4) ? undefined : random(text.length)).join('');
    status = random(5) ? 200 : 200 + random(400);
    await post();
  }
  const before = ended;
  answer = text;
  status = 200;
  await post();
  // Gives the `netEngine` request one more turn, as `post` waits only for the other.
  await Promise.resolve();
  expect(ended).toBe(before + 1);
  clock.advance(60_000);
});
