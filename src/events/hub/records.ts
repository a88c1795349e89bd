import activeData from '~/data/stores/activeData';
import type { CommandName } from '~/net/cmdConfig';
import type { Followed } from './TabPage';

/** Answers that tell of many events at once. `activeData` keeps them; both come anew after each payment. */
export const recordsOf: { readonly [record in CommandName]?: Followed & { readonly told: object } } = {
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
};
