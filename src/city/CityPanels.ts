import packageData from '~/data/packageData';
import { Component, type Node, type Sprite } from '~/engine';
import platformHelper from '~/login/platformHelper';
import gameContext from '~/ui/gameContext';
import type { Hub } from '~/ui/hub';
import zorderConfig from '~/ui/tools/zorderConfig';
import uicreator from '~/ui/uicreator';
import type MainCountryUI from './MainCountryUI';
import { ModuleStack } from './ModuleStack';
import taskData from './TaskData';

const LIT = 0xffd257;
const UNLIT = 0xd5def5;

/** The city's layers, the panels that lie on them, and the bar at the bottom. */
export default abstract class CityPanels extends Component {
  mapLayer!: Node;
  taskNode!: Node;
  center!: Node;
  topLayer!: Node;
  /** Holds the battle scene. */
  fightLayer!: Node;
  moduleLayer!: Node;
  toastModuleLayer!: Node;
  buttom!: Node;
  guideLayer!: Node;

  top_bg!: Node;
  topInfoLayer!: Node;
  /** Coins, diamonds and the title over full panels. */
  common_topLayer!: Node;
  common_name!: Sprite;

  /** The buttons at the bottom: their marks, and what takes the mark's colour. */
  down_select: Node[] = [];
  downIcons: Node[] = [];
  downCaptions: Node[] = [];

  /** The country view is shown instead of the road. */
  isCountry = false;
  mainCountryNode!: Node;
  /** Parent of the country view. */
  mainCityNode!: Node;
  MainCountryUI?: MainCountryUI;
  isFlySky = false;
  /** The row of activity buttons, and the clocks of the contest modes. */
  controlAllActive?: Hub['controlAllActive'];
  MainTimeManager?: Hub['MainTimeManager'];

  protected stack!: ModuleStack;
  abstract isFighting: boolean;
  abstract refreshBagRed(quiet?: boolean): void;
  openBox_bg!: Node;

  protected buildStack(): void {
    this.stack = new ModuleStack(this.moduleLayer, {
      taskHand: () => taskData.newTask?.hand,
      opening: () => {
        if (!this.isFighting) this.mapLayer.active = true;
        this.fightLayer.zIndex = zorderConfig.fightLayer;
      },
      filled: () => {
        this.showBackSelect(false);
        this.hideOrShowFightUnit(true);
      },
      closed: isEmpty => {
        this.showBackSelect(isEmpty && !this.isCountry);
        if (!isEmpty) return;
        // Also for a panel that comes with the same step, and after a battle: who wants the bar asks for it
        this.hideBar();
        this.mainInfoFadeOutAndIn();
      },
      emptied: () => {
        packageData.showFuncList();
        platformHelper.triggerGC();
        // The last panel may have asked for it once more while it closed
        this.hideBar();
        this.showFlySky();
        this.hideOrShowFightUnit(false);
      },
    });
  }

  // Panels

  get moduleList(): Node[] {
    return this.stack.moduleList;
  }
  /** The next panel closes all that are open. */
  get isEndBtn(): boolean {
    return this.stack.isEndBtn;
  }
  set isEndBtn(value: boolean) {
    this.stack.isEndBtn = value;
  }
  addModule(panel: Node, scaled = true): void {
    this.stack.addModule(panel, scaled);
  }
  removeModule(panel: Node): void {
    this.stack.removeModule(panel);
  }
  removeOneModule(): void {
    this.stack.removeOneModule();
  }
  removeAllModule(): void {
    this.stack.removeAllModule();
  }
  refreshReduceHand(): void {
    this.stack.removeAllModule();
  }
  refreshHand(): void {
    this.stack.refreshHand();
  }
  restHand(): void {
    const hand = taskData.newTask?.hand;
    if (hand) hand.active = false;
  }
  holdHand(panel: Node): void {
    this.stack.holdHand(panel);
  }

  /** The offer that came while panels or a battle were open. */
  showFlySky(): void {
    if (!this.isFlySky || (this.moduleList.length && this.isFighting)) return;
    this.isFlySky = false;
    uicreator.showFlySky();
  }

  // What is seen around them

  private hideBar(): void {
    this.common_topLayer.active = this.common_topLayer.offset = false;
  }

  /** Bar title: a frame of "tavrin_common". */
  setTopTitle(frame: string): void {
    this.common_name.setFrame('tavrin_common', frame);
  }

  /** Full panels hide the header and the buttons while they are open; both are back when no panel is left. */
  mainInfoFadeOutAndIn(shown = true): void {
    this.top_bg.active = this.topInfoLayer.active = shown;
    this.center.active = shown && !this.isCountry;
  }

  hideOrShowFightUnit(hidden: boolean): void {
    if (hidden) gameContext.onhookMap?.hideAllUnits?.();
    else gameContext.onhookMap?.showAllUnits?.();
  }

  /** Lights the way back to the road: mode 1 never, mode 2 when no panel is open. */
  showBackSelect(shown = true, mode?: 1 | 2): void {
    const isLit = mode === 1 ? false : mode === 2 ? !this.moduleList.length : shown;
    this.light(0, isLit);
    if (isLit) this.refreshBagRed();
    else this.openBox_bg.active = false;
  }

  /** Marks one of the buttons at the bottom. */
  downSelect(index: number, shown: boolean): void {
    if (this.down_select[index]?.active === shown) return;
    this.down_select.forEach((mark, i) => {
      mark.active = shown && i === index;
      this.light(i, mark.active);
    });
  }

  private light(index: number, isLit: boolean): void {
    for (const node of [this.downIcons[index], this.downCaptions[index]])
      if (node) node.color = isLit ? LIT : UNLIT;
  }

  /** Goes to the country with its great places, or back to the road. */
  refreshCountry(shown: boolean): void {
    this.isCountry = shown;
    this.mainCountryNode.active = shown;
    this.controlAllActive?.refreshSortNode?.();
    this.mainInfoFadeOutAndIn();
    this.hideOrShowFightUnit(shown);
    this.taskNode.active = !shown;
    if (shown) {
      if (this.MainCountryUI?.isValid) this.MainCountryUI.initList();
      else uicreator.showMainCountryUI(this.mainCityNode);
      this.showBackSelect(false);
      this.restHand();
    } else this.showBackSelect();
    this.downSelect(shown ? 1 : 0, true);
    if (!shown) taskData.newTask?.refreshGuide();
  }
}
