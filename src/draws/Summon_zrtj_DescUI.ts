/*
 * Lists the heroes of one lineup, joining three separate columns of its row into one entry for
 * each hero.
 */
import type { TeamRecommendRow } from '~/data/rows';
import { Component } from '~/engine';
import type tableView from '~/ui/list/tableView';
import { heroesOf, textsOf } from './lineups';
import type Summon_zrtj_DescItem from './Summon_zrtj_DescItem';

/** How the heroes of a lineup can be had. */
export default class Summon_zrtj_DescUI extends Component {
  list!: tableView<Summon_zrtj_DescItem>;

  init(row: TeamRecommendRow): void {
    const ways = textsOf(row.accessWay);
    const texts = textsOf(row.desc);
    // The columns are matched by position alone; a hero without a text gets undefined, which its
    // cell shows as empty.
    this.list.show({ array: heroesOf(row).map((id, i) => ({ id, desc: texts[i], way: ways[i] })) });
  }
}
