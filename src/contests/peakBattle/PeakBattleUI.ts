import { DAY } from '~/data/kit/days';
import timeUtil from '~/data/timeUtil';
import type { Label, Node, Sprite } from '~/engine';
import type { TopBattlefieldTopVo } from '~/net/messages.generated';
import { addVipFrame } from '~/ui/badges';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type TimeLine from '~/ui/kit/TimeLine';
import { timeLeft } from '~/ui/kit/TimeLine';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMainTopNum2Str } from '~/words/shortNumbers';
import ModePanel, { type Mode, state } from '../ModePanel';
import model from './PealBattleModel';
import { roundOf, Stage } from './season';

/** From here on power is told in hundreds of millions. */
const HUGE = 1e9;

/** "04天 05:12:33" */
const daysAndClock = (left: number): string =>
  `${format(Lang[100310], `0${Math.floor(left / DAY)}`)} ${timeUtil.second2Str(left % DAY, true)}`;

/** The peak battle: which stage of the week it is, how the player stands, and the ways into both stages. */
export default class PeakBattleUI extends ModePanel {
  readonly mode: Mode = {
    title: 'conmmon_AllFirst',
    slot: 16,
    state: state(['getTopBattlefieldInfo'], body => model.store(body)),
  };

  time!: TimeLine;
  stage!: Label;
  rank!: Label;
  scoreRow!: Node;
  score!: Label;
  /** When the player can place the next guess. */
  guess!: TimeLine;
  /** The last champion, and the words for a throne that is free. */
  champion!: Node;
  vacant!: Node;
  head!: Sprite;
  vipFrame!: Sprite;
  vipNumber!: Node;
  championName!: Label;
  server!: Label;
  power!: Label;
  /** Ways into the score stage and the knock-out: open, closed with a note. */
  open: Node[] = [];
  closed: Node[] = [];
  scoreDot!: Node;
  /** Lights on the week's schedule. */
  marks: Node[] = [];

  /** Asks anew, once something changed in a panel above. */
  initList(): void {
    this.ask();
  }

  draw(): void {
    const { allInfo } = model;
    if (!allInfo) return;
    model.setStatus();
    const isScore = model.status === Stage.SCORE;
    for (const [i, way] of this.open.entries()) way.active = model.status === i + 1;
    for (const [i, way] of this.closed.entries()) way.active = model.status !== i + 1;
    this.scoreRow.active = isScore;
    this.guess.node.active = model.status === Stage.KNOCKOUT;
    this.setScorePeakIconStatus();
    if (isScore) this.showScoreStage();
    else if (model.status === Stage.KNOCKOUT) this.showKnockout();
  }

  private showScoreStage(): void {
    const { count, score, scoreRank, lastTopVo } = model.allInfo!;
    this.stage.string = Lang[102062];
    this.rank.string = scoreRank >= 0 ? String(scoreRank) : Lang[100091];
    this.score.string = String(score);
    this.scoreDot.active = count > 0;
    this.showChampion(lastTopVo);
    this.time.caption.string = Lang[102048];
    this.time.write = daysAndClock;
    this.time.until(model.scoreGameEndTime, () => this.ask());
  }

  private showKnockout(): void {
    const { topRank } = model.allInfo!;
    this.stage.string = Lang[102064];
    this.rank.string = topRank > 0 && model.nextBouts ? topRank + Lang[102067] : Lang[100091];
    this.showChampion();
    this.time.caption.string = Lang[102051];
    this.time.write = timeLeft;
    this.time.until(model.weedOut2Time, () => {
      uicreator.showToast(Lang[102065]);
      gameContext.closePanel(this.node);
    });
    if (this.isValid) this.setIsBetInfo();
  }

  private showChampion(top?: TopBattlefieldTopVo): void {
    this.champion.active = !!top;
    this.vacant.active = !top;
    if (!top) return;
    const { capacity } = top;
    uiUtils.loadPlayerIcon(top.head, this.head);
    addVipFrame(top.vipLv, this.vipFrame, this.vipNumber);
    this.championName.string = top.name;
    this.server.string = uiUtils.getServerInfoById(top.serverId).name;
    this.power.string =
      capacity >= HUGE
        ? format(Lang[102063], (capacity / HUGE).toFixed(2))
        : format(Lang[102039], convertMainTopNum2Str(capacity, 9));
  }

  /** When the next guess can be placed: now, or once the bout is decided on which the player has a stake. */
  setIsBetInfo(): void {
    act(this, {
      send: ['getTopBattlefieldGuessRecord'],
      ok: ({ recordList }) => {
        if (!this.isValid) return;
        const isWaiting = recordList.some(({ winUserId }) => !winUserId);
        this.guess.write = isWaiting ? timeLeft : () => Lang[102072];
        // With the next bouts all moves on
        this.guess.until(model.nextBouts, () => this.ask());
      },
    });
  }

  /** Lights the present part of the week. */
  setScorePeakIconStatus(): void {
    model.setStatus();
    const isKnockout = model.status === Stage.KNOCKOUT;
    const present = isKnockout ? roundOf(model.peakStatus) || -1 : model.status === Stage.SCORE ? 0 : -1;
    for (const [i, mark] of this.marks.entries()) mark.active = i === present;
  }

  enterScoreStage(): void {
    model.setStatus();
    if (model.status === Stage.SCORE) uicreator.showPeakBattleScoreChallengeUI(undefined, this);
    else uicreator.showToast(Lang[model.status === Stage.BEFORE ? 101571 : 102075]);
  }
  enterKnockout(): void {
    model.setStatus();
    if (model.status === Stage.KNOCKOUT) uicreator.showPeakBattlePeakUI(model.allInfo, this);
    else uicreator.showToast(Lang[101458]);
  }

  showRules(): void {
    uicreator.showHowToPlay(Lang[102074]);
  }
  showHistory(): void {
    act(this, {
      send: ['getTopBattlefieldTopInfo'],
      ok: ({ topVoList }) =>
        topVoList.length
          ? uicreator.showPeakBattleHistoryFirstPlayerUI(topVoList, this)
          : uicreator.showToast(Lang[103072]),
    });
  }
  /** 1 the ranking of the score stage, 2 what its places earn. */
  showRanking(_touch: unknown, tab: number): void {
    uicreator.showPeakBattleScoreChallengeRankUI(tab, this);
  }
  showAwards(): void {
    uicreator.showPeakBattlePeakAwardUI(undefined, this);
  }
}
