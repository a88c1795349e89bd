/*
 * Binds the shared captive row to the list of catchable players.
 */
import CatchLoserCatchItem from '~/contests/captives/CatchLoserCatchItem';
import { loserCell } from '~/contests/captives/LoserCell';
import Lang from '~/words/Lang';

export default loserCell(CatchLoserCatchItem, { text: Lang[105451] });
