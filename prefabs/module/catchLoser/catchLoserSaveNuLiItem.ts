/*
 * Binds the shared captive row to the list of rescues.
 */
import CatchLoserSaveNuLiItem from '~/contests/captives/CatchLoserSaveNuLiItem';
import { loserCell } from '~/contests/captives/LoserCell';
import Lang from '~/words/Lang';

export default loserCell(CatchLoserSaveNuLiItem, { text: Lang[105449] });
