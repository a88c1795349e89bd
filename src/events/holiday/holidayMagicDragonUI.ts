/*
 * Shows one boss stage at a time, lets the player page through the stages and starts the fight for
 * the one that is due. Changes in holidayData reach the page through draw, which ends in
 * showStage; the arrows change num and call showStage directly. A won fight is noted in
 * holidayData, so the page is drawn again from there and not by the fight itself.
 */
import { LAST_DAY } from '~/data/events/seasons';
import modelData from '~/data/modelData';
import activeData from '~/data/stores/activeData';
import type { Button, Digits, Label, Node, ProgressBar } from '~/engine';
import TabPage from '~/events/hub/TabPage';
import { playBattle } from '~/ui/kit/playBattle';
import type RewardStrip from '~/ui/kit/RewardStrip';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMainTopNum2Str } from '~/words/shortNumbers';
import holidayData from './HolidayActivityData';

const HOLIDAY = 78;
const GROUP = 100;
const SIZE = 1;

/** The stage that comes next; the last one once all are beaten. */
export const nextStage = (beaten: number): number => Math.min(beaten + 1, LAST_DAY);

/** The holiday's boss: one more of his stages wakes each day. */
export default class holidayMagicDragonUI extends TabPage {
  boss!: Node;
  bossName!: Label;
  flags: Node[] = [];
  days: Label[] = [];
  progress!: ProgressBar;
  power!: Digits;
  big!: Label;
  rewards!: RewardStrip;
  challenge!: Button;
  dot!: Node;
  hadPass!: Node;
  /** The stage on show. */
  num = 0;
  /**
   * The count at the last draw. Since -1 differs from 0, the first draw picks a stage even when
   * nothing is beaten yet.
   */
  private beaten = -1;

  protected override get store() {
    return holidayData;
  }

  override start(): void {
    const hero = modelData.getHeroXmlInfo(modelData.getBossCommingsByGroup(GROUP)?.show ?? 0);
    this.bossName.string = hero?.name ?? '';
    if (hero)
      uiUtils.loadGeneralAnimation(hero.model, this.boss, figure => {
        // He looks at those who come
        figure.setScale(-SIZE * figure.scaleX, SIZE * figure.scaleY);
        activeData.addEffect(figure, 2);
      });
    super.start();
  }

  protected draw(): void {
    this.showTime(HOLIDAY);
    const { beaten, today } = holidayData;
    this.days.forEach((label, i) => {
      label.string = format(Lang[105095], i + 1);
    });
    // Days count from 1 and the array from 0: on day 3 flags[2] is lit, and only that one.
    this.flags.forEach((flag, i) => {
      flag.active = i + 1 === today;
    });
    this.progress.progress = beaten / LAST_DAY;
    // A new day leaves the stage that one looks at
    if (beaten !== this.beaten) this.num = nextStage(beaten);
    // Must come after the comparison above, which would otherwise never see a change.
    this.beaten = beaten;
    this.showStage();
  }

  private showStage(): void {
    const { num } = this;
    const row = modelData.getHeroItemByGroupAndStage(GROUP, num);
    // Stages are beaten in order, so a count is enough: with 3 beaten, stages 1 to 3 are passed
    // and 4 still offers the challenge.
    const isBeaten = num <= holidayData.beaten;
    const isAwake = num <= holidayData.today;
    this.big.string = format(Lang[101520], num);
    this.power.text = row ? `-${convertMainTopNum2Str(row.showPower, 9)}` : '';
    this.rewards.show(row?.bossReward);
    this.hadPass.active = isBeaten;
    this.challenge.node.active = !isBeaten;
    this.challenge.isIdle = !isAwake;
    this.dot.active = isAwake;
  }

  toLeft(): void {
    this.turn(-1, '已经是第一关');
  }
  toRight(): void {
    this.turn(1, '已经是最后一关');
  }
  private turn(by: number, end: string): void {
    const to = this.num + by;
    if (to < 1 || to > LAST_DAY) {
      uicreator.showToast(end);
      return;
    }
    this.num = to;
    this.showStage();
  }

  onChallenge(): void {
    const { beaten, today } = holidayData;
    const next = nextStage(beaten);
    // Tests the stage on show. Its button is hidden once beaten, so the due stage is never later
    // than this one and is awake too.
    if (today < this.num) {
      uicreator.showToast(`第${this.num}天解锁`);
      return;
    }
    // The one that is due comes first: its power and rewards are seen before it is fought
    if (this.num !== next) {
      // With 2 beaten on day 5, a press on stage 5 only turns to stage 3; the next press fights
      // it.
      this.num = next;
      this.showStage();
      return;
    }
    const row = modelData.getHeroItemByGroupAndStage(GROUP, next);
    if (!row) return;
    playBattle(this, {
      send: ['nationalDayBossFight', { stageId: row.id }],
      ok: (_, isWon) => {
        if (isWon) holidayData.note({ bossStage: (holidayData.told.bossStage ?? 0) + 1 });
      },
      // Wrapped in a function so that no argument of the failure can be taken for initData's own
      // callback.
      failed: () => holidayData.initData(),
    });
  }
}
