/*
 * Lists the kings of past seasons that the caller hands to init, newest first and numbered by
 * season, and lays itself over the content of the panel that opened it.
 */
import type { HeroKingTopVo } from '~/net/messages.generated';
import type tableView from '~/ui/list/tableView';
import KingPanel, { type Below } from './KingPanel';
import type KingPlayerItem from './KingPlayerItem';

/** Former kings, the last one on top. */
export default class HeroKingHistoryFirstPlayerUI extends KingPanel {
  players!: tableView<KingPlayerItem>;
  private kings: readonly HeroKingTopVo[] = [];

  init(kings: readonly HeroKingTopVo[], fatherUI?: Below): void {
    this.kings = kings;
    this.cover(fatherUI?.content);
  }

  start(): void {
    // The number is taken before the list is turned round, so it relies on the kings arriving
    // oldest first: of three, the last is labelled 第3届 and shown on top. toReversed copies, so the
    // caller's array keeps its order.
    const array = this.kings.map((player, i) => ({ player, value: `第${i + 1}届` })).toReversed();
    this.players.show({ array });
  }
}
