import { Figure, Node, type Point } from '~/engine';

/** Plays an effect at a place; one that doesn't loop goes when it ends. */
const effectUtils = {
  playEffect(
    position: Point,
    parent: Node,
    zOrder: number,
    path: string,
    animation: string,
    loop = false,
    created?: (node: Node) => void,
  ): void {
    const node = new Node('effect');
    const figure = node.addComponent(Figure);
    if (!figure.load(path)) {
      node.destroy();
      return;
    }
    if (!loop) node.on('complete', () => node.destroy());
    figure.play(animation, loop);
    node.setPosition(position.x, position.y);
    parent.addChild(node, zOrder);
    created?.(node);
  },
};
export default effectUtils;
