/*
 * Runs the main panel of the contest and holds the steps that it shares with the panel for rising:
 * challenge, showTurns and buyTurns. The state lives in integralArenaData; requests and fights
 * write to it first, and the panels draw from it afterwards. draw fills the season's view and then
 * asks for rivals, so reInit renews both. The shared functions take the panel as a parameter and
 * check that it still exists before calling back into it.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import timeUtil from '~/data/timeUtil';
import type { Button, Component, Label, Node } from '~/engine';
import type { ArenaPlayerVo, scoreArenaFightBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { playBattle } from '~/ui/kit/playBattle';
import type TimeLine from '~/ui/kit/TimeLine';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { MOVED } from '../arena/places';
import ModePanel, { state } from '../ModePanel';
import type TurnsLine from '../TurnsLine';
import type DanBadge from './DanBadge';
import { canRise, danOf } from './dans';
import type IntegralArenaItem from './IntegralArenaItem';
import integralArenaData, { Tier } from './integralArenaData';

const RANKING = 7;
const TURNS = 10;
const PAUSE = 2;

/** Days, hours and minutes; a minute that has begun counts. */
export function seasonLeft(seconds: number): string {
  // Rounded up once, and everything else derives from it: 3599 seconds are 60 minutes, hence 1
  // hour and 0 minutes; 90000 are 1500 minutes, or 1 day and 1 hour.
  const minutes = Math.ceil(seconds / 60);
  const hours = Math.floor(minutes / 60);
  return format(Lang[101573], Math.floor(hours / 24), hours % 24, minutes % 60);
}

/**
 * Challenges a rival of the contest; `ended` is told when the battle was left, `refused` when their place, or the own one,
 * is another by now.
 */
export function challenge(
  panel: Component,
  { userId: targetUserId, rank: targetRank }: ArenaPlayerVo,
  ended: (body: scoreArenaFightBack, isWon: boolean) => void,
  refused: () => void,
): void {
  playBattle(panel, {
    // Returns the reason against a fight, or undefined if it may go ahead. Without turns nothing
    // is sent.
    check: () => (integralArenaData.turns().count > 0 ? undefined : Lang[101050]),
    send: ['scoreArenaFight', { targetUserId, targetRank }],
    ok({ rank, score }) {
      // The turn is taken off on success, so a refused fight costs none.
      integralArenaData.addTurns(-1);
      integralArenaData.score = score;
      // A missing or zero rank means that the place stays as it was.
      if (rank) integralArenaData.rank = rank;
    },
    failed: () => panel.isValid && refused(),
    toasts: { other: () => (timeUtil.getCurTime() < integralArenaData.endTime ? MOVED : Lang[101572]) },
    ended,
  });
}

/** Tells the turns, now and whenever one has come back. */
export function showTurns(line: TurnsLine, caption: string = Lang[101563]): void {
  // The callback passes the caption along; otherwise the panel for rising would fall back to the
  // default text once a turn returns.
  const { count, most, left } = integralArenaData.turns();
  line.show(`${caption}${count}/${most}`, left, () => showTurns(line, caption));
}

/** Buys turns of the contest. */
export function buyTurns(panel: Component, done: () => void): void {
  uicreator.showBuyCountUI(TURNS, integralArenaData.buyCount, (count: number) => {
    // Turns and the number bought are recorded even if the panel has closed, and before done,
    // which draws from them.
    integralArenaData.addTurns(count);
    integralArenaData.buyCount += count;
    if (panel.isValid) done();
  });
}

/** The contest of all servers, a season a week: the player's dan, and rivals to be challenged. */
export default class IntegralArenaUI extends ModePanel {
  readonly mode = {
    title: 'common_arenaInter',
    slot: 14,
    shop: 31,
    state: state(['getScoreArenaInfo'], body => integralArenaData.initInfoList(body), { closes: true }),
  } as const;

  season!: Node;
  over!: Node;
  dan!: DanBadge;
  place!: Label;
  hint!: Label;
  time!: TimeLine;
  turns!: TurnsLine;
  riseButton!: Button;
  awardRed!: Node;
  rivals: IntegralArenaItem[] = [];

  reInit(): void {
    this.ask();
  }

  onLoad(): void {
    super.onLoad();
    // Set at load, before draw starts the timer, so that the remaining time appears in days, hours
    // and minutes.
    this.time.write = seasonLeft;
  }

  draw(): void {
    const { beginTime, endTime, rank } = integralArenaData;
    const now = timeUtil.getCurTime();
    const isOn = now > beginTime && now < endTime;
    this.season.active = isOn;
    this.over.active = !isOn;
    // Drawn ahead of the early return, because the dot must also be right between seasons.
    this.drawDot();
    if (!isOn) return;
    const info = integralArenaData.getInfoByRank(rank);
    // For Tier.Grade the title is a text with the number of stars; undefined lets the badge use
    // the dan's own name.
    this.dan.show(info, info.rankStatus === Tier.Grade ? format(Lang[103101], info.starCount) : undefined);
    this.place.string = String(info.curRankNum);
    this.hint.string = info.rankStatus === Tier.Top ? '' : format(Lang[103123], info.canChallengeNum);
    // rise tests the same condition again and tells why it cannot be done.
    this.riseButton.isIdle = !canRise(rank);
    this.time.until(endTime, () => {
      uicreator.showToast(Lang[101572]);
      gameContext.closePanel(this.node);
    });
    showTurns(this.turns);
    this.askRivals();
  }

  drawDot(): void {
    this.awardRed.active = integralArenaData.hasReward();
  }

  private askRivals(pause = 0): void {
    act(this, {
      pause,
      send: ['getScoreArenaRival'],
      ok: ({ rivalList }) => this.isValid && this.showRivals(rivalList),
    });
  }

  /** The best in front. */
  private showRivals(rivals: readonly ArenaPlayerVo[]): void {
    // The smallest place number comes first, the reverse of the order in the panel for rising.
    const sorted = rivals.toSorted((a, b) => a.rank - b.rank);
    // Undefined when the player stands below all dans; no rival is then marked.
    const mine = danOf(integralArenaData.rank)?.dan;
    this.rivals.forEach((cell, i) => {
      const rival = sorted[i];
      // An empty slot counts as place 0 just so that the text can be formed; show hides the cell.
      const { rank = 0 } = rival ?? {};
      // Rows are compared by identity, so modelData has to return the same row objects at each
      // call.
      const isBelow = mine && danOf(rank)?.dan !== mine;
      const place = format(Lang[101436], integralArenaData.getCurRankSort(rank));
      cell.show(rival, isBelow ? `下段${place}` : place);
    });
  }

  fight(rival: ArenaPlayerVo): void {
    // The list may contain the player himself, and no request is sent for that.
    if (rival.userId === gameRoleDataManager.roleVo.userId) {
      uicreator.showToast(Lang[103106]);
      return;
    }
    const ended = ({ rank }: scoreArenaFightBack, isWon: boolean) => {
      // A new place is told with its number; without one the text depends on whether the bout was
      // won.
      uicreator.showToast(rank ? Lang[101560] + rank : isWon ? Lang[101561] : Lang[101562]);
      if (!this.isValid) return;
      // A victory can change dan, place and rivals, so all is loaded again. After a defeat the
      // turns are enough.
      if (isWon) this.reInit();
      else showTurns(this.turns);
    };
    challenge(this, rival, ended, () => this.reInit());
  }

  exchange(): void {
    this.askRivals(PAUSE);
  }

  rise(): void {
    const { rank } = integralArenaData;
    if (canRise(rank)) uicreator.showIntegralArenaChallengeUI(this);
    else
      uicreator.showToast(
        integralArenaData.getInfoByRank(rank).rankStatus === Tier.Top ? Lang[101574] : Lang[101575],
      );
  }

  buy(): void {
    buyTurns(this, () => showTurns(this.turns));
  }
  showRanking(): void {
    uicreator.showRankMain(RANKING);
  }
  showAwards(): void {
    // Passes itself along so that the reward panel can update the red dot when it closes.
    uicreator.showIntegralArenaAwardUI(this);
  }
  showLog(): void {
    uicreator.showIntegralArenaBattleLogUI();
  }
  showPartition(): void {
    uicreator.showPartitionListUI(this);
  }
  showRules(): void {
    uicreator.showHowToPlay(Lang[101576]);
  }
}
