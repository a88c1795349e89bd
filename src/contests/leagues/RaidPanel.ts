/*
 * Draws what the panels of the raid have in common: time left, standings, plundered points, turns
 * and dots, and opens the panels for rewards, rules, leagues and enemies. Data comes in through
 * mode.state, which asks the server and redraws when the answers arrive. Everything is read from
 * the shared leagueInvadeData, so panels that are open together show the same state. Subclasses
 * extend draw and call it first.
 */
import type { Label, Node } from '~/engine';
import type TimeLine from '~/ui/kit/TimeLine';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import ModePanel from '../ModePanel';
import { buyTurns } from '../returningTurns';
import type TurnsLine from '../TurnsLine';
import leagueInvadeData, { raidReturns } from './leagueInvadeData';
import { closesWithRaid } from './raid';
import { Award } from './rules';

const BUYING = 15;
/** Tabs of the panels that are opened from here. */
const OWN_ENEMIES = 1;
const RANK_REWARDS = 1;

/**
 * With 300 points and rank 2 both go into one text. A rank that is undefined, 0 or negative gives
 * "300" and the words for no rank in brackets.
 */
const standing = (points: number, rank: number | undefined): string =>
  rank && rank > 0 ? format(Lang[104168], points, rank) : `${points} (${Lang[104292]})`;

/** Where the player and his league stand in the raid, his attacks, and the ways to rewards and enemies. */
export default abstract class RaidPanel extends ModePanel {
  readonly mode = {
    title: 'common_leagueInvade',
    slot: 20,
    again: 30,
    // The first callback comes with the raid data, the second once both lists of enemies are
    // known, when just the dots can have changed. Either may come after the panel has closed,
    // hence the checks.
    state: () =>
      leagueInvadeData.initData(
        () => this.isValid && this.draw(),
        () => this.isValid && this.drawDots(),
      ),
  } as const;

  time!: TimeLine;
  own!: Label;
  league!: Label;
  plundered!: Label;
  turns!: TurnsLine;
  scoreDot!: Node;
  enemyDot!: Node;

  start(): void {
    // Data from an earlier answer is shown right away.
    if (leagueInvadeData.leagueData) this.draw();
    closesWithRaid(this);
    super.start();
  }

  draw(): void {
    const { leagueData, myleague } = leagueInvadeData;
    // A refusal also leads here, possibly before there has ever been data.
    if (!leagueData) return;
    const { endTime, fixScore, flowScore, rank, plunderScore } = leagueData;
    this.time.until(endTime);
    this.own.string = standing(fixScore + flowScore, rank);
    this.league.string = myleague ? standing(myleague.score, myleague.rank) : '';
    this.plundered.string = String(plunderScore);
    this.drawTurns();
    this.drawDots();
  }

  private drawTurns(): void {
    const { count, left } = leagueInvadeData.turns();
    // Hands itself over as the callback, so the line can be renewed without drawing the whole
    // panel.
    this.turns.show(format(Lang[104171], count), left, () => this.drawTurns());
  }

  drawDots(): void {
    this.scoreDot.active = leagueInvadeData.scoreRed;
    this.enemyDot.active = leagueInvadeData.enemyRed;
  }

  /** A panel that was opened from here has closed. */
  initList(): void {
    if (this.isValid) this.draw();
  }

  bugBtn(): void {
    const state = leagueInvadeData.leagueData;
    if (!state) return;
    uicreator.showBuyCountUI(BUYING, state.buyTimes, num => {
      // Reads leagueData again instead of using `state`: each answer replaces the object, and the
      // old one may be out of date by the time of the purchase.
      buyTurns(leagueInvadeData.leagueData ?? {}, raidReturns, num);
      if (this.isValid) this.drawTurns();
    });
  }

  showScoreRewards(): void {
    // The panel goes along so that its dots can be renewed when the rewards close.
    uicreator.showLeagueScoreRewardUI(Award.PlayerScore, this);
  }
  showRankRewards(): void {
    uicreator.showLeagueRankRewardUI(RANK_REWARDS);
  }
  showRules(): void {
    uicreator.showHowToPlay2(Lang[104195]);
  }
  showLeagues(): void {
    uicreator.showLeagueList();
  }
  showEnemies(): void {
    uicreator.showLeagueBattleUI(OWN_ENEMIES, this);
  }
}
