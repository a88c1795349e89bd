/** What the asset manager of the native build tells while it checks and downloads. */
export type UpdateCode =
  | 'no-local-manifest'
  | 'download-manifest-failed'
  | 'parse-manifest-failed'
  | 'new-version'
  | 'up-to-date'
  | 'progress'
  | 'asset-updated'
  | 'asset-failed'
  | 'decompress-failed'
  | 'finished'
  | 'failed';

export interface UpdateEvent {
  code: UpdateCode;
  /** Share that is done, 0 to 1. */
  percent?: number;
  downloadedBytes?: number;
  totalBytes?: number;
}

/** A file that the remote manifest lists. */
export interface UpdateAsset {
  path: string;
  md5: string;
}

/** The hot-update service of a native host. */
export interface AssetsManager {
  /** Accepts a downloaded file or rejects it. */
  setVerifyCallback(verify: (digest: string, asset: UpdateAsset) => boolean): void;
  readonly uninited: boolean;
  loadLocalManifest(url: string): void;
  readonly localManifest?: { loaded: boolean; searchPaths: string[]; url: string };
  setEventCallback(listener?: (event: UpdateEvent) => void): void;
  checkUpdate(): void;
  prepareUpdate(): void;
  readonly totalBytes: number;
  update(): void;
}

/** What a native host offers to bring its build up to date. */
export interface Updater {
  /** The manifest that the build carries. */
  manifestUrl: string;
  writablePath: string;
  searchPaths: string[];
  createManager(storagePath: string, compare: (local: string, remote: string) => number): AssetsManager;
  openUrl(url: string): void;
  restart(): void;
  storePage: string;
}
