/*
 * Shows what the worn pieces of the hero at one place of the formation reach together in
 * strengthening, refining or enchantment, and strengthens them with a single key. All is drawn
 * from location and currentType: the arrows change the first, the tabs the second, and both then
 * go through choose, which sets the ground, draws the list and places the guide. The key sends the
 * plan that the shown cost is also taken from, and the answer leads to effects and a new drawing.
 */
import { heroAt, slots } from '~/data/bag/formation';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { LUCKIER_VIP } from '~/data/growth/equipment';
import ItemXmlId from '~/data/ItemXmlId';
import gameLoader from '~/data/loading/gameLoader';
import packageData from '~/data/packageData';
import stanceData from '~/data/stanceData';
import taskData from '~/data/stores/TaskData';
import timeUtil from '~/data/timeUtil';
import type EquipVo from '~/data/vo/EquipVo';
import { Component, type Label, type Node, type Sprite, type ToggleGroup } from '~/engine';
import gameContext from '~/ui/gameContext';
import type Attributes from '~/ui/kit/Attributes';
import { act } from '~/ui/kit/act';
import { tellGrowth } from '~/ui/kit/GrowthStep';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import { masters } from './masters';
import { type Plan, planOf } from './oneKey';
import type PublicEquipItem from './PublicEquipItem';

const TABS = 3;
const STRENGTHENING = 1;
const ENCHANTMENT = 3;
/** The function that opens enchantment. */
const ENCHANTS = 43;
const TASK = 1007;
const PLACES = 6;
/**
 * Tabs count from 1, so the ground of a tab stands at its number less one.
 */
const grounds = ['equip_master_bg', 'refining_master_bg', 'enchat_bg'];

/** What the six pieces of a hero earn together, and one key that strengthens them all. */
export default class NewEquipMasterUI extends Component {
  readonly topBar = 'common_equipMaster';
  ground!: Sprite;
  tabs!: ToggleGroup;
  tabDots: Node[] = [];
  heroName!: Label;
  left!: Node;
  right!: Node;
  cells: PublicEquipItem[] = [];
  /** Light of a piece that was strengthened, over its cell. */
  lights: Node[] = [];
  master!: Label;
  hammer!: Node;
  /** Crits rise over it. */
  effectLvUpNode!: Node;

  /** Names of this master and the next one, and what they ask for. */
  names: Label[] = [];
  ranges: Label[] = [];
  rows!: Attributes;

  /** What stands below, one for each tab. */
  boxes: Node[] = [];
  /** What a higher VIP level would bring. */
  luckHint!: Label;
  cost!: Label;
  oneKey!: Node;
  oneKeyDot!: Node;
  close!: Node;

  location = 0;
  currentType = STRENGTHENING;
  /**
   * Gets true whenever the panel has closed, whether or not a piece has grown.
   */
  private callback?: (hasChanged: boolean) => void;
  /**
   * True only during the drawing that follows a strengthening; initList hands it on to the rows.
   */
  private rises = false;

  init(location = 0, tab?: number | false, callback?: (hasChanged: boolean) => void): void {
    // A tab of 0 or false falls back to strengthening.
    Object.assign(this, { location, currentType: tab || STRENGTHENING, callback });
  }

  start(): void {
    this.refresh();
  }

  refresh(): void {
    this.otherHeroEquipUp();
    this.choose();
  }

  private choose(): void {
    commonUtil.resetToggleState(TABS, this.tabs, this.currentType);
    uiUtils.loadItemIcon(`bg/equipMaster/${grounds[this.currentType - 1]}`, this.ground);
    this.initList();
    this.refreshGuide();
  }

  onClickToggleHandler(_event: unknown, tab: number): void {
    // Only the third tab asks whether its function is open. If it isn't, the old tab stays, and
    // choose runs all the same so that the toggles are set by currentType again.
    if (tab !== ENCHANTMENT || timeUtil.functionOpen(ENCHANTS, true).isOpen) this.currentType = tab;
    this.choose();
  }

  /** Shows the hero before, with 1, or after this one; without a direction only where there are others. */
  otherHeroEquipUp(_event?: unknown, direction = 0): void {
    if (direction) this.location += direction === 1 ? -1 : 1;
    // The arrows are set for the new location, so that none leads to a neighbour that the panel
    // can't show. Without a direction the drawing is left to the caller, as refresh does it.
    this.left.active = stanceData.isInEquipMasterUI(this.location - 1);
    this.right.active = stanceData.isInEquipMasterUI(this.location + 1);
    if (direction) this.choose();
  }

  /** The pieces by their places. */
  private get pieces(): (EquipVo | undefined)[] {
    // A hero without a slot or a place without an id is looked up with 0. The array thus keeps six
    // entries, and an index in it stands for the place on the hero.
    const worn = slots.find(this.location)?.equipment ?? [];
    return Array.from({ length: PLACES }, (_, place) => packageData.findEquipVoById(worn[place] ?? 0));
  }

  initList(): void {
    const { currentType, pieces } = this;
    const master = masters[currentType]!;
    const level = master.level(pieces);
    // At the last level the next one is this one again, so both names and ranges read the same
    // instead of asking for a level that doesn't exist.
    const next = level < master.last ? level + 1 : level;
    const hero = heroAt(this.location);
    this.heroName.string = hero ? packageData.getGeneralName(hero.id, 1) : '';
    this.master.string = `${master.title} ${level}`;
    [level, next].forEach((shown, i) => {
      this.names[i]!.string = master.name(shown);
      this.ranges[i]!.string = master.range(shown);
    });
    this.rows.show(...master.lines(level), this.rises);
    this.boxes.forEach((box, i) => {
      box.active = i + 1 === currentType;
    });
    // The cells take places from 1 to 6, while the array counts from 0.
    this.cells.forEach((cell, place) => void cell.init(pieces[place], currentType, this, place + 1));
    this.showCost();
    this.refreshRed();
  }

  refreshRed(): void {
    const worn = slots.find(this.location)?.equipment ?? [];
    const canGrow = stanceData.getOneGeneralEquipIntensify(worn);
    // One answer sets both dots, so the first tab and the key can't disagree.
    this.tabDots[0]!.active = this.oneKeyDot.active = canGrow;
  }

  // One-key strengthening

  getLastEquipId(): Plan {
    // The plan is bound by the level of the role and by its coins. It is made anew for the cost
    // and again for the press, so a press follows the coins held at that moment.
    const { level, money } = gameRoleDataManager.roleVo;
    const worn = this.pieces.filter(piece => !!piece);
    return planOf(worn, level, money);
  }

  private showCost(): void {
    const { money, vipLv } = gameRoleDataManager.roleVo;
    this.luckHint.node.active = vipLv < LUCKIER_VIP;
    const { cost, reason } = this.getLastEquipId();
    this.cost.string = `${convertMoneyNum2Str(money)} / ${convertMoneyNum2Str(cost)}`;
    // Red is only for a plan that fails for coins; one that fails for the level stays white.
    this.cost.node.color = reason === 'costLimit' ? ColorType.TAVRIN_RED : ColorType.TAVRIN_WHITE;
  }

  singleReinforcement(): void {
    const { upIdList, upList, reason } = this.getLastEquipId();
    act(this, {
      check: () => {
        // Without a reason this gives undefined, and with the limit of the level a text. Missing
        // coins take the other way, to the panel that offers more of them.
        if (reason !== 'costLimit') return reason && Lang[101105];
        uicreator.showInsufficientPanel(ItemXmlId.MONEY, () => this.onClose());
        return '';
      },
      send: ['equipmentLvUpSend', { ids: upIdList, nums: upList }],
      toasts: { [-2]: Lang[101105] },
      ok: ({ equipmentList, crtLog }) => {
        tellGrowth();
        // The panel may have been closed before the answer came. The growth is told even then, but
        // the effects need nodes that still exist.
        if (!this.isValid) return;
        this.strike();
        for (const { id } of equipmentList) {
          // The lights stand in the order of the cells, so the index of the cell that holds the
          // piece also finds its light.
          const place = this.cells.findIndex(({ dataVo }) => dataVo?.id === id);
          uiUtils.intensifyEffect(this.lights[place]);
        }
        // The toasts are numbered after the filter, so the offsets have no gaps: of 1, 2, 1, 3 the
        // crit 2 gets 0 and the crit 3 gets 0.1.
        crtLog
          .filter(crit => crit > 1)
          .forEach((crit, i) => void uicreator.showStrengtheningToast(crit, 0.1 * i, this));
      },
      redraw: () => {
        // Set back right after the list is drawn, since later drawings, as by a change of tab,
        // must not count as a rise.
        this.rises = true;
        this.initList();
        this.rises = false;
        this.refreshGuide();
      },
    });
  }

  private strike(): void {
    gameLoader.loadSpine('vfx/effect_hammer', this.hammer, true);
  }

  // The guide

  refreshGuide(): void {
    // Only the first ordinary task is looked at, and any other than this one gets no hand here.
    // Once the task has a status, the hand points to the close button instead of the key.
    const [task] = taskData.ordinaryTask;
    if (task?.taskId !== TASK) return;
    // From another tab the way leads over the first one
    const button = this.currentType === STRENGTHENING ? this.oneKey : this.tabs.toggleItems[0]!.node;
    if (task.status) taskData.newTask?.refreshHand(this, undefined, this.close, 1, Lang[101107]);
    else taskData.newTask?.refreshHand(this, undefined, button, 1, Lang[101106]);
  }

  onClose(): void {
    gameContext.closePanel(this.node);
  }
  afterClose(): void {
    // The hand is taken away before the opener and the main panel are told.
    taskData.newTask?.removeHand(this);
    this.callback?.(true);
    stanceData.newGeneralUI?.refreshMainPanel?.();
  }
}
