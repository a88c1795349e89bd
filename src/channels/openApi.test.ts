/*
 * Pins the combined channel number and the signed address against fixed values.
 */
import { expect, test } from 'vitest';
import { channelCode, signedAddress } from './openApi';

test.each([
  [{}, 101_329, 185, 1_329_185],
  [{}, 101_232, 185, 1_232_185],
  [{ app_id: '101304', cch_id: '222' }, 101_232, 185, 1_304_222],
])('app and channel %o make one number', (ids, app, channel, code) => {
  // 101232 leaves 1232, and 1232 * 1000 + 185 is 1232185; the last row shows ids given as text.
  expect(channelCode(ids, app, channel)).toBe(code);
});

test('a call is signed over its command, the key, its own text and a number, and escapes what is typed', () => {
  const call = {
    mod: 'gift',
    op: 'checkcdkey',
    cmd: 100_001,
    signed: 'a&b',
    fields: { card: 'a&b', level: 3 },
  };
  // Number and key are passed in, which keeps the digest repeatable.
  const address = new URL(signedAddress(call, 123_456, 'secret'));
  // md5 of "100001secreta&b123456"
  expect(address.search).toBe(
    '?mod=gift&op=checkcdkey&cmd=100001&key=b98f1b99d8971fb332ef625147600a9e&randnum=123456&card=a%26b&level=3',
  );
});
