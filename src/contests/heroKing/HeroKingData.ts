import { configured } from '~/data/configured';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Followers } from '~/data/kit/followers';
import modelData from '~/data/modelData';
import type { HeroKingComTittleRow } from '~/data/rows';
import timeUtil from '~/data/timeUtil';
import type { HeroKingPlayerVo, updateGeneralKingGift } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { lastEight, type NO_VIDEO, type OpenBout, openBouts, type Tournament, videoOf } from './finals';

const LIKES = 10_271;
/** Tab of the gift in the panel of recharge events. */
const GIFT_TAB = 54;

/** What the game knows of the tournament of kings: the server's last record, and what follows from it. */
class HeroKing {
  /** There once the server has answered; panels open after that. */
  _data!: Tournament;
  /** The player has cheered today. */
  isGuWu = false;
  /** Likes that may be given. */
  maxZhanTimes = 0;
  once = false;
  /** Up to when a gift is offered to who has risen. */
  endTime = 0;
  private readonly followers = new Followers();
  /** Draws the list of gifts when there are others. */
  readonly follow = this.followers.follow;
  /** It was decided whether the podium is shown by itself. */
  isFirstInGame = false;

  init(record: Tournament): void {
    this._data = record;
    this.isGuWu = record.lastCheerTime > timeUtil.getZoreTime();
    if (!this.once) this.maxZhanTimes = configured(LIKES);
    this.once = true;
  }

  getTimeDown(): number {
    return this._data.nextStatusTime - timeUtil.getCurTime();
  }

  private title(stage: number, column: 'title2' | 'title3' | 'title4'): string {
    const row: HeroKingComTittleRow | undefined = modelData.getAllHeroKingComTittle()?.[stage];
    return row?.[column] ?? '';
  }
  getTimeDownTitle(): string {
    return this.title(this._data.status, 'title2');
  }
  getTimeDownTitle2(isOver?: boolean): string {
    return this.title(this._data.status, isOver ? 'title3' : 'title4');
  }
  getPreTimeDownTitle(): string {
    return this.title(this._data.status - 1, 'title2');
  }
  /** A group and the bouts in it that were decided last: "第2组  64进32 第1轮". */
  pastTitle(groupId: number): string {
    return `${format(Lang[105163], groupId)}  ${this.getPreTimeDownTitle()}`;
  }
  getPreTimeDownTitleByStatus(stage: number): string {
    return this.title(stage, 'title2');
  }

  getVideoId(slot: number): number | typeof NO_VIDEO {
    return videoOf(this._data.outStageFightInfoList, slot);
  }
  getFirst8Info(): HeroKingPlayerVo[] {
    return lastEight(this._data.outStageFightInfoList);
  }
  getAllYaZhuInfo(): OpenBout[] {
    return openBouts(this._data);
  }

  getHeroKingGiftEndTime(giftIds: string, startTime: number): void {
    const gift = modelData.getHeroKingGiftById(Number(giftIds.split(',')[0]));
    if (gift) this.endTime = startTime + gift.time;
  }
  getHeroKingGiftState(): boolean {
    return this.endTime > timeUtil.getCurTime();
  }

  /** The player has risen, and a gift is offered for a while. */
  syncHeroKingGift({ giftIds, startTime }: updateGeneralKingGift): void {
    Object.assign(gameRoleDataManager.roleVo, {
      generalKingGiftLogs: '',
      generalKingGiftIds: giftIds,
      generalKingGiftStartTime: startTime,
    });
    this.getHeroKingGiftEndTime(giftIds, startTime);
    this.followers.tell();
    gameContext.mainCity?.offer?.('kingGift', () => {
      if (this.getHeroKingGiftState()) uicreator.showType_TotalRechargeUI(GIFT_TAB);
    });
  }
}

export default new HeroKing();
