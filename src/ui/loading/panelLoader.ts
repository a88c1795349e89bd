import config from '~/boot/config';
import { noteUnbuilt } from '~/boot/unbuilt';
import gameLoader from '~/data/loading/gameLoader';
import {
  director,
  drawAhead,
  findPrefab,
  isValid,
  type Node,
  type Prefab,
  refit,
  type Tree,
  touch,
} from '~/engine';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import gameContext from '../gameContext';
import { showToast } from '../notices/toasts';
import { openers } from '../openers';

export type PanelLoaded = (error: 0, node: Node) => void;

/** Panels that are kept for the next opening instead of being built again. */
const retainPaths = new Set(
  config.isMiniGameIOS
    ? ['module/general/newGeneralUI']
    : [
        'module/general/newGeneralUI',
        'module/general/generalAdvance',
        'module/general/generalLvUp',
        'module/general/generalSkill',
        'module/general/generalSoldier',
        'module/CustomsPass/fightPanel',
        'module/bag/newBagUI',
        'module/newOfficer/newOfficer',
        'panel/awardLayer',
      ],
);
const uiNodePool = new Map<string, Node>();

const WAITING = 'panel/waitIndicator';
/** Who wants the waiting sign. */
const wishes = new Set<unknown>();
let waitIndicator: Node | undefined;

function keep(path: string, node: Node): void {
  if (!retainPaths.has(path) || isValid(uiNodePool.get(path))) return;
  uiNodePool.set(path, node);
  node.isRetain = true;
}

/** A panel that can be filled before it is opened does so a part at each turn. */
interface Early {
  drawEarly?(): Iterable<unknown>;
}

/** The prefabs within a prefab, the innermost first. */
function* within({ inner, kids }: Tree): Iterable<Prefab> {
  const prefab = inner?.();
  if (prefab) yield* within(prefab.tree as Tree);
  if (prefab) yield prefab;
  for (const kid of kids) yield* within(kid);
}

/**
 * Lays out, builds and draws a panel or a scene before anybody sees it, a piece at each turn; a panel that is kept then
 * opens without being built.
 */
export function* buildAhead(path: string): Generator<unknown> {
  const prefab = findPrefab(path);
  if (!prefab) return;
  for (const part of within(prefab.tree as Tree)) yield part.places;
  yield prefab.places;
  const node = prefab.instantiate();
  yield;
  yield* (node.components[0] as Early).drawEarly?.() ?? [];
  yield* drawAhead(node);
  keep(path, node);
}

/** Gives a node of the prefab at `path` to `onLoaded`: at once where the panel is kept or already loaded. */
export function loadPanel(path: string, onLoaded: PanelLoaded, _ignored?: boolean, noWaiting = false): void {
  const kept = uiNodePool.get(path);
  if (isValid(kept)) {
    kept.removeFromParent();
    refit(kept);
    onLoaded(0, kept);
    return;
  }
  if (!findPrefab(path) && Object.values(openers).some(opener => opener.path === path)) {
    notBuilt(path);
    return;
  }
  if (!noWaiting) showWaiting(onLoaded);
  gameLoader.loadRes(path, 'prefab', (error, node) => {
    hideWaiting(onLoaded);
    if (error || !isValid(node)) {
      if (path === 'panel/toastLayer') console.error(error);
      else showToast(format(Lang[100006].replace('%S', '%s'), path));
      return;
    }
    gameLoader.setAutoRelease(node, path);
    keep(path, node);
    onLoaded(0, node);
  });
}

/** A tap on something that is still to come is answered; what the game opens by itself stays silent. */
function notBuilt(path: string): void {
  noteUnbuilt(path);
  // What was to be closed for it stays
  if (gameContext.mainCity) gameContext.mainCity.isEndBtn = false;
  if (!touch.busy) return;
  showToast(Lang[100246]);
}

/** Wants the waiting sign. It is seen after a second and goes by itself after five. */
export function showWaiting(wish?: unknown): void {
  wishes.add(wish);
  if (isValid(waitIndicator)) {
    waitIndicator.active = true;
    return;
  }
  gameLoader.loadRes(WAITING, 'prefab', (_error, node) => {
    if (!isValid(node)) return;
    if (!wishes.size || isValid(waitIndicator)) {
      node.destroy();
      return;
    }
    waitIndicator = node;
    director.canvas.addChild(node, 500);
  });
}

/** Takes the sign away once nobody else wants it, without a wish for all. */
export function hideWaiting(wish?: unknown): void {
  if (wish) wishes.delete(wish);
  else wishes.clear();
  if (!wishes.size && isValid(waitIndicator)) waitIndicator.active = false;
}
