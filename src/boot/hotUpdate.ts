/*
 * Brings a native build up to date: it compares versions, asks the player, downloads and restarts.
 * jianchaUpdate makes the manager and starts the check, whose events go to checkCb. A new version
 * opens the confirm box, its button calls hotUpdate, and the events of the download go to
 * updateCb, which ends in restart. _updating keeps a download from being started while the check
 * or another download is running. isNeedForceUpdate, set while versions are compared, turns the
 * same button into the way to the store page.
 */
import { Component, type Label, type Node, type ProgressBar, sounds, storage } from '~/engine';
import { format } from '~/words/format';
import type { AssetsManager, UpdateEvent, Updater } from './assetsManager';

const FOLDER = 'pemo-remote-asset';
const SEARCH_PATHS = 'HotUpdateSearchPaths';
const updater = (): Updater | undefined => globalThis.gameHost?.updater;
/**
 * A count that is missing shows as 0.00; 1572864 bytes show as 1.50.
 */
const megabytes = (bytes = 0) => (bytes / 1024 / 1024).toFixed(2);
/**
 * A part that isn't a number counts as 0: "1.x.3" gives [1, 0, 3].
 */
const numbers = (version: string) => version.split('.').map(part => Number(part) || 0);

/**
 * Negative when the remote version is newer. A higher second number can't be downloaded: `force` says so.
 */
export function compareVersions(local: string, remote: string): { order: number; force: boolean } {
  const mine = numbers(local);
  const theirs = numbers(remote);
  // Asked before the parts are compared one by one: local 1.2.9 against remote 1.3.0 has 3 > 2 and
  // ends here with force.
  if ((theirs[1] ?? 0) > (mine[1] ?? 0)) return { order: -1, force: true };
  // The first part that differs decides, and a part the remote version lacks counts as 0. Local
  // 1.2.5 against remote 1.2.3 differs at index 2 and gives 5 - 3 = 2, so nothing newer is there.
  const at = mine.findIndex((n, i) => n !== (theirs[i] ?? 0));
  if (at >= 0) return { order: mine[at]! - (theirs[at] ?? 0), force: false };
  // All local parts have matched by now, so only further remote parts can make a difference: 1.2
  // against 1.2.1 gives -1, equal versions give 0.
  return { order: theirs.length > mine.length ? -1 : 0, force: false };
}

/** A path that stays inside the storage folder. */
export const isInside = (path: string) =>
  !/^([/\\]|[a-z]:)/i.test(path) && !path.split(/[/\\]/).includes('..');

/** The part of the boot scene that brings a native build up to date. */
export abstract class HotUpdate extends Component {
  progressBar!: ProgressBar;
  loadingInfo!: Label;
  updateConfirm!: Node;
  contentT!: Label;
  T_hotupdate!: Label;
  isNeedForceUpdate = false;
  _storagePath = '';
  _am?: AssetsManager;
  _updating = false;

  abstract enterLoginScene(): void;
  abstract checkFail(): void;

  get manifestUrl(): string {
    return updater()?.manifestUrl ?? '';
  }

  /** Starts the version check; a browser has nothing to check. */
  jianchaUpdate(): void {
    const host = updater();
    if (!host) {
      this.enterLoginScene();
      return;
    }
    this._storagePath = `${host.writablePath || '/'}${FOLDER}`;
    const am = host.createManager(this._storagePath, (local, remote) => {
      const { order, force } = compareVersions(local, remote);
      // The manager takes back a number only, so the flag carries the other half of the answer to
      // checkCb and hotUpdate.
      if (force) this.isNeedForceUpdate = true;
      return order;
    });
    this._am = am;
    // Both must hold for a file to be accepted: its path stays in the folder, and its digest
    // equals the one listed for it.
    am.setVerifyCallback((digest, asset) => isInside(asset.path) && digest === asset.md5);
    if (am.uninited) am.loadLocalManifest(this.manifestUrl);
    // Without a loaded local manifest at an https address the check ends here, before a callback
    // is set or _updating is raised.
    if (!am.localManifest?.loaded || !am.localManifest.url.startsWith('https://')) {
      this.checkFail();
      return;
    }
    // Set before checkUpdate, so that no event of the check can come before its listener.
    am.setEventCallback(event => this.checkCb(event));
    this._updating = true;
    am.checkUpdate();
  }

  checkCb({ code }: UpdateEvent): void {
    const am = this._am!;
    // Looked at before the code, so whichever event follows the comparison shows the store box.
    // _updating stays true on this way; hotUpdate isn't held up by it, as it looks at the same
    // flag first.
    if (this.isNeedForceUpdate) {
      this.progressBar.node.active = false;
      this.updateConfirm.active = true;
      this.contentT.string = '发现新的版本,点击前往下载,祝您游戏愉快！';
      this.T_hotupdate.string = '更新';
      return;
    }
    switch (code) {
      case 'no-local-manifest':
      case 'download-manifest-failed':
      case 'up-to-date':
        this.enterLoginScene();
        break;
      case 'parse-manifest-failed':
        this.checkFail();
        break;
      case 'new-version':
        this.progressBar.node.active = false;
        this.updateConfirm.active = true;
        // The size in the text below is read after this call; keep that order.
        am.prepareUpdate();
        this.contentT.string = format(
          '需更新部分内容才可进入游戏，更新包大小为%sMB，是否更新？',
          megabytes(am.totalBytes),
        );
        break;
      default:
        // Any other code is no end of the check: the callback stays, and so does _updating.
        return;
    }
    // The check is over. If _updating stayed true, hotUpdate would return before it starts the
    // download.
    am.setEventCallback();
    this._updating = false;
  }

  /** The confirm box's button: the store page, or the download. */
  hotUpdate(): void {
    if (this.isNeedForceUpdate) {
      const host = updater();
      host?.openUrl(host.storePage);
      return;
    }
    this.updateConfirm.active = false;
    this.progressBar.node.active = true;
    this.progressBar.node.stopAllActions();
    const am = this._am;
    // A second tap, or a tap while the check is still running, changes the box and the bar but
    // starts nothing.
    if (!am || this._updating) return;
    am.setEventCallback(event => this.updateCb(event));
    if (am.uninited) am.loadLocalManifest(this.manifestUrl);
    this._updating = true;
    am.update();
  }

  updateCb(event: UpdateEvent): void {
    switch (event.code) {
      case 'progress':
        this.progressBar.progress = event.percent ?? 0;
        this.loadingInfo.string = format(
          '更新中... (%sM/%sM)',
          megabytes(event.downloadedBytes),
          megabytes(event.totalBytes),
        );
        break;
      case 'finished':
        this.loadingInfo.string = '更新成功,点击进入游戏';
        this.restart();
        break;
      case 'no-local-manifest':
      case 'download-manifest-failed':
      case 'parse-manifest-failed':
      case 'up-to-date':
        this._am!.setEventCallback();
        this._updating = false;
        this.checkFail();
        break;
      // With _updating cleared, another call of hotUpdate can start the download again; it sets
      // the callback anew.
      case 'failed':
        this._updating = false;
        this.checkFail();
        break;
      case 'asset-failed':
      case 'decompress-failed':
        this.checkFail();
        break;
    }
  }

  /** The new files are found first from now on. */
  private restart(): void {
    const host = updater()!;
    this._am!.setEventCallback();
    // A Set keeps the first place of each path, so the manifest's paths stay in front and none
    // comes twice: [new, old] and [old, base] give [new, old, base].
    const paths = [...new Set([...this._am!.localManifest!.searchPaths, ...host.searchPaths])];
    // The list goes to the storage and to the host before the restart ends this run.
    storage.set(SEARCH_PATHS, JSON.stringify(paths));
    host.searchPaths = paths;
    sounds.stopAll();
    host.restart();
  }
}
