/*
 * Fills a read-only panel about one relic: its face and description, main attributes, talents and
 * bond. The relic and its wearer must be set by init before start draws them, and everything is
 * derived from these two.
 */
import { decimals } from '~/data/attr/lines';
import { whole } from '~/data/attr/numbers';
import type RelicVo from '~/data/vo/RelicVo';
import { Component } from '~/engine';
import type Attributes from '~/ui/kit/Attributes';
import type ThingPane from '~/ui/kit/ThingPane';
import type tableView from '~/ui/list/tableView';
import type RelicBond from './RelicBond';
import type ReliceJinJieItem from './ReliceJinJieItem';
import { relicFace, relicLines, showTalents } from './relics';

const LINES = 4;

/** All about a relic, to read. */
export default class ReliceDetial extends Component {
  pane!: ThingPane;
  rows!: Attributes;
  talents!: tableView<ReliceJinJieItem>;
  bond!: RelicBond;
  private relic!: RelicVo;
  private heroXmlId?: number;

  /** Without the hero who wears it the bond isn't one. */
  init(relic: RelicVo, heroXmlId?: number): void {
    Object.assign(this, { relic, heroXmlId });
  }

  start(): void {
    this.refreshInfo();
  }

  refreshInfo(): void {
    const { relic, heroXmlId } = this;
    const { desc, star } = relic.xmlInfo;
    this.pane.show(relicFace(relic), { name: relic.getName(), stars: star, text: desc });
    // Flat values are shown whole and rates with two decimals; the panel takes only the first four
    // lines.
    this.rows.show(relicLines(relic, { flat: whole, rate: decimals(2) }).slice(0, LINES));
    showTalents(this.talents, relic);
    // Without a wearer heroXmlId is undefined, matches no hero, and the bond's values stay grey.
    this.bond.show(relic, heroXmlId);
  }
}
