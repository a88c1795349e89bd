import EventHub from '~/events/hub/EventHub';
import mergeData from './MergeServerActivityData';
import { mergeTabs } from './mergeTabs';

/** A week of rewards after servers were merged. */
export default class MergeServerActivityUI extends EventHub {
  readonly tabs = mergeTabs;

  /** Nobody tells when its tasks have come further: it asks. */
  override start(): void {
    super.start();
    mergeData.initData();
  }
}
