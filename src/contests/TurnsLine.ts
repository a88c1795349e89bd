import timeUtil from '~/data/timeUtil';
import {
  Component,
  type Label,
  type Method,
  type Name,
  type Node,
  type Options,
  prefab,
  type Tree,
} from '~/engine';
import { flow, iconButton, label, use } from '~/ui/kit';
import { caller } from '~/ui/kit/blocks/binding';
import { countDown } from '~/ui/kit/countDown';
import { perLook } from '~/ui/kit/perLook';

/** How many turns are left, when the next one comes back, and a way to buy more. */
export default class TurnsLine extends Component {
  count!: Label;
  /** Hidden while all turns are there. */
  wait!: Node;
  time!: Label;
  buys: (() => void)[] = [];
  private stop?: () => void;

  /** `left` are the seconds until the next turn, 0 for none; `over` runs there. */
  show(count: string, left: number, over: () => void): void {
    this.stop?.();
    this.stop = undefined;
    this.count.string = count;
    this.wait.active = left > 0;
    if (!left) return;
    const tell = (seconds: number) => {
      this.time.string = timeUtil.second2Str(seconds, true);
    };
    this.stop = countDown(this, timeUtil.getCurTime() + left, tell, over);
  }

  buy(): void {
    for (const call of this.buys) call();
  }
}

interface Look {
  /** What stands before the time until the next turn, and what follows it. */
  before?: string;
  after?: string;
  /** Its middle stays where it is, else its beginning. */
  centred?: boolean;
}

/** With the longest time: neighbours in a row keep clear of it. */
const WIDTH = 380;

const linePrefab = perLook(({ before, after, centred }: Look) =>
  prefab(
    TurnsLine,
    flow(
      { h: 44, gap: 8, justify: centred ? 'center' : 'start', align: 'center' },
      label('count', '', { size: 22 }),
      iconButton('', 'ui:btnPlus', 'buy', { w: 44, h: 44 }),
      flow(
        { name: 'wait', hidden: true, h: 30, gap: 4, justify: 'start', align: 'center' },
        !!before && label('', before, { size: 20 }),
        label('time', '00:00:00', { size: 20, quality: 5 }),
        !!after && label('', after, { size: 20 }),
      ),
    ),
  ),
);

/** "挑战次数：3/10 + 00:12:30后恢复1次": `this.turns.show('挑战次数：3/10', left, () => this.draw())`. */
export const turnsLine = <C>(
  name: Name<C, TurnsLine>,
  buy: Method<C>,
  { before, after = before ? '' : '后恢复1次', centred, ...box }: Options & Look = {},
): Tree<C> =>
  use<C, TurnsLine>(
    name,
    () => linePrefab({ before, after, centred }),
    { w: WIDTH, ...box },
    (made, owner) => {
      made.buys = caller(owner, buy);
    },
  );
