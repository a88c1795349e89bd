/*
 * Shows the titles ahead of the player, the tasks that lead to the next one and the daily salary,
 * and hosts two further pages behind tabs. Opening draws everything from shared data: the role,
 * the task store and the title tables. Claims, promotion and a new day then redraw the parts they
 * touch. A promotion hands over to the badge, then the rewards, then perhaps gifts, each started
 * by a callback of the one before. A guide hand is placed with a short delay after the tasks are
 * drawn.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import { Claim } from '~/data/kit/ladder';
import { readIds } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import playerTitleData from '~/data/player/PlayerTitleData';
import summonVo from '~/data/player/SummonVo';
import type { TitleRow } from '~/data/rows';
import { onNewDay } from '~/data/server/newDay';
import { stores } from '~/data/stores';
import taskData, { OFFICER_TASK } from '~/data/stores/TaskData';
import { Component, type Label, type Node, type ProgressBar, type ToggleGroup } from '~/engine';
import { good } from '~/net/good';
import serviceProxy from '~/net/serviceProxy';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type NewOfficerItem from './NewOfficerItem';
import type NewOfficerWangItem from './NewOfficerWangItem';
import { drawSalary, rise } from './promotion';
import type TitleBadge from './TitleBadge';

/** Tabs beside the road itself, each a page of its own. */
const pages = [undefined, 'showZhaoXiangUI', 'showXunFangUI'] as const;
/**
 * An index into the pages above, so it has to move with them; the next number is the role level
 * that page asks for.
 */
const EXPLORE = 2;
const EXPLORE_FROM = 36;
/** From this title on the top of the road is in sight. */
const HIGH = 25;

/**
 * Read anew on each call, so no outdated role is held if the manager replaces its record.
 */
const role = () => gameRoleDataManager.roleVo;

/** The road of kings: the titles ahead, what leads to the next one, the salary; beside it recruiting and exploring. */
export default class NewOfficer extends Component {
  readonly topBar = 'common_officer';
  tabs!: ToggleGroup;
  /** Of the road and of recruiting. */
  dots!: Node[];
  officerPanel!: Node;
  /** Holds the page of another tab. */
  otherPanel!: Node;
  close!: Node;

  // A title ahead
  badge!: TitleBadge;
  icon_next!: Node;
  motto!: Label;
  rights!: tableView<NewOfficerWangItem>;
  left!: Node;
  right!: Node;
  T_showHint!: Label;

  // The present title
  present!: Label;
  T_slider!: Label;
  bar!: ProgressBar;
  salaryDot!: Node;
  tasks!: tableView<NewOfficerItem>;
  ready!: Node;
  guide_btn_Up!: Node;
  max!: Node;

  type = 0;
  /** The title that is looked at. */
  showTitle = 0;

  /** The panel is kept when it closes: what it shows is made anew in `onEnable`. */
  init(tab = 0): void {
    // Whatever is no number becomes 0, the road itself.
    this.type = Number(tab) || 0;
  }

  onLoad(): void {
    // The panel outlives its closing, so a day may turn while it is kept; the salary dot has to
    // follow.
    onNewDay(this, () => this.refreshRed());
  }

  onEnable(): void {
    // Zero lies below every title ahead, so refreshTopInfo lifts it to the next one.
    this.showTitle = 0;
    this.open(this.type);
    this.refreshTopInfo();
    this.refreshMidInfo();
    this.refreshRed();
    serviceProxy.getPoachHeroInfo(good(body => stores.WildBossData?.initzhengzhaoData?.(body)));
  }

  onDisable(): void {
    // The page of the other tab is dropped on closing, as onEnable builds it again.
    this.otherPanel.clear();
    taskData.newTask?.removeHand(this);
  }

  // Tabs

  checkHandleBtn(_toggle: unknown, number: number): void {
    // Toggles count from 1 and pages from 0. Pressing the current tab does nothing, which spares
    // its page a rebuild.
    if (number - 1 !== this.type) this.open(number - 1);
  }

  /** A page that can't be seen yet says so, and the road stays. */
  private open(tab: number): void {
    const isEarly = tab === EXPLORE && role().level < EXPLORE_FROM;
    if (isEarly) uicreator.showToast(Lang[101928]);
    // An index without a page falls back to the road, as does exploring below level 36: at level
    // 30, tab 2 gives a toast and type 0.
    this.type = pages[tab] && !isEarly ? tab : 0;
    // The toggle is set from the final type, since the pressed one may have been turned down.
    commonUtil.resetToggleState(pages.length, this.tabs, this.type + 1);
    // Comes before the new page is shown, so two pages never share the holder.
    this.otherPanel.clear();
    this.officerPanel.active = !this.type;
    const show = pages[this.type];
    if (show) uicreator[show](this.otherPanel, this);
  }

  // A title ahead

  btn_turnLeft(): void {
    this.turn(-1);
  }
  btn_turnRight(): void {
    this.turn(1);
  }
  private turn(by: number): void {
    // May step out of range here; refreshTopInfo brings it back.
    this.showTitle += by;
    this.refreshTopInfo();
  }

  refreshTopInfo(): void {
    const { title } = role();
    const top = modelData.getTitlesLong();
    // Stops at the last title, so a player at the top looks at the one held.
    const next = Math.min(title + 1, top);
    // Keeps the view between the next title and the top. With title 5 and a top of 30, 0 becomes 6
    // and 31 becomes 30. At title 30 both bounds are 30, and neither arrow shows.
    this.showTitle = Math.max(next, Math.min(this.showTitle, top));
    const shown = modelData.getTitlesById(this.showTitle);
    this.left.active = this.showTitle > next;
    this.right.active = this.showTitle < top;
    // Compared with title + 1 rather than next: at the top the two differ, and the mark for a
    // coming title stays hidden.
    this.icon_next.active = this.showTitle === title + 1;
    if (!shown) return;
    this.badge.show(shown, { grey: this.showTitle !== next, kingly: true });
    this.motto.string = shown.desStr;
    this.rights.show({ array: shown.decList, fatherUI: this });
  }

  showRules(): void {
    uicreator.showHowToPlay(Lang[101921]);
  }

  // The present title

  private get info(): TitleRow | undefined {
    return modelData.getTitlesById(role().title);
  }

  refreshMidInfo(): void {
    const { info } = this;
    const isTop = role().title >= modelData.getTitlesLong();
    const ids = readIds(info?.taskCondition);
    // A task that the store doesn't know is left out of the list but still counts in the total, so
    // the promotion can't become ready without it.
    const tasks = ids.flatMap(id => taskData.getTasksInfoById(id) ?? []);
    // At the top there is nothing left to do, so all tasks count as taken whatever their status.
    const claimed = isTop ? ids.length : tasks.filter(({ status }) => status === Claim.Taken).length;
    const isReady = !isTop && claimed === ids.length;
    this.present.string = info?.name ?? '';
    this.T_showHint.string = role().title < HIGH ? '' : Lang[isTop ? 105298 : 105281];
    this.T_slider.string = `${claimed}/${ids.length}`;
    // A title without tasks has a full bar; dividing 0 by 0 would give NaN.
    this.bar.progress = ids.length ? claimed / ids.length : 1;
    this.max.active = isTop;
    this.ready.active = isReady;
    this.tasks.node.active = !isTop && !isReady;
    this.tasks.show({ array: tasks, fatherUI: this });
    this.guideSoon();
  }

  /** A task's reward was taken. */
  taskClaimed(): void {
    // A claim can be answered after the panel has closed; onEnable draws everything anew then.
    if (!this.running) return;
    this.refreshMidInfo();
    this.refreshRed();
  }

  dayAwardBtn(): void {
    const state = summonVo.getSalaryLog === 1 ? Claim.Taken : Claim.Ready;
    // The function below is called with a this of its own, which drawSalary needs beside this
    // panel.
    const panel = this;
    uicreator.showFutureAward(
      this.info?.award.split(',') ?? [],
      Lang[101922],
      state,
      function () {
        drawSalary(this, panel);
      },
      true,
    );
  }

  upBtn(): void {
    act(this, {
      send: ['promoteTitle'],
      ok: body => {
        rise(body);
        // The rewards wait in a callback until the badge is done with, and the gifts wait for the
        // rewards in turn.
        uicreator.showNewOfficerRewardUI(() =>
          globalManager.receiveAndShow(body.itemVoList, false, offerGifts),
        );
      },
      redraw: () => {
        // Forgets the title that was looked at, so after rising from 1 to 2 the view goes to 3.
        this.showTitle = 0;
        this.refreshTopInfo();
        this.refreshMidInfo();
        this.refreshRed();
      },
    });
  }

  refreshRed(): void {
    // Can be called from outside the panel's own life, such as by the new-day listener, when its
    // nodes may be gone.
    if (!this.isValid) return;
    const [road, recruits] = this.dots as [Node, Node];
    // The dot needs exactly 0. With any other value but 1 the salary button still offers the
    // salary, yet no dot shows.
    this.salaryDot.active = summonVo.getSalaryLog === 0;
    road.active = taskData.judgeOfficerTask();
    recruits.active = taskData.refreshzhaoxiangred();
    gameContext.mainCity?.refreshOfficerRed?.();
  }

  // The first guide

  /** The tasks stand in their list by then. */
  private guideSoon(): void {
    // Several redraws within 0.2 seconds lead to a single run, counted from the last one.
    this.unschedule(this.refreshGuide);
    this.scheduleOnce(this.refreshGuide, 0.2);
  }

  /**
   * An arrow kept in a field, so that schedule and unschedule get the same function and this stays
   * bound.
   */
  readonly refreshGuide = (): void => {
    const [task] = taskData.ordinaryTask;
    // The hand appears only while the officer task is the first of the ordinary ones.
    if (task?.taskId !== OFFICER_TASK) return;
    const point = (target: Node, side: number, text: string) =>
      taskData.newTask?.refreshHand(this, undefined, target, side, text);
    // The steps are checked from the last to the first: with the task fulfilled the hand points at
    // the way out, with all rewards taken at the promotion, and otherwise into the list.
    if (task.status) {
      point(this.close, 0, Lang[100717]);
      return;
    }
    if (this.ready.active) {
      point(this.guide_btn_Up, 1, Lang[101927]);
      return;
    }
    this.tasks.getCells(nodes => {
      const cells = nodes.flatMap(node =>
        node.active ? (node.getComponent('NewOfficerItem') as NewOfficerItem) : [],
      );
      const go = cells.find(({ goButton }) => goButton.active);
      const claim = cells.find(({ claimButton }) => claimButton.active);
      // A task still to be done goes before a reward to claim, even if the reward stands higher in
      // the list.
      if (go) point(go.goButton, 0, Lang[100166]);
      else if (claim) point(claim.claimButton, 0, Lang[101926]);
    });
  };
}

/** A new rank brings gifts, which are shown last. */
function offerGifts(): void {
  if (!playerTitleData.tuiSongFlag) return;
  // Cleared before the gifts open, so one rise offers them once; a promotion that leaves the flag
  // unset ends with its rewards.
  playerTitleData.tuiSongFlag = false;
  uicreator.showZeroBuyUI(undefined, true);
}
