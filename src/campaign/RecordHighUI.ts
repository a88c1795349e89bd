/*
 * Shows a new best rank with the places gained and the diamonds earned for it. init fills in the
 * numbers from the reply, onEnable starts the time for which the notice stays, and start sets off
 * the movements; close removes the node.
 */
import ItemXmlId from '~/data/ItemXmlId';
import {
  type Digits,
  delay,
  fadeIn,
  forever,
  moveBy,
  type Node,
  scaleTo,
  sequence,
  together,
} from '~/engine';
import type { AbstractItemVo } from '~/net/messages.generated';
import Notice from '~/ui/kit/Notice';

const SECONDS = 2.5;

/** What the arena answers to a challenge. */
interface ArenaReply {
  rank: number;
  rankChange: number;
  maxRank: number;
  extraRewardList?: readonly Pick<AbstractItemVo, 'itemId' | 'num'>[];
}

/** The best rank in the arena so far: shown for a moment over everything. */
export default class RecordHighUI extends Notice {
  seal!: Node;
  before!: Digits;
  now!: Digits;
  gained!: Digits;
  arrow!: Node;
  diamonds!: Digits;
  lines: Node[] = [];

  init({ rank, rankChange, maxRank, extraRewardList = [] }: ArenaReply): void {
    // A better rank is a smaller number, so the places gained are added to get the former one:
    // rank 12 after a gain of 5 was 17.
    this.before.text = rank + rankChange;
    this.now.text = maxRank;
    this.gained.text = rankChange;
    this.diamonds.text = extraRewardList.findLast(({ itemId }) => itemId === ItemXmlId.GOLD)?.num ?? 0;
  }

  onEnable(): void {
    this.begin(SECONDS);
  }

  start(): void {
    this.seal.scale = 0.4;
    this.seal.opacity = 150;
    this.seal.runAction(
      sequence(together(scaleTo(0.18, 1.2), fadeIn(0.18)), scaleTo(0.08, 0.9), scaleTo(0.08, 1)),
    );
    this.arrow.runAction(forever(sequence(moveBy(0.2, 0, -10), moveBy(0.2, 0, 10))));
    // Each line starts 640 to the left and returns exactly to its place, as 620 + 40 - 20 = 640.
    // Changing one distance means changing the others. Each sets off 0.1 seconds after the line
    // before it.
    this.lines.forEach((line, i) => {
      line.x -= 640;
      line.runAction(
        sequence(delay(0.1 * i), moveBy(0.3, 620, 0), moveBy(0.06, 40, 0), moveBy(0.08, -20, 0)),
      );
    });
  }

  protected close(): void {
    this.node.destroy();
  }
}
