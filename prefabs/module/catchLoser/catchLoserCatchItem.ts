import CatchLoserCatchItem from '~/captives/CatchLoserCatchItem';
import { loserCell } from '~/captives/LoserCell';
import Lang from '~/ui/Lang';

export default loserCell(CatchLoserCatchItem, { text: Lang[105451] });
