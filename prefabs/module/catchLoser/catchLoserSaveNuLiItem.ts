import CatchLoserSaveNuLiItem from '~/captives/CatchLoserSaveNuLiItem';
import { loserCell } from '~/captives/LoserCell';
import Lang from '~/ui/Lang';

export default loserCell(CatchLoserSaveNuLiItem, { text: Lang[105449] });
