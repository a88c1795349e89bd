import ItemXmlId from '~/data/ItemXmlId';
import { director, isValid, moveBy, type Node } from '~/engine';
import gameContext from '../gameContext';
import { loadPanel } from '../loading/panelLoader';
import { play } from '../motion/feel';
import type ObtainNode from '../panels/ObtainNode';
import type ToastItemLayer from './ToastItemLayer';
import type ToastLayer from './ToastLayer';
import type ToastStringtheningLayer from './ToastStringtheningLayer';

/** An entry of a list of things that were obtained. */
export interface Obtained {
  itemId?: number;
  id?: number;
  num: number;
  type?: number;
}

const CANVAS_Z = 100;
const CLIMB = 44;
/** Height of a toast with one line. */
const LINE = 56;
const ITEM_CLIMB = 60;

const liveToasts: Node[] = [];
const liveItemToasts: Node[] = [];
const obtainPool: Node[] = [];

function lift(nodes: readonly Node[], by: number): void {
  for (const node of nodes) if (isValid(node) && node.active) node.runAction(moveBy(0.1, 0, by));
}

function drop(from: Node[], node: Node): void {
  const at = from.indexOf(node);
  if (at >= 0) from.splice(at, 1);
}

const toastOf = (node: Node) => node.getComponent('ToastLayer') as ToastLayer;

/** Shows a line of text until it can be read, or for so many seconds; those still on the screen climb. */
export function showToast(text: string, showTime?: number): void {
  loadPanel('panel/toastLayer', (_, node) => {
    const toast = toastOf(node);
    toast.showToast(text, showTime, gone => drop(liveToasts, gone));
    const same = liveToasts.findLast(other => toastOf(other).label.string === toast.label.string);
    if (same) toastOf(same).repeated();
    const more = node.height - LINE;
    lift(liveToasts, CLIMB + more);
    node.setPosition(0, more / 2);
    director.canvas.addChild(node, CANVAS_Z);
    liveToasts.push(node);
  });
}

/** Shows an item and its count over the city. */
export function showItemToast(itemId: number, num: number, crit = 1): void {
  loadPanel('panel/toastItemLayer', (_, node) => {
    const city = gameContext.mainCity?.guideLayer;
    if (!city) {
      node.destroy();
      return;
    }
    lift(liveItemToasts, ITEM_CLIMB);
    node.setPosition(0, 0);
    const layer = node.getComponent('ToastItemLayer') as ToastItemLayer;
    layer.showToast(itemId, num, crit, gone => drop(liveItemToasts, gone));
    city.addChild(node);
    liveItemToasts.push(node);
  });
}

/** Item toasts for a list; coins and experience carry the list's own multiplier. */
export function showItemToastList(list: readonly { itemId: number; num: number }[] & { crt?: number }): void {
  for (const node of liveItemToasts.splice(0)) node.destroy();
  for (const { itemId, num } of list) {
    const isMultiplied = itemId === ItemXmlId.MONEY || itemId === ItemXmlId.EXP;
    showItemToast(itemId, num, isMultiplied ? list.crt : 1);
  }
}

/** What some draws have brought: above one another for a second, each with its multiplier. */
export function showDrawn(list: readonly { id?: number; num?: number }[], crits: readonly number[]): void {
  for (const node of liveItemToasts.splice(0)) if (isValid(node)) node.destroy();
  list.forEach(({ id = 0, num = 0 }, at) => {
    loadPanel('panel/toastItemLayer', (_, node) => {
      const city = gameContext.mainCity?.guideLayer;
      if (!city) {
        node.destroy();
        return;
      }
      city.addChild(node);
      node.setPosition(0, at * ITEM_CLIMB);
      liveItemToasts.push(node);
      const end = () => {
        drop(liveItemToasts, node);
        node.destroy();
      };
      (node.getComponent('ToastItemLayer') as ToastItemLayer).showToast2(id, num, crits[at] ?? 1, 1, end);
    });
  });
}

/** One notice for each thing obtained; notices are kept and used again. */
export function showObtainList(list: readonly Obtained[]): void {
  const kept = obtainPool.filter(isValid);
  obtainPool.splice(0, obtainPool.length, ...kept);
  for (const node of obtainPool) node.active = false;
  if (list.length) play('coins');
  list.forEach((entry, at) => {
    const node = obtainPool[at];
    const id = entry.itemId || entry.id || 0;
    if (!node) {
      showObtainNode(id, entry.num, entry.type);
      return;
    }
    lift(obtainPool, CLIMB);
    node.removeFromParent();
    placeNotice(node, id, entry.num, entry.type);
  });
}

export function showObtainNode(itemId: number, num: number, type?: number): void {
  loadPanel('panel/obtainNode', (_, node) => {
    lift(obtainPool, CLIMB);
    placeNotice(node, itemId, num, type);
    obtainPool.push(node);
  });
}

function placeNotice(node: Node, itemId: number, num: number, type?: number): void {
  node.stopAllActions();
  director.canvas.addChild(node, CANVAS_Z);
  node.setPosition(0, 100);
  (node.getComponent('ObtainNode') as ObtainNode).init(itemId, num, type);
  node.active = true;
}

/** The multiplier of a strengthening, rising over the thing that was strengthened. */
export function showStrengtheningToast(crit: number, delay: number, owner: { effectLvUpNode?: Node }): void {
  if (crit <= 1) return;
  loadPanel('panel/toastStrengtheningLayer', (_, node) => {
    node.setPosition(0, 0);
    (node.getComponent('ToastStringtheningLayer') as ToastStringtheningLayer).showToast(crit, delay);
    if (isValid(owner.effectLvUpNode)) owner.effectLvUpNode.addChild(node);
    else node.destroy();
  });
}
