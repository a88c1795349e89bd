import welfareData from '~/data/stores/welfareData';
import type { Node } from '~/engine';
import EventHub from '../hub/EventHub';
import treasureData from '../wheels/treasureData';
import { welfareTabs } from './welfareTabs';

/** What everybody gets day by day, and what helps to grow. */
export default class WelfareUI extends EventHub {
  readonly tabs = welfareTabs;

  /** It may stand in another panel, which is told when it closes. */
  override init(type?: number, closed?: () => void, _place?: Node): void {
    super.init(type, closed);
    welfareData.welfareUI = this;
  }

  override start(): void {
    welfareData.lookAll();
    treasureData.initData();
    super.start();
  }

  refreshItemRed(): void {
    this.refreshItem();
  }

  override onDestroy(): void {
    super.onDestroy();
    if (welfareData.welfareUI !== this) return;
    welfareData.welfareUI = undefined;
    welfareData.refreshMainCityRed();
  }
}
