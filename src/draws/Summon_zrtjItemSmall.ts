import summonData from '~/data/stores/SummonData';
import { Component, type Node } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import { shake } from '~/ui/motion/feel';
import { previewHero } from './drawn';
import { claim, counts } from './lineups';

/** A hero of a lineup: grey until the player has it, with a chest until its reward is taken. */
export default class Summon_zrtjItemSmall extends Component {
  face!: ItemFace;
  chest!: Node;
  private lineup = 0;
  private hero = 0;
  private redraw = () => {};

  show(lineup: number, hero: number | undefined, redraw: () => void): void {
    Object.assign(this, { lineup, hero, redraw });
    this.node.active = !!hero;
    if (!hero) return;
    this.face.show({ id: hero, kind: 4, grey: !counts(lineup, hero) });
    this.chest.active = summonData.checkIdforbag(hero) && summonData.isReceive(lineup, hero);
    shake(this.chest, this.chest.active);
  }

  clicked(): void {
    if (this.chest.active) claim(this, this.lineup, this.hero, this.redraw);
    else previewHero(this.hero);
    // A second tap finds no chest
    this.chest.active = false;
  }
}
