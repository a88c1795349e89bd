/*
 * Shows a hero's level and the experience in stock, and sends requests to raise it by one level or
 * by MANY. draw fills the header and passes on to refreshHeroCount, which works out the costs and
 * gives the shared step its bar, check, request and redraw. That redraw ends in initGeneral for
 * the same hero. lvUpBtn presses the same two buttons from code, as the guide does.
 */
import config from '~/boot/config';
import ShownHero from '~/data/attr/ShownHero';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { growth, levelsAtOnce } from '~/data/growth';
import { player } from '~/data/growth/player';
import ItemXmlId from '~/data/ItemXmlId';
import modelData from '~/data/modelData';
import stanceData from '~/data/stanceData';
import type { Label, Node } from '~/engine';
import type GrowthStep from '~/ui/kit/GrowthStep';
import { tellGrowth } from '~/ui/kit/GrowthStep';
import type HeroHeader from '~/ui/kit/HeroHeader';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import HubTab, { type Ground } from './HubTab';

const MANY = 5;
const STANDS = 1;

/** Heroes learn from the experience that the player has gathered: one level, or five. */
export default class NewGeneralLvUp extends HubTab {
  header!: HeroHeader;
  lv!: Label;
  haveExp!: Label;
  step!: GrowthStep;
  btn_getWay!: Node;

  get guide_btn_1(): Node {
    return this.step.grow.node;
  }
  get guide_btn_5(): Node {
    return this.step.many!.node;
  }

  protected ground(): Ground {
    return [690, 232.3, 'bg/general/tavrin_general_lv'];
  }

  protected draw(): void {
    this.btn_getWay.active = !config.isAudit;
    this.header.show(this.heroInfo);
    this.refreshHeroCount();
    stanceData.formationUI?.refreshTwoGuird(() => this.lvUpBtn(MANY), 1);
  }

  refreshHeroCount(): void {
    const { heroInfo: hero, step } = this;
    const { LV, exp, id, xmlInfo } = hero;
    const shown = ShownHero.held(id);
    // Adds up the rows from the current level on: at level 10, five levels take rows 10 to 14. A
    // missing row counts as 0, so reaching past the table doesn't fail.
    const costOf = (levels: number) =>
      Array.from({ length: levels }, (_, i) => modelData.getGeneralLevelModel(xmlInfo.star, LV + i)).reduce(
        (sum, row) => sum + (row?.levelUpExp ?? 0),
        0,
      );
    const isTop = LV >= growth.heroLevel.top(hero);
    const panel = stanceData.formationUI;
    this.lv.string = format(Lang[101376], LV);
    this.haveExp.string = convertMoneyNum2Str(gameRoleDataManager.roleVo.generalExp);
    step.barText!.string = isTop ? Lang[100737] : `${exp}/${costOf(1)}`;
    // The second price covers as many levels as levelsAtOnce gives, rather than a fixed MANY.
    step.tellCosts(ItemXmlId.HERO_EXP, [1, levelsAtOnce(growth.heroLevel, hero, player)].map(costOf));
    step.show({
      way: growth.heroLevel,
      thing: hero,
      lines: () => shown?.lines ?? [],
      still: true,
      reached: isTop ? [1, 1] : [exp, costOf(1)],
      fills: true,
      dot: !!panel && stanceData.getOneGeneralLV(panel.location),
      check: () => this.objection(),
      send: many => ['generalLevelUp', { id, level: many ? MANY : 1 }],
      toasts: { [-2000]: Lang[101379], [-1000]: Lang[101380], [-10000]: Lang[101381] },
      quiet: true,
      redraw: () => {
        // Growth is told only for heroes with this status; the others get just the shine and the
        // redraw.
        if (hero.status === STANDS) tellGrowth();
        this.header.shine();
        this.initGeneral(this.generalId);
      },
    });
  }

  /** Whether the experience is enough is left to the server: it raises as many levels as it pays for. */
  private objection(): string | undefined {
    const { LV } = this.heroInfo;
    // The top is asked first, so a hero at its top gets that message even when it has also reached
    // the role's level.
    if (LV >= growth.heroLevel.top(this.heroInfo)) return Lang[101377];
    // Equal levels already block: a hero at 30 has to wait until the role is at 31.
    return LV >= gameRoleDataManager.roleVo.level ? Lang[101378] : undefined;
  }

  lvUpBtn(levels: number): void {
    if (levels === MANY) this.step.pressMany();
    else this.step.press();
  }

  getMore(): void {
    uicreator.showInsufficientPanel(ItemXmlId.HERO_EXP, this.closeHub);
  }
  rebirth(): void {
    uicreator.showReturnGeneral(this, this.generalId);
  }
}
