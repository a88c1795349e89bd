import { configured } from '~/data/configured';
import { canClaim, ladder, type Rung } from '~/data/kit/ladder';
import { type Restored, restore } from '~/data/kit/restore';
import modelData from '~/data/modelData';
import type { ScoreArenaDanRow, ScoreArenaScoreRow } from '~/data/rows';
import timeUtil from '~/data/timeUtil';
import type { ArenaPlayerVo, getScoreArenaInfoBack } from '~/net/messages.generated';
import Lang from '~/words/Lang';
import { danOf, dans } from './dans';

const MOST = 10_181;
const INTERVAL = 10_182;
/** Dans of one kind are drawn alike: the highest, numbered grades, up to three stars, up to five. */
export const Tier = { None: 0, Five: 1, Three: 2, Grade: 3, Top: 4 } as const;
/** Below the last place. */
const NOWHERE = 999;

/** How a place reads. */
export interface Dan {
  rankName: string;
  starCount: number;
  /** Place within the dan, or that there is none. */
  curRankNum: number | string;
  /** So many at the dan's top may fight for the next one. */
  canChallengeNum: number;
  rankIcon: string;
  rankStatus: number;
}

const tierOf = (dan: number): number =>
  dan === 1 ? Tier.Top : dan <= 3 ? Tier.Grade : dan <= 12 ? Tier.Three : Tier.Five;

/** The contest of all servers: the one record of the player's season. */
class IntegralArenaData implements getScoreArenaInfoBack {
  beginTime = 0;
  /** 0 until the server told. */
  endTime = 0;
  /** 0 without a place. */
  rank = 0;
  count = 0;
  lastRevertTime = 0;
  firstVo?: ArenaPlayerVo;
  /** Dans and points whose rewards are taken. */
  danlog: number[] = [];
  scorelog: number[] = [];
  score = 0;
  fightCount = 0;
  buyCount = 0;

  initInfoList(body?: getScoreArenaInfoBack): void {
    Object.assign(this, body);
  }

  /** 1 while the season is on, 0 while it isn't, 2 when that isn't known yet. */
  getCanOpen(): number {
    if (!this.endTime) return 2;
    const now = timeUtil.getCurTime();
    return Number(now >= this.beginTime && now <= this.endTime);
  }

  /** Turns by now: the record is brought up to date, so that a spent one begins to come back only then. */
  turns(): Restored & { most: number } {
    const most = configured(MOST);
    const now = timeUtil.getCurTime();
    const { count, since, left } = restore(this.count, this.lastRevertTime, most, configured(INTERVAL), now);
    this.count = count;
    this.lastRevertTime = since;
    return { count, since, left, most };
  }

  addTurns(num: number): void {
    this.turns();
    this.count = Math.max(0, this.count + num);
  }

  getInfoByRank(place: number): Dan {
    const found = danOf(place);
    const dan = found?.dan ?? (place < 0 ? undefined : dans().at(-1));
    return {
      rankName: dan?.name ?? '',
      starCount: dan?.star ?? 0,
      curRankNum: found?.position ?? (dan ? Lang[100091] : 0),
      canChallengeNum: dan?.riseNum ?? 0,
      rankIcon: dan?.icon ?? '',
      rankStatus: found ? tierOf(found.dan.id) : Tier.None,
    };
  }

  /** The place within its dan, for lists. */
  getCurRankSort(place: number): number {
    return danOf(place)?.position ?? (place ? (dans().at(-1)?.memberNum ?? 0) : NOWHERE);
  }

  /** A dan is reached from below: whoever stands in one has passed all lower ones. */
  danRewards(): Rung<ScoreArenaDanRow>[] {
    const reached = this.rank > 0 ? -this.rank : Number.NEGATIVE_INFINITY;
    return ladder(dans(), { reached, needs: ({ memberNum }) => -memberNum, taken: this.danlog });
  }

  scoreRewards(): Rung<ScoreArenaScoreRow>[] {
    const rows = Object.values(modelData.getAllScoreArenaScores() ?? {});
    return ladder(rows, { reached: this.score, needs: ({ needScore }) => needScore, taken: this.scorelog });
  }

  /** A dan's reward waits. */
  hasReward(): boolean {
    return canClaim(this.danRewards());
  }
}

export default new IntegralArenaData();
