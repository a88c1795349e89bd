import type { GeneralAwakenRow } from '~/data/rows';
import type { Label } from '~/engine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import ColorType from '~/ui/uiUtils/ColorType';
import { gainText } from './awakened';

/** A grade of awakening and what it gives, green once it is reached. */
export default class GeneralAwakeItem extends viewCell {
  /** The grade, and what it gives. */
  texts: Label[] = [];

  init(index: number, { array, awakenLevel }: ListData<GeneralAwakenRow> & { awakenLevel: number }): void {
    const row = array[index];
    this.node.active = !!row;
    if (!row) return;
    const told = [row.describe, gainText(row, array[index - 1])];
    this.texts.forEach((text, i) => {
      text.string = told[i]!;
      text.node.color = awakenLevel >= row.grade ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_RED;
    });
  }
}
