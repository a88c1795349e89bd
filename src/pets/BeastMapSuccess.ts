/*
 * Celebrates a new bond by showing its two states side by side. `init` must come before `start`,
 * which reads the bond; the callback runs once the panel has closed.
 */
import type { PetPartnerRow } from '~/data/rows';
import fightBeastData from '~/data/stores/fightBeastData';
import { Component } from '~/engine';
import type SuccessItem from './SuccessItem';

/** A bond is activated: what it gave before, and what it gives now. */
export default class BeastMapSuccess extends Component {
  before!: SuccessItem;
  after!: SuccessItem;
  private bond!: PetPartnerRow;
  private callback?: () => void;

  init(bond: PetPartnerRow, callback?: () => void): void {
    Object.assign(this, { bond, callback });
  }

  start(): void {
    const { id, partner } = this.bond;
    const pets = fightBeastData.getFetterStarByIdList(partner);
    // Both sides get the same pets and bond; only the number tells them apart.
    this.before.initPrefab(pets, id, 21);
    this.after.initPrefab(pets, id, 22);
  }

  afterClose(): void {
    this.callback?.();
  }
}
