/*
 * Writes up to two figures into labels paired by index, and blanks the pairs that have no figure.
 */
import { Component, type Label } from '~/engine';
import type { Figure } from './strength/sources';

/** A line of up to two figures. */
export default class FightShowItemItem extends Component {
  names: Label[] = [];
  values: Label[] = [];

  init(figures: readonly Figure[]): void {
    this.names.forEach((name, i) => {
      name.string = figures[i]?.name ?? '';
      this.values[i]!.string = String(figures[i]?.value ?? '');
    });
  }
}
