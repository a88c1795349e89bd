import { Component, type Label } from '~/engine';

/** A line of the power notice: whose bond is complete now. */
export default class FetterItem extends Component {
  owner!: Label;
  bond!: Label;

  init(hero: string, bond: string): void {
    this.owner.string = hero;
    this.bond.string = bond;
  }
}
