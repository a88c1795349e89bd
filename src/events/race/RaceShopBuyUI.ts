/*
 * Shows the first thing a good gives, how many of it the player holds and the price, then waits
 * for a yes. The buying itself belongs to the callback handed to init, so init has to run before
 * onOK can do more than close.
 */
import type { Good } from '~/data/events/eventShops';
import { infoOf } from '~/data/itemKinds';
import { readItems } from '~/data/kit/textLists';
import packageData from '~/data/packageData';
import { Component } from '~/engine';
import gameContext from '~/ui/gameContext';
import type CostLine from '~/ui/kit/CostLine';
import type ThingPane from '~/ui/kit/ThingPane';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** Asks once more before something of the race's shop is bought. */
export default class RaceShopBuyUI extends Component {
  pane!: ThingPane;
  price!: CostLine;
  private bought = () => {};

  init({ things, price }: Pick<Good, 'things' | 'price'>, bought: () => void): void {
    const [thing] = readItems(things);
    // A good that gives nothing leaves the callback as it was: empty on a new panel.
    if (!thing) return;
    const { name = '', desc = '' } = infoOf(thing.id) ?? {};
    const note = format(Lang[102154], packageData.getItemNumByXmlId(thing.id));
    this.bought = bought;
    this.pane.show({ id: thing.id, count: thing.num }, { name, text: desc, note });
    this.price.show(readItems(price));
  }

  onOK(): void {
    gameContext.closePanel(this.node);
    this.bought();
  }
}
