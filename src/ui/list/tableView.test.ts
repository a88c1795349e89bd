/*
 * Drives real lists through a simulated director and checks which items their cells show, where
 * these stand and what touches do to them. Each test builds a list on the canvas, fills it, then
 * lets time pass with `director.run`, since delayed fillings, timed scrolls and the moving of
 * groups happen in steps. Cells note the arguments of their last `init` and write taps to a shared
 * `log`; `inits` counts fillings over all lists. Both are reset before each test. The helpers read
 * the cells back through `getCells`, so they see what a caller of the list would see.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { director, Node, touch, Widget } from '~/engine';
import tableView, { Direction, ScrollModel, ViewType } from './tableView';
import viewCell, { type CellPair, type ListData } from './viewCell';

const STEP = 1 / 60;
let log: string[];
let inits = 0;

/**
 * Hides itself when its index lies beyond the data. Tests for short lists therefore filter by
 * `node.active` to tell items from empty cells.
 */
class TestCell extends viewCell {
  index = -1;
  pair?: CellPair;
  reloaded?: boolean;

  init(index: number, data: ListData, reload?: boolean, pair?: CellPair): void {
    inits++;
    this.index = index;
    this.pair = pair;
    this.reloaded = reload;
    this.node.active = index < data.array.length;
  }
  clicked(): void {
    log.push(`click ${this.index}`);
  }
  longClicked(): void {
    log.push(`long ${this.index}`);
  }
}

/**
 * Gives each prefab a path of its own. Pools are static and keyed by path, so a repeated path
 * would let groups from an earlier test turn up in a later one.
 */
let cells = 0;
function prefab(width: number, height: number) {
  const path = `cell/test${cells++}`;
  return {
    path,
    width,
    height,
    instantiate() {
      const node = new Node(path, width, height);
      node.addComponent(TestCell);
      return node;
    },
  };
}

const items = (count: number) => ({ array: Array.from({ length: count }, (_, i) => i) });

/** A list of 100 × 100 cells in a view of that size, attached and not yet filled. */
function list(width: number, height: number, setup: Partial<tableView> = {}): tableView {
  // The fields can be set after the component was added because the list reads them no earlier
  // than `initTableView`. What `setup` holds wins over the defaults before it.
  const view = director.canvas.addChild(new Node('list', width, height)).addComponent(tableView);
  Object.assign(view, { ScrollModel: ScrollModel.Vertical, cell: prefab(100, 100) }, setup);
  return view;
}

/**
 * Works while the list is completely filled, as `getCells` then calls back at once. During a
 * delayed filling the callback is put off to a later step and this returns an empty array.
 */
function cellsOf(view: tableView): TestCell[] {
  let found: Node[] = [];
  view.getCells(nodes => {
    found = nodes;
  });
  return found.map(node => node.getComponent(TestCell)!);
}

const shown = (view: tableView) => cellsOf(view).map(cell => cell.index);
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);

/** Every item in the visible stretch stands where it belongs, once, and in no other place. */
function checkPlaces(view: tableView): void {
  // World height of the view's upper edge. At offset 130 the upper edge of row 1 must stand at
  // `top` + 130 - 100, which is 30 above it.
  const top = view.node.toWorld(0, view.node.bottom + view.node.height).y;
  const offset = view.getScrollOffset().y;
  const seen = new Set<number>();
  for (const cell of cellsOf(view)) {
    expect(seen.has(cell.index)).toBe(false);
    seen.add(cell.index);
    const row = Math.floor(cell.index / view._groupCellCount);
    expect(cell.node.toWorld(0, 50).y).toBeCloseTo(top + offset - row * 100, 3);
  }
  // Rows that must be present: for a view 500 high at offset 130 these are 1 to 6. Rows outside
  // this stretch may exist too, so they are not held against the list.
  const first = Math.max(0, Math.floor(offset / 100));
  const last = Math.min(view._count - 1, Math.ceil((offset + view.node.height) / 100) - 1);
  for (let row = first; row <= last; row++) expect(seen).toContain(row * view._groupCellCount);
}

/**
 * Runs a step after each move so that the list follows the finger and knows its last scroll
 * direction, which decides whether a page turns. Nothing runs after the release; callers let the
 * list settle themselves.
 */
function drag(view: tableView, dx: number, dy: number, steps = 10): void {
  const { x, y } = view.node.toWorld();
  touch.begin(1, x, y);
  for (let i = 1; i <= steps; i++) {
    touch.move(1, x + (dx * i) / steps, y + (dy * i) / steps);
    director.run(STEP);
  }
  touch.end(1);
}

beforeEach(() => {
  log = [];
  inits = 0;
  director.setScene(new Node());
});

describe('numbers of items', () => {
  const { Horizontal, Vertical } = ScrollModel;
  const { Scroll, Flip } = ViewType;
  const rows = Direction.LEFT_TO_RIGHT__TOP_TO_BOTTOM;
  const columns = Direction.TOP_TO_BOTTOM__LEFT_TO_RIGHT;

  // A view of 2 × 2 cells and 7 items: 4 groups of 2, 3 of them in use.
  test.each([
    [Vertical, Scroll, rows, [0, 1, 2, 3, 4, 5], ['0,0', '0,1', '1,0', '1,1', '2,0', '2,1']],
    [Horizontal, Scroll, columns, [0, 1, 2, 3, 4, 5], ['0,0', '0,1', '1,0', '1,1', '2,0', '2,1']],
    [Horizontal, Flip, columns, [0, 1, 2, 3, 4, 5], ['0,0', '0,1', '1,0', '1,1', '2,0', '2,1']],
    [Horizontal, Scroll, rows, [0, 4, 1, 5, 2, 6], ['0,0', '1,1', '0,0', '1,1', '0,0', '1,1']],
    [Vertical, Scroll, columns, [0, 4, 1, 5, 2, 6], ['0,0', '1,1', '0,0', '1,1', '0,0', '1,1']],
    [Horizontal, Flip, rows, [0, 2, 1, 3, 4, 6], ['0,0', '1,1', '0,0', '1,1', '2,0', '3,1']],
    [Vertical, Flip, columns, [0, 2, 1, 3, 4, 6], ['0,0', '1,1', '0,0', '1,1', '2,0', '3,1']],
  ])('model %i, type %i, order %i', (model, type, order, indices, pairs) => {
    // Where items run along the list, an index is slot * groups + group: with 4 groups, group 1
    // shows 0 * 4 + 1 = 1 and 1 * 4 + 1 = 5. Pages keep this order within themselves: with 2
    // groups a page, group 2 opens page 1 and shows 1 * 2 * 2 + 0 = 4 and 4 + 1 * 2 = 6.
    const view = list(200, 200, { ScrollModel: model, ViewType: type, Direction: order });
    view.initTableView(7, items(7), true, false);
    expect(shown(view)).toEqual(indices);
    expect(cellsOf(view).map(cell => String(cell.pair))).toEqual(pairs);
  });

  test('a short list makes what it needs, or fills its view with empty cells', () => {
    const short = list(300, 400);
    short.initTableView(7, items(7), true, false);
    expect(shown(short)).toEqual(range(0, 8));
    expect(cellsOf(short).filter(cell => cell.node.active)).toHaveLength(7);

    // Three items make 2 groups, but 4 whole lines fit into 450, so 2 empty groups are added. The
    // order down the columns puts items 0 and 2 into the first group and 1 into the second; the
    // added groups are numbered from 4 on and stay hidden.
    const full = list(200, 450, { isFill: true, Direction: columns });
    full.initTableView(3, items(3), true, false);
    expect(full._cellCount).toBe(4);
    expect(
      cellsOf(full)
        .filter(cell => cell.node.active)
        .map(cell => cell.index),
    ).toEqual([0, 2, 1]);
  });
});

describe('recycling', () => {
  test('ten thousand items need as many nodes as fit', () => {
    const view = list(300, 500);
    view.initTableView(10_000, items(10_000), true, false);
    const nodes = new Set(cellsOf(view));
    // Five rows fit into 500, and one more covers the rows cut at both edges while scrolling.
    expect(nodes.size).toBe(6 * 3);
    for (const [y, time] of [
      [130, 0],
      [5000, 0.5],
      [4800, 0.1],
      [1e9, 0],
      [250_000, 0],
      [0, 0.3],
    ] as const) {
      // The offsets mix short ways with jumps far beyond the window, in both directions and past
      // the end. Two extra steps let a timed scroll finish and the groups follow.
      view.scrollToOffset({ y }, time);
      director.run(time + 2 * STEP);
      checkPlaces(view);
    }
    drag(view, 0, 400);
    director.run(0.2);
    checkPlaces(view);
    expect(new Set(cellsOf(view))).toEqual(nodes);

    inits = 0;
    // The window starts one group before the target, so groups 999 to 1004 are filled, 6 * 3 = 18
    // cells.
    view.scrollToIndex(1000, true);
    expect(inits).toBe(18);
    expect(shown(view)).toEqual(range(999 * 3, 1005 * 3 - 1));
    // Groups 999 and 1000 have now left the view. Just these two are filled again, which adds 6 to
    // the 18.
    view.scrollToOffset({ y: 100_100 });
    director.run(STEP);
    expect(inits).toBe(24);
    view.scrollToIndex(view._count - 1, true);
    view.getGroupsRange(groups => expect(groups).toEqual(range(view._count - 6, view._count - 1)));
  });

  test('groups come one a step; a newer filling ends an older one; jumps complete it', () => {
    const view = list(100, 500);
    view.initTableView(50, items(50));
    expect(view.content.children).toHaveLength(0);
    director.run(3 * STEP);
    expect(view.content.children).toHaveLength(3);
    // Comes while the filling of 50 is still running. That one has to be stopped, or it would go
    // on adding groups to the list of 4.
    view.initTableView(4, items(4));
    director.run(10 * STEP);
    expect(shown(view)).toEqual([0, 1, 2, 3]);
    expect(view.content.children).toHaveLength(4);
    view.initTableView(50, items(50));
    director.run(STEP);
    view.scrollToIndex(20, true);
    director.run(10 * STEP);
    expect(shown(view)).toEqual(range(19, 24));
    // Without filling the cells there is nothing to spread over steps, so the groups stand at once
    // although `delay` is left on.
    view.initTableView(50, items(50), false);
    expect(cellsOf(view)).toHaveLength(6);
    inits = 0;
    view.scrollToIndex(30);
    director.run(2 * STEP);
    expect(inits).toBe(2);
  });

  test.each([
    // items before, offset, items after, offset after
    [3, 0, 20, 0],
    [20, 700, 20, 700],
    [20, 750, 21, 750],
    [20, 1500, 8, 300],
    [20, 1500, 2, 0],
    [6, 100, 7, 100],
    [20, 300, 0, 0],
    [0, 0, 12, 0],
  ])('refilled where it stands: %i items at %i, then %i', (before, y, after, expected) => {
    // The offset is kept as long as the new length allows it. From 1500 with 8 items left, the
    // farthest is 800 - 500 = 300, and the list jumps there; with 21 items 750 is still within
    // reach.
    const view = list(100, 500);
    view.initTableView(before, items(before), true, false);
    view.scrollToOffset({ y });
    director.run(STEP);
    view.reload(items(after));
    // Adding 0 turns a negative zero into 0, which `toBe` would otherwise tell apart.
    expect(view.getScrollOffset().y + 0).toBe(expected);
    checkPlaces(view);
    expect(cellsOf(view).filter(cell => cell.node.active)).toHaveLength(Math.min(after, 6));
    view.scrollToBottom();
    director.run(STEP);
    checkPlaces(view);
    view.reload(items(after), 0);
    expect(shown(view)).toEqual(range(0, Math.min(after, 6) - 1));
  });

  test('the reload flag tells cells that were filled before', () => {
    const view = list(100, 200);
    const flags = () => cellsOf(view).map(cell => cell.reloaded);
    view.initTableView(2, items(2), true, false);
    expect(flags()).toEqual([undefined, undefined]);
    view.reload(items(9));
    // The list grows from 2 groups to 3. The first two were filled before in this list, while the
    // third has just come in and gets no flag.
    expect(flags()).toEqual([true, true, undefined]);
    tableView.reload();
    expect(flags()).toEqual([true, true, true]);
  });

  test('lists of the same cells and width share idle groups and leave the rest of each other alone', () => {
    const a = list(100, 300);
    const b = list(100, 300, { cell: a.cell });
    a.initTableView(9, items(9), true, false);
    b.initTableView(9, items(9), true, false);
    const nodes = cellsOf(a);
    a.clear();
    // Filling again first gives b's own 4 groups back, next to the 4 from a, and then takes 4 of
    // these 8. So 4 are left in the pool.
    b.initTableView(9, items(9), true, false);
    expect(a._cellPool).toBe(b._cellPool);
    expect(a._cellPool).toHaveLength(4);
    // Destroying a list drains the pool it shares. The groups b is using are not in the pool and
    // must survive this.
    a.node.destroy();
    expect(b._cellPool).toHaveLength(0);
    expect(cellsOf(b).every(cell => cell.node.isValid)).toBe(true);
    expect(nodes.filter(cell => cell.isValid).length).toBeLessThanOrEqual(4);
    expect(tableView._tableView).toContain(b);
    expect(tableView._tableView).not.toContain(a);
  });

  test('an aligned list is laid out with the next step, and calls made meanwhile come after that', () => {
    const view = list(100, 100);
    const widget = view.node.addComponent(Widget);
    view.initTableView(50, items(50), false);
    // Called before the list has a cell size, so the call is put off and runs after the layout.
    // Run at once, it would be lost.
    view.scrollToIndex(10, true);
    widget.top = widget.bottom = 68;
    widget.align();
    expect(view._cellSize).toBeUndefined();
    director.run(STEP);
    // Eleven groups mean a view over 900 and up to 1000 long: the aligned size was measured, not
    // the 100 it was made with.
    expect(view._cellCount).toBe(11);
    expect(shown(view)).toEqual(range(9, 19));
  });

  test('a list that grows with its panel shows more groups', () => {
    const view = list(100, 300);
    view.initTableView(50, items(50), true, false);
    view.scrollToOffset({ y: 850 });
    director.run(STEP);
    for (const height of [700, 200]) {
      // The change of size is handled within the assignment, so no step is run before the checks.
      // At 700 there are 7 + 1 groups, at 200 there are 2 + 1.
      view.node.height = height;
      expect(view.getScrollOffset().y).toBe(850);
      expect(cellsOf(view)).toHaveLength(height / 100 + 1);
      checkPlaces(view);
    }
  });

  test('filled before it stands in the scene', () => {
    const view = new Node('list', 100, 300).addComponent(tableView);
    Object.assign(view, { ScrollModel: ScrollModel.Vertical, cell: prefab(100, 100) });
    view.initTableView(9, items(9));
    director.run(0.2);
    // The delayed filling makes no progress outside the scene; it goes on once the node is
    // attached.
    expect(view.content.children).toHaveLength(0);
    director.canvas.addChild(view.node);
    director.run(0.2);
    checkPlaces(view);
  });
});

describe('touches', () => {
  test('taps, long touches and drags on cells', () => {
    const view = list(100, 300);
    view.initTableView(9, items(9), true, false);
    director.run(STEP);
    touch.begin(1, 0, 100);
    // A finger that strays by 7 still taps, and the list must not move with it.
    touch.move(1, 0, 107);
    touch.end(1);
    expect(log).toEqual(['click 0']);
    expect(view.getScrollOffset().y + 0).toBe(0);

    touch.begin(1, 0, 0);
    director.run(1.4);
    expect(log).toHaveLength(1);
    director.run(0.2);
    touch.end(1);
    // The long touch comes between 1.4 and 1.6 seconds, while the finger is down. The release
    // afterwards still counts as a click.
    expect(log.slice(1)).toEqual(['long 1', 'click 1']);

    touch.begin(1, 0, 0);
    // Moving by 1 is enough to call off the long touch, and a cancelled touch gives no click
    // either.
    touch.move(1, 1, 0);
    director.run(2);
    touch.cancel();
    drag(view, 0, 80);
    director.run(2);
    expect(log).toHaveLength(3);
    expect(view.getScrollOffset().y).toBeGreaterThan(60);
  });

  test('a strip on each cell has its own taps and leaves pulls along the outer list to that', () => {
    const small = prefab(50, 50);
    class StripCell extends TestCell {
      strip!: tableView;
      /**
       * Runs again whenever the outer list gives this cell another item, so the strip is filled
       * anew each time.
       */
      init(index: number, data: ListData): void {
        super.init(index, data);
        this.strip.initTableView(8, items(8), true, false);
      }
      clicked(): void {
        log.push(`outer ${this.index}`);
      }
    }
    const outer = list(200, 300, {
      cell: {
        ...prefab(200, 100),
        instantiate() {
          const node = new Node('cell', 200, 100);
          const cell = node.addComponent(StripCell);
          cell.strip = node.addChild(new Node('strip', 200, 50)).addComponent(tableView);
          cell.strip.cell = small;
          return node;
        },
      },
    });
    outer.initTableView(20, items(20), true, false);
    director.run(STEP);
    const strip = cellsOf(outer)[1]!.node.children[0]!.getComponent(tableView)!;
    // The strip is 50 high in the middle of a cell of 100: a touch at 0 meets the strip's first
    // cell, one at 40 meets the outer cell above it.
    for (const y of [0, 40]) {
      touch.begin(1, -90, y);
      touch.end(1);
    }
    expect(log).toEqual(['click 0', 'outer 1']);
    // Mostly sideways, so the strip takes the pull and the outer list stays. The drag after it is
    // mostly upwards and goes to the outer list, though it begins on a strip.
    drag(outer, -60, 20);
    director.run(2);
    expect(strip.getScrollOffset().x).toBeLessThan(-50);
    expect(outer.getScrollOffset().y + 0).toBe(0);
    drag(outer, 10, 80);
    expect(outer.getScrollOffset().y).toBeGreaterThan(70);
    expect(log).toHaveLength(2);
  });

  test('pages turn after more than a quarter of the view', () => {
    const pages: number[] = [];
    const view = list(300, 100, { ScrollModel: ScrollModel.Horizontal, ViewType: ViewType.Flip });
    view.pageChangeEvents.push((page: number) => pages.push(page));
    view.initTableView(10, items(10), true, false);
    // Ten items need 4 pages of 3, and the last page is filled up to 12 groups.
    expect([view._showCellCount, view._pageTotal, view._count]).toEqual([3, 4, 12]);
    const turn = (dx: number) => {
      drag(view, dx, 0);
      director.run(1.5);
      return [view._page, Math.round(0 - view.getScrollOffset().x)];
    };
    // A quarter of 300 is 75, which is not yet enough; 80 turns the page. A pull of 200 still
    // turns just one.
    expect(turn(-75)).toEqual([1, 0]);
    expect(turn(-80)).toEqual([2, 300]);
    expect(turn(-200)).toEqual([3, 600]);
    expect(turn(80)).toEqual([2, 300]);
    // There is no page 5, so this call changes nothing and tells nobody. The next one turns two
    // pages and takes 0.6 seconds.
    view.scrollToPage(5);
    view.scrollToPage(4);
    director.run(0.7);
    expect(shown(view).slice(-3)).toEqual([9, 10, 11]);
    expect(turn(-200)).toEqual([4, 900]);
    // Goes back by one page, from 4 to 3. The touch interrupts the turn halfway, and its release
    // without a drag completes the way to page 3 at 600.
    view.scrollToLastPage();
    director.run(0.1);
    touch.begin(1, 0, 0);
    director.run(0.1);
    touch.end(1);
    director.run(0.5);
    expect(0 - view.getScrollOffset().x).toBe(600);
    view.reload(items(10), 0);
    // One entry for each real change: the short pull, page 5 and the pull beyond the end left
    // none. The final 1 comes from reloading to group 0.
    expect(pages).toEqual([2, 3, 2, 4, 3, 1]);
  });
});
