import { type Component, isValid, type Node, type Prefab, Widget } from '~/engine';

/** Destroys a node, each child before it. */
export function destroyNode(node: Node | undefined): void {
  if (!isValid(node)) return;
  destroyChildren(node);
  node.destroy();
}

export function destroyChildren(node: Node | undefined): void {
  if (isValid(node)) for (const child of node.children.slice()) destroyNode(child);
}

/** Frees a node and all below it from the edges they are bound to. */
export function removeAllWiget(node: Node | undefined): void {
  if (!isValid(node)) return;
  const widget = node.getComponent(Widget);
  if (widget) node.removeComponent(widget);
  for (const child of node.children) removeAllWiget(child);
}

export function removeAllComp(node: Node): void {
  for (const component of node.components.slice()) node.removeComponent(component);
}

type Cell = Component & { initPrefab?(index: number, data: unknown, owner: unknown, extra?: unknown): void };

/** Fills the child "item_" + index, making it from the prefab where it is missing. */
export function instantiate(
  prefab: Prefab,
  parent: Node,
  index: number,
  component: string,
  data: unknown,
  owner: unknown,
  done?: (node: Node) => void,
  extra?: unknown,
): void {
  const there = parent.getChildByName(`item_${index}`);
  const node = there ?? prefab.instantiate();
  node.name = `item_${index}`;
  node.active = true;
  (node.getComponent(component) as Cell | undefined)?.initPrefab?.(index, data, owner, extra);
  if (!there) parent.addChild(node);
  done?.(node);
}

/** Moves a list so that its cells stand in the middle. */
export function setTableViewPos(count: number, list: Node, cellWidth: number, limit = 3): void {
  const width = count <= limit ? count * cellWidth : list.width;
  list.x = (-width * list.scaleX) / 2;
}
