/*
 * Runs the robbing of runes: it lists the rivals, shows the turns and the progress to the next
 * treasure, and opens that treasure on a tap. Rivals are replaced as soon as none is left to rob,
 * which is checked when the server's state arrives and after each battle. The cells and the
 * treasure panel change the shared data, and this panel redraws from it.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { claimOf } from '~/data/kit/ladder';
import type { Digits, Label } from '~/engine';
import { act } from '~/ui/kit/act';
import type { RewardBox } from '~/ui/kit/BoxBar';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import { convertMainTopNum2Str } from '~/words/shortNumbers';
import ModePanel, { state } from '../ModePanel';
import type TurnsLine from '../TurnsLine';
import runeRobData from './RuneRobData';
import type RuneRobItem from './RuneRobItem';

const BUYING = 4;

/** Three rivals whose runes can be robbed, and the treasures for all robs. */
export default class RuneRobUI extends ModePanel {
  readonly mode = {
    title: 'common_runeRob',
    slot: 8,
    state: state(
      ['getRobRuneInfo'],
      body => {
        runeRobData.init(body);
        // Must follow the update, since it looks at the new list. An empty list counts as fully
        // robbed too, so a player without rivals gets some at once.
        this.renewRobbed();
      },
      { says: '获取信息列表异常', closes: true },
    ),
  } as const;

  list!: tableView<RuneRobItem>;
  progress!: Label;
  box!: RewardBox;
  power!: Digits;
  turns!: TurnsLine;
  /** The treasures are open: the box takes no more taps. */
  private isOpen = false;

  draw(): void {
    this.initList();
  }

  initList(): void {
    this.list.renew({ array: runeRobData.enemyList, fatherUI: this });
    this.showCommonInfo();
  }

  showCommonInfo(): void {
    this.refreshSuccessCount();
    this.power.text = `-${convertMainTopNum2Str(gameRoleDataManager.roleVo.capacity, 9)}`;
    // Stores the turns that have come back since the last look, so this must run before the count
    // is shown.
    const { count, left } = runeRobData.grow();
    const text = format('今日可挑战次数：%s/%s', count, runeRobData.max);
    // Runs the whole method again, which works the turns out from the clock without asking the
    // server.
    this.turns.show(text, left, () => this.showCommonInfo());
  }

  refreshSuccessCount(): void {
    const { totalRobTimes, treasure, next } = runeRobData;
    const needed = treasure?.robNum ?? 0;
    this.progress.string = `${totalRobTimes}/${needed}`;
    // The box counts as taken only when no treasure is left; until then it stands for the next
    // one, such as 19 robs of 20.
    this.box.show(claimOf(totalRobTimes, needed, !next), 4);
    this.box.tapped = () => this.showTreasure();
  }

  /** Once all are robbed, others come. */
  renewRobbed(): void {
    if (runeRobData.whichToReflash() && this.isValid) this.refreshRobRuneRequest();
  }

  refreshRobRuneRequest(): void {
    act(this, {
      send: ['refreshRobRune'],
      // Doesn't check again whether all are robbed, so an answer without rivals can't set off
      // request after request.
      ok: body => runeRobData.init(body),
      redraw: () => this.draw(),
    });
  }

  buy(): void {
    uicreator.showBuyCountUI(BUYING, runeRobData.buyCount, count => {
      runeRobData.bought(count);
      if (this.isValid) this.showCommonInfo();
    });
  }

  showTreasure(): void {
    const { treasure } = runeRobData;
    // A second tap would otherwise open a second panel over the first.
    if (this.isOpen || !treasure) return;
    this.isOpen = true;
    uicreator.showRuneRobReicvePanel(treasure, () => {
      // Released first, whatever became of this panel. The redraw then moves the box on to the
      // following treasure if one was claimed.
      this.isOpen = false;
      if (this.isValid) this.draw();
    });
  }
}
