import Lang from '~/words/Lang';
import { HuntedCell, type LoserData } from './LoserList';

/** Somebody to catch; a captive is taken away from his lord. */
export default class CatchLoserCatchItem extends HuntedCell {
  init(index: number, data: LoserData): void {
    super.init(index, data);
    this.caption.string = Lang[this.entry?.master ? 105462 : 105451];
  }

  /** The lucky may get away although they have lost. */
  protected outcome(isWon: boolean, escaped: boolean): string {
    return isWon && escaped ? Lang[105509] : super.outcome(isWon, escaped);
  }
}
