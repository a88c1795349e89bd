/*
 * Drives HotUpdate through a hand-made update service, without network or files. `start` installs
 * a host and begins the check, the tests then send the service's events by `say`, and the outcome
 * is read from three logs: what the host was asked, what the service was asked, and which way out
 * the component took. Each test gets a new component, and the global host is removed afterwards.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { director, Label, Node, ProgressBar, storage } from '~/engine';
import type { AssetsManager, UpdateCode, UpdateEvent, Updater } from './assetsManager';
import { compareVersions, HotUpdate } from './hotUpdate';

test.each([
  ['1.2.5', '1.3.0', { force: true, order: -1 }],
  ['1.9.0', '2.0.0', { force: false, order: -1 }],
  ['1.0.1', '1.0.2', { force: false, order: -1 }],
  ['1.0.1', '1.0.1.3', { force: false, order: -1 }],
  ['1.0.1.3', '1.0.1', { force: false, order: 3 }],
  ['1.0.1', '1.0.1', { force: false, order: 0 }],
  ['1.0.10', '1.0.9', { force: false, order: 1 }],
])('%s here and %s there', (local, remote, expected) => {
  expect(compareVersions(local, remote)).toEqual(expected);
});

const MANIFEST = 'app/project.manifest';

/** A native build whose update service says what the test wants. */
class Service implements AssetsManager {
  uninited = true;
  localManifest?: AssetsManager['localManifest'];
  totalBytes = 3 * 1024 * 1024;
  done: string[] = [];
  verify!: (digest: string, asset: { path: string; md5: string }) => boolean;
  private tell?: (event: UpdateEvent) => void;

  constructor(
    private readonly manifest = 'https://update.example/project.manifest',
    readonly compare: (local: string, remote: string) => number = () => 0,
  ) {}
  setVerifyCallback(verify: Service['verify']): void {
    this.verify = verify;
  }
  setEventCallback(tell?: Service['tell']): void {
    this.tell = tell;
  }
  loadLocalManifest(path: string): void {
    this.uninited = false;
    // `loaded` holds only for the path that the host named, and `url` is the address under test,
    // which has to be secure.
    this.localManifest = { loaded: path === MANIFEST, searchPaths: ['new/', 'both/'], url: this.manifest };
  }
  checkUpdate(): void {
    this.done.push('check');
  }
  prepareUpdate(): void {
    this.done.push('prepare');
  }
  update(): void {
    this.done.push('update');
  }
  say(code: UpdateCode, more: Partial<UpdateEvent> = {}): void {
    // Events are dropped once the listener has been taken away.
    this.tell?.({ code, ...more });
  }
}

/**
 * Replaces both ways out by a log, so no scene or package is loaded.
 */
class Boot extends HotUpdate {
  ways: string[] = [];
  enterLoginScene(): void {
    this.ways.push('login');
  }
  checkFail(): void {
    this.ways.push('failed');
  }
}

let boot: Boot;
let service: Service;
let host: Updater & { done: string[] };

/**
 * Starts the check with a new host and service but keeps the same `boot`, so `ways` goes on
 * growing when a test calls this twice.
 */
function start(manifest?: string): void {
  const done: string[] = [];
  host = {
    done,
    manifestUrl: MANIFEST,
    writablePath: '/data/',
    searchPaths: ['both/', 'old/'],
    storePage: 'https://store.example/game',
    createManager: (path, compare) => {
      // The storage path is the first entry of the host's log; later tests skip it or look at the
      // last entry.
      done.push(path);
      service = new Service(manifest, compare);
      return service;
    },
    openUrl: url => done.push(url),
    restart: () => done.push('restart'),
  };
  globalThis.gameHost = { updater: host };
  boot.jianchaUpdate();
}

beforeEach(() => {
  const part = <T>(type: new () => T) => new Node().addComponent(type as never) as T;
  boot = director.canvas.addChild(new Node()).addComponent(Boot);
  boot.progressBar = part(ProgressBar);
  boot.loadingInfo = part(Label);
  boot.contentT = part(Label);
  boot.T_hotupdate = part(Label);
  boot.updateConfirm = new Node();
  // Hidden at first, so that a test can see the question appear.
  boot.updateConfirm.active = false;
});
afterEach(() => {
  globalThis.gameHost = undefined;
});

test('a browser goes on at once', () => {
  boot.jianchaUpdate();
  expect(boot.ways).toEqual(['login']);
});

// The same kind of trouble has different ends: a manifest that can't be fetched still lets the
// player in, one that can't be parsed stops the start. Progress during the check decides nothing.
test.each<[UpdateCode, string[]]>([
  ['up-to-date', ['login']],
  ['no-local-manifest', ['login']],
  ['download-manifest-failed', ['login']],
  ['parse-manifest-failed', ['failed']],
  ['progress', []],
])('the check ends with %s', (code, ways) => {
  start();
  expect([host.done, service.done]).toEqual([['/data/pemo-remote-asset'], ['check']]);
  service.say(code);
  expect(boot.ways).toEqual(ways);
});

test('asks before it downloads, tells how far it is, and starts anew with the new files first', () => {
  start();
  service.say('new-version');
  expect([boot.updateConfirm.active, boot.progressBar.node.active]).toEqual([true, false]);
  // The service's total is 3 * 1024 * 1024 bytes, shown as 3.00MB.
  expect(boot.contentT.string).toContain('3.00MB');
  boot.hotUpdate();
  expect(service.done).toEqual(['check', 'prepare', 'update']);
  // 1572864 / 1048576 = 1.5, hence 1.50M of 3.00M.
  service.say('progress', { percent: 0.5, downloadedBytes: 1572864, totalBytes: 3145728 });
  expect([boot.progressBar.progress, boot.loadingInfo.string]).toEqual([0.5, '更新中... (1.50M/3.00M)']);
  service.say('finished');
  expect(host.done.at(-1)).toBe('restart');
  // The manifest's folders go before the host's, and `both/`, which is in the two lists, stays
  // once at its earlier place.
  expect(host.searchPaths).toEqual(['new/', 'both/', 'old/']);
  expect(JSON.parse(storage.get('HotUpdateSearchPaths')!)).toEqual(host.searchPaths);
  // The restart takes the place of the login scene, so neither way out is used.
  expect(boot.ways).toEqual([]);
});

// `up-to-date` lets the player in after a check but counts as a failure here, once the download
// has begun: the meaning of a code depends on the phase.
test.each<UpdateCode>(['up-to-date', 'failed', 'asset-failed', 'decompress-failed'])(
  'a download that ends with %s fails',
  code => {
    start();
    service.say('new-version');
    boot.hotUpdate();
    service.say(code);
    expect(boot.ways).toEqual(['failed']);
  },
);

test('a version too far ahead leads to the store, again and again', () => {
  start();
  // Calls the comparison that was handed to the manager, as a native service would. The second
  // number rises from 0 to 1, and that result is remembered for the later tap.
  service.compare('1.0.0', '1.1.0');
  service.say('new-version');
  boot.hotUpdate();
  boot.hotUpdate();
  expect(host.done.slice(1)).toEqual([host.storePage, host.storePage]);
  // Neither `prepare` nor `update` follows, so nothing is downloaded however often the button is
  // tapped.
  expect(service.done).toEqual(['check']);
});

test('takes only files with the right digest that stay in its folder, from a secure address', () => {
  start();
  const takes = (path: string, digest = 'a') => service.verify(digest, { path, md5: 'a' });
  expect([takes('src/main.js'), takes('src/main.js', 'b')]).toEqual([true, false]);
  // Paths that climb out, even from within as `a/../../x` does, and absolute ones of either system
  // are refused although their digest matches.
  for (const path of ['../x', 'a/../../x', '/etc/x', '\\x', 'C:/x']) expect(takes(path)).toBe(false);
  start('http://update.example/project.manifest');
  // The second start has a service of its own, whose empty log shows that the http address was
  // refused before any check.
  expect([boot.ways, service.done]).toEqual([['failed'], []]);
});
