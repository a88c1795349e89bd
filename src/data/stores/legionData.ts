import type { Component } from '~/engine';
import { good } from '~/net/good';
import type {
  CorpsFortuneBagLogVo,
  CorpsPlayerVo,
  CorpsVo,
  crossCorpsBattleCityInfoBack,
  crossCorpsBattleInfoBack,
  getCorpsBattleInfoBack,
  getCorpsBossInfoBack,
  getCorpsDungeonInfoBack,
  getCorpsInfoBack,
  getCorpsShopInfoBack,
} from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import gameContext, { type OnStack } from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import gameRoleDataManager from '../gameRoleDataManager';
import { DailyCall } from '../kit/dailyCall';
import { readItems } from '../kit/textLists';
import { BAGS, Post, Right } from '../legions';
import { LEGION_SHOP } from '../lookups/shops';
import modelData from '../modelData';
import type { CorpsPositionRow, ItemRow, ShopRow } from '../rows';
import { fullBody } from '../server/fullBody';
import { stores } from '../stores';
import { channels } from '../talk';
import timeUtil from '../timeUtil';

/** Goods that the server drew for the legion's shop. They are sold whole, each once. */
export interface LegionGood extends ShopRow {
  /** 1 once it is sold. */
  bought: number;
  showDiscount: number;
}

/** A box that opens for all members once so much was given. */
export interface DonateAward {
  grade: number;
  iteminfo: { itemVo: ItemRow; num: number }[];
}

/** So much contribution should be spent. */
const MUCH = 20_000;
/** Prefabs of panels that show the own legion. */
const ROOMS = 'module/legion/';

/** Rights of a post by their numbers. */
const rights = {
  3: 'audit',
  4: 'rename',
  5: 'dismissZL',
  6: 'setJoin',
  7: 'leave',
  8: 'giveLeader',
  9: 'giveZL',
  10: 'dismissLeader',
  11: 'donate',
  12: 'kick',
  13: 'dissolveGroup',
  14: 'guard',
} as const satisfies Record<number, keyof CorpsPositionRow>;
const values = { 1: 'status', 2: 'statusCount', 15: 'image' } as const;

/** Everything that belongs to one legion: another one begins with this. */
const nothing = () => ({
  corpsVo: fullBody('CorpsVo', {}) as CorpsVo,
  /** The player's own part in it: today's gift, boxes that were taken. */
  corpsAll: fullBody('getCorpsInfoBack', {}) as getCorpsInfoBack,
  /** The members, once something has asked for them. */
  getCorpsMemberInfo: [] as CorpsPlayerVo[],
  /** Who would like to come in. */
  getCorpsRequestInfo: [] as CorpsPlayerVo[],
  shopItemList: [] as LegionGood[],
  corpsDungeonInfo: fullBody('getCorpsDungeonInfoBack', {}) as getCorpsDungeonInfoBack,
  corpsBossInfo: fullBody('getCorpsBossInfoBack', {}) as getCorpsBossInfoBack,
  /** All guesses at the week's lucky bags. */
  welfareGuessList: [] as CorpsFortuneBagLogVo[],
  /** The war between servers: when it is fought, and by whom. */
  crossCorpsBattleInfo: fullBody('crossCorpsBattleInfoBack', {}) as crossCorpsBattleInfoBack,
  /** The maps of both wars, once they were asked for. */
  corpsBattleInfo: undefined as getCorpsBattleInfoBack | undefined,
  crossCorpsBattleCityInfo: undefined as crossCorpsBattleCityInfoBack | undefined,
});
type Kept = ReturnType<typeof nothing>;

/** What the game knows of the player's legion. */
class LegionData implements Kept {
  corpsVo!: Kept['corpsVo'];
  corpsAll!: Kept['corpsAll'];
  getCorpsMemberInfo!: Kept['getCorpsMemberInfo'];
  getCorpsRequestInfo!: Kept['getCorpsRequestInfo'];
  shopItemList!: Kept['shopItemList'];
  corpsDungeonInfo!: Kept['corpsDungeonInfo'];
  corpsBossInfo!: Kept['corpsBossInfo'];
  welfareGuessList!: Kept['welfareGuessList'];
  crossCorpsBattleInfo!: Kept['crossCorpsBattleInfo'];
  corpsBattleInfo!: Kept['corpsBattleInfo'];
  crossCorpsBattleCityInfo!: Kept['crossCorpsBattleCityInfo'];

  /** Legions to choose from. */
  corpsList: CorpsVo[] = [];
  /** The player has asked for the change that is coming, and is told of it with the answer. */
  isAsked = false;
  private readonly shopCall = new DailyCall();
  private readonly watchers = new Set<() => void>();

  constructor() {
    Object.assign(this, nothing());
  }

  // Belonging

  /**
   * The player belongs to another legion than before, or to none. Nothing of the old one is kept: its record, its talk,
   * its panels, which are all that stand below `module/legion` or say so.
   */
  moved(corpsId: number): void {
    Object.assign(this, nothing());
    if (!this.isAsked) uicreator.showToast(corpsId ? Lang[101653] : Lang[100106]);
    // Its answer may be lost with the line
    this.isAsked = false;
    stores.chatData?.forgetLegion();
    if (corpsId)
      serviceProxy.getChatMessage(
        { channel: channels.legion },
        good(({ msgList }) => stores.chatData?.initChatList(msgList)),
      );
    for (const panel of [...(gameContext.mainCity?.moduleList ?? [])].reverse())
      if (panel.resName?.startsWith(ROOMS) || (panel.components as OnStack[]).some(part => part.ofLegion))
        gameContext.closePanel(panel);
  }

  /** The player has got that post, perhaps another one than before. */
  promoted(post: number): void {
    const me = this.legionInfoByUserId();
    if (me && me.post !== post) this.askPosts();
  }

  /** Where members are known: who they are now. Panels follow when the player has got another post. */
  askPosts(): void {
    const before = this.legionInfoByUserId();
    if (!before) return;
    this.askMembers(() => {
      const now = this.legionInfoByUserId();
      if (now && now.post !== before.post) for (const call of [...this.watchers]) call();
    });
  }

  /** Calls, as long as the panel is there, when the player has got another post. */
  onPromotion({ node }: Component, call: () => void): void {
    this.watchers.add(call);
    node.once('destroyed', () => this.watchers.delete(call));
  }

  /**
   * Asks for the legion's record and then for its members; a panel that shows them draws when both are known. `begin` draws
   * what the record alone tells.
   */
  ask(panel: Component, draw: () => void, begin?: () => void): void {
    const toasts = { other: Lang[100100] };
    const members = () =>
      act(panel, {
        send: ['getCorpsMemberInfo'],
        ok: ({ memberList }) => {
          this.getCorpsMemberInfo = memberList;
        },
        redraw: draw,
        toasts,
      });
    act(panel, {
      send: ['getCorpsInfo'],
      ok: body => {
        const { corpsVo } = body;
        if (!corpsVo) return;
        Object.assign(this, { corpsVo, corpsAll: body });
        Object.assign(gameRoleDataManager.roleVo, { corpsId: corpsVo.corpsId, corpsName: corpsVo.name });
      },
      redraw() {
        begin?.();
        members();
      },
      toasts,
    });
  }

  /** Draws at once where the hall has asked already. */
  know(panel: Component, draw: () => void): void {
    if (this.corpsVo.corpsId && this.getCorpsMemberInfo.length) draw();
    else this.ask(panel, draw);
  }

  // Members

  askMembers(known?: () => void): void {
    serviceProxy.getCorpsMemberInfo(
      good(({ memberList }) => {
        this.getCorpsMemberInfo = memberList;
        known?.();
      }),
    );
  }

  /** A member; the player himself without an id. */
  legionInfoByUserId(userId = gameRoleDataManager.roleVo.userId): CorpsPlayerVo | false {
    return this.getCorpsMemberInfo.find(one => one.userId === userId) ?? false;
  }
  getLeaderInfo(): CorpsPlayerVo | undefined {
    return this.getCorpsMemberInfo.find(({ post }) => post === Post.LEADER);
  }

  /** What the own post allows, by the number of a right. */
  checkThePermissionsByType(
    type: number,
    callback?: (row: CorpsPositionRow) => void,
  ): number | boolean | undefined {
    const me = this.legionInfoByUserId();
    if (!me) {
      uicreator.showToast(Lang[100096]);
      return undefined;
    }
    const row = modelData.getCorpsPositionsByPosition(me.post);
    if (!row) return undefined;
    callback?.(row);
    if (type in rights) return row[rights[type as keyof typeof rights]] === 1;
    return row[values[type as keyof typeof values]];
  }

  /** Somebody would like to come in, and the player can let him. */
  get hasApplications(): boolean {
    const isOpen = this.getCorpsRequestInfo.length > 0 && !!this.legionInfoByUserId();
    return isOpen && !!this.checkThePermissionsByType(Right.AUDIT);
  }

  upDataCorpsPostInfo(userId: number, post: number): CorpsPlayerVo | undefined {
    const member = this.legionInfoByUserId(userId) || undefined;
    if (member) member.post = post;
    return member;
  }
  kickOutCorps(userId: number): void {
    this.getCorpsMemberInfo = this.getCorpsMemberInfo.filter(one => one.userId !== userId);
  }
  removeOneCorpsRequestInfo(userId: number): void {
    this.getCorpsRequestInfo = this.getCorpsRequestInfo.filter(one => one.userId !== userId);
  }
  /** Type 1: the player has earned so much contribution. */
  upDataUserInfo({ type, num }: { type: number; num: number }): void {
    const me = this.legionInfoByUserId();
    if (type !== 1 || !me) return;
    me.contribution += num;
    me.contributionToday += num;
  }
  /** Notes on the list of legions that the player has applied there. */
  upDataApplyInfo(corpsId: number): CorpsVo | undefined {
    const legion = this.corpsList.find(one => one.corpsId === corpsId);
    if (legion) legion.request = true;
    return legion;
  }

  // What members do together

  /** The chest of that stage was opened. */
  upDataLegionCopyInfo(id: number): void {
    this.corpsDungeonInfo.rewardLog.push(id);
  }

  /** The stage of heroes: when it paid last, and when the player called for help. */
  getLastRewardTime(): number {
    return this.corpsAll.lastHeroStageTime;
  }
  refreshLastRewardTime(): void {
    this.corpsAll.lastHeroStageTime = Math.floor(timeUtil.getCurTime());
  }
  getLastSupportTime(): number {
    return this.corpsAll.lastHeroStageRequestSupportTime;
  }
  refreshLastSupportTime(): void {
    this.corpsAll.lastHeroStageRequestSupportTime = Math.floor(timeUtil.getCurTime());
  }

  /** Whether the player can guess at a lucky bag today, and whether one is open that he hasn't taken. */
  get canGuess(): boolean {
    return this.corpsVo.waves <= BAGS && this.corpsAll.lastGuessTime < timeUtil.getZoreTime();
  }
  get hasOpenBag(): boolean {
    return this.corpsVo.waves > this.corpsAll.guessReward + 1;
  }
  /** What is in the first lucky bag. */
  getWelfareAward(): { id: number; num: number }[] {
    return readItems(modelData.getCorpsByLevel(1)?.bagReward);
  }

  // Wars

  /** Whether a legion of this server fights in the war between servers. */
  get isQualified(): boolean {
    return this.crossCorpsBattleInfo.groupTime > 0;
  }
  /** The cities that the own legion holds, at home or between servers. */
  getOccupyCityIdList(isCross = false): number[] {
    const { corpsId } = gameRoleDataManager.roleVo;
    const map = isCross ? this.crossCorpsBattleCityInfo : this.corpsBattleInfo;
    return (map?.cityVoList ?? [])
      .filter(({ percent, corpsVo }) => !percent && !!corpsId && corpsVo?.corpsId === corpsId)
      .map(({ cityId }) => cityId);
  }

  // Tables

  /** Ready notices (type 1) or declarations (2) that the server is old enough for. */
  getLegionNotice(type: number): string[] {
    return Object.values(modelData.getAllLegionNotice() ?? {})
      .filter(row => row.type === type && row.serviceDay <= gameRoleDataManager.roleVo.openDays)
      .map(({ value }) => value);
  }

  /** The boxes of the donations at a level. */
  getDonateAward(level: number): DonateAward[] {
    return modelData.getCorpsDonateRewardsByLevel(level).map(({ grade, fixedReward }) => ({
      grade,
      iteminfo: readItems(fixedReward).flatMap(({ id, num }) => {
        const itemVo = modelData.getItemXmlInfo(id);
        return itemVo ? { itemVo, num } : [];
      }),
    }));
  }

  // Requests

  getCorpsRequestInfoRequest(done?: () => void): void {
    serviceProxy.getCorpsRequestInfo(({ head, body }) => {
      if (head.result === 1) {
        this.getCorpsRequestInfo = body.requestList;
        done?.();
      } else if (head.result === -1) uicreator.showToast(Lang[100100]);
    });
  }

  /** Answers after any result. */
  getCrossCorpsBattleInfo(done?: () => void): void {
    serviceProxy.crossCorpsBattleInfo(({ head, body }) => {
      if (head.result === 1) this.crossCorpsBattleInfo = body;
      done?.();
    });
  }

  quitCorpsRequest(): void {
    this.isAsked = true;
    serviceProxy.quitCorps(({ head: { result } }) => {
      this.isAsked = false;
      if (result === 1) this.left(Lang[100106]);
      else if (result === -1) uicreator.showToast(Lang[100100]);
      else if (result === -2) uicreator.showToast(Lang[100107]);
    });
  }
  dissolveCorpsRequest(): void {
    this.isAsked = true;
    serviceProxy.dissolveCorps(({ head: { result } }) => {
      this.isAsked = false;
      if (result === 1) this.left(Lang[100108]);
    });
  }
  private left(says: string): void {
    uicreator.showToast(says);
    gameContext.mainCity?.removeAllModule?.();
  }

  // The shop

  /** Takes what the server shows in the legion's shop. */
  getCorpsShopList({ goods = [], buyLogs = [] }: Partial<getCorpsShopInfoBack> = {}): LegionGood[] {
    this.shopItemList =
      goods.length === buyLogs.length
        ? goods.flatMap((id, order) => this.good(id, order, buyLogs[order]!))
        : [];
    return this.shopItemList;
  }

  private good(id: number, order: number, bought: number): LegionGood | [] {
    const row = modelData.getCorpsShopsInfoById(id);
    if (!row) return [];
    const [itemType = 0, itemId = 0, num = 0] = row.goods.split('_').map(Number);
    const { price, showDiscount } = row;
    const plain = { quota: 0, stars: 0, hotSale: 0, oldCost: '' };
    return { id, shopType: LEGION_SHOP, order, itemType, itemId, num, price, ...plain, bought, showDiscount };
  }

  /** Notes that the good at that place was bought. */
  upDataShopItemListById(order: number): void {
    const good = this.shopItemList.find(one => one.order === order);
    if (good?.bought) uicreator.showToast(Lang[100098]);
    else if (good) good.bought = 1;
  }

  /** The shop's dot, in the city and on its tab: once a day, for who has much to spend. */
  get hasShopDot(): boolean {
    return this.shopCall.isDue && gameRoleDataManager.roleVo.corpsContribution >= MUCH;
  }
  sawShop(): void {
    this.shopCall.see();
  }
}

export default new LegionData();
