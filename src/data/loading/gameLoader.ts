import config from '~/boot/config';
import { loadPackage } from '~/boot/packages';
import {
  type Asset,
  type AssetKind,
  assets,
  Component,
  Figure,
  isValid,
  Node,
  type Prefab,
  Sprite,
} from '~/engine';
import uiUtils from '~/ui/uiUtils';
import { loadConfigZip, loadData } from './archive';

/** One loaded path and who still uses it. */
interface PoolRecord {
  path: string;
  type: AssetKind;
  obj: Asset;
  /** References handed out and not yet returned. */
  ref: number;
  /** Keys of the asset and of everything below it that this record holds. */
  uuids: Set<string>;
}

export type Instance = Node | unknown;
type InstanceLoaded<T = Node> = (error: Error | undefined, instance: T | null) => void;

/** Gives a path's reference back when its node is destroyed. */
export class AutoRelease extends Component {
  resUrl = '';
  onDestroy(): void {
    loader.releaseInstance(this.resUrl);
  }
}

/** Loads things by path and counts their users, so that each is let go with the last of them. */
class GameLoader {
  readonly resPool = new Map<string, PoolRecord>();
  /** How many records hold each key. */
  readonly uuidTable = new Map<string, number>();
  /** Records without users that wait until nothing loads any more. */
  readonly waitingReleaseRes = new Set<PoolRecord>();
  loadingNum = 0;

  /** Gives one instance and takes one reference: a new node for a prefab, else the shared asset. */
  loadRes<T = Node>(path: string, type: AssetKind, done: InstanceLoaded<T>): void {
    if (this.resPool.has(path)) {
      done(undefined, this.getInstance(path) as T);
      return;
    }
    this.loadingNum++;
    assets.load(path, type, (error, asset) => {
      let instance: Instance | null = null;
      try {
        if (error || !asset) done(error ?? new Error(`nothing at ${path}`), null);
        else {
          this.recordRes(path, asset, type);
          instance = this.getInstance(path);
          done(undefined, instance as T);
        }
      } catch (thrown) {
        if (instance instanceof Node) instance.destroy();
        console.error('gameLoader: callback', thrown);
      }
      if (--this.loadingNum <= 0) this.checkWaitingReleaseRes();
    });
  }

  /** Takes in an asset that was loaded elsewhere, with no users yet. */
  recordRes(path: string, obj: Asset, type: AssetKind): void {
    if (this.resPool.has(path)) return;
    const uuids = new Set(assets.keys(obj));
    for (const key of uuids) this.uuidTable.set(key, (this.uuidTable.get(key) ?? 0) + 1);
    this.resPool.set(path, { path, type, obj, ref: 0, uuids });
  }

  getInstance(path: string): Instance | null {
    const record = this.resPool.get(path);
    if (!record) return null;
    record.ref++;
    return record.type === 'prefab' ? (record.obj.content as Prefab).instantiate() : record.obj.content;
  }

  getInstanceArrary(path: string, count: number): Instance[] {
    if (!this.resPool.has(path)) return [];
    return Array.from({ length: Math.max(0, count) }, () => this.getInstance(path));
  }

  releaseInstance(path: string, count = 1): void {
    const record = this.resPool.get(path);
    if (!record) return;
    record.ref -= count;
    if (record.ref > 0) return;
    this.resPool.delete(path);
    if (this.loadingNum > 0) this.waitingReleaseRes.add(record);
    else this.release(record);
  }

  checkWaitingReleaseRes(): void {
    const waiting = [...this.waitingReleaseRes];
    this.waitingReleaseRes.clear();
    for (const record of waiting) this.release(record);
  }

  private release(record: PoolRecord): void {
    for (const key of record.uuids) {
      const holders = (this.uuidTable.get(key) ?? 1) - 1;
      if (holders > 0) this.uuidTable.set(key, holders);
      else {
        this.uuidTable.delete(key);
        assets.release(key);
      }
    }
  }

  /** Ties a node to the path that it came from, once. */
  setAutoRelease(node: Node | undefined, path: string): void {
    if (!node || node.getComponent(AutoRelease)) return;
    node.addComponent(AutoRelease).resUrl = path;
  }

  loadImg(path: string, node: Node, autoRelease = true, _ignored?: unknown, done?: () => void): void {
    uiUtils.loadItemIcon(path, node.getComponent(Sprite), done, autoRelease || config.isMiniGameIOS);
  }

  /** Builds a playing figure or effect under `parent`. */
  loadSpine(
    path: string,
    parent: Node,
    autoRelease: boolean,
    zOrder = 0,
    animation = '',
    loop = false,
    destroyOnComplete = true,
    created?: (node: Node) => void,
    completed?: () => void,
  ): void {
    this.loadRes<string>(path, 'figure', (error, source) => {
      if (error || !source) return;
      if (!isValid(parent)) {
        this.releaseInstance(path);
        return;
      }
      const node = new Node(path.slice(path.lastIndexOf('/') + 1));
      const figure = node.addComponent(Figure);
      if (!loop) {
        node.on('complete', () => {
          if (!node.isValid) return;
          completed?.();
          if (destroyOnComplete) node.destroy();
        });
      }
      figure.clip = animation || 'idle';
      figure.load(source);
      figure.play(figure.clip, loop);
      parent.addChild(node, zOrder);
      if (autoRelease || config.isMiniGameIOS) this.setAutoRelease(node, path);
      created?.(node);
    });
  }

  /** Keeps an atlas for the whole run, whatever else shares its pictures. */
  retainSpriteAtlas(atlas: string): void {
    this.recordRes(atlas, { kind: 'atlas', path: atlas, content: atlas }, 'atlas');
  }

  /** Fetches a script package and then calls on. */
  loadSubScript(name: string, done?: () => void): void {
    if (name === 'proto' && !config.isWebSocket) done?.();
    else loadPackage(name, done);
  }

  /** The static tables and the engine's settings arrive as packed archives. */
  loadData = loadData;
  loadConfigZip = loadConfigZip;

  printResPoolPath(): void {}
}

const loader = new GameLoader();

export type { GameLoader };
export default loader;
