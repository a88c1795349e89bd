/*
 * Shows the master level that both kinds of sacrifice reach together, its attributes beside those
 * of the next level, and the stage of each kind. levels and dots must follow the order of kinds,
 * as they are matched by index. offer hands this panel to the one it opens.
 */
import { attrLines, decimals } from '~/data/attr/lines';
import { EQUIPMENT, HEROES } from '~/data/growth/school';
import modelData from '~/data/modelData';
import playerTitleData from '~/data/player/PlayerTitleData';
import { Component, type Label, type Node } from '~/engine';
import type Attributes from '~/ui/kit/Attributes';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { sacrificed, stageOf } from './sacrifice';

const LAST = 30;
const kinds = [HEROES, EQUIPMENT];

/** The master of sacrifices, and the ways to offer heroes and equipment. */
export default class fairyDeadUI extends Component {
  now!: Label;
  next!: Label;
  condition!: Label;
  bonus!: Attributes;
  /** One of each for heroes and for equipment. */
  levels: Label[] = [];
  dots: Node[] = [];

  init(): void {}

  start(): void {
    this.initXianjiInfo();
  }

  /** Reads all anew. */
  initXianjiInfo(): void {
    // The weaker kind decides: heroes at 12 and equipment at 7 make a master of 7, with 8 as the
    // next.
    const level = Math.min(...kinds.map(sacrificed));
    // At 30 the next level is 30 again, so both sides show the same.
    const next = Math.min(level + 1, LAST);
    const lines = (of: number) =>
      attrLines((modelData.getFeteMasterByLv(of) || undefined)?.prop, { rate: decimals(0) });
    this.now.string = format(Lang[105307], level);
    this.next.string = format(Lang[105307], next);
    // The level is told in tens and ones: 23 as 2 and 3, 30 as 3 and 0.
    this.condition.string = format(Lang[105308], Math.floor(next / 10), next % 10);
    this.bonus.show(lines(level), lines(next));
    kinds.forEach((kind, i) => {
      this.levels[i]!.string = stageOf(sacrificed(kind));
      this.dots[i]!.active = playerTitleData.judgeSame(kind);
    });
  }

  offer(_touch: unknown, kind: number): void {
    uicreator.showHeroAndEquiDeadUI(kind, sacrificed(kind), this);
  }
}
