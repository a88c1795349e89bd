/*
 * Shows one ready text as a list row and, when tapped, passes it to the panel that filled the
 * list.
 */
import type { Label } from '~/engine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import type LegionNotice from './LegionNotice';

/** Ready words. */
export default class LegionNoticeItem extends viewCell {
  msgT!: Label;
  private text = '';
  private fatherUI?: LegionNotice;

  init(index: number, { array, fatherUI }: ListData<string> & { fatherUI: LegionNotice }): void {
    // Rows past the end hide; their text becomes empty.
    this.node.active = index < array.length;
    Object.assign(this, { text: array[index] ?? '', fatherUI });
    this.msgT.string = this.text;
  }

  saveMethod(): void {
    this.fatherUI?.saveMethod(this.text);
  }
}
