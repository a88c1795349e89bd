/*
 * Feeds small host records to buildConfig and compares a chosen part of each result, so that
 * members a row doesn't list may change freely.
 */
import { expect, test } from 'vitest';
import { buildConfig, type Host } from './config';

/**
 * The edition counts only with `enable` set, so this sets both. `sdkConfig` comes after the spread
 * and would replace one given in `more`.
 */
const edition = (evn: string, more: Host = {}): Host => ({ ...more, sdkConfig: { enable: true, evn } });

test.each<[string, Host | undefined, Partial<ReturnType<typeof buildConfig>>]>([
  [
    'without a word from the host',
    undefined,
    {
      evn: 'dev',
      version: '1.0.1',
      res_ver: '1.0.1.3',
      isZuzezu: false,
      isNalServer: false,
      isOnepack: false,
      loginServer: 'http://127.0.0.1:9100/login/',
      gameServer: undefined,
    },
  ],
  ['with an edition that does not count', { sdkConfig: { evn: 'minigame' } }, { evn: 'dev' }],
  ['with a version', { sdkConfig: { app_ver: '2.3.0' } }, { version: '2.3.0', res_ver: '2.3.0.3' }],
  ['with the channel as a text', { sdkConfig: { cch_id: '600' } }, { isZuzezu: true }],
  [
    'as mini-game on a phone with little memory',
    edition('minigame', { os: 'ios' }),
    { isMiniGameIOS: true, isCloseCharge: true, isNalServer: true, rechargeLevel: 'miniGame' },
  ],
  [
    'for developers against the publisher',
    { minigameWeb: true },
    { isNalServer: true, loginServer: 'http://127.0.0.1:9100/login/loginByGM/' },
  ],
  [
    'as app',
    edition('ostrelApp', { native: true, servers: { login: 'l.example', gateway: 'g.example' } }),
    {
      isOnepack: true,
      loginServer: 'https://l.example/login/',
      gameServer: 'wss://g.example/connect_ups?id=',
      nalApiServer: 'https://g.example/openapi.php',
    },
  ],
  ['online, which has no server of its own', edition('online'), { loginServer: undefined }],
  [
    'on the platform with lighter visuals',
    { sdkConfig: { platform: 'qq' }, os: 'android' },
    { isQQMinigameAndorid: true, boldRich: true },
  ],
])('%s', (_, host, expected) => expect(buildConfig(host)).toMatchObject(expected));
