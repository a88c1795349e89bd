/*
 * Compares a relic with its next level, tells what one level and several would cost, and gives the
 * step its check and its request. The same relic object is kept from init on, and each success
 * reads it again through refreshInfo.
 */
import { cut, decimals } from '~/data/attr/lines';
import { growth, levelsAtOnce } from '~/data/growth';
import { relicExperience } from '~/data/growth/gear';
import { player } from '~/data/growth/player';
import type RelicVo from '~/data/vo/RelicVo';
import { Component } from '~/engine';
import type GrowthStep from '~/ui/kit/GrowthStep';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type ReliceLvUpItem from './ReliceLvUpItem';
import { relicFace, relicLines } from './relics';

const { relicLevel } = growth;
const MANY = 5;

const linesOf = (relic: RelicVo) => relicLines(relic, { flat: cut, rate: decimals(2) });

/** The essence that so many levels take. */
function costOf(relic: RelicVo, levels: number): number {
  // A missing price or an empty list of items counts as 0, and only the first item is added up.
  const price = relicLevel.price(relic)?.items[0]?.num ?? 0;
  // Each further level is priced on the relic as next returns it, so 3 levels from 10 add the
  // prices at 10, 11 and 12.
  return levels > 1 ? price + costOf(relicLevel.next(relic), levels - 1) : price;
}

/** Raises a relic by a level, or by five. */
export default class ReliceLvUp extends Component {
  rows!: tableView<ReliceLvUpItem>;
  step!: GrowthStep;
  private relic!: RelicVo;

  init(relic: RelicVo, _heroXmlId?: number): void {
    this.relic = relic;
  }

  start(): void {
    this.refreshInfo();
  }

  refreshInfo(): void {
    const { relic, rows, step } = this;
    const isTop = relic.level >= relicLevel.top(relic);
    // At the top the relic stands in for its own next level, so both columns agree and next is not
    // asked beyond the end.
    rows.renew({ array: linesOf(relic), nextList: linesOf(isTop ? relic : relicLevel.next(relic)) });
    // The second cost may cover fewer than MANY levels, as levelsAtOnce also looks at the player.
    const costs = [1, levelsAtOnce(relicLevel, relic, player)].map(levels => costOf(relic, levels));
    step.tellCosts(relicExperience, costs, String);
    step.show({
      way: relicLevel,
      thing: relic,
      face: relicFace,
      dot: false,
      check: () => this.objection(),
      send: many => ['relicLevelUp', { id: relic.id, level: many ? MANY : 1 }],
      news: { 1: Lang[101432] },
      redraw: () => this.refreshInfo(),
    });
  }

  /** Five levels are asked for as soon as one can be paid: the server raises as many as the essence is enough for. */
  private objection(): string | undefined {
    const { relic } = this;
    // Gates come before essence, so a relic that may not rise yet tells that reason even when
    // essence is short too.
    const closed = relicLevel.gates!(relic, player).find(({ holds }) => !holds);
    if (closed) return closed.text;
    return relicLevel.price(relic)!.items.some(({ id, num }) => player.count(id) < num)
      ? Lang[101431]
      : undefined;
  }

  btn_return(): void {
    if (this.relic.level > 1) uicreator.showReturnRelic(this.relic.id, this);
    else uicreator.showToast(Lang[101433]);
  }
}
