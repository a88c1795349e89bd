/*
 * Shows one difficulty with its drops, its first reward and the button that fits its state. It
 * only decides what can be seen: battles, sweeps and claims are handed to the panel with the row
 * kept from init.
 */
import type { DailyDungeonRow } from '~/data/rows';
import type { Label, Node } from '~/engine';
import type { RewardBox } from '~/ui/kit/BoxBar';
import type RewardStrip from '~/ui/kit/RewardStrip';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type MaterialCopyTypeUI from './MaterialCopyTypeUI';
import materials from './materialData';

/**
 * Kind of box by difficulty, two difficulties to a kind: difficulty 3 reads index 2 and gets kind
 * 2. A difficulty above 8 would get none.
 */
const boxes = [1, 1, 2, 2, 3, 3, 4, 4] as const;

/** A difficulty of a material dungeon. */
export default class MaterialCopyTypeItem extends viewCell {
  grade!: Label;
  state!: Label;
  drops!: RewardStrip;
  box!: RewardBox;
  challengeButton!: Node;
  sweepButton!: Node;
  lock!: Node;
  private row?: DailyDungeonRow;
  private panel?: MaterialCopyTypeUI;

  init(
    index: number,
    { array, fatherUI }: ListData<DailyDungeonRow> & { fatherUI: MaterialCopyTypeUI },
  ): void {
    const row = array[index];
    this.node.active = !!row;
    Object.assign(this, { row, panel: fatherUI });
    if (!row) return;
    // The state comes from the panel's type, so the panel needs its type before the list is
    // filled.
    const { isLocked, isPassed, reward } = materials.gradeOf(fatherUI.type, row);
    this.grade.string = `难度${row.grade}`;
    this.state.string = isLocked
      ? format('角色等级达到%s级开启', row.gradeLevel)
      : isPassed
        ? '已通关'
        : Lang[100465];
    this.drops.show(row.showRewards);
    const kind = boxes[row.grade - 1];
    this.box.offer(
      { at: 0, caption: '', kind, state: reward, rewards: row.firstReward },
      () => this.claim(),
      Lang[101825],
    );
    this.lock.active = isLocked;
    // An open difficulty offers exactly one of the two buttons, depending on whether it was
    // beaten; a locked one offers neither.
    this.challengeButton.active = !isLocked && !isPassed;
    this.sweepButton.active = !isLocked && isPassed;
  }

  challenge(): void {
    if (this.row) this.panel?.challenge(this.row);
  }
  sweep(): void {
    if (this.row) this.panel?.sweep(this.row);
  }
  private claim(): void {
    if (this.row) this.panel?.claim(this.row);
  }
}
