import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import ItemXmlId from '~/data/ItemXmlId';
import gameLoader from '~/data/loading/gameLoader';
import activeData from '~/data/stores/activeData';
import { type Component, director, findPrefab, isValid, Node, Sprite } from '~/engine';
import Lang from '~/words/Lang';
import gameContext from './gameContext';
import { hideWaiting, loadPanel, showWaiting } from './loading/panelLoader';
import * as toasts from './notices/toasts';
import type { OpenerArgs } from './openerArgs';
import { type Opener, type OpenerName, openers } from './openers';
import { loadRemoteIcon } from './uiUtils/pictures';

// biome-ignore lint/suspicious/noExplicitAny: each panel knows what its arguments are
type Args = any[];
type Show = (...args: Args) => void;
type Panel = Record<string, Show | undefined> & { node: Node };

const CANVAS_Z = 100;
const hub = () => gameContext.mainCity;

/** Calls the panel's own method, before the panel enters the scene. One without arguments can do without. */
function init(node: Node, { component, method, pass, values, args: taken }: Opener, args: Args): void {
  if (!method) return;
  const panel = node.getComponent(component) as unknown as Panel | undefined;
  if (panel && !panel[method] && !taken) return;
  if (!panel?.[method]) throw new Error(`${node.resName} has no ${component}.${method}`);
  panel[method](...(values ?? (pass ? pass.map(k => args[k - 1]) : args)));
}

const PARENT = /^parent (\d)( or stack.*)?$/;

/** A call, and what has come of it: the place that its panel keeps while it loads, then the panel. */
interface Call {
  path: string;
  args: Args;
  step: number;
  node?: Node;
}

/**
 * Loads a panel; one that stands in another keeps its place there. Who empties that meanwhile, as for another tab,
 * doesn't want it any more.
 */
function load(path: string, under: Node | undefined, then: (node: Node) => void, call?: Call): void {
  const kept = isValid(under) && findPrefab(path) ? under.addChild(new Node('coming')) : undefined;
  if (kept) kept.active = false;
  if (call) call.node = kept;
  loadPanel(path, (_, node) => {
    if (kept?.isValid === false) {
      node.destroy();
      return;
    }
    kept?.destroy();
    if (call) call.node = node;
    then(node);
  });
}

/** Puts a panel where its opener says; a parent that is gone leaves it nowhere. */
function place(node: Node, at: Opener['place'], args: Args): void {
  // What comes and goes in a panel is laid out without all that lies behind it
  node.view.enableRenderGroup();
  const [, parent, orElse] = PARENT.exec(at) ?? [];
  const under = parent && (args[Number(parent) - 1] as Node | undefined);
  if (parent && (under || !orElse)) {
    if (isValid(under as Node)) (under as Node).addChild(node);
    else node.destroy();
  } else if (at.startsWith('canvas')) director.canvas.addChild(node, Number(at.slice(7)));
  else if (at === 'guide') (hub()?.guideLayer ?? director.canvas).addChild(node);
  else if (hub()?.addModule) hub()!.addModule!(node, !at.endsWith('unscaled'));
  else director.canvas.addChild(node, CANVAS_Z);
}

let last: Call | undefined;

/** The same call again before the game has moved on: taps that were made while the device stood still. */
function isRepeated({ path, args, step }: Call): boolean {
  return (
    last?.path === path &&
    last.step === step &&
    last.node?.isValid !== false &&
    last.args.length === args.length &&
    last.args.every((value, i) => value === args[i])
  );
}

/** Opens the panel of one row: load, hide the task hand, initialise, place. */
function open(opener: Opener, args: Args, then?: (node: Node) => void): void {
  if (opener.unless?.some(flag => config[flag])) return;
  const call: Call = { path: opener.path, args, step: director.steps };
  // The stack itself refuses a second one
  if (!opener.place.startsWith('stack') && isRepeated(call)) return;
  last = call;
  if (opener.place.startsWith('other panel')) {
    openTab(opener, args);
    return;
  }
  const under = args[Number(PARENT.exec(opener.place)?.[1]) - 1] as Node | undefined;
  const opened = (node: Node) => {
    if (opener.hand) hub()?.refreshHand?.();
    node.resName = opener.path;
    node.active = true;
    init(node, opener, args);
    place(node, opener.place, args);
    if (opener.hand && !opener.place.includes('stack')) hub()?.holdHand?.(node);
    then?.(node);
  };
  load(opener.path, under, opened, call);
}

/** Opens a tab within the panel given as an argument, or fills the one that is already there. */
function openTab(opener: Opener, args: Args, again = args): void {
  const owner = args[Number(opener.place.at(-1)) - 1] as { otherPanel: Node };
  const name = opener.path.slice(opener.path.lastIndexOf('/') + 1);
  const there = owner.otherPanel.getChildByName(name);
  if (there) {
    init(there, { ...opener, pass: undefined }, again);
    return;
  }
  load(opener.path, owner.otherPanel, node => {
    if (opener.hand) hub()?.refreshHand?.();
    node.resName = opener.path;
    init(node, opener, args);
    owner.otherPanel.addChild(node);
  });
}

/** Pet tabs: the panel's red dot of the opened tab goes out. */
const petTab =
  <K extends OpenerName>(name: K, dot: number) =>
  (...args: OpenerArgs<K>) => {
    const panel: { redList?: Node[] } = (args as Args)[0];
    openTab(openers[name], args, [panel, true]);
    const red = panel.redList?.[dot];
    if (red) red.active = false;
  };

/** Opens a panel that has no component to call. */
const bare =
  (path: string, at: Opener['place'], hand = true): Show =>
  () => {
    open({ path, component: '', args: 0, method: '', place: at, hand }, []);
  };

/** Panels that are only there while something is sold. Whoever leads to them otherwise says so. */
const whileSelling =
  <K extends 'showActiveUI' | 'showHangUpUI'>(name: K) =>
  (...args: OpenerArgs<K>) => {
    if (config.isCloseCharge) uicreator.showToast(Lang[100246]);
    else open(openers[name], args);
  };

/** Panels that do more than their row says. */
const own = {
  showConfirmLayer: (...args: OpenerArgs<'showConfirmLayer'>) => open(openers.showConfirmLayer, args),
  /** The same box with the confirm button alone. */
  showDoneLayer: (...args: OpenerArgs<'showDoneLayer'>) =>
    open(openers.showDoneLayer, args, node => {
      (node.getComponent('ConfirmLayer') as unknown as Panel).showOnlyDoneBtn?.();
    }),

  showActiveUI: whileSelling('showActiveUI'),
  showHangUpUI: whileSelling('showHangUpUI'),

  /** What to do about a lacking item. */
  showInsufficientPanel(itemId: number, onDone?: () => void, quickParam?: number, ...buy: Args) {
    if (!itemId) return;
    if (itemId === ItemXmlId.GOLD && config.isCloseCharge) {
      toasts.showToast(Lang[100011]);
      return;
    }
    let way = quickParam;
    if (itemId === ItemXmlId.MONEY && !config.isCloseCharge) {
      if (hub()?.hasOneRMBOffer?.() && activeData.superRechargeId <= 4) {
        uicreator.showOneRMBUI();
        onDone?.();
        return;
      }
      way = gameRoleDataManager.roleVo.vipLv <= 9 ? 16 : 17;
    }
    open({ ...openers.showInsufficientPanel, unless: undefined }, [itemId, onDone, way, ...buy]);
  },

  /** One information layer at a time: an open one tells of the new item. */
  showItemInfoLayer(...args: OpenerArgs<'showItemInfoLayer'>) {
    loadPanel(openers.showItemInfoLayer.path, (_, node) => {
      const there = director.canvas.getChildByName('itemInfoLayer');
      if (there) node.destroy();
      else {
        node.resName = openers.showItemInfoLayer.path;
        director.canvas.addChild(node, CANVAS_Z);
      }
      init(there ?? node, openers.showItemInfoLayer, args);
    });
  },
  showItemDetial(...args: OpenerArgs<'showItemDetial'>) {
    director.canvas.getChildByName('showItemDetial')?.destroy();
    open(openers.showItemDetial, args);
  },
  /** Of a hero whom the page doesn't know yet there is nothing to show. */
  showNewGeneralDetailsUI(...args: OpenerArgs<'showNewGeneralDetailsUI'>) {
    if (args[0]?.battleHeroList?.length !== 0) open(openers.showNewGeneralDetailsUI, args);
  },
  /** The bond panel; the one before it goes. */
  showfetterUI(...args: OpenerArgs<'showfetterUI'>) {
    open(openers.showfetterUI, args, node => {
      const city = hub();
      if (!city) return;
      if (isValid(city.lastNode)) city.lastNode.destroy();
      city.lastNode = node;
    });
  },
  showFightResultUI(...args: OpenerArgs<'showFightResultUI'>) {
    open(openers.showFightResultUI, args, () => hub()?.showBackSelect?.(false));
  },

  showNewOfficer(...args: Partial<OpenerArgs<'showNewOfficer'>>) {
    if (gameRoleDataManager.roleVo.title <= 0) uicreator.showNewOfficerOpen();
    else open(openers.showNewOfficer, args);
  },
  showRechargeUI(value: OpenerArgs<'showRechargeUI'>[0], arrived?: () => void) {
    openTelling(openers.showRechargeUI, value, arrived);
  },
  showFirstRechargeUI(value?: OpenerArgs<'showFirstRechargeUI'>[0], arrived?: () => void) {
    openTelling(openers.showFirstRechargeUI, value, arrived);
  },
  showFirstRechargePanel(...args: OpenerArgs<'showFirstRechargePanel'>) {
    const row = openers.showFirstRechargePanel;
    open({ ...row, method: '' }, args, node => init(node, row, args));
  },
  showShoppingPanel(...args: OpenerArgs<'showShoppingPanel'>) {
    open(openers.showShoppingPanel, args[4] ? args : args.slice(0, 4));
  },
  /** Named before it is placed, so that a second one is refused. */
  showLegionCrossWarUI: (...args: OpenerArgs<'showLegionCrossWarUI'>) =>
    open(openers.showLegionCrossWarUI, args),

  showBeastInfo: petTab('showBeastInfo', 0),
  showBeastUpLevel: petTab('showBeastUpLevel', 1),
  showBeastStar: petTab('showBeastStar', 2),
  showBeastUp: petTab('showBeastUp', 3),
  showBeastMaps: petTab('showBeastMaps', 4),
  /** Fills the suit that the parent shows already. */
  showEquipSuit(parent: Node, value: unknown) {
    const there = isValid(parent) && parent.getChildByName('equipSuit');
    if (there) init(there, openers.showEquipSuit, [parent, value]);
    else open(openers.showEquipSuit, [parent, value]);
  },

  showUserInfoPanel: bare('panel/userInfoPanel', 'stack'),
  showTest: bare('panel/test', 'canvas 100', false),
  showFlySky() {
    if (!config.isAudit && !config.isCloseCharge) bare('module/flySky/flySky', 'stack unscaled')();
  },
  showSelectSerUI(owner: { node: Node }) {
    if (isValid(gameRoleDataManager.newSelectSerUI as Component | undefined)) return;
    open({ ...openers.showSelectSerUI, place: 'parent 2', pass: [1] }, [owner, owner.node]);
  },

  /** The battle scene's node. */
  buildFight(onBuilt: (node: Node) => void) {
    loadPanel('fight/fightScene', (_, node) => {
      node.resName = 'fight/fightScene';
      onBuilt(node);
    });
  },
  /** A player's own picture from another server. */
  showHeadWith(target: Node | undefined, _ignored: unknown, url?: string) {
    if (target && url) loadRemoteIcon(url, target.getComponent(Sprite));
  },
  releaseRes(path?: string) {
    if (path) gameLoader.releaseInstance(path);
  },

  loadPanel,
  showWaiting,
  hideWaiting,
  ...toasts,
};

/** Tells the caller that the panel is there before it is filled. */
function openTelling(opener: Opener, value: unknown, arrived?: () => void): void {
  if (opener.unless?.some(flag => config[flag])) return;
  loadPanel(opener.path, (_, node) => {
    arrived?.();
    hub()?.refreshHand?.();
    node.resName = opener.path;
    init(node, opener, [value]);
    place(node, opener.place, []);
  });
}

type Own = typeof own;
type Uicreator = Own & { [K in Exclude<OpenerName, keyof Own>]: (...args: OpenerArgs<K>) => void };

/** Opens every panel, toast and notice of the game. */
const uicreator = {
  ...Object.fromEntries(
    Object.entries(openers).map(([name, row]) => [
      name,
      (...args: Args) => open(row, args.slice(0, row.args)),
    ]),
  ),
  ...own,
} as Uicreator;
export default uicreator;

/** All functions that show something, and what each takes. */
export type Shows = typeof uicreator;
export type ShowArgs<K extends keyof Shows> = Parameters<Shows[K]>;
