/*
 * Checks the development channel's sign-in, the address it asks for game servers, and its resting
 * while the page is hidden. Storage, the document and the managers' methods are replaced within a
 * test, and the hook after each test puts them back so that one test does not colour the next.
 */
import { afterEach, expect, it, vi } from 'vitest';
import globalManager from '~/data/globalManager';
import { storage, useStorage } from '~/engine/storage';
import httpUtil from '~/net/httpUtil';
import audioPlayer from '~/ui/sound/audioPlayer';
import localLogin from './localLogin';

afterEach(() => {
  useStorage();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

it('signs in by the stored id, else by its own', () => {
  const texts = new Map<string, string>();
  useStorage({
    getItem: key => texts.get(key) ?? null,
    setItem: (key, text) => texts.set(key, text),
    removeItem: key => texts.delete(key),
  });
  // The first login finds an empty map, so it falls back to test001 and writes that down; the
  // second finds the max stored in between.
  const onSuccess = vi.fn();
  localLogin.login(onSuccess);
  expect(onSuccess.mock.lastCall![0]).toMatchObject({ openid: 'test001', nick: 'test001', platform: 0 });
  expect(storage.get('openId')).toBe('test001');
  storage.set('openId', 'max');
  localLogin.login(onSuccess);
  expect(onSuccess.mock.lastCall![0].openid).toBe('max');
});

it('asks the development server for the game servers', () => {
  const get = vi.spyOn(httpUtil, 'get').mockImplementation(() => {});
  localLogin.requestServer(() => {});
  expect(get.mock.lastCall!.slice(0, 2)).toEqual(['http://127.0.0.1:9100/gameServer', '']);
});

it('rests while the player is away, and signs in once when they are back', () => {
  // An event target with a hidden flag is all that onForeground needs of a document.
  const page = Object.assign(new EventTarget(), { hidden: false });
  vi.stubGlobal('document', page);
  const calls: string[] = [];
  const note = (name: string) => () => void calls.push(name);
  vi.spyOn(globalManager, 'reLogin').mockImplementation(note('reLogin'));
  vi.spyOn(globalManager, 'stopHeartBeat').mockImplementation(note('stopHeartBeat'));
  vi.spyOn(audioPlayer, 'pauseBgMusic').mockImplementation(note('pause'));
  vi.spyOn(audioPlayer, 'resumeBgMusic').mockImplementation(note('resume'));
  const ready = vi.fn();
  // The second init meets the same document and adds no listener, hence four calls below and not
  // eight, though ready is told both times.
  localLogin.init(ready);
  localLogin.init(ready);
  for (const hidden of [true, false]) {
    page.hidden = hidden;
    page.dispatchEvent(new Event('visibilitychange'));
  }
  expect(calls).toEqual(['pause', 'stopHeartBeat', 'reLogin', 'resume']);
  expect(ready.mock.calls).toEqual([[true], [true]]);
});
