import { bracketText } from '~/data/kit/brackets';
import { Component, Label, type Name, type Options, type Sprite, type Tree } from '~/engine';
import { format } from '../format';
import Lang from '../Lang';
import tableView from '../list/tableView';
import viewCell, { type ListData } from '../list/viewCell';
import { column, label, list, skin } from '.';
import type RewardStrip from './RewardStrip';

/** What some places of a ranking earn. */
export interface RankAward {
  /** As the award tables write them: `1`, `4:10`, `501:-`. */
  ranking: string | number;
  award: string;
}

const MEDALS = 3;

export class RankAwardItem extends viewCell {
  medal!: Sprite;
  place!: Label;
  rewards!: RewardStrip;

  init(index: number, { array }: ListData<RankAward>): void {
    const row = array[index];
    this.node.active = !!row;
    if (!row) return;
    const places = bracketText(String(row.ranking));
    const medal = Number(places) <= MEDALS;
    this.medal.setFrame('ui', medal ? `rank${places}` : '');
    this.place.string = medal ? '' : format(Lang[101436], places);
    this.rewards.show(row.award);
  }
}

/** The rewards of a ranking by place, and below them where the player stands. */
export default class RankAwards extends Component {
  private get list(): tableView<RankAwardItem> {
    return this.node.getComponentInChildren(tableView) as tableView<RankAwardItem>;
  }

  /** `own` is the player's place, 0 without one, and what he is ranked by: "总伤害：3亿". */
  show(array: readonly RankAward[], own?: { rank?: number; value?: string }): void {
    this.list.show({ array });
    const line = this.node.children[1]!;
    line.active = !!own;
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
    { gap: 8, grow: 1, ...box },
    list<C>('', 'cell/rankAwardItem'),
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
