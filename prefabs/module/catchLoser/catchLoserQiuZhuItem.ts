/*
 * Binds the shared captive row to the list of friends to ask.
 */
import CatchLoserQiuZhuItem from '~/contests/captives/CatchLoserQiuZhuItem';
import { loserCell } from '~/contests/captives/LoserCell';
import Lang from '~/words/Lang';

export default loserCell(CatchLoserQiuZhuItem, { text: Lang[104271] });
