import { Component, type Label, type Node, type ProgressBar } from '~/engine';
import type { KindomDefenderVo } from '~/net/messages.generated';
import { showHero } from '~/ui/kit/showHero';
import uiUtils from '~/ui/uiUtils';
import { lifeOf, stateOf, states } from './words';

const ATTACKED = 1;

/** A post of the city with who holds it, and how it stands. */
export default class SiegePost extends Component {
  hero!: Node;
  guard!: Label;
  vip!: Label;
  state!: Label;
  life!: ProgressBar;
  /** Round the post that is stormed now. */
  mark!: Node;

  show(guard: KindomDefenderVo): void {
    const { userName, vipLv, heroXmlId, head } = guard;
    showHero(this.hero, heroXmlId || head);
    this.guard.string = userName;
    this.vip.string = vipLv ? `VIP${vipLv}` : '';
    const state = stateOf(guard);
    const { text, quality } = states[state];
    this.state.string = text;
    uiUtils.getLabelColor(this.state, quality);
    this.life.progress = lifeOf(guard);
    this.mark.active = state === ATTACKED;
  }
}
