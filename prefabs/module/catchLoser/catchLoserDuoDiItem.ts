/*
 * Binds the shared captive row to the list of robbers.
 */
import CatchLoserDuoDiItem from '~/contests/captives/CatchLoserDuoDiItem';
import { loserCell } from '~/contests/captives/LoserCell';
import Lang from '~/words/Lang';

export default loserCell(CatchLoserDuoDiItem, { text: Lang[105451] });
