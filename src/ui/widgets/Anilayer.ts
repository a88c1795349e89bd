/*
 * Fills the cell of one assistant hero. The hero gives name, rarity, star and model, while the
 * assistants' store works out from formation, helpers and equipment which bonds hold. The same
 * call also lights the hero's place in the owner's layer.
 */
import assistantData from '~/data/stores/AssistantData';
import type HeroVo from '~/data/vo/HeroVo';
import { Component, type Label, type Node } from '~/engine';
import { showheroHeadAndLabel } from '../badges';
import commonUtil from '../tools/commonUtil';
import uiUtils from '../uiUtils';

type Lists = Parameters<typeof assistantData.getOneHeroAssistant>;

/** A hero among the assistants: figure, name and how many bonds hold. */
export default class Anilayer extends Component {
  heroName!: Label;
  /** Holds the number of bonds. */
  assistantNum!: Node;
  /** Holds the figure. */
  herobottom!: Node;

  init(
    index: number,
    formation: Lists[1],
    helpers: Lists[2],
    equipment: Lists[3],
    owner: { poiLayer?: Node },
    heroes: readonly HeroVo[],
  ): void {
    const hero = heroes[index];
    // An index past the list leaves the cell as it was, with whatever an earlier call drew.
    if (!hero) return;
    this.heroName.string = hero.getShowName();
    showheroHeadAndLabel(hero.xmlInfo.rarity, this.heroName, hero.xmlInfo.star);
    const bonds = assistantData.getOneHeroAssistant(hero.xmlId, formation, helpers, equipment);
    const active = bonds.filter(({ isActive }) => isActive).length;
    commonUtil.showNum('tavrin_common', active, this.assistantNum, 'common_friend-', -8);
    // One index picks both hero and place, so the layer's children must follow the order of the
    // heroes.
    const place = owner.poiLayer?.children[index]?.getChildByName('herobottom');
    if (place) place.active = true;
    uiUtils.loadGeneralAnimation(hero.xmlInfo.model, this.herobottom);
  }
}
