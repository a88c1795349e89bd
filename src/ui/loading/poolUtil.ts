import { isValid, type Node } from '~/engine';

interface Template {
  name?: string;
  path?: string;
  instantiate(): Node;
}

/** Nodes that are built and dropped often, kept by their template's name. */
class PoolUtil {
  private poolCache = new Map<string, Node[]>();

  getItemShowNode(template: Template): Node {
    const name = template.name ?? template.path ?? '';
    const kept = this.poolCache.get(name)?.pop();
    const node = isValid(kept) ? kept : template.instantiate();
    node.name = name;
    return node;
  }

  /** Takes a node out of the scene and keeps it for the next use. */
  returnItemShowNode(node: Node | undefined): void {
    if (!isValid(node)) return;
    node.removeFromParent();
    const pool = this.poolCache.get(node.name);
    if (pool) pool.push(node);
    else this.poolCache.set(node.name, [node]);
  }

  /** Lets go of all that is kept. */
  clear(): void {
    for (const pool of this.poolCache.values()) for (const node of pool) node.destroy();
    this.poolCache.clear();
  }
}

export type { PoolUtil };
export default new PoolUtil();
