import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import config from '~/boot/config';
import { type HandClock, useClock } from '~/engine/clock';
import { takeClock } from './testing';
import uploadHeadImg, { headImageFrame } from './uploadHeadImg';

class Service {
  static last?: Service;
  readonly pieces: Uint8Array[] = [];
  onopen?: () => void;
  onmessage?: ((event: { data: unknown }) => void) | null;
  close = vi.fn();
  constructor(readonly url: string) {
    Service.last = this;
  }
  send(piece: Uint8Array): void {
    this.pieces.push(piece);
  }
}

const player = { playerId: 7, sid: '勇' };
/**
 * Every picture byte is 5, so the first one can be recognised inside the frame.
 */
const image = (bytes: number) => ({ buffer: new Uint8Array(bytes).fill(5), width: 64, height: 48 });
let clock: HandClock;

beforeEach(() => {
  clock = takeClock();
  vi.stubGlobal('WebSocket', Service);
  Service.last = undefined;
  config.uploadImg = 'wss://images.invalid/';
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

afterEach(() => {
  config.uploadImg = undefined;
  useClock();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

it('frames the record and the picture', () => {
  const frame = headImageFrame(player, image(300));
  const view = new DataView(frame.buffer);
  const length = view.getUint32(1);
  const text = new TextDecoder().decode(frame.subarray(5, 5 + length));
  // encodeURI escapes braces and quotes but leaves colons and commas, and the one character of the
  // key becomes its three UTF-8 bytes.
  expect(text).toMatch(/^%7B%22head%22:%7B%22userId%22:7,%22userKey%22:%22%E5%8B%87%22%7D,%22body%22/);
  expect(JSON.parse(decodeURI(text)).body).toEqual({
    channel: 'MQQ',
    type: 'png',
    size: 300,
    width: 64,
    height: 48,
  });
  // Ten bytes of framing and 300 of picture make 310 beside the text; the picture's length stands
  // right after the text, and its first byte four further on.
  expect([frame.length, frame[0], view.getUint32(5 + length), frame[9 + length], frame.at(-1)]).toEqual([
    310 + length,
    0xaa,
    300,
    5,
    0xdd,
  ]);
});

// The rows lie on the edges: exactly one full piece, one byte more, and one byte more than two.
it.each([
  [4096, [4096]],
  [4097, [4096, 1]],
  [8193, [4096, 4096, 1]],
])('sends a frame of %i bytes in pieces', (size, pieces) => {
  // Everything in the frame but the picture. The record spells out the picture's size in decimal,
  // so this holds only while that size has four digits, as in each row.
  const rest = headImageFrame(player, image(1000)).length - 1000;
  uploadHeadImg(player, image(size - rest), vi.fn());
  Service.last!.onopen!();
  expect(Service.last!.pieces.map(piece => piece.length)).toEqual(pieces);
});

it('takes one answer, no broken one, and does not wait for ever', () => {
  const callback = vi.fn();
  for (const data of ['{"url":"a"}', 'oops']) {
    uploadHeadImg(player, image(1), callback);
    Service.last!.onmessage!({ data });
    // A broken answer ends the connection just as a good one does, but only the good one reaches
    // the callback.
    expect([Service.last!.close.mock.calls.length, Service.last!.onmessage]).toEqual([1, null]);
  }
  uploadHeadImg(player, image(1), callback);
  // No answer comes this time, so the time-out has to close the socket.
  clock.advance(15_000);
  expect(Service.last!.close).toHaveBeenCalledOnce();
  expect(callback.mock.calls).toEqual([[{ url: 'a' }]]);
});

it.each([
  ['ws://images.invalid/', false],
  ['ws://127.0.0.1.images.invalid/', false],
  [undefined, false],
  ['ws://127.0.0.1:9100/', true],
])('reaches %s: %s', (address, isReached) => {
  config.uploadImg = address;
  uploadHeadImg(player, image(1), vi.fn());
  expect(!!Service.last).toBe(isReached);
});
