/*
 * Draws one guess of the log: the player, the number he tried, and either the sign of a hit or the
 * range that was left. It is filled entirely by `init`, and a cell without a guess hides itself.
 */
import type { Label } from '~/engine';
import type { CorpsFortuneBagLogVo } from '~/net/messages.generated';
import type PlayerRow from '~/ui/kit/PlayerRow';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';

/** Who guessed what, and what came of it. */
export default class WelfareDetailItem extends viewCell {
  player!: PlayerRow;
  result!: Label;

  init(index: number, { array }: ListData<CorpsFortuneBagLogVo>): void {
    const guess = array[index];
    this.node.active = !!guess;
    if (!guess) return;
    const { userName: name, lv, head, vipLv: vip, digital, lowerLimit, upperLimit } = guess;
    // A guess of 30 with both bounds at 30 is a hit. A guess of 20 that leaves 20 and 45 is a miss
    // and reads 20-45.
    const isHit = digital === lowerLimit && digital === upperLimit;
    this.player.show({ name, head, vip, under: `${lv}${Lang[101100]}`, value: `${Lang[101807]} ${digital}` });
    this.result.string = isHit ? Lang[101805] : `${lowerLimit}-${upperLimit}`;
    this.result.node.color = isHit ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_GRAY;
  }
}
