import activeData from '~/data/stores/activeData';
import welfareData from '~/data/stores/welfareData';
import type { CommandName } from '~/net/cmdConfig';
import { good } from '~/net/good';
import serviceProxy from '~/net/serviceProxy';
import filpCardData from '../pools/filpCardData';
import type { Followed } from './TabPage';

/** Answers that tell of many events at once, and who keeps them. `activeData` asks for both of its own after each payment. */
export const recordsOf: {
  readonly [record in CommandName]?: Followed & { told: object; initData?(): void };
} = {
  getActivityData: {
    follow: activeData.follow,
    get told() {
      return activeData.serverData;
    },
  },
  getActivityData2: {
    follow: activeData.follow,
    get told() {
      activeData.activeData2 ??= {};
      return activeData.activeData2;
    },
  },
  getWelfareRecord: {
    follow: welfareData.follow,
    told: welfareData,
    initData: () => serviceProxy.getWelfareRecord(good(body => welfareData.initFirst(body))),
  },
  getActivityFlipCardInfo: filpCardData,
};
