import CatchLoserQiuZhuItem from '~/captives/CatchLoserQiuZhuItem';
import { loserCell } from '~/captives/LoserCell';
import Lang from '~/ui/Lang';

export default loserCell(CatchLoserQiuZhuItem, { text: Lang[104271] });
