import attrData from '~/data/attr/AttrData';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import ItemXmlId from '~/data/ItemXmlId';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import rechargeInfo from '~/data/player/RechargeInfo';
import stanceData from '~/data/stanceData';
import timeUtil from '~/data/timeUtil';
import EquipVo from '~/data/vo/EquipVo';
import HeroVo from '~/data/vo/HeroVo';
import ItemVo from '~/data/vo/ItemVo';
import RuneVo from '~/data/vo/RuneVo';
import { Component, type Label, type Node, type Toggle, type ToggleGroup, touch } from '~/engine';
import type { AbstractItemVo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { choiceFace } from '~/ui/kit/Chooser';
import type ThingPane from '~/ui/kit/ThingPane';
import type TimeLine from '~/ui/kit/TimeLine';
import type tableView from '~/ui/list/tableView';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type BagItem from './BagItem';
import { type BagThing, bagTabs } from './bagTabs';
import { amountOf, endOf, gained, isChoice, isJoined, isToOpen, objection, refusals } from './using';

const TABS = 4;
const ITEMS = 1;
/** Places of an empty bag. */
const PLACES = 35;
/** The bottom buttons of the city that lead here and to the road. */
const BAG = 3;
const BREACH = 19;
const ENCHANTMENT = 43;
/** Milliseconds within which a player just taps on. */
const PAUSE = 700;
/** From this star on equipment is refined and enchanted. */
const BEST = 7;
/** Kinds of rewards that are shown one by one. */
const SINGLE = new Set([3, 4, 5, 6, 10, 13]);

const singly = (rewards: readonly AbstractItemVo[]): AbstractItemVo[] =>
  rewards.flatMap(reward =>
    SINGLE.has(reward.type) ? Array(reward.num).fill({ ...reward, num: 1 }) : reward,
  );

/** Everything that the player owns: items to use, and heroes, equipment and runes on the way to their panels. */
export default class BagUI extends Component {
  readonly topBar = 'common_bag';
  readonly litButton = BAG;
  tabs!: ToggleGroup;
  dots: Node[] = [];
  grid!: tableView<BagItem>;
  total!: Label;
  /** Leaves out what is worn. */
  filter!: Toggle;

  // The chosen thing, or in its place what an empty tab says
  about!: Node;
  empty: Node[] = [];
  pane!: ThingPane;
  /** Until a thing goes off. */
  time!: TimeLine;
  details!: Node;
  useOne!: Node;
  useOneText!: Label;
  useAll!: Node;
  useAllText!: Label;
  cultivate!: Node;
  strengthen!: Node;
  refine!: Node;
  breach!: Node;
  enchant!: Node;

  currentType = ITEMS;
  dataVo?: BagThing;
  private index = 0;
  private cell?: BagItem;
  /** The kind of thing that the player has chosen or begun to tap on, and how long the buttons use that alone. */
  private meant?: number;
  private until = 0;
  /** Tabs that show only what is free. */
  private readonly onlyFree = new Set<number>();

  /** Who wants to be told stays on the tab that was open. */
  init(callback?: () => void): void {
    if (!callback) this.currentType = ITEMS;
  }

  onLoad(): void {
    this.pane.face.tapped = () => this.explain();
  }

  onEnable(): void {
    touch.watchers.add(this.tapsOn);
    this.initList();
  }

  onDisable(): void {
    touch.watchers.delete(this.tapsOn);
    const city = gameContext.mainCity;
    city?.refreshUserInfo?.(true);
  }

  // The list

  onClickToggleHandler(_toggle: unknown, number: number): void {
    this.currentType = number;
    this.initList();
  }

  filterWorn(): void {
    const { currentType: type, onlyFree } = this;
    if (!onlyFree.delete(type)) onlyFree.add(type);
    this.initList();
  }

  /** Lists the open tab anew: from its beginning, or where it is, with the chosen thing or what has taken its place. */
  initList(stays = false): void {
    const { currentType: type, onlyFree, grid } = this;
    const tab = bagTabs[type]!;
    const things = tab.list(onlyFree.has(type));
    const chosen = this.dataVo ? things.indexOf(this.dataVo) : -1;
    const place = chosen < 0 ? Math.min(this.index, things.length - 1) : chosen;
    this.index = stays ? Math.max(0, place) : 0;
    const places = [...things, ...Array<undefined>(Math.max(0, PLACES - things.length))];
    const data = { array: places, fatherUI: this };
    // A new list comes line by line: a full bag costs no more than a frame
    if (stays) grid.renew(data);
    else grid.show(data);

    commonUtil.resetToggleState(TABS, this.tabs, type);
    this.dots[0]!.active = packageData.getNoOverdueItem().some(isToOpen);
    this.filter.node.active = !!tab.isWorn;
    this.filter.isChecked = onlyFree.has(type);
    this.total.string = `共 ${things.length} 件`;
    this.empty.forEach((note, i) => {
      note.active = !things.length && i + 1 === type;
    });
    this.showItemInfo(things[this.index]);
  }

  /** A cell shows its thing. Back at the beginning of heroes and gear, the best one is chosen again. */
  drawn(cell: BagItem): void {
    if (cell.index === this.index) this.cell = cell;
    else if (!cell.index && this.currentType !== ITEMS) this.choose(cell);
  }

  isChosen(cell: BagItem): boolean {
    return cell.index === this.index;
  }

  choose(cell: BagItem): void {
    const before = this.cell;
    this.index = cell.index;
    this.cell = cell;
    this.meant = cell.dataVo?.xmlId;
    if (before?.isValid) before.mark();
    cell.mark();
    this.showItemInfo(cell.dataVo);
  }

  // The chosen thing

  showItemInfo(thing: BagThing | undefined): void {
    this.dataVo = thing;
    this.about.active = !!thing;
    const end = thing instanceof ItemVo ? endOf(thing) : 0;
    this.time.node.active = !!end;
    if (!thing) {
      this.time.until(undefined);
      return;
    }
    const told = { name: thing.xmlInfo.name, ...bagTabs[this.currentType]!.tell(thing) };
    this.pane.show(choiceFace(thing), told);
    this.drawButtons(thing);
    this.time.until(end, () => {
      // A finger that came down on it doesn't press what takes its place
      touch.cancel();
      this.refresh();
    });
  }

  private drawButtons(thing: BagThing): void {
    const item = thing instanceof ItemVo ? thing.xmlInfo : undefined;
    const equip = thing instanceof EquipVo ? thing : undefined;
    const isBest = !!equip && equip.xmlInfo.star >= BEST;
    this.useOne.active = this.useAll.active = (item?.useFlag ?? 0) >= 1;
    if (item) {
      this.useOneText.string = isJoined(item) ? Lang[100700] : Lang[100690];
      this.useAllText.string = item.discard ? Lang[100233] : isJoined(item) ? Lang[100701] : Lang[100691];
    }
    this.details.active = !!equip || thing instanceof HeroVo;
    this.cultivate.active = thing instanceof HeroVo || thing instanceof RuneVo;
    this.strengthen.active = !!equip;
    this.refine.active = isBest;
    this.breach.active = !!equip && !!modelData.getBreachByEquipId(equip.xmlId, equip.breachLevel || 1);
    this.enchant.active = isBest && timeUtil.functionOpen(ENCHANTMENT).isOpen;
  }

  explain(): void {
    const { dataVo: thing } = this;
    if (thing instanceof EquipVo) uicreator.showEquipDetailsUI(thing);
    if (!(thing instanceof HeroVo)) return;
    const team = thing.status === 1 ? attrData.buildTeamVo() : stanceData.buildTeamVo(thing.id);
    uicreator.showNewGeneralDetailsUI(team, team.getLocatonByHeroId(thing.id) ?? 0);
  }

  // Where it grows

  cultivateIt(): void {
    const { dataVo: thing } = this;
    if (thing instanceof RuneVo) this.cultivateRune(thing);
    if (!(thing instanceof HeroVo)) return;
    if (thing.status === 1) {
      if (gameContext.mainCity) gameContext.mainCity.isEndBtn = true;
      uicreator.createNewGeneral(0, 0, undefined, stanceData.getLocationByGeneralId(thing.id));
    } else {
      gameContext.closePanel(this.node);
      uicreator.showNewGeneralUINoStance(1, thing.id);
    }
  }

  private cultivateRune(rune: RuneVo): void {
    if (gameRoleDataManager.roleVo.level < ItemXmlId.RUNESCULTIVATE) uicreator.showToast(Lang[100703]);
    else uicreator.showRunesCultivateUI(rune, () => this.running && this.initList());
  }

  strengthenIt(): void {
    this.leaveFor(equip => uicreator.createEquipment(equip, true));
  }
  refineIt(): void {
    this.leaveFor(equip => uicreator.createEquipment(equip, false));
  }
  breachIt(): void {
    if (timeUtil.functionOpen(BREACH, true).isOpen)
      this.leaveFor(equip => uicreator.showEquipBreachUI(equip));
  }
  enchantIt(): void {
    if (timeUtil.functionOpen(ENCHANTMENT, true).isOpen)
      this.leaveFor(equip => uicreator.showEnchantmentUI(equip));
  }

  private leaveFor(open: (equip: EquipVo) => void): void {
    const { dataVo: equip } = this;
    if (!(equip instanceof EquipVo)) return;
    gameContext.closePanel(this.node);
    open(equip);
  }

  // Using items

  /** The chosen item, but none that has just taken the place of what the player taps on to use. */
  private itemMeant(): ItemVo | undefined {
    const { dataVo: item } = this;
    if (!(item instanceof ItemVo)) return undefined;
    if (touch.frame() > this.until) this.meant = item.xmlId;
    this.keep();
    if (this.meant === item.xmlId) return item;
    uicreator.showToast(Lang[101465]);
    return undefined;
  }

  /** The player may just tap on: for a while that is for the same kind. */
  private keep(): void {
    this.until = touch.frame() + PAUSE;
  }

  /** Also with taps that close something, or come too soon to press anything. */
  private tapsOn = (): boolean => {
    if (touch.frame() <= this.until) this.keep();
    return false;
  };

  useIt(): void {
    const item = this.itemMeant();
    if (item) this.useItem(item, false);
  }

  useAllOrDiscard(): void {
    const item = this.itemMeant();
    if (!item) return;
    if (!item.xmlInfo.discard) this.useItem(item, true);
    else uicreator.showImperialCityRefreshAtkPanel(() => this.discardItem(item), Lang[100224], Lang[100702]);
  }

  private useItem(item: ItemVo, all: boolean): void {
    if (isChoice(item.xmlInfo)) uicreator.showChoseGodCird(item.xmlId, pick => this.send(item, pick));
    else this.send(item, amountOf(item, all));
  }

  /** Uses so many, or of a chest the choice: the first is -1. */
  private send(item: ItemVo, num: number): void {
    const { xmlInfo, xmlId: itemId } = item;
    act(this, {
      check() {
        const text = objection(item, num);
        if (text === Lang[100706]) rechargeInfo.choseRecharge();
        return text;
      },
      send: ['useItemSend', { itemId, num }],
      ok: ({ itemVoList }) => {
        const told = gained(xmlInfo, num);
        if (told) uicreator.showToast(told);
        if (!this.running) return;
        if (xmlInfo.type === 2 && itemVoList.length)
          globalManager.receiveAndShow(singly(itemVoList), false, () => this.keep());
        if (itemId === ItemXmlId.MONTHCARD_I) uicreator.showToast(Lang[100711]);
        gameContext.mainCity?.refreshBagRed?.(true);
      },
      failed: () => this.refresh(),
      redraw: () => this.refresh(),
      toasts: refusals(xmlInfo),
    });
  }

  private discardItem({ xmlId: itemId }: ItemVo): void {
    const refresh = () => this.refresh();
    act(this, { send: ['discardItem', { itemId, num: 1 }], failed: refresh, redraw: refresh });
  }

  private refresh(): void {
    if (!this.running) return;
    const { dataVo: before } = this;
    this.initList(true);
    if (this.dataVo === before) return;
    // Nobody has meant what has taken its place
    this.meant = undefined;
    this.keep();
  }
}
