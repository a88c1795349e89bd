/*
 * Holds the wire format to its rules, from the generated schema files through command names and
 * message bodies to the frames around them. Bodies are mostly encoded and decoded again;
 * handwritten bytes stand in where the encoder would not produce the case. The codec remembers
 * across tests which warnings it has given, so a text reported once stays silent for the rest of
 * the file.
 */
import { readFileSync } from 'node:fs';
import { afterEach, expect, it, vi } from 'vitest';
import { generate } from '../../scripts/wire';
import cmdConfig, { replyMessage } from './cmdConfig';
import { decode, encode, isBare } from './codec';
import { readReply, readRequest, writeReply, writeRequest } from './frame';
import { bodyRequests, callbackRequests, commands } from './schema.generated';

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllEnvs();
});

it('has generated files that belong to the schema', () => {
  for (const [file, text] of Object.entries(generate())) {
    expect(readFileSync(new URL(file, import.meta.url), 'utf8'), `${file}: run scripts/wire.ts`).toBe(text);
  }
});

it('names commands both ways and knows the messages of their frames', () => {
  const ranges = [
    [101, 255],
    [401, 473],
    [501, 599],
    [601, 634],
    [701, 754],
    [801, 853],
    [1001, 1040],
  ] as const;
  // Both ends count: [601, 634] gives 34 numbers. Commands outside these ranges are allowed, but
  // none within may be missing.
  const numbers = ranges.flatMap(([from, to]) => Array.from({ length: to - from + 1 }, (_, i) => from + i));
  expect(Object.values(commands)).toEqual(expect.arrayContaining(numbers));
  expect([cmdConfig.login, cmdConfig[104], cmdConfig[300]]).toEqual([102, 'heart_beat', undefined]);
  // 610 and 615 lie in the push range and keep their bare names, 701 gets `Back`, and 300 has no
  // command at all.
  expect([102, 610, 615, 701, 300].map(replyMessage)).toEqual([
    'loginBack',
    'updateRechargeActivity',
    'commonCode',
    'getRevoltInfoBack',
    undefined,
  ]);
  expect(Object.keys(bodyRequests).length).toBeGreaterThanOrEqual(291);
  expect(Object.keys(callbackRequests).length).toBeGreaterThanOrEqual(174);
});

it('fills in what was not sent', () => {
  // `feats` is too large for 32 bits. The empty `playerLog` still goes out as a record and returns
  // with defaults, while `instanceVo`, never given, stays undefined.
  const sent = encode('loginBack', {
    feats: 5_000_000_000,
    new: true,
    generalList: [{ id: 3 }],
    playerLog: {},
  });
  const body = decode('loginBack', sent);
  expect(body).toMatchObject({
    feats: 5_000_000_000,
    new: true,
    share: false,
    coins: 0,
    sid: '',
    runeList: [],
  });
  expect(body.generalList).toMatchObject([{ id: 3, level: 0, skillLevel: [] }]);
  expect(body.playerLog).toMatchObject({ levyNum: 0, generalLogList: [] });
  expect(body.instanceVo).toBeUndefined();
  expect(Object.getPrototypeOf(body)).toBe(Object.prototype);

  // Each decode must make its own lists; a shared default would let this push show up in `body`.
  const other = decode('loginBack', sent);
  other.runeList.push({} as never);
  expect(body.runeList).toEqual([]);
  expect([isBare(decode('attackBack', new Uint8Array())), isBare(body)]).toEqual([true, false]);
});

// In the first row 8, 0 is field 1 with 0, and 16, 7 is field 2 with 7. The tag 250, 1 means field
// 31 with a length, here one byte, which has to be skipped.
it.each([
  [
    'an explicit 0 and an unknown field',
    'updateTypeValue',
    [8, 0, 16, 7, 250, 1, 1, 9],
    { type: 0, value: 7 },
  ],
  ['a negative number', 'commonCode', encode('commonCode', { code: -8001 }), { code: -8001 }],
  ['fields of a message without any', 'heart_beatBack', [8, 1, 18, 1, 65], {}],
  ['a number as text', 'getTeamInfo', encode('getTeamInfo', { userId: '12' as never }), { userId: 12 }],
  ['a text as number', 'changeHead', encode('changeHead', { head: 38 as never }), { head: '38' }],
  [
    'a map',
    'getSecretAreaInfoBack',
    encode('getSecretAreaInfoBack', { prop: { hpMax: 0.05 } }),
    { prop: { hpMax: 0.05 }, buffIds: [] },
  ],
  [
    'all beside a name that was cut within a letter',
    'loginBack',
    encode('loginBack', { userName: '云\ud83d', level: 7 }),
    { userName: expect.stringMatching(/^云\ufffd+$/), level: 7 },
  ],
])('reads %s', (_, message, bytes, body) => {
  expect(decode(message, new Uint8Array(bytes))).toMatchObject(body);
});

// 15 is field 1 with wire type 7, which doesn't exist; 10, 9 announces nine bytes where one
// follows. `constructor` is a name that ordinary objects inherit, so a careless lookup would find
// something.
it.each([
  ['a wrong wire type', 'heart_beatBack', [15]],
  ['a length past the end', 'changeName', [10, 9, 65]],
  ['a message that is none', 'constructor', []],
])('throws for %s', (_, message, bytes) => {
  expect(() => decode(message, new Uint8Array(bytes))).toThrow();
});

it('tells once what stays behind, and lets no test pass with a field that nobody knows', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const unknown = { level: 2 ** 40, playerLog: { oops: 1 }, constructor: 1 } as never;
  // In test mode `level` is clamped and reported before `playerLog` throws. The two development
  // runs therefore add only the two unknown fields, which makes three warnings in this order.
  expect(() => encode('loginBack', unknown)).toThrow('PlayerLogVo has no field "oops"');
  vi.stubEnv('MODE', 'development');
  for (let i = 0; i < 2; i++) encode('loginBack', unknown);
  expect(warn.mock.calls.flat()).toEqual([
    expect.stringContaining('level'),
    'PlayerLogVo has no field "oops"',
    'loginBack has no field "constructor"',
  ]);
  // This message is declared empty on purpose, so its extra field is dropped without a warning or
  // an error.
  expect(encode('getInstanceReward', { instanceId: 400105 }).length).toBe(0);
  expect(warn).toHaveBeenCalledTimes(3);
});

it('frames requests and replies', () => {
  const request = writeRequest(104, new Uint8Array(), 1_700_000_000_000);
  // The time is kept modulo 2^32: 1,700,000,000,000 leaves 3,487,918,080, which is cf e5 68 00.
  expect([...request]).toEqual([0, 104, 0xcf, 0xe5, 0x68, 0, 0, 0, 0, 0]);
  const body = new Uint8Array([1, 2, 3]);
  expect(readRequest(writeRequest(1040, body, 5))).toEqual({ cmd: 1040, sendTime: 5, body });

  const reply = writeReply(615, -8001, body, 7);
  const longer = new Uint8Array([...reply, 9, 9]);
  expect(readReply(longer)).toEqual({ cmd: 615, sendTime: 7, result: -8001, body });
  // The reply has 12 bytes of head and 3 of body. Cut to 14, it still tells command and result but
  // has no body; cut to 11, it is nothing.
  expect(readReply(reply.subarray(0, 14))).toEqual({ cmd: 615, sendTime: 7, result: -8001, body: undefined });
  expect([readReply(reply.subarray(0, 11)), readRequest(request.subarray(0, 9))]).toEqual([
    undefined,
    undefined,
  ]);
});
