import { Component, type Finger, type Node } from '~/engine';
import type tableView from './tableView';

/**
 * What a list hands to all its cells: the items and whatever else they need. A cell's `init` says so, as with
 * `{ array, fatherUI }: ListData<Head> & { fatherUI: ChoseHead }`, and a `tableView` of that class asks its owner for it.
 */
export interface ListData<Item = unknown> {
  array: readonly Item[];
}

/** What a list of these cells is given. */
export type CellData<Cell extends viewCell> = Extract<Parameters<Cell['init']>[1], ListData>;

/** A cell's place in the list's grid; which numbers it holds depends on the list's order. */
export type CellPair = readonly [number, number];

/** Seconds until a touch that holds still is a long one. */
const LONG = 1.5;

/** Base of everything that a `tableView` repeats. Cells only draw: the list shows them anew at other indices. */
export default class viewCell extends Component {
  /** The list that last filled the cell. */
  tableView?: tableView;
  /** The touches are watched. */
  _isCellInit_ = false;
  /** A long touch may come. */
  _longClicked_ = false;

  /** Shows the item at that index of the list's array, or hides the node where there is none. */
  // biome-ignore lint/suspicious/noExplicitAny: each class of cells has its own items
  init(_index: number, _data: ListData<any>, _reload?: boolean, _pair?: CellPair): void {}
  clicked(): void {}
  longClicked(): void {}

  /** Called by the list before each `init`. */
  _cellInit_(list: tableView): void {
    this.tableView = list;
    if (this._isCellInit_) return;
    this._isCellInit_ = true;
    const node = this.node as Node & { clicked?: () => void };
    node.clicked = () => this.clicked();
    node.on('touchstart', this.touched, this);
    node.on('touchmove', this.forget, this);
    node.on('touchcancel', this.forget, this);
    node.on('touchend', this.released, this);
  }

  private touched(): void {
    if (!this.node.active || !this.node.opacity || this._longClicked_) return;
    this._longClicked_ = true;
    this.scheduleOnce(this.held, LONG);
  }

  private forget(): void {
    this._longClicked_ = false;
    this.unschedule(this.held);
  }

  private released(_finger: Finger): void {
    this.clicked();
    this.forget();
  }

  /** The touch held still: what lies on the cell's node lets go of it. */
  private readonly held = (): void => {
    this._longClicked_ = false;
    this.node.emit('touchcancel');
    this.longClicked();
  };
}
