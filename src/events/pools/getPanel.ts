/*
 * Opens the inherited ladder page with the ladder that keyLadders lists under 20.
 */
import SixBoxPanel from './SixBoxPanel';

const CARDS = 20;

/** Lucky cards for recharging. */
export default class getPanel extends SixBoxPanel {
  override init(from?: unknown): void {
    super.init(from, CARDS);
  }
}
