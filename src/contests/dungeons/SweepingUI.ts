/*
 * Sweeps one difficulty again and again and lists what each sweep brought. A free turn is used as
 * soon as the window opens; later sweeps check the free turns first and then those that can be
 * bought. Every success updates the shared record of the dungeon and adds to the local results,
 * from which the list is redrawn. The opener is told on closing.
 */
import globalManager from '~/data/globalManager';
import ItemXmlId from '~/data/ItemXmlId';
import modelData from '~/data/modelData';
import summonVo from '~/data/player/SummonVo';
import type { DailyDungeonRow } from '~/data/rows';
import { onNewDay } from '~/data/server/newDay';
import { Component, type Label, type Node } from '~/engine';
import type { AbstractItemVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import type CostLine from '~/ui/kit/CostLine';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import materials from './materialData';
import type SweepingItem from './SweepingItem';

/** Takes the drops of a difficulty that was beaten once, without a battle. */
export default class SweepingUI extends Component {
  list!: tableView<SweepingItem>;
  turns!: Label;
  price!: CostLine;
  priceArea!: Node;
  private row!: DailyDungeonRow;
  private closed?: () => void;
  /**
   * Grows by one entry per successful sweep and is not emptied, so the numbers run on while the
   * window is open.
   */
  private readonly sweeps: AbstractItemVo[][] = [];

  init(row: DailyDungeonRow, closed?: () => void): void {
    Object.assign(this, { row, closed });
  }

  private get type() {
    // The row names its dungeon by species, which is also the id sent to the server.
    return modelData.getDailyDungeonTypesByID(this.row.species)!;
  }

  start(): void {
    this.draw();
    onNewDay(this, () => this.draw());
    // What is free needs no second tap
    if (materials.of(this.type).residueTimes > 0) this.sweep();
  }
  afterClose(): void {
    this.closed?.();
  }

  private draw(): void {
    const { type } = this;
    const { residueTimes } = materials.of(type);
    const { left, most, price } = materials.further(type);
    const isFree = residueTimes > 0;
    this.turns.string = isFree
      ? format('今日剩余免费次数(%s/%s)', residueTimes, type.count)
      : format('今日可购买次数(%s/%s)', left, most);
    // The price appears only when the next sweep would cost something and may still be bought.
    this.priceArea.active = !isFree && left > 0;
    this.price.show(isFree ? [] : [{ id: ItemXmlId.GOLD, num: price }]);
  }

  private objection(): string | undefined {
    const { type } = this;
    // Free turns come first, so a lack of gold does not stop a free sweep.
    if (materials.of(type).residueTimes > 0) return undefined;
    // With purchases left, the price line says what is lacking; otherwise the day's limit is the
    // objection.
    return materials.further(type).left > 0 ? this.price.missing() : '扫荡次数不足';
  }

  sweep(): void {
    const { species: id, grade } = this.row;
    act(this, {
      check: () => this.objection(),
      send: ['dailyDungeon', { id, degree: grade }],
      ok: ({ flg, itemVoList }) => {
        summonVo.updataDailyDungeonList({ id, difficulty: grade, flg });
        globalManager.receiveNoShow(itemVoList);
        uicreator.showObtainList(itemVoList);
        this.sweeps.push(itemVoList);
      },
      redraw: () => {
        // Comes after the record was updated, so turns and price are those of the next sweep.
        this.draw();
        this.list.show({ array: this.sweeps });
        this.list.scrollToBottom();
      },
      toasts: { [-1]: Lang[100392] },
    });
  }
}
