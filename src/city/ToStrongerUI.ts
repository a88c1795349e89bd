/*
 * Fills two lists that depend on each other: categories of one kind, and the advice of the
 * category chosen. `init` sets the kind before `start` reads it; each later change of kind runs
 * `start` again, which chooses the first row through `choose`.
 */
import modelData from '~/data/modelData';
import type { StrongerRow } from '~/data/rows';
import { Component, type ToggleGroup } from '~/engine';
import gameContext from '~/ui/gameContext';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import type CatalogItem from './CatalogItem';
import type DetailItem from './DetailItem';

/** 1 ways to grow stronger, 2 where materials come from. */
type Kind = 1 | 2;

/** Advice by categories; each piece leads to where it is followed. */
export default class ToStrongerUI extends Component {
  tabs!: ToggleGroup;
  categories!: tableView<CatalogItem>;
  advice!: tableView<DetailItem>;
  type: Kind = 1;
  /** The first row of the chosen category. */
  itemId?: number;

  init(type: Kind = 1): void {
    this.type = type;
  }

  start(): void {
    commonUtil.resetToggleState(2, this.tabs, this.type);
    const array = modelData.getStrongersByType(this.type);
    // Forgets the old choice, or `choose` would return early if the first row had the same id, and
    // the advice would not be filled anew.
    this.itemId = undefined;
    this.categories.show({ array, fatherUI: this });
    if (array[0]) this.choose(array[0]);
  }

  chooseType(_toggle: unknown, type: number): void {
    if (type === this.type) return;
    this.type = type as Kind;
    this.start();
  }

  choose({ id, group }: StrongerRow): void {
    if (id === this.itemId) return;
    this.itemId = id;
    this.categories.reload();
    this.initRightView(group);
  }

  initRightView(group: string): void {
    // A group may hold advice of both kinds, so it is filtered by `type`.
    const all = Object.values(modelData.getStrongersByGroup(group) ?? {});
    this.advice.show({ array: all.filter(({ type }) => type === this.type), fatherUI: this });
  }

  onClose(): void {
    gameContext.closePanel(this.node);
  }
}
