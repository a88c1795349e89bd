/*
 * Sums up the serving aides once, at start: their joined bonus, how many of the positions are
 * taken, and a line for each aide. The lines carry texts from tellAide but no buttons, so they are
 * only read.
 */
import { aiding } from '~/data/bag/formation';
import { aideSockets } from '~/data/sockets';
import { Component, type Label, type Node } from '~/engine';
import type tableView from '~/ui/list/tableView';
import { allBonus, tellAide } from './aides';
import type HeroLine from './HeroLine';

/** What all aides bring together. */
export default class HeroAidePanel extends Component {
  bonus!: Label;
  count!: Label;
  list!: tableView<HeroLine>;
  empty!: Node;

  init(): void {}

  start(): void {
    const aides = aiding();
    this.bonus.string = allBonus(aides);
    this.count.string = `${aides.length}/${aideSockets.positions}`;
    this.empty.active = !aides.length;
    this.list.show({ array: aides.map(hero => ({ hero, texts: tellAide(hero) })) });
  }
}
