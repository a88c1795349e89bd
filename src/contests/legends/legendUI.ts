import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import type { HistoryDungeonRow } from '~/data/rows';
import type { Label, Node } from '~/engine';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import ModePanel, { type Mode, state } from '../ModePanel';
import legendData, { ALL_STARS, FULL, STAGES } from './LegendData';
import type legendItem from './legendItem';

const LATE = '网络延迟,请刷新界面';
const RANKING = 9;
const names = ['普通', '精英', '困难'];
/** Said of difficulties that are closed. */
const closed = ['', '', '[60星解锁精英难度]', '[120星解锁困难难度]'];
const SLIDE = 0.5;

/** The way of legends: three difficulties of twenty stages. */
export default class legendUI extends ModePanel {
  readonly mode: Mode = {
    title: '',
    slot: 6,
    state: state(
      ['hdGetInfo'],
      body => {
        legendData.init(body);
        this.switchDifficulty();
      },
      { says: LATE },
    ),
  };

  diamonds!: Label;
  coins!: Label;
  stars!: Label;
  difficulty!: Label;
  chooser!: Node;
  /** On the difficulties after the first. */
  locks: Node[] = [];
  shopDot!: Node;
  list!: tableView<legendItem>;
  /** The stage that the player looks at; the next one without. */
  marked?: number;
  private tips = 0;
  /** To which a battle's end leads. */
  private ahead?: HistoryDungeonRow;

  start(): void {
    super.start();
    legendData.shop.ask(this, { toasts: { other: LATE } });
  }

  get chosenId(): number {
    return this.marked ?? legendData.next;
  }

  /** Shows a difficulty; without a choice the hardest that has been reached. A closed one leads to the one before. */
  switchDifficulty(choice?: number): void {
    const log = legendData.customsClearanceLog;
    const all = legendData.countStar();
    let shown = choice ?? Math.min(Math.floor(log.length / STAGES) + 2, closed.length - 1);
    for (; shown > 1 && all < FULL * (shown - 1); shown--)
      if (++this.tips > 1) uicreator.showToast(closed[shown]!);
    legendData.tarDifficult = shown;
    this.chooser.active = false;
    const lossy = legendData.noThreeStar();
    this.marked = lossy ? lossy.id : undefined;
    if (this.isValid) this.draw();
  }

  draw(): void {
    const { gold, money } = gameRoleDataManager.roleVo;
    const { tarDifficult, stages } = legendData;
    this.diamonds.string = convertMoneyNum2Str(gold);
    this.coins.string = convertMoneyNum2Str(money);
    this.stars.string = String(legendData.countStar());
    this.shopDot.active = legendData.judgeShop();
    this.difficulty.string = names[tarDifficult - 1]!;
    this.list.renew({ array: stages, fatherUI: this });
    const isDone = legendData.difficultLvList().length >= STAGES;
    const row = stages.findIndex(({ id }) => id === this.chosenId);
    const y = isDone && !this.marked ? 0 : Math.max(0, row - 2) * (this.list.cell?.height ?? 0);
    this.list.scrollToOffset({ y }, SLIDE);
  }

  /** Shows or hides the three difficulties. */
  showChoices(): void {
    this.chooser.active = !this.chooser.active;
    const all = legendData.countStar();
    this.locks.forEach((lock, i) => {
      lock.active = all < FULL * (i + 1);
    });
  }
  switchTo(_touch: unknown, difficulty: number): void {
    this.switchDifficulty(difficulty);
  }

  /** A stage on the way was tapped. */
  choose(row: HistoryDungeonRow): void {
    if (row.id > legendData.next) {
      uicreator.showToast('请先通关上一个副本');
      return;
    }
    this.marked = row.id;
    this.list.reload();
    uicreator.showLegendCityInfoUI(row, this);
  }

  /** Leads to a stage that can still get better. */
  whichOnHaveThreeStar(): void {
    const lossy = legendData.noThreeStar();
    this.marked = lossy ? lossy.id : undefined;
    this.draw();
  }

  /** At a battle's end: on to that stage, also in the next difficulty. */
  func_showArrow(stage: number): void {
    if (!this.isValid) return;
    // None follows the last one, and what is perfect can't be fought again
    let id = modelData.getHistoryDungeonsById(stage) ? stage : stage - 1;
    while (legendData.starOf(id) === ALL_STARS) id++;
    const row = modelData.getHistoryDungeonsById(id);
    if (row && row.difficulty !== legendData.tarDifficult) this.switchDifficulty(row.difficulty);
    if (row?.difficulty !== legendData.tarDifficult) return;
    this.marked = id;
    this.draw();
    this.ahead = id <= legendData.next ? row : undefined;
  }

  /** The battle was left: the stage to which it led opens. */
  goOn(): void {
    const { ahead } = this;
    this.ahead = undefined;
    this.draw();
    if (ahead) uicreator.showLegendCityInfoUI(ahead, this);
  }

  checkpointRunk(): void {
    act(this, {
      send: ['getRankInfo', { type: RANKING }],
      ok: body => uicreator.showCheckpointByStarRunk(body, this),
      toasts: { other: LATE },
    });
  }

  showLegendShopUI(): void {
    uicreator.showLegendShopUI(() => {
      if (this.isValid) this.draw();
    });
  }
}
