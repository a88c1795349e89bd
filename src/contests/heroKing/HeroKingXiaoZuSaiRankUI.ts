/*
 * Turns the bouts of a group into a ranking of its players and shows it over the list of the
 * group's panel. No request is made: the bouts are those the group's panel has already loaded.
 */
import type { Label, Node } from '~/engine';
import type { HeroKingFightInfo } from '~/net/messages.generated';
import type tableView from '~/ui/list/tableView';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import heroKingData from './HeroKingData';
import KingPanel, { type Below } from './KingPanel';
import type KingPlayerItem from './KingPlayerItem';
import type { Placed } from './KingPlayerItem';
import { bonusText } from './sides';

/** Everybody who is left in a group, the best first. */
export function rankingOf(bouts: readonly HeroKingFightInfo[]): Placed[] {
  return bouts
    .flatMap(({ atk, def }) => [atk, def])
    .filter(one => !!one?.playerVo)
    .sort((a, b) => a!.rank - b!.rank)
    .map((one, i) => ({
      player: one!.playerVo!,
      place: i + 1,
      value: format(Lang[105160], one!.score),
      under: bonusText(one!.prop),
    }));
}

export default class HeroKingXiaoZuSaiRankUI extends KingPanel {
  head!: Label;
  players!: tableView<KingPlayerItem>;
  private bouts: readonly HeroKingFightInfo[] = [];

  init(bouts: readonly HeroKingFightInfo[], _fatherUI?: Below, list?: Node): void {
    this.bouts = bouts;
    this.cover(list);
  }

  start(): void {
    // The group is read from the first bout's attacker, and is 0 if there is none.
    this.head.string = heroKingData.pastTitle(this.bouts[0]?.atk?.groupId ?? 0);
    this.players.show({ array: rankingOf(this.bouts) });
  }
}
