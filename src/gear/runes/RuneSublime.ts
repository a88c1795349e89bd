/*
 * Shows the result of a seal step that has already been made. The rune is read from the bag when
 * the panel is set up, its earlier state is worked out from it, and the callback waits until the
 * panel has closed.
 */
import { growth } from '~/data/growth';
import type RuneVo from '~/data/vo/RuneVo';
import { Component } from '~/engine';
import type Attributes from '~/ui/kit/Attributes';
import type NowNext from '~/ui/kit/NowNext';
import type RunesCultivateUI from './RunesCultivateUI';
import type RunesSealCutting from './RunesSealCutting';
import { fresh, levelLines, runeFace } from './rune';

/** A seal has been sublimed: the rune before and after it. */
export default class RuneSublime extends Component {
  faces!: NowNext;
  rows!: Attributes;
  private rune!: RuneVo;
  private callback?: () => void;

  init({ dataVo }: RunesSealCutting, _panel?: RunesCultivateUI, callback?: () => void): void {
    Object.assign(this, { rune: fresh(dataVo), callback });
  }

  start(): void {
    const { rune, faces, rows } = this;
    // The level is set back on a copy, which leaves the bag's rune as it is: a seal now at 10 is
    // compared with 9.
    const before = Object.assign(rune.copy(), { enchantmentLv: rune.enchantmentLv - 1 });
    const lines = (vo: RuneVo) => levelLines(growth.runeSeal.level(vo), vo);
    faces.show(runeFace(before), runeFace(rune));
    faces.shine();
    rows.show(lines(before), lines(rune));
  }

  afterClose(): void {
    this.callback?.();
  }
}
