import gameRoleDataManager from '~/data/gameRoleDataManager';
import { type Claim, claimOf } from '~/data/kit/ladder';
import { priceAfter } from '~/data/kit/prices';
import modelData from '~/data/modelData';
import { dungeonTurns, turnsFor } from '~/data/moreTurns';
import summonVo from '~/data/player/SummonVo';
import type { DailyDungeonRow, DailyDungeonTypeRow, MatrixStoneRow } from '~/data/rows';
import type { DailyDungeonVo } from '~/net/messages.generated';

/** A difficulty of a material dungeon: closed, to be beaten, or beaten; and what has become of its first reward. */
export interface GradeState {
  isLocked: boolean;
  isPassed: boolean;
  reward: Claim;
}

/** The turns and difficulties of the material dungeons. */
class Materials {
  /** What the role did in a dungeon today; a first visit begins with all turns. */
  of({ id, count }: DailyDungeonTypeRow): DailyDungeonVo {
    const list = summonVo.dailyDungeonList;
    const known = list.find(one => one.id === id);
    if (known) return known;
    const fresh = { id, residueTimes: count, buyCount: 0, logList: [], firstRewardLogList: [] };
    list.push(fresh);
    return fresh;
  }

  gradeOf(type: DailyDungeonTypeRow, { grade, gradeLevel }: DailyDungeonRow): GradeState {
    const { logList, firstRewardLogList } = this.of(type);
    const isPassed = summonVo.whichHaveDifficultyLog(logList, grade);
    const isTaken = summonVo.whichRecivedFirseReword(firstRewardLogList, grade);
    return {
      isLocked: gameRoleDataManager.roleVo.level < gradeLevel,
      isPassed,
      reward: claimOf(Number(isPassed), 1, isTaken),
    };
  }

  /** Further turns today: how many may still be bought, of how many, and the price of the next in diamonds. */
  further(type: DailyDungeonTypeRow): { left: number; most: number; price: number } {
    const { prices, most } = turnsFor(dungeonTurns(type.id), gameRoleDataManager.roleVo.vipLv);
    const { buyCount } = this.of(type);
    return { left: Math.max(0, most - buyCount), most, price: priceAfter(prices, buyCount) };
  }

  /** What a matrix stone gives, a line for each of its attributes. */
  getStrByStoneVo(stone?: { xmlInfo?: object; secondaryAttr1?: number }): string {
    const { title } = (stone?.xmlInfo ?? {}) as Partial<MatrixStoneRow>;
    const second = modelData.getMatrixStoneById(stone?.secondaryAttr1 ?? 0)?.title;
    return [title, second].filter(Boolean).join('\n');
  }
}

export default new Materials();
