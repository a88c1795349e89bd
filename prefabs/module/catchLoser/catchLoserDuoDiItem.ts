import CatchLoserDuoDiItem from '~/captives/CatchLoserDuoDiItem';
import { loserCell } from '~/captives/LoserCell';
import Lang from '~/ui/Lang';

export default loserCell(CatchLoserDuoDiItem, { text: Lang[105451] });
