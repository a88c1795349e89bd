import modelData from '~/data/modelData';
import type { EliteDungeonRow } from '~/data/rows';
import { good } from '~/net/good';
import type { getEliteDungeonInfoBack } from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';

/** Stages of a chapter, and of one of its three sections, which ends with a box. */
export const CHAPTER = 18;
export const SECTION = 6;

/** How far the player has come in the elite dungeon. */
class EliteDungeon {
  /** Highest stage passed. */
  eliteId = 0;
  /** Stage to fight next; 0 once all are passed. */
  eliteDoId = 1;
  /** Boxes taken, by their stages. */
  rewardLogList: number[] = [];
  limit: readonly EliteDungeonRow[] = [];

  /** Asks how far the player is; calls on only when that is known. */
  getEliteDungeonInfoRequest(known?: () => void): void {
    serviceProxy.getEliteDungeonInfo(
      good(body => {
        this.initData(body);
        known?.();
      }),
    );
  }

  initData({ curDungeonId = 0, rewardLogList = [] }: Partial<getEliteDungeonInfoBack>): void {
    this.eliteId = curDungeonId;
    this.rewardLogList = rewardLogList;
    this.limit = modelData.getEliteDungeons();
    this.updataDoCity();
  }

  updataDoCity(): void {
    this.eliteDoId = this.eliteId < this.limit.length ? this.eliteId + 1 : 0;
  }

  passedRefresh(): void {
    this.eliteId++;
    this.updataDoCity();
  }

  /** A passed section's box is still closed. */
  get hasBox(): boolean {
    return this.rewardLogList.length < Math.floor(this.eliteId / SECTION);
  }

  /** The chapter in which the player fights, from 0. */
  get chapter(): number {
    return Math.max(
      0,
      Math.min(Math.floor(this.eliteId / CHAPTER), Math.floor(this.limit.length / CHAPTER) - 1),
    );
  }

  /** The boxes of a chapter that lies so many after the present one. */
  boxInfo(offset = 0): EliteDungeonRow[] {
    const first = CHAPTER * Math.max(0, this.chapter + offset);
    return this.between(first + 1, first + CHAPTER).filter(({ id }) => id % SECTION === 0);
  }

  /** The stages of the section in which the player fights. */
  cityInfo(): EliteDungeonRow[] {
    const first = SECTION * Math.floor(((this.eliteDoId || this.eliteId) - 1) / SECTION) + 1;
    return this.between(first, first + SECTION - 1);
  }

  private between(first: number, last: number): EliteDungeonRow[] {
    return this.limit.filter(({ id }) => id >= first && id <= last);
  }
}

export default new EliteDungeon();
