/*
 * Shows the bonds of one hero as a list. init keeps the hero and the team's arguments, and
 * onEnable reads the bonds with them, so init has to come before the node is enabled.
 */
import assistantData from '~/data/stores/AssistantData';
import type HeroVo from '~/data/vo/HeroVo';
import { Component, type Label } from '~/engine';
import type tableView from '~/ui/list/tableView';
import type FetterEffectItem from './FetterEffectItem';

/**
 * The arguments of getOneHeroAssistant after the id, so init takes them and onEnable hands them on
 * without naming them.
 */
type Team = Parameters<typeof assistantData.getOneHeroAssistant> extends [number, ...infer T] ? T : never;

/** All bonds of one hero in a team. */
export default class FetterEffect extends Component {
  heroName!: Label;
  itemLayer!: tableView<FetterEffectItem>;
  private hero!: HeroVo;
  private team!: Team;

  init(_type: unknown, _place: unknown, hero: HeroVo, ...team: Team): void {
    this.hero = hero;
    this.team = team;
    this.heroName.string = hero.xmlInfo.name;
  }

  onEnable(): void {
    const { xmlId, xmlInfo } = this.hero;
    const bonds = assistantData.getOneHeroAssistant(xmlId, ...this.team);
    this.itemLayer.show({ array: bonds.map(fetterList => ({ fetterList, itemList: xmlInfo })) });
  }
}
