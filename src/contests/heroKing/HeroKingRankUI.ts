/*
 * Lists the last eight in the order in which they are handed over and shows the player's own title
 * and power beside them. The position in that array is what decides everything: place number,
 * title and the player's own result are all derived from it, so the array must come sorted by
 * result.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { Label, Node } from '~/engine';
import type { HeroKingPlayerVo } from '~/net/messages.generated';
import type tableView from '~/ui/list/tableView';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMainTopNum2Str } from '~/words/shortNumbers';
import { idOf } from './finals';
import type HeroKingUI from './HeroKingUI';
import KingPanel from './KingPanel';
import type KingPlayerItem from './KingPlayerItem';

/** Who lost before the final shares the third place. */
const PLACES = [1, 2, 3, 3, 5, 5, 5, 5];

/** What the last eight are called: "冠军", "亚军", "四强", "八强". */
const titleAt = (place: number): string =>
  Lang[place > 3 ? 105170 : place > 1 ? 105169 : place ? 105168 : 105167];

/** The last eight of a season. */
export default class HeroKingRankUI extends KingPanel {
  players!: tableView<KingPlayerItem>;
  empty!: Node;
  rank!: Label;
  power!: Label;
  private eight: readonly HeroKingPlayerVo[] = [];

  /**
   * The hub is told of this panel so that it can close it along with itself.
   */
  init(eight: readonly HeroKingPlayerVo[], fatherUI?: HeroKingUI): void {
    this.eight = eight;
    if (fatherUI) fatherUI.rankUI = this;
  }

  start(): void {
    const { userId, capacity } = gameRoleDataManager.roleVo;
    // Counts from 0, as titleAt expects, and gives -1 for a player who is not among the eight.
    const place = this.eight.findIndex(one => idOf(one) === userId);
    this.rank.string = place < 0 ? Lang[105171] : titleAt(place);
    this.power.string = convertMainTopNum2Str(capacity, 9);
    // An entry without a player is dropped, but the others keep their index: if index 2 is empty,
    // index 3 still shows place 3.
    const array = this.eight.flatMap((one, i) =>
      one.playerVo
        ? {
            player: one.playerVo,
            place: PLACES[i],
            value: titleAt(i),
            under: format(Lang[105160], one.score),
          }
        : [],
    );
    this.players.show({ array });
    this.empty.active = !array.length;
  }
}
