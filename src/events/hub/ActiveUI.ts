import config from '~/boot/config';
import { activeTabs } from './activeTabs';
import EventHub from './EventHub';
import { listed } from './tabs';

const CARDS = 41;
const DRAWING = 7;
/** In place of a tab or a gift. */
const NONE = -1;

/** The activities: what can be earned by paying and spending, month cards and gifts. */
export default class ActiveUI extends EventHub {
  readonly tabs = activeTabs;
  /** The gift that the tab of gifts begins with. */
  gift = NONE;
  private isPlain = false;

  /** Whoever lacks something comes for a gift: the second tab goes before the first. */
  override init(type = CARDS, closed?: () => void, tab = NONE, gift = NONE, forCards = false): void {
    const asked = tab < 0 ? type : tab;
    // While paying is closed there is nothing here, whatever was asked for
    super.init(config.isCloseCharge ? undefined : asked, closed);
    this.gift = gift;
    this.isPlain = type === CARDS && !closed && tab < 0 && gift < 0 && !forCards;
  }

  override start(): void {
    // Who just looks in is shown the draw first
    if (this.isPlain && listed(this.tabs)[0]?.type === DRAWING) this.type = DRAWING;
    super.start();
  }
}
