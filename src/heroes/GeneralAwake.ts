/*
 * Raises a hero's awakening by one grade at a time. refreshInfo derives everything from the hero
 * as it stands: the grades listed, both names, the copies to be used, and the callbacks given to
 * the growth step, which checks, asks and sends. After a grade the step calls redraw, which
 * derives it all again and lets the icon rise. init must come before start, as start draws the
 * hero.
 */
import { isVariant } from '~/data/bag/orders';
import { heroes } from '~/data/bag/stores';
import { canGrow, growth } from '~/data/growth';
import { copiesFor } from '~/data/growth/hero';
import { player } from '~/data/growth/player';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import stanceData from '~/data/stanceData';
import type HeroVo from '~/data/vo/HeroVo';
import { Component, call, type Label, moveTo, type Node, sequence } from '~/engine';
import { showheroHeadAndLabel } from '~/ui/badges';
import { closePanel } from '~/ui/kit';
import { askPrecious } from '~/ui/kit/askPrecious';
import type GrowthStep from '~/ui/kit/GrowthStep';
import type tableView from '~/ui/list/tableView';
import { magicExplicit } from '~/ui/tools/commonUtil/heroEffects';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { shownGrades } from './awakened';
import type GeneralAwakeItem from './GeneralAwakeItem';

const { awakening } = growth;
const HERO = 4;

/** Heroes are awakened grade by grade, with copies of themselves. */
export default class GeneralAwake extends Component {
  /** The hero as it is, and as it will be: only the names differ. */
  figures: Node[] = [];
  names: Label[] = [];
  tableView_awakeInfo!: tableView<GeneralAwakeItem>;
  /** Caption of what the next grade takes. */
  costs!: Node;
  step!: GrowthStep;
  /** Rises over the hero who has been awakened. */
  icon_Awake!: Node;
  private generalInfo!: HeroVo;

  init(hero: HeroVo): void {
    this.generalInfo = hero;
  }
  start(): void {
    // The figures are made once, outside refreshInfo, since a grade changes nothing but the names
    // below them.
    for (const figure of this.figures) magicExplicit(this.generalInfo, figure);
    this.refreshInfo();
  }

  refreshInfo(): void {
    const hero = this.generalInfo;
    const { awakenLevel, id, xmlInfo } = hero;
    const rows = modelData.getAllGeneralAwakens(hero.xmlId);
    this.tableView_awakeInfo.show({ array: shownGrades(rows, awakenLevel), awakenLevel });
    const name = packageData.getGeneralName(id, 1);
    // Stops at the last grade: with 5 rows, level 3 announces 4, and level 5 stays at 5.
    const next = Math.min(awakenLevel + 1, rows.length);
    // In the order of the labels: the hero as it is, without a grade at level 0, then as it will
    // be.
    const names = [
      awakenLevel ? name + format(Lang[101329], awakenLevel) : name,
      format(Lang[101330], name, next),
    ];
    this.names.forEach((label, i) => {
      label.string = names[i]!;
      showheroHeadAndLabel(xmlInfo.rarity, label, xmlInfo.generalRank);
    });

    const copies = copiesFor(hero, heroes.list);
    const [copy] = copies;
    // Pictures the price where no copy is held.
    const info = modelData.getHeroXmlInfo(hero.srcId) ?? xmlInfo;
    // The first copies are the ones to go. The question and the request both use this list, so
    // what the player confirms is what is sent.
    const used = copies.slice(0, awakening.price(hero)?.spares);
    // At the last grade nothing more is to be paid, so the caption goes.
    this.costs.active = awakenLevel < rows.length;
    this.step.price!.left = () => closePanel(this);
    this.step.show({
      way: awakening,
      thing: hero,
      spares: {
        held: copies.length,
        thing: { info: copy?.xmlInfo ?? info, kind: HERO },
        short: Lang[101331],
      },
      caption: Lang[101328],
      topCaption: Lang[101318],
      closes: true,
      isDear: used.length > 0,
      dot: canGrow(awakening, hero, player),
      // What is missing from the price is told first, then the first gate that doesn't hold;
      // undefined lets the step go on.
      check: () =>
        this.step.price!.missing() ?? awakening.gates!(hero, player).find(({ holds }) => !holds)?.text,
      // The question names changed forms just when one is among the copies to be used.
      ask: go =>
        askPrecious(go, Lang[101364], [
          '被消耗的英雄中有',
          used.some(isVariant) ? '绝版英雄' : undefined,
          '请确认是否消耗。',
        ]),
      // The ids belong to this drawing. Without a new refreshInfo after a grade, the next request
      // would name copies that are already gone.
      send: () => ['generalAwaken', { id, costIds: used.map(copy => copy.id) }],
      toasts: { [-10_000]: Lang[101332] },
      redraw: () => {
        // Comes before the rise, so the new level is shown beneath the icon.
        this.refreshInfo();
        this.rise();
      },
    });
  }

  private rise(): void {
    // The formation may not be open; where it is, it shows the same hero and has to follow.
    stanceData.formationUI?.refreshHeroInfo(this.generalInfo.id);
    const { icon_Awake } = this;
    const over = () => {
      icon_Awake.active = false;
    };
    // Ends a rise that is still under way, or its last step would hide the icon in the middle of
    // the new one.
    icon_Awake.stopAllActions();
    icon_Awake.active = true;
    icon_Awake.setPosition(0, -50);
    // Climbs from -50 to 30 in two seconds and is then hidden.
    icon_Awake.runAction(sequence(moveTo(2, 0, 30), call(over)));
  }

  btn_return(): void {
    // Grades can be given back from level 1 on; at level 0 a toast says so instead.
    if (this.generalInfo.awakenLevel) uicreator.showGeneralAwarkReturn(this.generalInfo, this);
    else uicreator.showToast(Lang[101333]);
  }
}
