/*
 * Shows how long the player was away and what was earned meanwhile, with the experience split by
 * what raised it. The loot given to init is kept, and start asks the server for the end times of
 * the cards; its reply fills in the figures, so init has to come before that reply. sharesOf works
 * back from the total to the parts, and initList writes them beside the remaining items. Receiving
 * closes the panel, and the list of what was obtained follows from afterClose.
 */
import config from '~/boot/config';
import { type default as MyRadio, messages } from '~/channels/MyRadio';
import platformHelper from '~/channels/platformHelper';
import { whole } from '~/data/attr/numbers';
import PlatformType from '~/data/enums/PlatformType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import ItemXmlId from '~/data/ItemXmlId';
import { idleRates } from '~/data/idleRates';
import { infoOf } from '~/data/itemKinds';
import { down, order } from '~/data/kit/order';
import moneyWingsData from '~/data/stores/moneyWingsData';
import wildBossData from '~/data/stores/WildBossData';
import timeUtil from '~/data/timeUtil';
import { Component, type Label, type Node, type Sprite, timers } from '~/engine';
import type { OfflineLootVo } from '~/net/messages.generated';
import { closePanel } from '~/ui/kit';
import { act } from '~/ui/kit/act';
import type RewardStrip from '~/ui/kit/RewardStrip';
import utils from '~/ui/tools/utils';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** The tab of events that sells the cards. */
const CARDS = 41;
/** From this level on twice as many hours count. */
const LONGER_FROM = 3;
/**
 * The value of monthcard2EndTime that means the card for life is owned; it is tested for equality,
 * not compared with the clock.
 */
const FOREVER = 1;

/** What raises the experience: the card of the month, the one for life, wings. */
export interface Raised {
  month: boolean;
  life: boolean;
  wings: boolean;
}

/** Which part of the experience came by itself, and what each card and the wings have added. */
export function sharesOf(total: number, { month, life, wings }: Raised) {
  const all = idleRates(wings);
  const rates = { month: month ? all.month : 0, life: life ? all.lifetime : 0, wings: all.wings };
  // The total already holds everything the cards and wings added, so the base is found by
  // division. With rates of 0.5 for each card and 0 for the wings, a total of 2000 gives a base of
  // 2000 / 2 = 1000, and each card added 500.
  const base = total / (1 + rates.month + rates.life + rates.wings);
  // Each part is made whole separately, so the sum can differ a little from the total.
  return {
    base: whole(base),
    month: whole(base * rates.month),
    life: whole(base * rates.life),
    wings: whole(whole(base) * rates.wings),
  };
}

/** The best first. */
const byGrade = order<{ itemId: number }>(down(({ itemId }) => infoOf(itemId)?.borderColor));

const short = (value: number) => utils.convertMainTopNum2Str(value, 6);

/** What the heroes earned while the player was away. */
export default class OutLineUI extends Component {
  away!: Label;
  longest!: Label;
  longer!: Node;
  base!: Label;
  month!: Label;
  life!: Label;
  wings!: Label;
  monthIcon!: Sprite;
  lifeIcon!: Sprite;
  /** The cards, which can be bought. */
  offers: Node[] = [];
  wingsLine!: Node;
  items!: RewardStrip;
  radio!: MyRadio;
  claimText!: Label;
  claimDot!: Node;
  tip!: Label;
  /** In a chat app friends help to open a chest. */
  private isShared = false;
  private loot: Pick<OfflineLootVo, 'itemVoList' | 'time'> = { itemVoList: [], time: 0 };

  init(loot?: OfflineLootVo): void {
    if (loot) this.loot = loot;
  }

  start(): void {
    this.radio.init(messages.offline);
    for (const offer of this.offers) offer.active = !config.isAudit;
    this.isShared = config.platform === PlatformType.miniGame && gameRoleDataManager.roleVo.share;
    this.claimText.string = Lang[this.isShared ? 105297 : 100240];
    this.tip.string = this.isShared ? Lang[105299] : '';
    this.tip.node.active = this.claimDot.active = this.isShared;
    act(this, {
      send: ['getRechargeActivityInfo'],
      ok: ({ monthcard1EndTime, monthcard2EndTime }) => {
        // The reply can come after the panel has been closed, when its labels may no longer be
        // written to.
        if (!this.isValid) return;
        const month = monthcard1EndTime >= timeUtil.getCurTime();
        this.initList({ month, life: monthcard2EndTime === FOREVER, wings: moneyWingsData.isMyServer() });
      },
    });
  }

  /** Shown however the panel is closed; the server has given it already. */
  afterClose(): void {
    // The experience is in this list too, though the strip in the panel leaves it out.
    uicreator.showObtainList(this.loot.itemVoList.map(({ itemId, num, type }) => ({ itemId, num, type })));
  }

  private initList(raised: Raised): void {
    const { itemVoList, time } = this.loot;
    const hours = Math.floor(time / 3600);
    // The time is in seconds: 3725 gives 1 hour, 62 % 60 = 2 minutes and 5 seconds. Hours are not
    // turned into days, so 90000 shows 25 hours.
    const clock = `${hours}${Lang[100373]}${Math.floor(time / 60) % 60}${Lang[100374]}${Math.floor(time % 60)}${Lang[100840]}`;
    const isLong = gameRoleDataManager.roleVo.vipLv >= LONGER_FROM;
    this.away.string = format(Lang[102003], clock);
    this.longest.string = `${Lang[102002]} ${isLong ? 12 : 6} ${Lang[100488]}`;
    this.longer.active = !isLong && !config.isAudit;

    // Should there be several entries of experience, the last one counts; with none the total and
    // all four shares are 0.
    const total = itemVoList.findLast(({ itemId }) => itemId === ItemXmlId.EXP)?.num ?? 0;
    const shares = sharesOf(total, raised);
    // These names are both keys of the shares and label fields of this class, so they have to stay
    // the same in both places.
    for (const name of ['base', 'month', 'life', 'wings'] as const)
      this[name].string = `+${short(shares[name])}`;
    this.monthIcon.grey = !raised.month;
    this.lifeIcon.grey = !raised.life;
    this.wingsLine.active = raised.wings;

    const others = itemVoList.filter(({ itemId }) => itemId !== ItemXmlId.EXP);
    this.items.show(others.toSorted(byGrade).map(({ itemId: id, num: count }) => ({ id, count })));
    this.items.node.active = others.length > 0;
  }

  receive(): void {
    // The timer is set on wildBossData and not on this panel, which is closed in this same call.
    if (this.isShared) {
      platformHelper.shareMsg(undefined);
      // The chat app has come up by then
      timers.scheduleOnce(wildBossData, () => wildBossData.getHelpBoxShareReward(), 1);
    }
    closePanel(this);
  }
  toCards(): void {
    uicreator.showActiveUI(CARDS, undefined, undefined, undefined, true);
  }
  toWings(): void {
    uicreator.showMoneyWingsShowFirstUI(moneyWingsData.getWingsData());
  }
}
