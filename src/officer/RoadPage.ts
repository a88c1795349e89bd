import timeUtil from '~/data/timeUtil';
import { Component, type Label, type Tree } from '~/engine';
import { button, card, column, flow, label } from '~/ui/kit';
import { countDown } from '~/ui/kit/countDown';
import { format } from '~/words/format';
import Lang, { type TextId } from '~/words/Lang';
import type NewOfficer from './NewOfficer';

/** What a page spends: how much there is, and the seconds until more comes back. */
export interface Stock {
  text: string;
  left: number;
}

/** A page beside the road of kings: it spends something that comes back by itself, and has a log and rules. */
export default abstract class RoadPage extends Component {
  stock!: Label;
  /** When more comes back. */
  clock!: Label;
  fatherUI!: NewOfficer;
  protected abstract readonly returns: TextId;
  private stop?: () => void;

  init(fatherUI: NewOfficer): void {
    this.fatherUI = fatherUI;
  }

  protected abstract now(): Stock;
  /** Asks anew for what the server knows. */
  abstract refresh(): void;
  abstract logUIBtn(): void;
  abstract playerdescBtn(): void;

  drawStock(): void {
    const { text, left } = this.now();
    this.stock.string = text;
    this.clock.node.active = left > 0;
    this.stop?.();
    this.stop = undefined;
    if (!left) return;
    const write = (seconds: number) => {
      this.clock.string = format(Lang[this.returns], timeUtil.second2Str(seconds));
    };
    this.stop = countDown(this, timeUtil.getCurTime() + left, write, () => this.drawStock());
  }
}

/** The head of such a page. */
export const stockCard = <C extends RoadPage>(caption = ''): Tree<C> =>
  card<RoadPage>(
    { light: true, h: 84 },
    column<RoadPage>(
      { grow: 1, justify: 'center' },
      // Closes up when nothing is to come back
      flow<RoadPage>(
        { dir: 'column', gap: 4, w: 300 },
        flow<RoadPage>(
          { gap: 8, justify: 'start', h: 30, w: 300, align: 'center' },
          !!caption && label<RoadPage>('', caption, { size: 20 }),
          label<RoadPage>('stock', '0/0', { size: 24, quality: 5 }),
        ),
        label<RoadPage>('clock', ' ', { size: 18, color: 0xb9c4e4 }),
      ),
    ),
    button<RoadPage>('', '日志', 'logUIBtn', { look: 'Blue', w: 108 }),
    button<RoadPage>('', '玩法', 'playerdescBtn', { look: 'Blue', w: 108 }),
  ) as Tree<C>;
