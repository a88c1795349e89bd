/*
 * Shows one skill as a cell and opens its level-up panel on a tap. `show` remembers the id, and
 * `tap` looks everything else up again, so the opened panel gets the state at the time of the tap
 * and not that of the last drawing.
 */
import { isSkillOpen, specialisation } from '~/data/growth/school';
import modelData from '~/data/modelData';
import summonData from '~/data/stores/SummonData';
import type { MagicTrainRecord } from '~/data/vo/records';
import { Component, type Label, type Node } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** A skill of the school, with its level. */
export default class magicPointItem extends Component {
  face!: ItemFace;
  level!: Label;
  selected!: Node;
  dot!: Node;
  private id = 0;

  show(id: number, training: MagicTrainRecord): void {
    const row = modelData.getMagicTrainPointById(id);
    // An id without a row hides the cell.
    this.node.active = !!row;
    if (!row) return;
    const thing = { id, training };
    const [level, top] = [specialisation.level(thing), specialisation.top(thing)];
    const isOpen = isSkillOpen(thing);
    this.id = id;
    // The row is copied, so the fallback of 2 stars never gets into the table.
    this.face.show({ info: { ...row, star: row.star || 2 }, grey: !isOpen });
    this.level.string = format(Lang[105114], level, top);
    // All three must hold: with one point left, a skill at its top stays dark.
    this.dot.active = isOpen && training.point > 0 && level < top;
  }

  tap(): void {
    const row = modelData.getMagicTrainPointById(this.id);
    if (!row) return;
    summonData.magicFatherUI?.choose(this);
    const { magicTrainData: training, magicTrainMedal } = summonData;
    const isClosed = !isSkillOpen({ id: this.id, training });
    uicreator.showMagicPointLevelUpUI(row, magicTrainMedal, this.id - 1, isClosed, this);
  }
}
