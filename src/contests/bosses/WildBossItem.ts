/*
 * Draws one wild boss of the list and keeps it up to date by its own clocks. The fate of the boss
 * is worked out from the current time at each drawing, so an escape or the end of a hold shows
 * without a new reply. Besides the two visible countdowns, a silent one triggers the next drawing.
 * A tap opens the panel of the boss, which uses this cell to reach the list.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import timeUtil from '~/data/timeUtil';
import type { Label, Node, Sprite } from '~/engine';
import { countDown } from '~/ui/kit/countDown';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import type BossFigure from './BossFigure';
import { Fate, fateOf, HOLD, inText, isForVip, type Listed, titleOf } from './fieldBosses';
import type WildBossPanel from './WildBossPanel';
import type WildBossUI from './WildBossUI';

const VIP_STYLE = 7;
/**
 * Indexed by the boss's status, so the order must follow Fate. The first two, both for a living
 * boss, share a picture.
 */
const MARKS = ['wildboss_havefresh', 'wildboss_havefresh', 'wildboss_killed', 'wildboss_goaway'];

/** A wild boss of the list. */
export default class WildBossItem extends viewCell {
  ground!: Sprite;
  boss!: BossFigure;
  title!: Label;
  mark!: Sprite;
  owner!: Label;
  escape!: Label;
  next!: Label;
  enterButton!: Node;
  level!: Label;
  listed?: Listed;
  private panel?: WildBossUI;
  private clocks: (() => void)[] = [];

  init(index: number, { array, fatherUI }: ListData<Listed> & { fatherUI: WildBossUI }): void {
    this.listed = array[index];
    this.panel = fatherUI;
    this.node.active = !!this.listed;
    this.draw();
  }

  private draw(): void {
    // splice(0) empties the list while handing out the old clocks, so each drawing starts with
    // none. Without it every redraw would add more, and old ones would write into labels that now
    // belong to another boss. It comes before the check, so a cell left empty stops its clocks
    // too.
    for (const stop of this.clocks.splice(0)) stop();
    if (!this.listed) return;
    const { boss, row } = this.listed;
    const now = timeUtil.getCurTime();
    const isOpen = gameRoleDataManager.roleVo.level >= row.openLevel;
    // The result is written back into the record, replacing the status that was there, and the
    // rest of the drawing goes by it.
    boss.status = fateOf(boss, now);
    const { status } = boss;

    this.ground.setPicture(`bg/wildboss_Bg/wildboss_BG${row.backGround}`);
    this.boss.show(row.showHero);
    this.title.string = titleOf(row);
    uiUtils.getLabelColor(this.title, 0, isForVip(row) ? VIP_STYLE : 0);
    // Red for a level that is too low wins over everything. Otherwise a VIP boss keeps the style
    // set above, and only the others turn yellow.
    if (!isOpen) this.title.node.color = ColorType.TAVRIN_RED;
    else if (!isForVip(row)) this.title.node.color = ColorType.TAVRIN_YELLOW;
    this.enterButton.active = isOpen;
    this.level.node.active = !isOpen;
    this.level.string = format('%s级开启', row.openLevel);
    this.mark.setFrame('tavrin_wildboss', MARKS[status]!);
    const hasOwner = !!boss.occupyUserName && status !== Fate.Gone;
    this.owner.string = hasOwner ? boss.occupyUserName : '-';
    this.owner.node.color = hasOwner ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_WHITE;

    const lives = status < Fate.Killed;
    this.escape.node.color = lives ? ColorType.TAVRIN_WHITE : ColorType.TAVRIN_RED;
    if (lives) this.count(this.escape, boss.ranawayTime);
    else this.escape.string = status === Fate.Killed ? '已死亡' : '已逃跑';
    if (boss.nextTime) this.count(this.next, boss.nextTime);
    else this.next.string = '-';
    // Once it is over, whatever the panel did meanwhile
    const ends = [boss.ranawayTime, boss.occupyTime && boss.occupyTime + HOLD].filter(Boolean);
    // Zero times were filtered out, so a boss without a holder waits for its escape alone. If the
    // hold ends at 4800 and the escape is at 5000, the drawing runs again at 4800 and then sets a
    // clock for what remains. Without any end there is no clock, as the minimum of nothing is
    // Infinity.
    if (lives && ends.length)
      this.clocks.push(
        countDown(
          this,
          Math.min(...ends),
          () => {},
          () => this.draw(),
        ),
      );
  }

  private count(label: Label, until: number): void {
    const tell = (left: number) => {
      label.string = inText(left);
    };
    this.clocks.push(countDown(this, until, tell));
  }

  /** The panel of its boss is told, too, what the list learns. */
  follow(opened: WildBossPanel): void {
    if (this.panel) this.panel.opened = opened;
  }
  /**
   * The cell can't fetch anything itself: it asks through the panel of the list, and does nothing
   * once that has gone.
   */
  refresh(): void {
    if (this.panel?.isValid) this.panel.ask();
  }

  showPanel(): void {
    if (!this.listed) return;
    const { boss, row } = this.listed;
    if (gameRoleDataManager.roleVo.level < row.openLevel) uicreator.showToast('等级不足');
    else uicreator.showWildBossPanel(boss, this);
  }
}
