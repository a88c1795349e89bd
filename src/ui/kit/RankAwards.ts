import { bracketText } from '~/data/kit/brackets';
import { Component, Label, type Name, type Node, type Options, prefab, type Tree } from '~/engine';
import { column, label, list, skin } from '~/ui/kit';
import { cellsOf } from '~/ui/kit/cells';
import { rewardStrip } from '~/ui/kit/faces';
import type PlaceMark from '~/ui/kit/PlaceMark';
import { placeMark } from '~/ui/kit/PlaceMark';
import type RewardStrip from '~/ui/kit/RewardStrip';
import tableView from '~/ui/list/tableView';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** What some places of a ranking earn. */
export interface RankAward {
  /** As the award tables write them: `1`, `4:10`, `501:-`. */
  ranking: string | number;
  award: string;
}

export class RankAwardItem extends viewCell {
  place!: PlaceMark;
  rewards!: RewardStrip;

  init(index: number, { array }: ListData<RankAward>): void {
    const row = array[index];
    this.node.active = !!row;
    if (!row) return;
    const places = bracketText(String(row.ranking));
    this.place.show(Number(places), format(Lang[101436], places));
    this.rewards.show(row.award);
  }
}

const GAP = 8;

const cell = (w: number) =>
  prefab(
    RankAwardItem,
    column(
      { w, h: 106 },
      skin(
        'card',
        { w, h: 98, dir: 'row', pad: [10, 12], gap: 8, align: 'center' },
        placeMark('place', { w: 124 }),
        rewardStrip('rewards', { size: 78, grow: 1 }),
      ),
    ),
  );

/** The rewards of a ranking by place, and below them where the player stands. */
export default class RankAwards extends Component {
  private get list(): tableView<RankAwardItem> {
    return this.node.getComponentInChildren(tableView) as tableView<RankAwardItem>;
  }

  /** `own` is the player's place, 0 without one, and what he is ranked by: "总伤害：3亿". */
  show(array: readonly RankAward[], own?: { rank?: number; value?: string }): void {
    const [above, line] = this.node.children as [Node, Node];
    if (line.active !== !!own) {
      // The list has its room
      const room = (line.height + GAP) * (own ? -1 : 1);
      above.y -= room / 2;
      above.height += room;
      line.active = !!own;
    }
    this.list.show({ array });
    if (!own) return;
    const { rank = 0, value = '' } = own;
    const texts = [`${Lang[100411]}${rank > 0 ? rank : Lang[100091]}`, value];
    line.children.forEach((child, i) => {
      child.getComponent(Label)!.string = texts[i]!;
    });
  }
}

/** What each place earns: `this.awards.show(rows, { rank, value: '总伤害：3亿' })`. It fills the room that it is given. */
export function rankAwards<C>(name: Name<C, RankAwards>, box: Options = {}): Tree<C> {
  const made = column<C>(
    { gap: GAP, grow: 1, ...box },
    list<C>('', cellsOf('kit/rankAward', cell)),
    skin<C>(
      'cardLight',
      { h: 56, dir: 'row', pad: [0, 16], align: 'center' },
      label('', '', { size: 22, grow: 1 }),
      label('', '', { size: 22, grow: 1, align: 'right', quality: 5 }),
    ),
  );
  const names = typeof name === 'string' ? [name] : name;
  return { ...made, names, parts: [{ type: RankAwards }, ...made.parts] };
}
