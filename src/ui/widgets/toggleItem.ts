import type { Label, Node } from '~/engine';
import viewCell, { type ListData } from '../list/viewCell';
import uiUtils from '../uiUtils';

/** What the tabs' panel keeps for them. */
export interface TabOwner {
  /** The chosen tab, from 1. */
  type: number;
  /** Its lit look. */
  currentLight?: Node;
  /** Fills the panel for the chosen tab. */
  initList(): void;
}

export interface Tabs extends ListData<number> {
  /** Names of the tabs, whose numbers are the items. */
  toggleNames: readonly string[];
  fatherUI: TabOwner;
}

/** One tab of a list of tabs. */
export default class toggleItem extends viewCell {
  black!: Node;
  black_name!: Label;
  light!: Node;
  light_name!: Label;
  index = 0;
  data!: Tabs;
  dataVo = 0;
  fatherUI!: TabOwner;
  toggleName = '';

  onLoad(): void {
    uiUtils.getLabelColor(this.light_name, 1, 2);
    uiUtils.getLabelColor(this.black_name, 3, 4);
  }

  init(index: number, data: Tabs): void {
    this.index = index;
    this.data = data;
    this.dataVo = this.data.array[index]!;
    this.fatherUI = this.data.fatherUI;
    this.toggleName = this.data.toggleNames[index] ?? '';
    this.initList();
  }

  initList(): void {
    const { fatherUI, light } = this;
    light.active = fatherUI.type === this.index + 1;
    if (light.active) fatherUI.currentLight = light;
    this.black_name.string = this.light_name.string = this.toggleName;
  }

  onClickToggleHandler(): void {
    const { fatherUI, light } = this;
    if (fatherUI.type === this.index + 1) return;
    if (fatherUI.currentLight) fatherUI.currentLight.active = false;
    light.active = true;
    fatherUI.currentLight = light;
    fatherUI.type = this.dataVo;
    fatherUI.initList();
  }
}
