import {
  type Callback,
  EventHandler,
  type Finger,
  Node,
  notify,
  type Point,
  type Prefab,
  ScrollView,
  Widget,
} from '~/engine';
import { guard } from '~/engine/guard';
import viewCell, { type CellData, type CellPair, type ListData } from './viewCell';

export const ScrollModel = { Horizontal: 0, Vertical: 1 } as const;
export const ViewType = { Scroll: 0, Flip: 1 } as const;
/** How the items run over the grid. */
export const Direction = { LEFT_TO_RIGHT__TOP_TO_BOTTOM: 0, TOP_TO_BOTTOM__LEFT_TO_RIGHT: 1 } as const;
export const ScrollDirection = { None: 0, Up: 1, Down: 2, Left: 3, Rigth: 4 } as const;

type Value<T> = T[keyof T];

/** What the list needs of a prefab. */
export type CellPrefab = Pick<Prefab, 'path' | 'width' | 'height' | 'instantiate'>;

/** One line of cells across the list: a row of a vertical list, a column of a horizontal one. */
class Group extends Node {
  cells: Node[] = [];
  index = 0;
  /** Its cells have been filled since it came into this list. */
  filled = false;
}

/** Seconds for one page to turn. */
const TURN = 0.3;
/** Sizes that come out of a layout are seldom exact. */
const SLACK = 1e-3;

/**
 * A list of any length with as many nodes as fit into its view. The group of cells that leaves the view on
 * one side comes in again on the other with new items.
 */
export default class tableView<Cell extends viewCell = viewCell> extends ScrollView {
  /** Groups out of use, by prefab and by the room across; lists of the same cells share them. */
  static readonly _cellPoolCache = new Map<string, Group[]>();
  /** Every list that lives. */
  static readonly _tableView: tableView[] = [];

  cell?: CellPrefab;
  ScrollModel: Value<typeof ScrollModel> = ScrollModel.Horizontal;
  ViewType: Value<typeof ViewType> = ViewType.Scroll;
  /** Empty cells fill what a short list leaves free. */
  isFill = false;
  /** The list is as high as its lines need, up to so many; beyond that a part of the next one is seen. */
  upTo = 0;
  /** A last line that isn't full stands in the middle. */
  isCentred = false;
  Direction: Value<typeof Direction> = Direction.LEFT_TO_RIGHT__TOP_TO_BOTTOM;
  /** Told the new page. */
  pageChangeEvents: Callback[] = [];

  _data = { array: [] } as ListData as CellData<Cell>;
  /** Number of items, of groups, and of cells in a group. */
  _paramCount = 0;
  _count = 0;
  _groupCellCount = 1;
  /** Size of a group; known once the list has been laid out. */
  _cellSize?: { width: number; height: number };
  /** Groups in use now, when the view is full, and on a page. */
  _cellCount = 0;
  _maxCellCount = 0;
  _showCellCount = 0;
  /** First and last group in use. */
  _minCellIndex = 0;
  _maxCellIndex = -1;
  _scrollDirection: Value<typeof ScrollDirection> = ScrollDirection.None;
  _lastOffset = 0;
  _page = 1;
  _pageTotal = 0;
  _cellPool?: Group[];
  _isInitCell = true;
  _isDelay = true;
  _loadSuccess = false;
  /** The first layout waits for the next step. */
  _scheduleInit = false;
  /** All groups stand and are filled. */
  _initSuccess = false;

  /** The groups in use, by index. */
  private groups: Group[] = [];
  /** How many of them the running filling has done. */
  private done = 0;

  onLoad(): void {
    tableView._tableView.push(this);
    this.inertia = true;
    this.brake = 0.3;
    this.elastic = true;
    this.bounceDuration = 1;
  }

  onDestroy(): void {
    if (this._cellPool) drain(this._cellPool);
    const at = tableView._tableView.indexOf(this);
    if (at >= 0) tableView._tableView.splice(at, 1);
  }

  /** Fills all living lists anew. */
  static reload(): void {
    for (const list of tableView._tableView.slice()) list.reload();
  }

  static clear(): void {
    for (const list of tableView._tableView.slice()) list.clear();
  }

  // Layout -----------------------------------------------------------------------------------------------

  /** Shows these items from the start on. */
  show(data: CellData<Cell>): void {
    this.initTableView(data.array.length, data);
  }

  /** Shows these items; a list that stands already stays where it was scrolled to. */
  renew(data: CellData<Cell>): void {
    if (this._cellSize) this.reload(data);
    else this.show(data);
  }

  /** The same for so many items; `delay` adds one group a step. */
  initTableView(count: number, data: CellData<Cell>, initCell = true, delay = true): void {
    this._paramCount = count;
    this._data = data;
    this._isInitCell = initCell;
    this._isDelay = delay;
    const waits = !this._loadSuccess && this.setUp();
    if (waits) {
      this._scheduleInit = true;
      this.scheduleOnce(() => this._initTableView());
    } else if (!this._scheduleInit) this._initTableView();
  }

  /** Answers whether something still has to align the list. */
  private setUp(): boolean {
    this._loadSuccess = true;
    this.horizontal = this.ScrollModel === ScrollModel.Horizontal;
    this.vertical = !this.horizontal;
    for (const bar of [this.verticalScrollBar, this.horizontalScrollBar]) {
      bar?.node.on('size', this.showBars, this);
    }
    for (const type of ['touchstart', 'touchmove', 'touchend', 'touchcancel']) {
      this.node.on(type, (finger: Finger) => finger.stopPropagation(), this);
    }
    this.node.on('size', this.resized, this);
    if (!isInList(this.node)) this.content.view.enableRenderGroup();
    return [this.node, this.view, this.content].some(node => node.getComponent(Widget));
  }

  private _initTableView(): void {
    this._scheduleInit = false;
    if (this._cellPool) this.clear();
    if (!this.cell) {
      console.warn(`the list "${this.node.name}" has no cell`);
      return;
    }
    const { content, horizontal } = this;
    const across = horizontal ? content.height : content.width;
    this._cellPool = poolOf(`${this.cell.path}${horizontal ? 'h' : 'w'}${across}`);
    const group = this.take();
    this._groupCellCount = group.cells.length;
    this._cellSize = undefined;
    this.takeRoom(group.height);
    this._cellSize = { width: group.width, height: group.height };
    this._cellPool.push(group);

    this.fitView();
    super.scrollToOffset({ x: 0, y: 0 });
    this.measure();
    this._page = 1;
    this._lastOffset = 0;
    this._scrollDirection = ScrollDirection.None;
    this.setWindow(0);
    this.fill(this._isInitCell, this._isInitCell && this._isDelay);
  }

  private takeRoom(line: number): void {
    if (this.upTo) this.node.height = roomFor(this._paramCount / this._groupCellCount, this.upTo) * line;
  }

  /** The view is as long as the list's node. */
  private fitView(): void {
    const { view, node } = this;
    if (this.horizontal) {
      view.width = node.width;
      view.x = node.left - view.left;
    } else {
      view.height = node.height;
      view.y = node.bottom - view.bottom;
    }
  }

  /** The node is longer or shorter now. */
  private resized(): void {
    if (!this._cellSize || this._scheduleInit) return;
    this.fitView();
    this.measure();
    this.refill();
  }

  /** Works out groups, pages and the content's length from the number of items. */
  private measure(): void {
    const { extent, length } = this;
    let count = Math.ceil(this._paramCount / this._groupCellCount);
    let inUse = Math.ceil((length - SLACK) / extent) + 1;
    this._maxCellCount = inUse;
    this._pageTotal = 0;
    const short = inUse > count;
    if (short) inUse = this.isFill ? Math.max(count, Math.floor((length + SLACK) / extent)) : count;
    if (this.ViewType === ViewType.Flip) {
      this._showCellCount = short ? inUse : inUse - 1;
      this._pageTotal = short ? 1 : Math.ceil(count / this._showCellCount);
      if (!short) count = this._pageTotal * this._showCellCount;
    }
    this._count = count;
    this._cellCount = inUse;
    const { distance, farthest } = this;
    if (this.horizontal) this.content.width = count * extent;
    else this.content.height = count * extent;
    if (this.farthest < farthest && distance > this.farthest) this.jump(this.farthest);
    else this.put(distance, distance);
  }

  /** Length of a group and of the view along the list. */
  private get extent(): number {
    const size = this._cellSize;
    return (this.horizontal ? size?.width : size?.height) || 1;
  }
  private get length(): number {
    return this.horizontal ? this.view.width : this.view.height;
  }

  /** How far the list has gone from its start. */
  private get distance(): number {
    const offset = this.getScrollOffset();
    return this.horizontal ? 0 - offset.x : offset.y;
  }

  private get farthest(): number {
    const most = this.getMaxScrollOffset();
    return this.horizontal ? most.x : most.y;
  }

  /** How much of the last group is taken. */
  private get lastShare(): number {
    const { _paramCount: items, _groupCellCount: cells } = this;
    return (((items - 1) % cells) + 1) / cells;
  }

  /** The groups in use begin with that one, or as near to it as the list's end allows. */
  private setWindow(first: number): void {
    this._minCellIndex = Math.max(0, Math.min(first, this._count - this._cellCount));
    this._maxCellIndex = this._minCellIndex + this._cellCount - 1;
  }

  /** Gives all groups their places in the window, at once or one a step. Ends a filling that still runs. */
  private fill(initCells: boolean, delay: boolean): void {
    this.unschedule(this.fillNext);
    this._initSuccess = false;
    this.done = 0;
    while (this.groups.length > this._cellCount) this.giveBack(this.groups.pop()!);
    if (delay && this._cellCount) {
      this.schedule(this.fillNext);
      return;
    }
    while (this.done < this._cellCount) this.fillOne(initCells);
    this._initSuccess = true;
  }

  private readonly fillNext = (): void => {
    this.fillOne(true);
    if (this.done < this._cellCount) return;
    this.unschedule(this.fillNext);
    this._initSuccess = true;
  };

  private fillOne(initCells: boolean): void {
    const rank = this.done++;
    let group = this.groups[rank];
    if (!group) {
      group = this.take();
      this.groups.push(group);
      this.content.addChild(group);
    }
    this.place(group, this._minCellIndex + rank, true);
    if (initCells) this.initGroup(group);
  }

  // Groups -----------------------------------------------------------------------------------------------

  private take(): Group {
    return this._cellPool?.pop() ?? this.build(this.cell!);
  }

  private build(prefab: CellPrefab): Group {
    const { content, horizontal } = this;
    const first = prefab.instantiate();
    const { width, height } = first;
    const fits = Math.floor((horizontal ? content.height / height : content.width / width) + SLACK);
    const group = new Group('', horizontal ? width : content.width, horizontal ? content.height : height);
    const top = group.bottom + group.height;
    for (let k = 0; k < Math.max(1, fits || 1); k++) {
      const cell = k ? prefab.instantiate() : first;
      if (horizontal) cell.setPosition(-width / 2 - cell.left, top - (k + 1) * height - cell.bottom);
      else cell.setPosition(group.left + k * width - cell.left, -height / 2 - cell.bottom);
      group.cells.push(cell);
      group.addChild(cell);
    }
    return group;
  }

  private giveBack(group: Group): void {
    group.removeFromParent();
    group.filled = false;
    this._cellPool?.push(group);
  }

  /** Children stand in the order of their groups: it goes behind all others, or before them. */
  private place(group: Group, index: number, last: boolean): void {
    const { content, horizontal, extent } = this;
    if (index !== group.index) group.countAs(last ? content.children.length - 1 : 0);
    group.index = index;
    group.name = String(index);
    const top = content.bottom + content.height;
    const free = this.isCentred && index === this._count - 1 ? 1 - this.lastShare : 0;
    group.setPosition(
      content.left + (horizontal ? index * extent : (free * group.width) / 2) - group.left,
      top - (horizontal ? 0 : index * extent) - group.height - group.bottom,
    );
  }

  private initGroup(group: Group): void {
    const again = group.filled || undefined;
    group.filled = true;
    group.cells.forEach((node, slot) => {
      const cell = node.getComponent(viewCell);
      if (!cell) return;
      cell._cellInit_(this);
      const [index, pair] = this.numbers(group.index, slot);
      guard(cell.init, cell, index, this._data, again, pair);
    });
  }

  /** Item index and pair of a cell, by its group and its place in it. */
  private numbers(group: number, slot: number): [number, CellPair] {
    const { _groupCellCount: cells, _showCellCount: shown, _count: count } = this;
    const acrossFirst = this.horizontal === (this.Direction === Direction.TOP_TO_BOTTOM__LEFT_TO_RIGHT);
    if (acrossFirst) {
      return [group * cells + slot, [group, slot]];
    }
    if (this.ViewType === ViewType.Flip) {
      const page = Math.floor(group / shown);
      return [page * shown * cells + slot * shown + (group % shown), [slot + page * cells, slot]];
    }
    // Groups that only fill the view stand behind all items.
    return [group < count ? slot * count + group : group * cells + slot, [slot, slot]];
  }

  /** Puts every group back into the pool. */
  clear(): void {
    this.unschedule(this.fillNext);
    while (this.groups.length) this.giveBack(this.groups.pop()!);
    this._cellCount = 0;
    this._showCellCount = 0;
    this._maxCellIndex = this._minCellIndex - 1;
  }

  // Contents ---------------------------------------------------------------------------------------------

  /** Fills the cells anew, with other data where given; the list stays where it is or goes to a group. */
  reload(data?: CellData<Cell>, index?: number): void {
    if (this.waits(() => this.reload(data, index))) return;
    if (data) this._data = data;
    if (!this._cellSize) return;
    if (data) {
      this._paramCount = data.array.length;
      this.takeRoom(this._cellSize.height);
      this.measure();
    }
    if (index !== undefined) this.scrollToIndex(index, true);
    else this.refill();
  }

  /** Fills every cell anew without moving the list. */
  private refill(): void {
    const { distance, extent } = this;
    const first = Math.floor((Math.max(0, distance) + SLACK) / extent);
    const end = Math.min(this._count, Math.ceil((distance + this.length - SLACK) / extent));
    const stays = this._minCellIndex <= first && this._minCellIndex + this._cellCount >= end;
    this.setWindow(stays ? this._minCellIndex : first);
    this.fill(true, false);
  }

  /** Goes to a group at once; its neighbours are filled in this call or one group a step. */
  scrollToIndex(index: number, immediately = false): void {
    if (this.waits(() => this.scrollToIndex(index, immediately)) || !this._cellSize) return;
    this.jump(index * this.extent);
    this.setWindow(Math.min(index + this._cellCount - 2, this._count - 1) - this._cellCount + 1);
    this.fill(true, !immediately);
  }

  private jump(distance: number): void {
    super.scrollToOffset(this.horizontal ? { x: distance } : { y: distance });
    this._lastOffset = this.distance;
    this._scrollDirection = ScrollDirection.None;
    if (this._pageTotal) this.setPage(Math.floor((this._lastOffset + SLACK) / this.length) + 1);
  }

  getData(): CellData<Cell> {
    return this._data;
  }

  /** Hands over the nodes of all cells in use, group by group. */
  getCells(callback: (cells: Node[]) => void): void {
    this.whenReady(() => callback(this.groups.flatMap(group => group.cells)));
  }

  /** Hands over the indices of all groups in use. */
  getGroupsRange(callback: (indices: number[]) => void): void {
    this.whenReady(() => callback(this.groups.map(group => group.index)));
  }

  private whenReady(fn: () => void): void {
    if (this._initSuccess) fn();
    else this.scheduleOnce(fn);
  }

  /** Puts a call off while the first layout waits. */
  private waits(again: () => void): boolean {
    if (this._scheduleInit) this.scheduleOnce(again);
    return this._scheduleInit;
  }

  // Scrolling --------------------------------------------------------------------------------------------

  scrollToOffset(offset: Partial<Point>, time = 0): void {
    if (!this.waits(() => this.scrollToOffset(offset, time))) super.scrollToOffset(offset, time);
  }

  stopAutoScroll(): void {
    if (!this.waits(() => this.stopAutoScroll())) super.stopAutoScroll();
  }

  update(seconds: number): void {
    super.update(seconds);
    if (!this._initSuccess) return;
    const { distance } = this;
    const change = distance - this._lastOffset;
    this._lastOffset = distance;
    if (!change) {
      this._scrollDirection = ScrollDirection.None;
      return;
    }
    const { Left, Rigth, Up, Down } = ScrollDirection;
    this._scrollDirection = this.horizontal ? (change > 0 ? Left : Rigth) : change > 0 ? Up : Down;
    this._updateCells(distance, change > 0);
  }

  /** Moves the groups that have left the view to the side that comes into it, and fills each of them once. */
  private _updateCells(distance: number, ahead: boolean): void {
    const { extent, groups } = this;
    let first = this._minCellIndex;
    const last = this._cellCount - 1;
    if (ahead) while (first + last < this._count - 1 && (first + 1) * extent <= distance + SLACK) first++;
    else while (first > 0 && (first + last) * extent >= distance + this.length - SLACK) first--;
    const steps = first - this._minCellIndex;
    if (!steps) return;
    this.setWindow(first);
    const turn = ((steps % groups.length) + groups.length) % groups.length;
    groups.push(...groups.splice(0, turn));
    const moved = groups.filter((group, rank) => group.index !== first + rank);
    if (!ahead) moved.reverse();
    for (const group of moved) {
      this.place(group, first + groups.indexOf(group), ahead);
      this.initGroup(group);
    }
  }

  // Pages ------------------------------------------------------------------------------------------------

  scrollToPage(page: number): void {
    if (this.ViewType !== ViewType.Flip || page === this._page || page < 1 || page > this._pageTotal) return;
    const time = TURN * Math.abs(page - this._page);
    this.setPage(page);
    this.whenReady(() => this.goToPage(time));
  }
  scrollToNextPage(): void {
    this.scrollToPage(this._page + 1);
  }
  scrollToLastPage(): void {
    this.scrollToPage(this._page - 1);
  }

  private goToPage(time: number): void {
    const distance = Math.min((this._page - 1) * this.length, this.farthest);
    if (Math.abs(distance - this.distance) < SLACK) return;
    this.scrollToOffset(this.horizontal ? { x: distance } : { y: distance }, time);
  }

  private setPage(page: number): void {
    if (page === this._page) return;
    this._page = page;
    notify(this.pageChangeEvents, page);
  }

  /** A drag over more than a quarter of the view turns the page; a shorter one falls back. */
  protected released(finger: Finger, dragged: boolean): void {
    if (this.ViewType !== ViewType.Flip || this._pageTotal <= 1) {
      super.released(finger, dragged);
      return;
    }
    if (this.comeBack(this.bounceDuration)) return;
    const drag = this.horizontal ? finger.startX - finger.x : finger.y - finger.startY;
    const { Left, Rigth, Up, Down } = ScrollDirection;
    const turnedBack = (drag > 0 ? [Rigth, Down] : [Left, Up]).some(way => way === this._scrollDirection);
    const turns = dragged && !turnedBack && Math.abs(drag) > this.length / 4;
    const page = this._page + (turns ? Math.sign(drag) : 0);
    this.setPage(Math.max(1, Math.min(page, this._pageTotal)));
    this.goToPage(TURN);
  }

  // Handlers ---------------------------------------------------------------------------------------------

  addScrollEvent(target: Node, component: string, method: string): void {
    this.scrollEvents.push(new EventHandler(target, component, method));
  }
  removeScrollEvent(target: Node): void {
    removeHandler(this.scrollEvents, target);
  }
  clearScrollEvent(): void {
    this.scrollEvents.length = 0;
  }
  addPageEvent(target: Node, component: string, method: string): void {
    this.pageChangeEvents.push(new EventHandler(target, component, method));
  }
  removePageEvent(target: Node): void {
    removeHandler(this.pageChangeEvents, target);
  }
  clearPageEvent(): void {
    this.pageChangeEvents.length = 0;
  }
}

/** How much of a line is seen where there are more of them: it tells that the list scrolls. */
const PEEK = 0.3;

/** So many lines are seen of a list that has these, and room for `most`. An empty one keeps the room of one. */
export function roomFor(lines: number, most: number): number {
  const whole = Math.max(1, Math.ceil(lines - SLACK));
  return whole > most ? most + PEEK : whole;
}

/** A list on the cell of another. */
function isInList(node: Node): boolean {
  for (let n = node.parent; n; n = n.parent) if (n.getComponent(ScrollView)) return true;
  return false;
}

function poolOf(key: string): Group[] {
  const pool = tableView._cellPoolCache.get(key) ?? [];
  tableView._cellPoolCache.set(key, pool);
  return pool;
}

function drain(pool: Group[]): void {
  while (pool.length) pool.pop()!.destroy();
}

function removeHandler(handlers: Callback[], target: Node): void {
  const at = handlers.findIndex(handler => typeof handler !== 'function' && handler.target === target);
  if (at >= 0) handlers.splice(at, 1);
}
