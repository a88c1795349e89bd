import CatchLoserBaiJiangItem from '~/captives/CatchLoserBaiJiangItem';
import { loserCell } from '~/captives/LoserCell';
import Lang from '~/ui/Lang';

export default loserCell(CatchLoserBaiJiangItem, { text: Lang[105451] });
