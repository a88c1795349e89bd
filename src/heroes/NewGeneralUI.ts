import attrData from '~/data/attr/AttrData';
import { heroAt } from '~/data/bag/formation';
import stanceData, { type FormationPanel, type HeroPanel, type HeroTab } from '~/data/stanceData';
import { Component, type Node, type Sprite, type ToggleGroup } from '~/engine';
import gameContext from '~/ui/gameContext';
import type HeroHeader from '~/ui/kit/HeroHeader';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';

/** The hero panel: the formation, the hero of one slot with all that makes it stronger, and pages to raise it. */
export default class NewGeneralUI extends Component implements HeroPanel, FormationPanel {
  header!: HeroHeader;
  bg_content!: Sprite;
  bg_down!: Node;
  tabs!: ToggleGroup;
  showNode!: Node;
  /** Holds the page of growth. */
  otherNode!: Node;
  redList: Node[] = [];

  location = 0;
  model?: number | string;
  otherUI?: HeroTab;
  private btnIndex = -1;
  private index = 0;
  private callBack?: () => void;

  init(_type = 0, index = 0, callBack?: () => void, location = 0, _funcType = 0): void {
    Object.assign(this, { index, callBack, location });
  }

  onEnable(): void {
    stanceData.newGeneralUI = this;
    gameContext.fadeInTopLayer('common_general');
    gameContext.mainCity?.downSelect?.(2, true);
    gameContext.mainCity?.mainInfoFadeOutAndIn?.(false);
    this.btnIndex = -1;
    this.choose(this.index);
  }

  btnHandler(_tab: unknown, number: number): void {
    this.choose(number - 1);
  }

  choose(index: number): void {
    if (index === this.btnIndex) return;
    this.btnIndex = index;
    this.emptyTab();
    this.showNode.active = !index;
    const hero = heroAt(this.location);
    if (!index) this.refreshMainPanel();
    else if (hero) uicreator.createNewGeneralLvUp(this.otherNode, hero.id);
  }

  /** Pages that are kept leave; all else, such as one still on its way, goes. */
  private emptyTab(): void {
    for (const child of this.otherNode.children.slice()) {
      if (child.isRetain) child.removeFromParent();
      else child.destroy();
    }
    this.otherUI = undefined;
  }

  refreshMainPanel(_flag?: number): void {
    const hero = heroAt(this.location);
    if (!hero) return;
    if (this.btnIndex) this.otherUI?.initGeneral(hero.id);
    else {
      this.refreshBG(431, 125, 'bg/general/tavrin_general_bg');
      this.refreshHeroInfo(hero.id);
    }
  }
  refreshPanel(location: number, flag?: number): void {
    this.location = location;
    this.refreshMainPanel(flag);
  }
  refreshHeroInfo(_id: number): void {
    const hero = attrData.buildTeamVo().getBattelHeroVo(this.location);
    if (hero) this.header.show(hero.heroVo);
  }
  refreshBG(height: number, y: number, picture: string): void {
    this.bg_down.height = height;
    uiUtils.loadItemIcon(picture, this.bg_content);
    this.bg_content.node.y = y;
  }
  refreshRed(_flag?: number): void {}
  refreshEquip(_location: number): void {}
  refreshTwoGuird(_action: unknown, _tab: number): void {}
  changeHero(_id: number, _location: number, _done?: () => void): void {}
  oneKeyEquipSend(_ids: readonly number[]): void {}

  close(): void {
    gameContext.closePanel(this.node);
  }
  onDisable(): void {
    if (stanceData.newGeneralUI === this) stanceData.newGeneralUI = undefined;
    this.emptyTab();
    const { callBack } = this;
    this.callBack = undefined;
    callBack?.();
  }
}
