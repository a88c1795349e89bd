/*
 * Runs the battles, sweeps, claims and purchases of one material dungeon. Its list items pass
 * their rows back here, the answers are written into the shared record of the dungeon, and draw
 * then reads turns and difficulties from it again. Each draw also tells the opener, so the list
 * behind keeps up. The type must be set by init before start, which draws at once.
 */
import config from '~/boot/config';
import modelData from '~/data/modelData';
import rechargeInfo from '~/data/player/RechargeInfo';
import summonVo from '~/data/player/SummonVo';
import type { DailyDungeonRow, DailyDungeonTypeRow } from '~/data/rows';
import { onNewDay } from '~/data/server/newDay';
import { Component, type Label, type Node, type Sprite } from '~/engine';
import { act } from '~/ui/kit/act';
import { playBattle } from '~/ui/kit/playBattle';
import type tableView from '~/ui/list/tableView';
import { DUNGEON } from '~/ui/panels/buyKinds';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type MaterialCopyTypeItem from './MaterialCopyTypeItem';
import materials from './materialData';

/** The difficulties of a material dungeon. */
export default class MaterialCopyTypeUI extends Component {
  title!: Sprite;
  turns!: Label;
  further!: Label;
  /** What is about buying more of them. */
  buying: Node[] = [];
  list!: tableView<MaterialCopyTypeItem>;
  type!: DailyDungeonTypeRow;
  private changed?: () => void;

  /** `changed` is told of whatever changes here. */
  init(type: DailyDungeonTypeRow, changed?: () => void): void {
    Object.assign(this, { type, changed });
  }

  onLoad(): void {
    onNewDay(this, () => this.draw());
    // Where charging is closed, the parts about buying are hidden.
    for (const part of this.buying) part.active = !config.isCloseCharge;
  }
  start(): void {
    // The second name in the icon field is the title frame, the same one the tile in the list
    // uses.
    this.title.setFrame('tavrin_materialCopy', this.type.icon.split(',')[1] ?? '');
    this.draw();
  }

  draw(): void {
    const { type } = this;
    const { left, most } = materials.further(type);
    this.turns.string = format('每日挑战次数(%s/%s)', materials.of(type).residueTimes, type.count);
    this.further.string = format('每日可购买次数:(%s/%s)', left, most);
    this.list.renew({ array: modelData.getDailyDungeonsByID(type.id), fatherUI: this });
    // Runs on every draw, the first included, so the callback must not draw this panel in turn.
    this.changed?.();
  }

  challenge({ grade }: DailyDungeonRow): void {
    const { type } = this;
    playBattle(this, {
      check: () => (materials.of(type).residueTimes > 0 ? undefined : '次数不足!'),
      send: ['dailyDungeon', { id: type.id, degree: grade }],
      record: ({ fightDataList }) => fightDataList[0],
      // The first argument records a fight; claim passes undefined there and uses the second for a
      // taken reward.
      ok: ({ flg }) => summonVo.updataDailyDungeonList({ id: type.id, difficulty: grade, flg }),
      ended: () => {
        // The panel may have been closed during the battle.
        if (this.isValid) this.draw();
      },
      toasts: { [-1]: Lang[100392] },
    });
  }

  sweep(row: DailyDungeonRow): void {
    const { type } = this;
    // Without free turns the window still opens as long as more can be bought, and it shows the
    // price there.
    if (materials.of(type).residueTimes > 0 || materials.further(type).left > 0)
      uicreator.showSweepingUI(row, () => this.isValid && this.draw());
    else uicreator.showToast('已达到次数上限');
  }

  claim({ grade }: DailyDungeonRow): void {
    const { id } = this.type;
    act(this, {
      send: ['getDailyDungeonReward', { id, degree: grade }],
      ok: ({ itemVoList }) => {
        summonVo.updataDailyDungeonList(undefined, { id, Reward: grade });
        uicreator.showObtainList(itemVoList);
      },
      redraw: () => this.draw(),
    });
  }

  buy(): void {
    const { type } = this;
    const bought = (count: number) => {
      // This is the shared record itself, not a copy, so the purchase counts even if the panel was
      // closed meanwhile. With 2 bought of 5, buying 2 more adds 2 turns and leaves 1 to buy.
      const dungeon = materials.of(type);
      dungeon.residueTimes += count;
      dungeon.buyCount += count;
      if (this.isValid) this.draw();
    };
    uicreator.showBuyCountUI(DUNGEON, materials.of(type).buyCount, bought, type.id);
  }

  recharge(): void {
    rechargeInfo.choseRecharge();
  }
}
