import platformHelper from '~/channels/platformHelper';
import packageData from '~/data/packageData';
import taskData from '~/data/stores/TaskData';
import { director, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import Shade from '~/ui/kit/Shade';
import { openers } from '~/ui/openers';
import uicreator from '~/ui/uicreator';
import type MainCityNew from './MainCityNew';
import { ModuleStack } from './ModuleStack';

const paths = new Set(Object.values(openers).map(({ path }) => path));
// News run over everything, and their banner stays
paths.delete(openers.showBroadcast.path);
const isPanel = ({ resName = '' }: Node): boolean => paths.has(resName);

/** Seconds in which what follows on a closed panel has come. */
const PAUSE = 0.2;

export const LIT = 0xffd257;
const UNLIT = 0xd5def5;

/** The city's layers, the panels that lie on them, and the bar at the bottom. */
export default class CityPanels {
  stack!: ModuleStack;

  constructor(private readonly city: MainCityNew) {}

  build(): void {
    const { city } = this;
    this.stack = new ModuleStack(city.moduleLayer, {
      taskHand: () => taskData.newTask?.hand,
      opening: () => {
        if (!city.isFighting) city.mapLayer.active = true;
        city.battles.place(false);
      },
      filled: () => {
        this.showBackSelect();
        this.hideOrShowFightUnit(true);
      },
      closed: () => this.showBackSelect(),
      changed: () => {
        this.drawAround();
        this.tellFunctions();
      },
      emptied: () => {
        platformHelper.triggerGC();
        this.hideOrShowFightUnit(false);
      },
    });
  }

  // Panels

  addModule = (panel: Node, scaled = true): void => {
    this.stack.addModule(panel, scaled);
  };
  removeModule = (panel: Node): void => {
    this.stack.removeModule(panel);
  };
  removeOneModule = (): void => {
    this.stack.removeOneModule();
  };
  removeAllModule = (): void => {
    this.stack.removeAllModule();
  };
  /** Whatever the player has open, wherever it stands, from the top down. */
  get open(): Node[] {
    const { guideLayer } = this.city;
    const others = [director.canvas, guideLayer].flatMap(layer => layer.children.filter(isPanel));
    return [...others.reverse(), ...this.stack.moduleList.reverse()];
  }
  /** Closes all of it; answers whether there was anything. */
  leaveAll(): boolean {
    const { open } = this;
    for (const panel of open) this.removeModule(panel);
    return !!open.length;
  }
  refreshReduceHand = (): void => {
    this.stack.removeAllModule();
  };
  refreshHand = (): void => {
    this.stack.refreshHand();
  };
  restHand = (): void => {
    const hand = taskData.newTask?.hand;
    if (hand) hand.active = false;
  };
  holdHand = (panel: Node): void => {
    this.stack.holdHand(panel);
  };

  /**
   * Tells of functions that have just opened, one after the other, to a player with no panel open and no battle on the
   * screen or on its way; one that plays behind the panels leaves him free.
   */
  tellFunctions = (): void => {
    const { city } = this;
    if (packageData.funcOpenList.length) city.whenLeft(() => city.scheduleOnce(this.tellNext, PAUSE));
  };
  private tellNext = (): void => {
    const { isFighting, isFightBehind } = this.city;
    // Not all that is open tells when it closes
    if ((isFighting && !isFightBehind) || this.open.length) this.tellFunctions();
    else packageData.showFuncList();
  };

  // What is seen around them

  /** The common bar as the open panels want it, and the city's header where there is room. A battle covers both. */
  drawAround(): void {
    const { city, stack } = this;
    if (!city.moduleLayer.active) return;
    Shade.settle();
    const title = stack.newest('topBar');
    city.common_topLayer.active = !!title;
    if (title) city.common_name.setFrame('tavrin_common', title);
    this.mainInfoFadeOutAndIn(!stack.newest('isFull'));
    this.downSelect(stack.newest('litButton') ?? (city.isCountry ? 1 : 0), true);
  }

  /** The header, and the buttons around the road. */
  private mainInfoFadeOutAndIn(shown = true): void {
    const { city } = this;
    city.top_bg.active = city.topInfoLayer.active = shown;
    city.center.active = shown && !city.isCountry;
  }

  hideOrShowFightUnit = (hidden: boolean): void => {
    if (hidden) gameContext.onhookMap?.hideAllUnits?.();
    else gameContext.onhookMap?.showAllUnits?.();
  };

  /** Lights the button of the road for who is there, with no panel open. */
  showBackSelect = (shown = true): void => {
    const isLit = shown && !this.stack.entries.length && !this.city.isCountry;
    this.light(0, isLit);
    if (isLit) this.city.refreshBagRed();
    else this.city.openBox_bg.active = false;
  };

  /** Marks one of the buttons at the bottom. */
  downSelect = (index: number, shown: boolean): void => {
    if (this.city.down_select[index]?.active === shown) return;
    this.city.down_select.forEach((mark, i) => {
      mark.active = shown && i === index;
      this.light(i, mark.active);
    });
  };

  private light(index: number, isLit: boolean): void {
    for (const node of [this.city.downIcons[index], this.city.downCaptions[index]])
      if (node) node.color = isLit ? LIT : UNLIT;
  }

  /** Goes to the country with its great places, or back to the road. */
  refreshCountry = (shown: boolean): void => {
    const { city } = this;
    city.isCountry = shown;
    city.battles.place();
    city.mainCountryNode.active = shown;
    city.controlAllActive?.refreshSortNode?.();
    this.mainInfoFadeOutAndIn();
    this.hideOrShowFightUnit(shown);
    city.taskNode.active = !shown;
    if (shown) {
      if (city.MainCountryUI?.isValid) city.MainCountryUI.initList();
      else uicreator.showMainCountryUI(city.mainCityNode);
      this.restHand();
    }
    this.showBackSelect();
    this.downSelect(shown ? 1 : 0, true);
    if (!shown) taskData.newTask?.refreshGuide();
  };
}
