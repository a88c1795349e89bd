/*
 * Shows an evolution that has already happened, the piece one level lower beside the piece as it
 * is. `init` must hand over the piece before `start` draws it.
 */
import type EquipVo from '~/data/vo/EquipVo';
import { Component } from '~/engine';
import type Attributes from '~/ui/kit/Attributes';
import type NowNext from '~/ui/kit/NowNext';
import { enchantedLines } from './enchantment';
import { pieceFace } from './pieces';

/** An evolution of an enchantment: the piece before and after it. */
export default class EnchantmentEffect extends Component {
  faces!: NowNext;
  rows!: Attributes;
  private equipVo!: EquipVo;

  init(equip: EquipVo): void {
    this.equipVo = equip;
  }

  start(): void {
    const { equipVo: equip, faces, rows } = this;
    const row = equip.getEnchantmentInfo();
    // A copy is set back, say from 10 to 9, so that the player's own piece keeps its level.
    const before = Object.assign(equip.copy(), { enchantmentLv: equip.enchantmentLv - 1 });
    faces.show(pieceFace(before), pieceFace(equip));
    faces.shine();
    // Both sides are read by the same row; without one the rows stay unset.
    if (row) rows.show(enchantedLines(before, row), enchantedLines(equip, row));
  }
}
