/*
 * Shows one bout of a list in its cell; init keeps the bout it drew, and replay plays back that
 * same one.
 */
import type { HeroKingFightInfo } from '~/net/messages.generated';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import type Bout from '../tournament/Bout';
import { boutText, watch } from './sides';

/** A bout in a list, to be watched once it was fought. */
export default class KingBoutItem extends viewCell {
  bout!: Bout;
  private shown?: HeroKingFightInfo;

  init(
    index: number,
    { array, title }: ListData<HeroKingFightInfo> & { title?: (bout: HeroKingFightInfo) => string },
  ): void {
    // An index past the end gives undefined, which hides the cell and makes replay do nothing.
    this.shown = array[index];
    this.node.active = !!this.shown;
    if (this.shown) this.bout.show({ ...boutText(this.shown), title: title?.(this.shown) });
  }

  replay(): void {
    if (this.shown) watch(this, this.shown.videoId);
  }
}
