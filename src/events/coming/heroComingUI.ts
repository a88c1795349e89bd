/*
 * Runs the panel for a visiting hero who is fought in ten stages, shown five to a page. `start`
 * leads to `meet`, which loads the hero of the present group, and then to `showNext`, which picks
 * the page and the stage to open. The cells read `currStage` and `selectedStage` from here and
 * call `initList` when clicked, so both numbers must be right before a cell is initialised or
 * marked. The count of beaten stages lives in `activeData`; a won battle raises it there, and the
 * panel then reads it back.
 */
import { DAY } from '~/data/kit/days';
import modelData from '~/data/modelData';
import type { BossCommingStageRow } from '~/data/rows';
import { onNewDay } from '~/data/server/newDay';
import activeData from '~/data/stores/activeData';
import { two } from '~/data/timeTexts';
import timeUtil from '~/data/timeUtil';
import {
  type Button,
  Component,
  type Digits,
  forever,
  type Label,
  moveBy,
  type Node,
  type ProgressBar,
  sequence,
} from '~/engine';
import type BackGeneralItem from '~/heroes/BackGeneralItem';
import gameContext from '~/ui/gameContext';
import { playBattle } from '~/ui/kit/playBattle';
import type TimeLine from '~/ui/kit/TimeLine';
import type tableView from '~/ui/list/tableView';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMainTopNum2Str } from '~/words/shortNumbers';
import type topItem from './topItem';

const EVENT = 17;
const FUNCTION = 61;
const PAGE = 5;
const STAGES = 10;
const HOUR = 3600;
const MINUTE = 60;
const SIZE = 1.2;

/** "1天03时", the last day "02时05分". */
export function comingTime(left: number): string {
  // The days are cut off first, so that the hours fit both texts. With 86400 seconds to a day,
  // 97200 left gives 1 day and 03 hours, while 7500 gives 02 hours and 05 minutes.
  const hours = Math.floor((left % DAY) / HOUR);
  if (left >= DAY) return format(Lang[101521], Math.floor(left / DAY), two(hours));
  return format(Lang[101522], two(hours), two(Math.floor((left % HOUR) / MINUTE)));
}

/** A hero has come to the land: he is fought in ten stages, each with its prizes. */
export default class heroComingUI extends Component {
  time!: TimeLine;
  topItems: topItem[] = [];
  progress!: ProgressBar;
  howManyGuan: Label[] = [];
  leftBtn!: Button;
  rightBtn!: Button;
  heroPos!: Node;
  heroName!: Label;
  bigStage!: Label;
  fightNum!: Digits;
  tableView2!: tableView<BackGeneralItem>;
  challengeBtn!: Button;
  havePass!: Node;

  group = 0;
  /** Stages that have been beaten. */
  currStage = 0;
  /**
   * Counted from 1, as the cells count. Each cell compares its own number with this one to show
   * its mark.
   */
  selectedStage = 0;
  private currItem?: BossCommingStageRow;

  init(): void {}

  start(): void {
    this.time.write = comingTime;
    // The two arrows start in opposite directions. Each step out is matched by the same step back,
    // so they don't drift however long this runs.
    for (const [button, way] of [
      [this.leftBtn, -8],
      [this.rightBtn, 8],
    ] as const)
      button.node.runAction(forever(sequence(moveBy(0.5, way, 0), moveBy(0.5, -way, 0))));
    this.meet();
    // A group of 0 means that no hero is there, and the panel closes. Otherwise all is loaded
    // again, as the group may be another one.
    onNewDay(this, () => (activeData.bossCommingGroup ? this.meet() : gameContext.closePanel(this.node)));
  }

  /** The hero who is there now. */
  private meet(): void {
    this.group = activeData.bossCommingGroup;
    const hero = modelData.getHeroXmlInfo(modelData.getBossCommingsByGroup(this.group)?.show ?? 0);
    this.heroName.string = hero?.name ?? '';
    // `meet` can run again on a new day, so the earlier figure has to go before the next one is
    // loaded.
    this.heroPos.clear();
    if (hero)
      uiUtils.loadGeneralAnimation(hero.model, this.heroPos, figure => {
        // He looks at those who come
        figure.setScale(-SIZE * figure.scaleX, SIZE * figure.scaleY);
        activeData.addEffect(figure, 1);
      });
    this.time.until(activeData.getInfoByType(EVENT)?.endTime);
    this.showNext();
  }

  /** The stage that comes next, on its page. */
  private showNext(): void {
    // Only the last two digits count beaten stages: 203 gives 3.
    this.currStage = activeData.bossCommingStage % 100;
    // After 3 beaten stages the 4th is chosen. After all ten it stays at 10, as there is no 11th
    // to show.
    this.selectedStage = Math.min(this.currStage + 1, STAGES);
    // The page follows the next stage: with 4 beaten, stage 5 is still on the first page; with 5
    // beaten, stage 6 is on the second. The cells get their parent here, which `initList` needs
    // when it marks them.
    this.showPage(this.currStage >= PAGE);
    this.initList(this.selectedStage);
  }

  private showPage(isSecond: boolean): void {
    const first = isSecond ? PAGE : 0;
    const rows = modelData.getHeroAllShowReward(this.group).slice(first, first + PAGE);
    this.topItems.forEach((cell, i) => {
      const row = rows[i];
      cell.node.active = !!row;
      if (row) cell.init({ stage: Number(row.stageName), prize: row.showReward, fatherUI: this });
      this.howManyGuan[i]!.string = format(Lang[101520], first + i + 1);
    });
    // The bar covers only the page in view. With 7 beaten, the second page shows (7 - 5) / 5 =
    // 0.4, and the first would give 1.4 and is held at 1.
    this.progress.progress = Math.max(0, Math.min(1, (this.currStage - first) / PAGE));
    this.leftBtn.node.active = isSecond;
    this.rightBtn.node.active = !isSecond;
  }

  toLeft(): void {
    this.showPage(false);
  }
  toRight(): void {
    this.showPage(true);
  }

  /** Shows a stage. */
  initList(stage: number): void {
    this.selectedStage = stage;
    // A hidden cell may never have been given its parent, and marking it would then fail.
    for (const cell of this.topItems) if (cell.node.active) cell.mark();
    const row = modelData.getHeroItemByGroupAndStage(this.group, stage) ?? undefined;
    this.currItem = row;
    const isBeaten = stage <= this.currStage;
    this.havePass.active = isBeaten;
    // A later stage shows the button but doesn't let it be pressed: with 3 beaten, only stage 4
    // can be challenged. A beaten stage shows the passed sign instead.
    this.challengeBtn.node.active = !!row && !isBeaten;
    this.challengeBtn.interactable = stage === this.currStage + 1;
    this.bigStage.string = format(Lang[101520], stage);
    this.fightNum.text = row ? `-${convertMainTopNum2Str(row.showPower, 9)}` : '';
    this.tableView2.show({ array: row?.bossReward.split(',') ?? [] });
  }

  onChallenge(): void {
    const { currItem } = this;
    if (!currItem) return;
    playBattle(this, {
      check: () => (timeUtil.functionOpen(FUNCTION, true).isOpen ? undefined : ''),
      send: ['bossCommingFight', { stageId: currItem.id }],
      // The count belongs to `activeData` and is raised without asking whether this panel still
      // stands. The redraw below touches nodes, so it does ask.
      ok: (_, isWon) => {
        if (isWon) activeData.bossCommingStage++;
      },
      ended: (_, isWon) => {
        if (isWon && this.isValid) this.showNext();
      },
    });
  }
}
