/*
 * Builds the layout for a card about another player: portrait, names and rank in a row, the power
 * below, and a list of heroes at the bottom. It describes the tree and fills in no player's data,
 * so the labels for name, level and legion start empty. A panel with more to tell passes its own
 * parts, which follow the legion in the middle column.
 */
import type { Component, Digits, Kids, Label, Node, Sprite, Tree } from '~/engine';
import type TitleBadge from '~/officer/TitleBadge';
import { titleBadge } from '~/officer/TitleBadge';
import { column, digits, flow, label, list, row, skin, sprite } from '~/ui/kit';
import { portrait } from '~/ui/kit/faces';
import type tableView from '~/ui/list/tableView';
import Lang from '~/words/Lang';
import type FriendShowItem from './FriendShowItem';

/**
 * What a panel's component has to declare to use the card. The names are repeated as strings in
 * the tree below, such as 'nameT' or 'heroes', so a field and its string have to be renamed
 * together.
 */
interface Card extends Component {
  head: Sprite;
  vipFrame: Sprite;
  vipNumber: Node;
  nameT: Label;
  levelT: Label;
  legionT: Label;
  rank: Node;
  badge: TitleBadge;
  power: Digits;
  heroes: tableView<FriendShowItem>;
}

/** Who another player is, his power and his heroes; what else is told of him stands below his legion. */
export const playerCard = <C extends Card>(...more: Kids<C>): Tree<C> =>
  column<Card>(
    { gap: 16 },
    row(
      { gap: 16, h: 132 },
      portrait('head', { size: 104, vip: ['vipFrame', 'vipNumber'] }),
      column(
        { grow: 1, gap: 4 },
        label('nameT', '', { size: 22, h: 32, fit: true }),
        label('levelT', '', { size: 20, h: 28 }),
        label('legionT', '', { size: 20, h: 28, fit: true }),
        ...(more as Kids<Card>),
      ),
      column(
        { name: 'rank', w: 130, h: 132, align: 'center' },
        label('', Lang[100297], { size: 18 }),
        titleBadge('badge', { scale: 0.46, at: { left: -45, top: -40 } }),
      ),
    ),
    flow(
      { h: 40, gap: 8, align: 'center' },
      sprite('', 'icon/power', { w: 36, h: 36 }),
      digits('power', 'tavrin_mainCity', 'main_fight_num-', '', { spacing: -7 }),
    ),
    skin(
      'panelInset',
      { h: 154, justify: 'center', align: 'center' },
      list('heroes', 'module/friend/friendShowItem', { w: 500, h: 134, grow: 0 }),
    ),
  ) as Tree<C>;
