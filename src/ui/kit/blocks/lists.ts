import {
  DESIGN,
  findPrefab,
  type Kids,
  Layout,
  Mask,
  type Name,
  Node,
  type Options,
  ScrollView,
  type Tree,
  tree,
} from '~/engine';
import tableView, { roomFor } from '~/ui/list/tableView';
import { type CellName, findCell } from '../cells';
import { part, plain } from './binding';

export interface ListOptions extends Options {
  /** Runs from left to right instead of downwards. */
  across?: boolean;
  /** Turns over in pages. */
  pages?: boolean;
  /** Fills the view with empty places. */
  fill?: boolean;
  /** Items run along the list instead of along each line. */
  turned?: boolean;
  /** As high as its lines need, up to so many; a dialog without a height of its own follows. */
  upTo?: number;
}

/** The room that whole cells take. */
const whole = (room: number, side: number): number => Math.floor(room / side + 1e-3) * side || room;

/**
 * A recycled list of cells, each built from the prefab of that name; the member is a `tableView<ItsClass>`. What a line
 * leaves free stands at both its ends; with `fillGrid` the list is as large as its cells need, so that a few of them
 * stand in the middle.
 */
// biome-ignore lint/suspicious/noExplicitAny: cells of any class
export function list<C>(name: Name<C, tableView<any>>, named: CellName, options: ListOptions = {}): Tree<C> {
  const { across, pages, fill, turned, upTo, ...box } = options;
  const cellFor = (width: number) => (typeof named === 'string' ? named : named(width));
  const setup = part(tableView, made => {
    const cell = cellFor(made.node.width);
    const view = new Node('view', made.node.width, made.node.height);
    const content = new Node('content', made.node.width, made.node.height);
    view.addComponent(Mask);
    made.node.addChild(view);
    view.addChild(content);
    made.view = view;
    made.content = content;
    made.cell = findCell(cell);
    if (findPrefab(cell)) {
      if (across) content.height = whole(content.height, made.cell.height);
      else content.width = whole(content.width, made.cell.width);
    }
    made.ScrollModel = across ? 0 : 1;
    made.ViewType = pages ? 1 : 0;
    made.isFill = !!fill;
    made.upTo = upTo ?? 0;
    made.Direction = !!turned !== !!across ? 1 : 0;
  });
  if (!upTo) return tree(plain(name), { grow: 1, ...box }, [setup]);
  const most = () => ({ width: 0, height: roomFor(upTo + 1, upTo) * findCell(cellFor(DESIGN.width)).height });
  return tree(plain(name), box, [setup], [], most);
}

/** An area that scrolls over its children, which close up when texts grow or parts are hidden. */
export function scroll<C>(
  name: Name<C, ScrollView>,
  options: Options & { across?: boolean },
  ...kids: Kids<C>
): Tree<C> {
  const { across, gap: between = 0, ...box } = options;
  const setup = part(ScrollView, made => {
    made.view = made.node.children[0]!;
    made.content = made.view.children[0]!;
    made.horizontal = !!across;
    made.vertical = !across;
    const { node, view, content } = made;
    // The content stays at its beginning
    node.on('size', () => {
      if (!across) content.y += (node.height - view.height) / 2;
      view.setSize(node.width, node.height);
    });
  });
  const follow = part(Layout, made => {
    Object.assign(made, {
      type: across ? 'row' : 'column',
      resize: true,
      spacingX: between,
      spacingY: between,
    });
  });
  const edge = across ? { bottom: 0 } : { right: 0 };
  const content = tree<C>(
    '#content',
    { at: { left: 0, top: 0, ...edge }, dir: across ? 'row' : 'column', anchor: [0, 1] },
    [follow],
    kids,
  );
  const view = tree<C>('#view', { at: { left: 0, right: 0, top: 0, bottom: 0 } }, [part(Mask)], [content]);
  return tree(plain(name), { grow: 1, ...box }, [setup], [view]);
}
