/*
 * Fills one row of the arena log from the entry at its index. The entry's type picks an outcome
 * from a fixed table, and that outcome alone decides the text, its colour, the arrow and the
 * wording of the change; the entry adds the numbers.
 */
import timeUtil from '~/data/timeUtil';
import type { Label, Node, Sprite } from '~/engine';
import type { ArenaLogVo } from '~/net/messages.generated';
import { addVipFrame } from '~/ui/badges';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

interface Outcome {
  says: string;
  isWon?: boolean;
  /** What became of the player's place. */
  moved?: 'up' | 'down';
}

/** Attacked and won, or in vain; was attacked and lost the place, or held it. */
const outcomes: { readonly [type: number]: Outcome | undefined } = {
  1: { says: '挑战成功', isWon: true, moved: 'up' },
  2: { says: '挑战失败' },
  3: { says: '防守失败', moved: 'down' },
  4: { says: '防守成功', isWon: true },
};

const colors = { up: ColorType.TAVRIN_GREEN, down: ColorType.TAVRIN_RED };

/** A fight of the arena in the player's log. */
export default class ArenaDayItem extends viewCell {
  head!: Sprite;
  vipFrame!: Sprite;
  vipNumber!: Node;
  userName!: Label;
  power!: Label;
  time!: Label;
  outcome!: Label;
  arrow!: Sprite;
  change!: Label;
  place!: Label;

  init(index: number, { array }: ListData<ArenaLogVo>): void {
    const line = array[index];
    // An index without an entry hides the row and leaves its old contents untouched.
    this.node.active = !!line;
    if (!line) return;
    const { type, rankChange, head, vipLv = 0, name, power, time, rank } = line;
    uiUtils.loadPlayerIcon(head, this.head);
    addVipFrame(vipLv, this.vipFrame, this.vipNumber);
    this.userName.string = name;
    this.power.string = format(Lang[101043], power);
    this.time.string = timeUtil.activeUseTime(time);

    // A type that the table lacks gets a blank text, counts as not won and shows no change of
    // place.
    const { says, isWon, moved } = outcomes[type] ?? { says: '' };
    this.outcome.string = says;
    // Winning and moving are separate: type 4 is yellow as a win, yet has no direction.
    this.outcome.node.color = isWon ? ColorType.TAVRIN_YELLOW : ColorType.TAVRIN_GRAY;
    this.arrow.setFrame('ui', moved ?? '');
    // The word already tells the direction, so the sign is dropped: type 1 with a `rankChange` of
    // -3 reads as the word for up and 3.
    this.change.string = moved
      ? `${Lang[moved === 'up' ? 102213 : 102215]}${Math.abs(rankChange)}`
      : Lang[102214];
    this.change.node.color = moved ? colors[moved] : ColorType.TAVRIN_WHITE;
    this.place.string = format(Lang[101436], rank);
  }
}
