/*
 * Draws the panel of help boxes from `wildBossData.forhelpdata`, which is fetched at the start and
 * again on a new day. draw() fills the counters and the countdown, then showTab() decides which
 * list is seen and builds its rows from that same record. A claim that succeeds is noted in the
 * record, so the next redraw shows it as taken without another fetch. Opening a box goes through
 * share() and openBox() of the base class. The shop is given this panel so that it can redraw it
 * after a purchase.
 */
import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import { Claim, canClaim, claimOf, shownOrder } from '~/data/kit/ladder';
import { addId, hasId } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { HelpBoxTimesRewardRow } from '~/data/rows';
import { onNewDay } from '~/data/server/newDay';
import wildBossData from '~/data/stores/WildBossData';
import timeUtil from '~/data/timeUtil';
import type { Label } from '~/engine';
import { act } from '~/ui/kit/act';
import { countDown } from '~/ui/kit/countDown';
import type { RewardList } from '~/ui/kit/rewardList';
import type TabStrip from '~/ui/kit/TabStrip';
import { showInPlace } from '~/ui/list/inPlace';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import BoxOpener, { isPortal, isShared } from './BoxOpener';
import type FriendNum from './FriendNum';
import type { BoxFriend } from './FriendNum';

/** Its tabs: boxes, friends who help, who have grown up, who help now, and what comes back when they pay. */
const Tab = { BOXES: 1, HELPERS: 2, GROWN: 3, NOW: 4, BACK: 5 } as const;
/** Place of each tab's dot in the record. */
const DOTS = { [Tab.BOXES]: 1, [Tab.HELPERS]: 2, [Tab.GROWN]: 3, [Tab.BACK]: 4 };
/**
 * Captions and icons go by place, entry 0 for tab 1, so their order must follow the numbers in
 * Tab.
 */
const captions = [Lang[100426], Lang[100427], Lang[100428], Lang[100429], Lang[100430]];
const icons = ['chest', 'friend', 'crown', 'heart', 'coins'];
const titles: { readonly [tab: number]: string } = {
  [Tab.BOXES]: Lang[100432],
  [Tab.HELPERS]: Lang[100433],
  [Tab.GROWN]: Lang[100434],
  [Tab.BACK]: Lang[100435],
};
const REBATES = 5;
/** From so many seconds of waiting on no box opens. */
const LONG = 600;

/** Boxes that are opened by sharing the game, and the friends who come through them. */
export default class ForHelpFunctionTest extends BoxOpener {
  opened!: Label;
  wait!: Label;
  helps!: Label;
  assists!: Label;
  caption!: Label;
  tabs!: TabStrip;
  times!: RewardList;
  friends!: tableView<FriendNum>;
  /**
   * Ends the running countdown; does nothing until draw() has started one.
   */
  private stop = () => {};

  start(): void {
    const all = captions.map((caption, i) => ({
      type: i + 1,
      caption,
      icon: `sign/${icons[i]}`,
      // Tab 5 reads place 4 of the record. Tab 4 has no place there, so it looks at -1 and shows
      // no dot.
      dot: () => !!wildBossData.redList[DOTS[(i + 1) as keyof typeof DOTS] ?? -1],
    }));
    // On the portal the first four tabs drop out; the fifth depends on charging alone, wherever
    // the game runs.
    const shown = all.filter(({ type }) => (type === Tab.BACK ? !config.isCloseCharge : !isPortal()));
    this.tabs.show(shown, Tab.BOXES);
    this.ask();
    onNewDay(this, () => this.ask());
  }

  afterClose(): void {
    wildBossData.refreshForHelpR();
  }

  /** Friends may have come, grown or paid meanwhile. */
  private ask(): void {
    // The answer may come after the panel was closed, hence the look at `isValid`.
    wildBossData.getforhelpdata(() => this.isValid && this.draw());
  }

  draw(): void {
    const { dailyTimes = 0, cdTime = 0 } = wildBossData.forhelpdata;
    const { helpCoins, beHelpCoins } = gameRoleDataManager.roleVo;
    this.opened.string = `(${dailyTimes}/${modelData.gethelpBoxReward()?.dailyLimit ?? 0})`;
    this.helps.string = String(helpCoins);
    this.assists.string = String(beHelpCoins);
    // The old countdown must end first, or two of them would write to the same label after a
    // redraw.
    this.stop();
    this.stop = countDown(this, timeUtil.getCurTime() + cdTime, left => {
      this.wait.string = left ? timeUtil.second2Str(left) : '';
    });
    this.tabs.refresh();
    this.showTab(this.tabs.chosen ?? Tab.BOXES);
  }

  showTab(tab: number): void {
    // Tab 4 has no title of its own: it shows the number of helpers here, and both lists stay
    // hidden.
    this.caption.string = titles[tab] ?? `${Lang[100425]}${wildBossData.forhelpdata.helpNum ?? 0}`;
    this.times.node.active = tab === Tab.BOXES;
    this.friends.node.active = tab !== Tab.BOXES && tab !== Tab.NOW;
    if (tab === Tab.BOXES) this.showTimes();
    else if (tab !== Tab.NOW) showInPlace(this.friends, this.rowsOf(tab), { panel: this });
  }

  private showTimes(): void {
    const { sumTimes = 0, timesRewardLog } = wildBossData.forhelpdata;
    const rows = Object.values(modelData.getHelpBoxTimesReward() ?? {}).map(row => ({
      ...row,
      state: claimOf(sumTimes, row.times, hasId(timesRewardLog, row.times)),
    }));
    this.times.renew({
      array: shownOrder(rows).map(row => ({
        text: format(Lang[100448], row.times),
        progress: [sumTimes, row.times],
        rewards: row.rewards,
        state: row.state,
        claim: () => this.claimTimes(row),
      })),
    });
  }

  /** Those for whom something waits stand first, so that none is out of reach; the free places follow. */
  private rowsOf(tab: number): BoxFriend[] {
    const { friendList = [], backList = [] } = wildBossData.forhelpdata;
    const { helpBoxNum = 0, helpReward, levelReward } = modelData.gethelpBoxReward() ?? {};
    // This number is also what goes into the friend's `rewardLog`, so the rewards for level 5 and
    // level 80 are taken apart from each other.
    const level = tab === Tab.GROWN ? 80 : 5;
    const rows: BoxFriend[] =
      tab === Tab.BACK
        ? backList.map(({ friendId, value }) => ({
            id: friendId,
            type: 5,
            friend: friendList.find(one => one.friendId === friendId),
            value,
            state: claimOf(value, 1),
          }))
        : friendList
            .toSorted((a, b) => b.showOrder - a.showOrder)
            .map(friend => ({
              id: friend.friendId,
              type: tab === Tab.GROWN ? 4 : 3,
              friend,
              level,
              reward: tab === Tab.GROWN ? levelReward : helpReward,
              state: claimOf(friend.lv, level, hasId(friend.rewardLog, level)),
            }));
    // Rows that can be claimed move to the front before the cut. With 10 places and 12 friends, a
    // reward waiting at the twelfth still gets a place if fewer than 10 others can be claimed. A
    // missing settings row gives 0 places on the friends' tabs.
    const most = tab === Tab.BACK ? REBATES : helpBoxNum;
    const first = rows.filter(row => canClaim([row]));
    const places = [...first, ...rows.filter(row => !first.includes(row))].slice(0, most);
    // Three friends on 10 places leave 7 free ones with ids -1 to -7, which differ from each
    // other. The cut above keeps this length from going below 0.
    const free = Array.from({ length: most - places.length }, (_, i) => ({
      id: -1 - i,
      type: tab === Tab.BACK ? 5 : tab === Tab.GROWN ? 4 : 3,
      state: Claim.Below,
    }));
    return [...places, ...free] as BoxFriend[];
  }

  private claimTimes({ times }: HelpBoxTimesRewardRow): void {
    this.claim({ type: 2, times }, () => {
      const { forhelpdata: told } = wildBossData;
      told.timesRewardLog = addId(told.timesRewardLog, times);
    });
  }

  claimFriend({ id, type, level, value }: BoxFriend): void {
    // A row of type 5 can be pressed even when empty, so that case gets its answer here and
    // nothing is sent. The other types can be pressed only when ready.
    if (type === 5 && !value) uicreator.showToast(Lang[100446]);
    else
      this.claim({ type, friendId: id }, () => {
        // Looked up when the answer arrives, since the record may have been fetched anew after the
        // row was built.
        const { friendList = [], backList = [] } = wildBossData.forhelpdata;
        const friend = friendList.find(one => one.friendId === id);
        const back = backList.find(one => one.friendId === id);
        // Paid coins have no log of what was taken: the value itself falls to 0, which puts the
        // row back below its goal of 1.
        if (type === 5 && back) back.value = 0;
        if (type !== 5 && friend && level) friend.rewardLog = addId(friend.rewardLog, level);
      });
  }

  private claim(asks: { type: number; times?: number; friendId?: number }, note: () => void): void {
    act(
      this,
      {
        send: ['getHelpBoxShareReward', asks],
        ok: ({ itemVoList }) => {
          // The record is marked before the dots are worked out again, or the reward just taken
          // would still count as waiting.
          note();
          wildBossData.refreshForHelpRed();
          globalManager.receiveAndShow(itemVoList);
        },
        redraw: () => this.draw(),
        toasts: { [-5]: Lang[100447] },
      },
      `${asks.type} ${asks.times ?? asks.friendId}`,
    );
  }

  getBoxGifts(): void {
    const { dailyTimes = 0, cdTime = 0 } = wildBossData.forhelpdata;
    if (dailyTimes >= (modelData.gethelpBoxReward()?.dailyLimit ?? 0)) uicreator.showToast(Lang[104104]);
    else if (cdTime >= LONG) uicreator.showToast(`${timeUtil.second2Str(cdTime)}后才能再开宝箱`);
    const open = () => {
      // Read again because sharing takes time and the record may have changed meanwhile. At 599
      // seconds a box still opens, at 600 none does; a missing time counts as 0.
      if ((wildBossData.forhelpdata.cdTime ?? 0) < LONG) this.openBox(undefined, () => this.draw());
    };
    // Where the page offers no sharing the box opens directly, except on the portal, which goes
    // through share() in either case.
    if (!isPortal() && isShared()) open();
    else this.share(open);
  }

  openShop(shop: number): void {
    uicreator.showForhelpShopUI(shop, this);
  }
}
