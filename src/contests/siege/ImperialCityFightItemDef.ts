/*
 * Fills a row of the guards' table with a guard's post, picture, state and life. Wording and
 * shares come from `words`, and whether he has called for the joint skill comes from
 * `imperialCityData`. An index without a guard hides the node.
 */
import type { Label, Node, ProgressBar, Sprite } from '~/engine';
import type { KindomDefenderVo } from '~/net/messages.generated';
import { addVipFrame } from '~/ui/badges';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';
import imperialCityData from './imperialCityData';
import { lifeOf, posts, shareText, stateOf, states } from './words';

/** One of the three guards, as the others see him. */
export default class ImperialCityFightItemDef extends viewCell {
  post!: Label;
  head!: Sprite;
  vipFrame!: Sprite;
  vipNumber!: Node;
  guard!: Label;
  state!: Label;
  life!: ProgressBar;
  share!: Label;
  /** He has called for the joint skill and waits for the others. */
  called!: Node;

  init(index: number, { array }: ListData<KindomDefenderVo>): void {
    const guard = array[index];
    this.node.active = !!guard;
    if (!guard) return;
    this.post.string = posts[guard.type] ?? '';
    uiUtils.loadPlayerIcon(guard.head, this.head);
    addVipFrame(guard.vipLv, this.vipFrame, this.vipNumber);
    this.guard.string = guard.userName;
    // The state gives both the text and the quality for its colour, so the two cannot disagree.
    const { text, quality } = states[stateOf(guard)];
    this.state.string = text;
    uiUtils.getLabelColor(this.state, quality);
    this.life.progress = lifeOf(guard);
    // Uses the same share as the bar, so text and bar agree.
    this.share.string = shareText(lifeOf(guard));
    this.called.active = imperialCityData.hasCalled(guard);
  }
}
