import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Component, type Name, type Node, type Options, type Tree } from '~/engine';
import type { RankVo, SimplePlayerVo } from '~/net/messages.generated';
import Lang from '~/words/Lang';
import tableView from '../list/tableView';
import viewCell, { type ListData } from '../list/viewCell';
import { lookAtTeam } from '../otherTeam';
import { getServerInfoById } from '../uiUtils/texts';
import { column, list } from '.';
import { nothing } from './nothing';
import PlayerRow, { playerRow } from './PlayerRow';

/** A player, or something else with a place, such as a server: that has a sign in place of a face, and no strength. */
export type Ranked = Pick<RankVo, 'rank' | 'userId' | 'name' | 'vipLv' | 'rankValue'> &
  Partial<Pick<RankVo, 'head' | 'power'>> & { sign?: string; under?: string };

/** Players of several servers, as contests tell their places: the name of the server stands below. */
export const rankedPlayers = (
  places: readonly { rank: number; score: number; playerVo?: SimplePlayerVo }[],
): Ranked[] =>
  places.flatMap(({ rank, score: rankValue, playerVo }) =>
    playerVo
      ? {
          ...playerVo,
          power: playerVo.capacity,
          under: getServerInfoById(playerVo.serverId).name,
          rank,
          rankValue,
        }
      : [],
  );

interface Ranking extends ListData<Ranked> {
  /** What the ranking counts, as it is written. */
  value: (of: number) => string;
}

const look = ({ rank: place, vipLv: vip, rankValue, ...player }: Ranked, value: Ranking['value']) => ({
  ...player,
  place,
  vip,
  value: value(rankValue),
});

/** A player of a ranking. A tap on the face shows the team. */
export class RankItem extends viewCell {
  player!: PlayerRow;
  private ranked?: Ranked;

  init(index: number, { array, value }: Ranking): void {
    this.ranked = array[index];
    this.node.active = !!this.ranked;
    if (this.ranked) this.player.show(look(this.ranked, value));
  }

  look(): void {
    // Some rankings don't tell who it is
    if (this.ranked?.userId) lookAtTeam(this.ranked);
  }
}

/** A ranking with the player's own line below. */
export default class RankList extends Component {
  private get list(): tableView<RankItem> {
    return this.node.getComponentInChildren(tableView) as tableView<RankItem>;
  }
  private get empty(): Node {
    return this.node.children[0]!.children[1]!;
  }
  private get own(): PlayerRow {
    return this.node.children[1]!.getComponentInChildren(PlayerRow)!;
  }

  /**
   * As the server told it. Without `mine` the own line is that of the list; it can have a caption for its value, and tell
   * of somebody else than the player.
   */
  show(
    ranking: readonly Ranked[],
    value: Ranking['value'] = String,
    { caption, ...mine }: Partial<Ranked> & { caption?: string } = {},
  ): void {
    const array = ranking.toSorted((a, b) => a.rank - b.rank);
    this.list.show({ array, value });
    this.empty.active = !array.length;
    const { userId = 0, userName: name, headIcon, vipLv, capacity: power } = gameRoleDataManager.roleVo;
    const { rank = 0, rankValue = 0 } = array.find(one => one.userId === userId) ?? {};
    const own = { userId, name, head: Number(headIcon), vipLv, power, rank, rankValue, ...mine };
    this.own.show(look(own, caption ? of => caption + of : value));
  }
}

/**
 * A ranking: `this.ranks.show(body.rankList, stages => format(Lang[100874], stages))`. It fills the room that it is given
 * and scrolls; with `rows` it is as high as so many players.
 */
export function rankList<C>(
  name: Name<C, RankList>,
  { rows = 0, ...box }: Options & { rows?: number } = {},
): Tree<C> {
  const made = column<C>(
    { gap: 8, ...(!rows && { grow: 1 }), ...box },
    column<C>(
      rows ? {} : { grow: 1 },
      list<C>('', 'cell/rankItem', rows ? { upTo: rows } : {}),
      nothing<C>('', Lang[104292], { icon: 'sign/rank' }),
    ),
    playerRow<C>('', { own: true }),
  );
  const names = typeof name === 'string' ? [name] : name;
  return { ...made, names, parts: [{ type: RankList }, ...made.parts] };
}
