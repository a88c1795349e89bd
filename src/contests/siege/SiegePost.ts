import modelData from '~/data/modelData';
import { Component, type Label, type Node, type ProgressBar } from '~/engine';
import type { KindomDefenderVo } from '~/net/messages.generated';
import { magicExplicit } from '~/ui/tools/commonUtil/heroEffects';
import uiUtils from '~/ui/uiUtils';
import { lifeOf, stateOf, states } from './words';

const ATTACKED = 1;

/** The figure of a guard, drawn anew only when it is another one. */
export class GuardFigure {
  private shown = 0;

  show({ heroXmlId, head }: KindomDefenderVo, place: Node, scale = 1): void {
    const hero = heroXmlId || head;
    if (hero === this.shown) return;
    this.shown = hero;
    const model = modelData.getHeroXmlInfo(hero)?.model;
    if (model) magicExplicit({ model, reincarnateLevel: 0 }, place, undefined, false, scale);
    else place.clear();
  }
}

/** A post of the city with who holds it, and how it stands. */
export default class SiegePost extends Component {
  hero!: Node;
  guard!: Label;
  vip!: Label;
  state!: Label;
  life!: ProgressBar;
  /** Round the post that is stormed now. */
  mark!: Node;
  private readonly figure = new GuardFigure();

  show(guard: KindomDefenderVo): void {
    const { userName, vipLv } = guard;
    this.figure.show(guard, this.hero);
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
