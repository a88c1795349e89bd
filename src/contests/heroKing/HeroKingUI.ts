/*
 * Runs the main panel of the tournament, from the groups to the podium. The answer to
 * getHeroKingInfo is stored in heroKingData, and draw then shows one of two views by its status:
 * the tree with the player's own standing, or the podium with likes and facts. When a stage runs
 * out, the panel masks the time, waits and asks again, which leads back to draw. Taps on the tree,
 * the podium and the buttons open the other panels or a replay, and several of those are refused
 * with a toast while the status does not allow them.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import timeUtil from '~/data/timeUtil';
import type { Label, Node } from '~/engine';
import type { HeroKingPlayerVo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { countDown } from '~/ui/kit/countDown';
import type Podium from '~/ui/kit/Podium';
import type TimeLine from '~/ui/kit/TimeLine';
import { lookAtTeam } from '~/ui/otherTeam';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMainTopNum2Str, convertMoneyNum2Str } from '~/words/shortNumbers';
import type { ContestHub } from '../contests';
import ModePanel, { type Mode, state } from '../ModePanel';
import type Bracket from '../tournament/Bracket';
import { cellsOf, idOf, NO_VIDEO, placeOf, Stage, slotOf, standingOf } from './finals';
import heroKingData from './HeroKingData';
import type HeroKingItem from './HeroKingItem';
import type HeroKingRankUI from './HeroKingRankUI';
import { dateText, nextSeason, timeLeft } from './seasons';
import { watch } from './sides';

const SERVER_TAB = 2;
/** Seconds in which the server works out results. */
const COMPUTING = 8;
/** In place of a replay: the bout that the third of the podium lost. */
const THIRD = 100;
const LEFT_HALF = [1, 2, 5, 6];
/** Colours of the player's own line. */
const Own = { IN: 2, OUT: 7 } as const;

/** The tournament of kings: eight groups, the tree of their winners, at last the podium. */
export default class HeroKingUI extends ModePanel {
  /**
   * The drawing methods read heroKingData and not the answer itself, so the record has to be
   * stored here before draw runs.
   */
  readonly mode: Mode = {
    title: 'HeroKing',
    state: state(['getHeroKingInfo'], body => heroKingData.init(body)),
  };

  /** Hidden while another panel of the tournament lies over it. */
  content!: Node;
  // Until the final
  contest!: Node;
  /**
   * Its cells are indexed from 0, while places in the tree start at tree.first.
   */
  tree!: Bracket<HeroKingItem>;
  time!: TimeLine;
  timeMask!: Node;
  own!: Label;
  // After it
  settled!: Node;
  podium!: Podium;
  likes: Label[] = [];
  likesLeft!: Label;
  facts: Label[] = [];
  /** The final ranking while it is open. */
  rankUI?: HeroKingRankUI;
  /**
   * Filled when the podium is drawn; until then it is empty, and showRanking does nothing.
   */
  private eight: HeroKingPlayerVo[] = [];
  /** Which of the two who lost before the final stands on the podium. */
  private third = 2;
  /**
   * Season for which the third was drawn by lot, so that a redraw doesn't swap the player on the
   * podium.
   */
  private shownSeason = 0;
  private stopClock?: () => void;

  override init(_data?: undefined, fatherUI?: ContestHub): void {
    super.init(fatherUI);
  }

  initList(): void {
    this.ask();
  }

  draw(): void {
    const { status } = heroKingData._data;
    const isOver = status === Stage.OVER;
    this.timeMask.active = false;
    this.contest.active = !isOver;
    this.settled.active = isOver;
    // The clock of the podium closes the panel when it ends. One left over from an earlier draw
    // would do so by the old time, even after a new one had arrived.
    this.stopClock?.();
    this.stopClock = undefined;
    this.time.until(undefined);
    if (isOver) this.drawPodium();
    else this.drawContest();
  }

  private drawContest(): void {
    const { _data } = heroKingData;
    const { outStageFightInfoList: bouts, nextStatusTime } = _data;
    const cells = cellsOf(_data, gameRoleDataManager.roleVo.userId ?? 0);
    // The group's place in the tree, less the place of the first cell, gives the index into cells.
    for (const cell of cells) this.tree.cells[placeOf(cell.group) - this.tree.first]!.show(cell, this);
    const standing = standingOf(bouts);
    // Only a bout with an entry in standing is marked for replay.
    this.tree.show(standing, bout => (standing[bout] ? 'replay' : undefined));
    this.drawOwn();
    this.time.caption.string = `${heroKingData.getTimeDownTitle2()}：`;
    this.time.until(nextStatusTime, () => this.compute());
  }

  private drawOwn(): void {
    const { groupId, rank, riseStatus, status } = heroKingData._data;
    // Still in means that the stage the player has reached is the present one. Group 3 with rank 2
    // then shows both numbers, and rank 0 shows the group alone. Once the status has moved past
    // riseStatus, the line names the stage reached instead; a groupId of 0 or less comes before
    // either case.
    const isIn = groupId > 0 && riseStatus === status;
    const place = rank > 0 ? format(Lang[105191], groupId, rank) : format(Lang[105163], groupId);
    const left = format(Lang[105192], heroKingData.getPreTimeDownTitleByStatus(riseStatus));
    this.own.string = groupId <= 0 ? Lang[105195]! : isIn ? place : left;
    uiUtils.getLabelColor(this.own, isIn ? Own.IN : Own.OUT);
  }

  /** The stage is over: results are on their way. */
  private compute(): void {
    this.timeMask.active = true;
    this.time.caption.string = heroKingData.getTimeDownTitle2(true);
    this.time.time.string = '';
    // The new record is asked for only after this pause, because the server needs it to work out
    // the results. Until the next draw lifts the mask, the caption for a finished stage stays.
    this.scheduleOnce(this.again, COMPUTING);
  }
  private readonly again = (): void => this.ask();

  tellComputing(): void {
    uicreator.showToast(Lang[105175]);
  }

  // The podium

  private drawPodium(): void {
    const { seasonId } = heroKingData._data;
    this.eight = heroKingData.getFirst8Info();
    // The lot is drawn once for a season, so the choice made with changeThird survives a redraw,
    // as after a new answer.
    if (this.shownSeason !== seasonId) this.third = Math.random() < 0.5 ? 2 : 3;
    this.shownSeason = seasonId;
    this.drawThree();
    this.drawFacts();
  }

  private get three(): (HeroKingPlayerVo | undefined)[] {
    // Worked out anew on each access, so a change of third shows in the podium, the likes and the
    // taps alike. The index is the spot that look and like receive, and an entry may be undefined.
    return [this.eight[0], this.eight[1], this.eight[this.third]];
  }

  private drawThree(): void {
    this.podium.show(
      this.three.flatMap(one =>
        one?.playerVo
          ? {
              name: one.playerVo.name,
              hero: one.playerVo.heroXmlId,
              value: convertMoneyNum2Str(one.playerVo.capacity),
            }
          : [],
      ),
    );
    this.three.forEach((one, i) => {
      this.likes[i]!.string = `赞 ${one?.likeNum ?? 0}`;
    });
    const { maxZhanTimes, _data } = heroKingData;
    // Kept at 0 or above in case more likes were given than the present limit allows.
    this.likesLeft.string = format(Lang[105181], Math.max(0, maxZhanTimes - _data.alreadyLikeNum));
  }

  private drawFacts(): void {
    const { seasonId, groupId, riseStatus, nextStatusTime } = heroKingData._data;
    const [season, result, power, next, notice] = this.facts as [Label, Label, Label, Label, Label];
    season.string = dateText(seasonId);
    const reached = heroKingData.getPreTimeDownTitleByStatus(riseStatus);
    // Nobody has stopped the king
    const own = riseStatus === Stage.OVER ? reached : format(Lang[105182], reached);
    result.string = groupId > 0 ? own : Lang[105183]!;
    power.string = convertMainTopNum2Str(gameRoleDataManager.roleVo.capacity, 9);
    notice.string = Lang[105184]!;
    // Worked out once for each draw, while the time left behind it is renewed by the countdown.
    const days = nextSeason(timeUtil.getCurTime());
    this.stopClock = countDown(
      this,
      nextStatusTime,
      left => {
        next.string = days + format(Lang[105185], timeLeft(left));
      },
      () => gameContext.closePanel(this.node),
    );
  }

  changeThird(): void {
    this.third = 5 - this.third;
    this.drawThree();
  }
  look(spot: number): void {
    const userId = idOf(this.three[spot]);
    if (userId) lookAtTeam({ userId });
  }

  like(_touch: unknown, spot: number): void {
    const one = this.three[spot];
    const { _data, maxZhanTimes } = heroKingData;
    if (!one) return;
    act(
      this,
      {
        // Compares the same two numbers that drawThree shows as likes left, so a like is refused
        // once that label stands at 0.
        check: () => (_data.alreadyLikeNum >= maxZhanTimes ? Lang[105180] : undefined),
        send: ['heroKingLike', { likeUserId: idOf(one) }],
        ok({ itemVoList }) {
          // Both counts are raised here without asking for a new record. The entry belongs to
          // this.eight, from which drawThree reads the number again.
          _data.alreadyLikeNum++;
          one.likeNum++;
          globalManager.receiveAndShow(itemVoList);
        },
        redraw: () => this.drawThree(),
      },
      spot,
    );
  }

  watchThree(_touch: unknown, slot: number): void {
    const group = this.eight[this.third]?.groupId ?? 1;
    // The lost bout depends on the half of the tree from which the third came: group 6 is in
    // LEFT_HALF and gives slot 5, group 3 gives slot 6. Without a third, group 1 is assumed, hence
    // slot 5. Other slots pass through unchanged.
    this.watchSlot(slot === THIRD ? (LEFT_HALF.includes(group) ? 5 : 6) : slot);
  }

  // Ways from here

  replay(bout: number): void {
    this.watchSlot(slotOf(bout));
  }
  private watchSlot(slot: number): void {
    // Slots and bouts are numbered differently: replay converts with slotOf first, while
    // watchThree already has a slot.
    const video = heroKingData.getVideoId(slot);
    if (video === NO_VIDEO) uicreator.showToast(Lang[105178]);
    else watch(this, video);
  }

  showStakes(): void {
    const { status } = heroKingData._data;
    // Stakes are open from the finals up to, but not including, the end, with a separate toast for
    // too early and too late.
    if (status < Stage.FINALS) uicreator.showToast(Lang[105176]);
    else if (status === Stage.OVER) uicreator.showToast(Lang[105177]);
    else uicreator.showHeroKingYaZhuUI(undefined, this);
  }
  showServer(): void {
    if (heroKingData._data.status >= Stage.OVER) uicreator.showToast(Lang[105173]);
    else uicreator.showHeroKingCommonBiSaiUI(SERVER_TAB, this);
  }
  btn_rankAward(): void {
    uicreator.showHeroKingRankAwardUI(undefined, this);
  }
  btn_history(): void {
    act(this, {
      send: ['getHeroKingTopInfo'],
      ok: ({ topVoList }) => {
        // A first entry without a head counts as no former king at all, just like an empty list.
        if (!topVoList[0]?.head) uicreator.showToast(Lang[105174]);
        else if (this.isValid) uicreator.showHeroKingHistoryFirstPlayerUI(topVoList, this);
      },
    });
  }
  cheer(): void {
    act(this, {
      send: ['heroKingCheer'],
      ok: ({ itemVoList }) => globalManager.receiveAndShow(itemVoList),
      toasts: { other: Lang[105179] },
    });
  }
  showRanking(): void {
    if (this.eight.length) uicreator.showHeroKingRankUI(this.eight, this);
  }
  showRules(): void {
    uicreator.showHowToPlay2(Lang[105085]);
  }

  override afterClose(): void {
    // The ranking was opened from here and would otherwise stay behind. It may have been closed
    // already, which isValid tells.
    if (this.rankUI?.isValid) gameContext.closePanel(this.rankUI.node);
    super.afterClose();
  }
}
