import { boughtWith, type DrawTerms, isShare, MOST_DRAWS } from '~/data/draws';
import { chances } from '~/data/events/odds';
import ItemXmlId from '~/data/ItemXmlId';
import { infoOf } from '~/data/itemKinds';
import type { Amount } from '~/data/kit/costs';
import { Followers } from '~/data/kit/followers';
import { Claim, claimOf } from '~/data/kit/ladder';
import { type Offer, offerState, shopOrder } from '~/data/kit/offer';
import { addCount, addId, hasId, readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { RecruitActivityShopRow } from '~/data/rows';
import { escapeMarkup } from '~/engine';
import type { getActivityRecruitInfoBack } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import type { BoxShown } from '~/ui/kit/BoxBar';
import { starColour } from '~/ui/tools/commonUtil/logs';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

type Info = Pick<getActivityRecruitInfoBack, 'boxLog' | 'exchangeLog' | 'freeTimes' | 'score'>;

const boxesOf = (type: number, { boxLog, score }: Info) =>
  modelData.getSummonBoxRewardsByType(type).map(row => ({
    ...row,
    state: claimOf(score, row.need, hasId(boxLog, row.id)),
  }));

/** Something waits: a free draw, or a box that has been reached. */
export const waits = (type: number, info: Info): boolean =>
  info.freeTimes > 0 || boxesOf(type, info).some(({ state }) => state === Claim.Ready);

/** An event with draws, a score that opens boxes, a shop for its tokens and a log: what the server told of it. */
export default class Lottery {
  /** Its name, and its price in diamonds. */
  descripe = '';
  tenExpend = 0;
  showBigReward = '';
  showItems: string[] = [];
  private weights: readonly number[] = [];
  private shopIndex = 0;

  boxLog = '';
  exchangeLog = '';
  residueFreeTime = 0;
  logList: getActivityRecruitInfoBack['logList'] = [];
  score = 0;
  /** Diamonds in its pool, where it has one. */
  pool = 0;
  private readonly followers = new Followers();
  readonly follow = this.followers.follow;

  /** `type` is the number of its event, `told` runs whenever something has changed. */
  constructor(
    public type = 0,
    private readonly told?: () => void,
  ) {}

  private changed(): void {
    this.followers.tell();
    this.told?.();
  }

  /** Asks for the state of an event; `done` tells whether it is open. */
  load(type = this.type, done?: (isOpen: boolean) => void): void {
    const row = modelData.getSummonDataByType(type);
    serviceProxy.getActivityRecruitInfo({ type }, ({ head, body }) => {
      if (head.result === 1) {
        const pool = modelData.getRecruitActivityDropsById(body.curIndex);
        Object.assign(this, {
          type,
          descripe: row?.desc ?? '',
          tenExpend: Number(row?.costTen ?? 0),
          showBigReward: pool?.showRewards ?? '',
          showItems: (pool?.showRewards2 ?? '').split(',').filter(Boolean),
          weights: pool?.weights ?? [],
          shopIndex: pool?.shopIndex ?? 0,
          boxLog: body.boxLog,
          exchangeLog: body.exchangeLog,
          residueFreeTime: body.freeTimes,
          logList: body.logList,
          score: body.score,
          pool: body.diamongPrize,
        });
        this.changed();
      }
      done?.(head.result === 1);
    });
  }

  get onceExpend(): number {
    return this.tenExpend / MOST_DRAWS;
  }

  /** Only single draws are free. */
  terms(count: number): DrawTerms {
    const isFree = count === 1 && this.residueFreeTime > 0;
    return {
      count,
      cost: { id: ItemXmlId.GOLD, num: isFree ? 0 : this.onceExpend * count },
      buys: boughtWith(count),
    };
  }

  /** Something waits: a free draw, or a box that has been reached. */
  get isReady(): boolean {
    return waits(this.type, { ...this, freeTimes: this.residueFreeTime });
  }

  /** What can be won, and how likely it is. */
  get odds(): string[] {
    const prizes = this.showItems.map((text, i) => ({ text, weight: this.weights[i] ?? 0 }));
    return chances(prizes).map(({ text, chance }) => {
      const [{ id, num }] = readItems(text) as [Amount];
      if (isShare(text)) return `奖池钻石的${num}%　${chance}%`;
      return `${infoOf(id)?.name ?? ''}${num > 1 ? `×${num}` : ''}　${chance}%`;
    });
  }

  /** What others won of late, as lines of a log. */
  get wins() {
    return this.logList
      .toSorted((a, b) => b.time - a.time)
      .map(({ userName, time, item }) => {
        const { itemId = 0, num = 1 } = item ?? {};
        const info = infoOf(itemId);
        const colour = starColour(info?.borderColor || info?.star) ?? ColorType.RICH_TAVRIN_WHITE;
        const who = `<color=${ColorType.RICH_TAVRIN_YELLOW}>${escapeMarkup(userName)}</c>`;
        const count = num > 1 ? num + Lang[100382] : '';
        const what = `${count}<color=${colour}>${info?.name ?? ''}</c>`;
        return { time, cid: 0, param: '', text: format(Lang[100383], who, what) };
      });
  }

  get boxes(): (BoxShown & { id: number })[] {
    return boxesOf(this.type, { ...this, freeTimes: 0 }).map(({ id, need, reward, state }) => ({
      id,
      at: need,
      state,
      rewards: reward,
    }));
  }

  get goods(): Offer<RecruitActivityShopRow>[] {
    const rows = modelData.getSummonShopItemByType(this.type, this.shopIndex);
    return shopOrder(
      rows.map(row => ({ ...row, ...offerState({ id: row.id, limit: row.times }, {}, this.exchangeLog, 0) })),
    );
  }

  // What the player does

  /**
   * Notes so many draws when their award is shown, so that the next press is told its own price. One for an advert leaves the
   * free ones alone.
   */
  addScore(points: number, isAdvert = false): void {
    this.score += points;
    if (points === 1 && !isAdvert && this.residueFreeTime > 0) this.residueFreeTime--;
    this.changed();
  }
  addBoxInfo(id: number): void {
    this.boxLog = addId(this.boxLog, id);
    this.changed();
  }
  /** Some shops take points. */
  addShopLog(id: number, points = 0): void {
    this.exchangeLog = addCount(this.exchangeLog, id);
    this.score -= points;
    this.changed();
  }
}
