import gameRoleDataManager from '~/data/gameRoleDataManager';
import { DailyCall } from '~/data/kit/dailyCall';
import modelData from '~/data/modelData';
import summonVo from '~/data/player/SummonVo';
import type { HistoryDungeonRow } from '~/data/rows';
import { good } from '~/net/good';
import type { HistoryDungeonVo, hdGetInfoBack } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import ShopRecord from '~/ui/kit/ShopRecord';
import uicreator from '~/ui/uicreator';
import rankMainData from '../rankMainData';

export const LEGEND_SHOP = 7;
const SLOT = 6;
export const ALL_STARS = 3;
export const STAGES = 20;
const DIFFICULTIES = 3;
/** Stars of a whole difficulty: so many open the next one. */
export const FULL = ALL_STARS * STAGES;
const opened: { readonly [stars: number]: string } = { [FULL]: '精英难度开启', [2 * FULL]: '困难难度开启' };

/** The road of legends: what was beaten, with how many stars, and what its shop sold. */
class LegendData {
  /** Beaten stages in their order, with the best result. */
  customsClearanceLog: HistoryDungeonVo[] = [];
  /** The difficulty that is shown. */
  tarDifficult = 1;
  /** The stage that is being fought. */
  fightingId = 0;
  readonly shop = new ShopRecord(LEGEND_SHOP);
  private readonly shopCall = new DailyCall();

  init({ info = [] }: Partial<hdGetInfoBack>): void {
    this.customsClearanceLog = info;
    this.tarDifficult = modelData.getHistoryDungeonsById(info.at(-1)?.id ?? 0)?.difficulty ?? 1;
  }

  /** Asks what was bought, for the dot of the shop. */
  initLegendIsHaveBuy(): void {
    serviceProxy.getShopRecord(
      { shopType: LEGEND_SHOP },
      good(body => {
        this.shop.take(body);
        rankMainData.refresh(SLOT, true);
      }),
    );
  }

  /** The shop was looked at: that it is a new day calls no more. */
  seeShop(): void {
    this.shopCall.see();
    rankMainData.refresh(SLOT, true);
  }

  /** The shop calls: something can be bought there, or it wasn't looked at today. Before it is known nothing does. */
  get haveCanBuy(): boolean {
    if (!this.shop.bought) return false;
    return this.judgeShop() || this.shopCall.isDue;
  }

  /** The next thing in the shop's order is open and can be paid. */
  judgeShop(): boolean {
    const rows = modelData.getAllShopItemsByType(LEGEND_SHOP);
    const locked = rows.findIndex(({ stars }) => stars > summonVo.historyDungeonStar);
    const open = locked < 0 ? rows.length : locked;
    const sold = this.shop.bought?.length ?? 0;
    const next = rows[sold];
    return !!next && open > sold && gameRoleDataManager.roleVo.gold >= Number(next.price.split('_')[1]);
  }

  starOf(id: number): number {
    return this.customsClearanceLog.find(stage => stage.id === id)?.star ?? 0;
  }
  countStar(): number {
    return this.customsClearanceLog.reduce((sum, { star }) => sum + star, 0);
  }

  /** The stage that can be beaten next, over all difficulties. */
  get next(): number {
    return this.customsClearanceLog.length + 1;
  }

  difficultLvList(): HistoryDungeonVo[] {
    const last = STAGES * this.tarDifficult;
    return this.customsClearanceLog.filter(({ id }) => id > last - STAGES && id <= last);
  }
  /** The first stage of the difficulty that was beaten, but not without loss. */
  noThreeStar(): HistoryDungeonVo | false {
    return this.difficultLvList().find(({ star }) => star > 0 && star < ALL_STARS) ?? false;
  }

  /** Notes a victory. */
  updataInfo(stage = 0, stars = 0): void {
    this.fightingId = 0;
    if (!stage) return;
    const known = this.customsClearanceLog.find(({ id }) => id === stage);
    if (known) known.star = Math.max(known.star, stars);
    else {
      this.customsClearanceLog.push({ id: stage, star: stars });
      const all = this.countStar();
      if (opened[all]) uicreator.showToast(opened[all]);
      this.tarDifficult = Math.min(Math.floor(all / FULL) + 1, DIFFICULTIES);
    }
    summonVo.historyDungeonStar = this.countStar();
  }

  /** The stages of the shown difficulty, the last one first, as they stand on the map. */
  get stages(): HistoryDungeonRow[] {
    return modelData.getAllByDifficult(this.tarDifficult);
  }
}

export default new LegendData();
