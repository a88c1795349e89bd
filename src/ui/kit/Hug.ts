import { Component, type Kids, type Node, type Options, type Part, type Tree, Widget } from '~/engine';
import { flow } from './blocks';

const BODY = 'body';

/** Keeps a dialog as high as its body, whatever grows or is hidden there. */
export class Hug extends Component {
  onLoad(): void {
    const { node } = this;
    const body = node.getChildByName(BODY)!;
    const around = node.height - body.height;
    body.on('size', () => {
      node.height = body.height + around;
    });
  }
}

/** Room around one child that grows with it, but is never smaller than it was laid out. */
export class Roomy extends Component {
  onLoad(): void {
    const { node } = this;
    const least = node.height;
    const [inner] = node.children as [Node];
    inner.on('size', () => {
      node.height = Math.max(least, inner.height);
    });
  }
}

/** Keeps its distance from the edges that it was placed by. */
function pinned<C>(kid: Tree<C>): Tree<C> {
  const { top, bottom } = kid.box.at ?? {};
  const setup = (made: Component) => {
    if (typeof top === 'number') (made as Widget).top = top;
    if (typeof bottom === 'number') (made as Widget).bottom = bottom;
  };
  return { ...kid, parts: [...kid.parts, { type: Widget, setup } as Part] };
}

/** The children of a dialog that follows its body: those in the row close up, those placed apart stay at their edges. */
export function hugged<C>(options: Pick<Options, 'gap'>, kids: Kids<C>): Tree<C>[] {
  const all = (kids as Kids<unknown>).flat().filter(kid => !!kid) as Tree<C>[];
  const apart = all.filter(({ box }) => box.at);
  const body = all.filter(({ box }) => !box.at);
  const first = apart.filter(({ look }) => (look.z ?? 0) < 0);
  const rest = apart.filter(kid => !first.includes(kid));
  return [
    ...first.map(pinned),
    flow<C>({ ...options, name: `#${BODY}`, dir: 'column' }, ...body),
    ...rest.map(pinned),
  ];
}
