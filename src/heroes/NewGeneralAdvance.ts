import config from '~/boot/config';
import ShownHero from '~/data/attr/ShownHero';
import { isVariant } from '~/data/bag/orders';
import { growth, lacking } from '~/data/growth';
import { player } from '~/data/growth/player';
import stanceData from '~/data/stanceData';
import type HeroVo from '~/data/vo/HeroVo';
import type { Node } from '~/engine';
import { askPrecious } from '~/ui/kit/askPrecious';
import type GrowthStep from '~/ui/kit/GrowthStep';
import type HeroHeader from '~/ui/kit/HeroHeader';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { advancedLines } from './advancedLines';
import HubTab, { type Ground } from './HubTab';
import type NewGeneralAdvance_JJ from './NewGeneralAdvance_JJ';

const { advancement } = growth;

/** The stages that a rebirth leads to, from the first. */
export const stages: readonly string[] = [
  Lang[101359],
  Lang[101360],
  Lang[101361],
  Lang[105356],
  Lang[105357],
  Lang[105358],
  Lang[105359],
];
/** Room for the one that a rebirth makes of the hero. */
const BESIDE = 150;
const LAST_STEP = 9;
const REBORN_RANK = 7;
/** The best heroes are worth a dot. */
const WORTH_STAR = 7;
const TOP_RARE = 1;
/** Offers for rebirths: the first three, and the later ones. */
const OFFERS = 1;
const LATER_OFFERS = 27;
const LATER = 3;

/** Will the next step be a rebirth? */
export const isReborn = (hero: HeroVo): boolean =>
  hero.intensifyLevel === LAST_STEP && advancement.level(hero) < advancement.top(hero);

/** What has to be asked before a precious hero is used up. */
function precious(material: HeroVo | undefined): string | undefined {
  if (material?.xmlInfo.rare === TOP_RARE) return '极品SSR英雄';
  return material && isVariant(material) ? '绝版英雄' : undefined;
}

/** Heroes advance nine times for coins and a spare hero, and are reborn the tenth time. */
export default class NewGeneralAdvance extends HubTab {
  /** The hero, and beside it the one that a rebirth makes of it. */
  header!: HeroHeader;
  reborn!: HeroHeader;
  rebirthNode!: Node;
  JJNode!: NewGeneralAdvance_JJ;
  step!: GrowthStep;
  btn_change!: Node;
  btn_getWay!: Node;

  protected ground(): Ground {
    return [690, 247.6, `bg/general/general_${isReborn(this.heroInfo) ? 'zs' : 'jj'}`];
  }

  /** Also when a panel that it opened closes. */
  refresh(): void {
    this.initGeneral(this.generalId);
  }

  /** The hero that the player has chosen to use up stays, and so does the question about it. */
  override count(): void {}

  protected draw(): void {
    const hero = this.heroInfo;
    const rebirth = isReborn(hero);
    this.btn_getWay.active = !config.isAudit;
    this.header.show(hero);
    this.header.node.x = rebirth ? -BESIDE : 0;
    this.rebirthNode.active = rebirth;
    if (rebirth) this.reborn.show(advancement.next(hero));
    this.JJNode.init(this, hero);
    this.showStep();
    stanceData.formationUI?.refreshTwoGuird(() => this.jinjieBtn(), 2);
  }

  showStep(): void {
    const { heroInfo: hero, JJNode, step } = this;
    const { material, spares } = JJNode;
    const { intensifyLevel, reincarnateLevel, id, xmlInfo } = hero;
    const shown = ShownHero.held(id);
    const rebirth = isReborn(hero);
    const isLast = advancement.level(hero) >= advancement.top(hero);
    const price = advancement.price(hero);
    const isPaid = !!price && !lacking(price, player).length;
    const item = price?.spares ? undefined : price?.items[1];
    const stage = stages[Math.min(reincarnateLevel, stages.length - 1)];
    const topCaption = reincarnateLevel ? Lang[101318] : Lang[101362];
    step.barText!.string = isLast ? topCaption : `${stage}  ${intensifyLevel}/${LAST_STEP}`;
    step.price!.quick = rebirth ? reincarnateLevel + (reincarnateLevel < LATER ? OFFERS : LATER_OFFERS) : 0;
    step.price!.left = this.closeHub;
    this.btn_change.active = !isLast && !!price?.spares;
    step.show({
      way: advancement,
      thing: hero,
      lines: grown => advancedLines(shown, grown),
      reached: isLast ? [1, 1] : [intensifyLevel, LAST_STEP],
      spares,
      caption: rebirth ? stage : Lang[101312],
      topCaption,
      closes: true,
      isDear: rebirth,
      dot: isPaid && xmlInfo.star >= WORTH_STAR && (rebirth || (!!price?.spares && !!material)),
      check: () => {
        if (isLast && xmlInfo.generalRank < REBORN_RANK) return Lang[101363];
        const short = price && lacking(price, player)[0];
        return !rebirth && short && short === item ? Lang[100133] : step.price!.missing();
      },
      ask: go => {
        const what = price?.spares ? precious(material) : undefined;
        askPrecious(go, Lang[101364], ['被消耗的英雄中有', what, '请确认是否消耗。']);
      },
      send: () => [
        'generalIntensify',
        { id, id2: (price?.spares ? material?.id : rebirth ? 0 : item?.id) ?? 0 },
      ],
      toasts: {
        [-1]: Lang[101365],
        [-2]: Lang[101366],
        [-4]: Lang[101367],
        [-5]: Lang[101363],
        [-5000]: Lang[101368],
        [-1000]: Lang[101369],
      },
      redraw: () => {
        if (rebirth) uicreator.showGeneralAdvanceEffect(id);
        else this.header.shine();
        this.refresh();
      },
    });
  }

  jinjieBtn(): void {
    this.step.press();
  }

  /** Another hero is used up. */
  changeMaterial(): void {
    this.step.change();
  }

  /** Takes steps back. */
  tuihuaBtn(): void {
    const hero = this.heroInfo;
    if (advancement.level(hero)) uicreator.showBackGeneral(this, hero);
    else uicreator.showToast(Lang[101277]);
  }

  getMore(): void {
    uicreator.showActiveUI(41, undefined, 40, 3);
  }
}
