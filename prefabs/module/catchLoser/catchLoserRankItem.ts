/*
 * Binds the shared captive row in its ranked form, without a caption.
 */
import CatchLoserRankItem from '~/contests/captives/CatchLoserRankItem';
import { loserCell } from '~/contests/captives/LoserCell';

export default loserCell(CatchLoserRankItem, { ranked: true });
