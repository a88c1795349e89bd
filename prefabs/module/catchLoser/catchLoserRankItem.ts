import CatchLoserRankItem from '~/captives/CatchLoserRankItem';
import { loserCell } from '~/captives/LoserCell';

export default loserCell(CatchLoserRankItem, { ranked: true });
