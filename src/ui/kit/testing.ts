import { type Component, director, prefab, type Tree } from '~/engine';

/** A component on the screen with a tree of its own. */
export const stand = <C extends Component>(type: new () => C, tree: Tree<C>): C =>
  director.canvas.addChild(prefab(type, tree).instantiate()).getComponent(type)!;
