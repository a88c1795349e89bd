/*
 * Binds the shared captive row to the list of beaten players.
 */
import CatchLoserBaiJiangItem from '~/contests/captives/CatchLoserBaiJiangItem';
import { loserCell } from '~/contests/captives/LoserCell';
import Lang from '~/words/Lang';

export default loserCell(CatchLoserBaiJiangItem, { text: Lang[105451] });
