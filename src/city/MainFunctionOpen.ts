/*
 * Switches the city's function buttons on or off and fills a panel with the function that unlocks
 * next. The buttons are judged one by one against the rule their entry carries, while the panel
 * picks its row by the role's level. Both halves read the current data when initList runs and
 * watch nothing, so it must run again after a change. Without a main city the buttons are skipped,
 * but the panel is still filled.
 */
import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import type { FunctionOpenRow } from '~/data/rows';
import altarData from '~/data/stores/altarData';
import summonData from '~/data/stores/SummonData';
import taskData from '~/data/stores/TaskData';
import timeUtil from '~/data/timeUtil';
import { Component, type Label, type Node, type Sprite } from '~/engine';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { type FunctionButton, growing, social, sweep } from './functionButtons';

/** Tuning value with the title from which stages are challenged by themselves. */
const AUTO = 10282;

/** Tells which function opens next, and lets the buttons of open functions stand in the city. */
export default class MainFunctionOpen extends Component {
  icon!: Sprite;
  nameT!: Label;
  unlockT!: Label;
  red!: Node;
  /** The function that is shown. */
  dataVo?: FunctionOpenRow;

  init(): void {
    this.initList();
  }

  initList(): void {
    this.showButtons();
    this.showNext();
  }

  private showButtons(): void {
    const hub = gameContext.mainCity;
    if (!hub) return;
    for (const button of [...growing, ...social, sweep] as FunctionButton[]) {
      const node = hub.functionNode?.(button.name);
      if (node) node.active = isOpen(button);
    }
    hub.showAuto?.(timeUtil.titleOpen(AUTO));
    summonData.refreshRed();
  }

  /**
   * Counts on rows in rising finishNum: with 10, 20 and 30, level 20 shows the row of 30, and
   * level 30 means all is open.
   */
  private showNext(): void {
    const { level, openDays } = gameRoleDataManager.roleVo;
    const rows = modelData.getAllFunctionOpenByShow();
    const last = rows.at(-1);
    const isClaimable = taskData.whichCanRecive();
    this.red.active = isClaimable;
    const isAllOpen = !!last && level >= last.finishNum;
    const row = isAllOpen ? last : rows.find(({ finishNum }) => finishNum > level);
    // Once all is open, the panel stays just while something can be claimed; with no rows it is
    // hidden.
    this.node.active = !!row && (!isAllOpen || isClaimable);
    this.dataVo = row;
    if (!row) return;
    uiUtils.loadgetFunctionOpenIcon(row.icon, this.icon);
    this.nameT.string = row.describe;
    // Missing days are told before the level: days 7 with openDays 5 gives 2.
    this.unlockT.string = isAllOpen
      ? Lang[101627]
      : openDays < row.days
        ? format(Lang[100184], row.days - openDays)
        : format(Lang[100185], row.finishNum);
  }

  onClicked(): void {
    uicreator.showFunctionOpenUI();
  }
}

/**
 * The first rule that applies decides, so a title outranks the name and needs; without any, from
 * is 0 and the level test passes.
 */
function isOpen({ name, needs, title, from = 0, paid }: FunctionButton): boolean {
  if (paid && config.isCloseCharge) return false;
  if (title) return timeUtil.titleOpen(title);
  if (name === 'btn_officer') return taskData.isOfficerOpen();
  if (name === 'kingdomAltar_btn') return !!altarData.altarInfo?.isOpen;
  return needs ? timeUtil.functionOpen(needs).isOpen : gameRoleDataManager.roleVo.level >= from;
}
