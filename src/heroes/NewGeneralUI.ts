import ShownHero from '~/data/attr/ShownHero';
import { heroAt, slots } from '~/data/bag/formation';
import { equips, magicWeapons, relics } from '~/data/bag/stores';
import { readIds } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import stanceData, { type FormationPanel, type HeroPanel, type HeroTab } from '~/data/stanceData';
import assistantData, { type Fetter } from '~/data/stores/AssistantData';
import taskData from '~/data/stores/TaskData';
import type HeroVo from '~/data/vo/HeroVo';
import { Layout, type Node, type ToggleGroup } from '~/engine';
import { inSuit, risenSuits, wornSuits } from '~/gear/suits';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type GeneralCommonUse from './GeneralCommonUse';
import HeroSheet from './HeroSheet';
import type HubSign from './HubSign';
import { leavePage, openPage } from './heroPages';
import { hubButtons } from './hubButtons';
import { dotsOf } from './hubDots';
import { overviewHint, tabHint } from './hubGuide';
import { takesMagicWeapon, takesRelic } from './hubSigns';

const TABS = 5;
const SLOT_TITLES = 10037;
/** A hero's first bonds are with heroes, the others with equipment. */
const HERO_BONDS = 4;
/** The bottom button of the city that leads here, and that of the road. */
const HEROES = 2;

type Bond = ReturnType<typeof assistantData.getOneHeroAssistant>[number];

const bondsOf = (location: number): Bond[] => assistantData.getOneHeroAssistant(heroAt(location)?.srcId ?? 0);

/** Those of a hero's bonds that new pieces complete; they work for reborn heroes alone. */
function completedBy(ids: readonly number[], location: number, bonds: readonly Bond[]): Bond[] {
  if (!heroAt(location)?.reincarnateLevel) return [];
  const open = bonds.slice(HERO_BONDS).filter(({ isActive }) => !isActive);
  return ids.flatMap(id => open.find(({ fetterVo }) => fetterVo.partner === equips.find(id)?.srcId) ?? []);
}

/** The hero panel: the formation, the hero of one slot with all that makes it stronger, and pages to raise it. */
export default class NewGeneralUI extends HeroSheet implements HeroPanel, FormationPanel {
  readonly topBar = 'common_general';
  readonly litButton = HEROES;
  // The formation and its buttons
  topCells: GeneralCommonUse[] = [];
  helpChoiceNode!: Node;
  /** Buttons to other panels, here and below the hero. */
  signs: HubSign[] = [];

  // The overview
  showNode!: Node;
  signRow!: Node;
  redHero!: Node;
  redEquip!: Node;
  guide_btn_oneKey!: Node;
  /** Holds the notice of suits that work now. */
  suitActivated!: Node;

  // The pages
  tabs!: ToggleGroup;
  tabDots: Node[] = [];
  /** Holds the page of growth. */
  otherNode!: Node;

  location = 0;
  model?: number | string;
  otherUI?: HeroTab;
  redList: Node[] = [];
  /** The guide's hand, while it points into this panel. */
  hand?: Node;
  private btnIndex?: number;
  private isDrawn = false;
  /** What is still to be drawn. */
  private waiting: (() => void)[] = [];
  /** The page that the guide's hand belongs to. */
  private taskType?: number;
  private index = 0;
  private funcType?: number;
  private callBack?: () => void;

  /** `index` names the page, 0 the overview; `funcType` a button that is pressed at once. */
  init(_type = 0, index = 0, callBack?: () => void, location = 0, funcType?: number): void {
    Object.assign(this, { index, callBack, location, funcType });
  }

  get guide_btn_QH(): Node | undefined {
    return this.signs.find(({ sign }) => sign.press === 13)?.node;
  }

  onLoad(): void {
    const { redList } = this;
    this.topCells.forEach(({ slot }, i) => {
      redList[i] = slot.dot;
    });
    redList[6] = this.redEquip;
    this.tabDots.forEach((dot, i) => {
      redList[7 + i] = dot;
    });
    redList[14] = this.redHero;
    for (const { sign, red } of this.signs) if (sign.red) redList[sign.red] = red;
  }

  onEnable(): void {
    stanceData.newGeneralUI = this;
    this.helpChoiceNode.active = false;
    this.btnIndex = this.taskType = undefined;
    // A slot without a hero is never shown
    if (!heroAt(this.location)) this.location = slots.list.find(slot => slot.generalId)?.location ?? 0;
    this.choose(this.index);
    const { funcType } = this;
    this.funcType = undefined;
    if (funcType) this.btnHandler(undefined, funcType);
  }

  onDisable(): void {
    if (stanceData.newGeneralUI === this) stanceData.newGeneralUI = undefined;
    this.emptyTab();
    // The panel is kept, its news aren't
    this.suitActivated.clear();
    if (this.hand) taskData.newTask?.removeHand(this);
    this.hand = undefined;
    const { callBack } = this;
    this.callBack = undefined;
    callBack?.();
  }

  close(): void {
    gameContext.closePanel(this.node);
  }

  btnHandler(_event: unknown, number: number): void {
    this.funcType = undefined;
    hubButtons[number]?.(this);
    // A page that is refused isn't marked either
    commonUtil.resetToggleState(TABS, this.tabs, (this.btnIndex ?? 0) + 1);
  }

  hideChoiceNode(): void {
    this.helpChoiceNode.active = false;
  }

  // Pages

  /** Shows a page: 0 the overview, then level, advancement, skills and emblems. */
  choose(index: number): void {
    if (index === this.btnIndex) return;
    this.btnIndex = index;
    if (this.hand && this.taskType !== undefined) this.hand.active = this.taskType === index;
    commonUtil.resetToggleState(TABS, this.tabs, index + 1);
    this.emptyTab();
    this.showNode.active = !index;
    const hero = heroAt(this.location);
    if (index ? !hero : this.isDrawn) this.refreshMainPanel();
    else if (!index) this.drawSlowly();
    else {
      this.refreshRed();
      openPage(this.otherNode, index, hero!);
    }
    this.isDrawn = true;
  }

  private emptyTab(): void {
    leavePage(this.otherNode);
    this.otherUI = undefined;
  }

  // What is shown

  refreshPanel(location: number, flag?: number): void {
    this.location = location;
    this.refreshMainPanel(flag);
  }

  refreshMainPanel(flag?: number): void {
    this.waiting = [];
    for (const draw of this.drawings(flag)) draw();
  }

  private drawings(flag?: number): (() => void)[] {
    const hero = heroAt(this.location);
    // The guide's hand comes last: it points at what is there
    const signs = [() => this.refreshRed(flag), () => this.refreshGuide()];
    if (!hero) return signs;
    if (this.btnIndex) return [() => this.otherUI?.initGeneral(hero.id), ...signs];
    this.refreshBG(431, 125, 'bg/general/tavrin_general_bg');
    const worn = () => {
      this.refreshEquip(this.location);
      this.refreshRelics(hero);
    };
    return [() => this.refreshHeroInfo(hero.id), worn, ...signs];
  }

  /**
   * The first time all of it takes longer than a frame has: the hero and the buttons, which must not move under a
   * finger, come at once, the rest frame by frame.
   */
  private drawSlowly(): void {
    const [first, ...rest] = this.drawings();
    first!();
    this.refreshSigns();
    this.waiting = rest;
    this.scheduleOnce(this.drawNext, 0);
  }
  private readonly drawNext = (): void => {
    this.waiting.shift()?.();
    if (this.waiting.length) this.scheduleOnce(this.drawNext, 0);
  };

  /** Draws the first hero before anybody opens the panel, a part at each turn. */
  *drawEarly(): Generator<unknown> {
    for (const draw of this.drawings().slice(0, -1)) yield draw();
  }

  private refreshTop(): void {
    const titles = readIds(modelData.getConfigById(SLOT_TITLES)?.value);
    for (const [i, cell] of this.topCells.entries()) {
      const data = slots.find(i);
      if (data)
        cell.init(0, {
          type: 1,
          listUI: this,
          data,
          openlv: titles[i] ?? 0,
          choiceLocation: this.location,
        });
    }
  }

  private refreshSigns(): void {
    const hero = heroAt(this.location);
    if (hero) for (const sign of this.signs) sign.show(hero);
    // The guide's hand may point at one of them at once
    this.signRow.getComponent(Layout)!.updateNow();
  }

  refreshHeroInfo(id: number): void {
    const shown = ShownHero.held(id);
    if (!shown) return;
    this.drawHero(shown, assistantData.getOneHeroAssistant(shown.hero.srcId));
  }

  refreshEquip(location: number): void {
    const works = inSuit(location);
    slots.find(location)?.equipment.forEach((data, i) => {
      this.equipList[i]?.init(0, {
        type: 2,
        listUI: this,
        data,
        choiceLocation: i,
        showEffectList: works[i],
      });
    });
  }

  private refreshRelics(hero: HeroVo): void {
    const { relice = 0, magicWeapon = 0 } = slots.find(this.location) ?? {};
    const relic = relics.find(relice);
    const weapon = magicWeapons.find(magicWeapon);
    this.relic.node.active = takesRelic();
    const offers = relics.list.some(one => !one.status);
    this.drawRelic(relic, relic?.xmlInfo.fetterHero === hero.srcId, !relic && offers);
    this.magicWeapon.node.active = takesMagicWeapon(hero);
    this.drawMagicWeapon(weapon, !weapon && packageData.getMagicWeaponList(0, true).length > 0);
  }

  /** The dots, and the places and buttons that they stand at. */
  refreshRed(flag?: number): void {
    this.refreshTop();
    this.refreshSigns();
    dotsOf(this.location, flag === -1).forEach((isShown, slot) => {
      const dot = this.redList[slot];
      if (dot && isShown !== undefined) dot.active = isShown;
    });
    // Drawn before anybody opens it, the panel has no dots yet that could tell
    if (!this.running) return;
    const calls = this.redList.slice(0, 6).some(({ active }) => active);
    gameContext.mainCity?.refreshGeneralRed?.(calls ? 1 : 2);
  }

  // The guide

  refreshGuide(): void {
    const hint = !this.btnIndex && overviewHint(this);
    if (!hint) return;
    this.taskType = 0;
    taskData.newTask?.refreshHand(this, undefined, ...hint);
  }

  refreshTwoGuird(_action: unknown, tab: number): void {
    const found = tabHint(this, tab);
    if (!found) return;
    if (!found.stays) this.taskType = tab;
    taskData.newTask?.refreshHand(this, undefined, ...found.hint);
  }

  // Who stands here, and what is worn

  changeHero = (id: number, location: number, done?: () => void): void => {
    const shown = this.location;
    act(this, {
      send: ['generalBattle', { id, location }],
      toasts: { [-2]: Lang[101404] },
      ok: () => gameContext.onhookMap?.startFight?.(true),
      redraw: () => {
        // Who has turned to another hero meanwhile stays there
        this.refreshPanel(this.location === shown ? location : this.location);
        const bonds = bondsOf(location).filter(({ isActive }) => isActive);
        this.tellBonds(location, bonds.reverse());
        done?.();
      },
    });
  };

  private tellBonds(location: number, bonds: readonly Bond[]): void {
    const hero = heroAt(location);
    if (!hero) return;
    const list: Fetter[] = bonds.map(({ fetterVo }) => ({ fetterVo, heroVo: hero.xmlInfo }));
    uicreator.showfetterUI(list, 1);
  }

  oneKeyEquipSend(ids: readonly number[], location = this.location): void {
    const suits = wornSuits(location);
    const bonds = bondsOf(location);
    act(this, {
      send: ['equipEquipmentSend', { location, ids: [...ids] }],
      redraw: () => {
        this.tellBonds(location, completedBy(ids, location, bonds));
        this.refreshMainPanel();
        const risen = risenSuits(suits, wornSuits(location));
        if (risen.length && this.location === location) uicreator.showEquipSuit(this.suitActivated, risen);
      },
    });
  }

  choiceRelicBtn(): void {
    const hero = heroAt(this.location);
    const offered = packageData.rankListReliceList(true, hero?.srcId);
    if (!this.relic.node.active || !hero) uicreator.showToast(Lang[100246]);
    else if (!offered.length) uicreator.showToast(Lang[101405]);
    else
      uicreator.showChoiceRelic(slots.find(this.location)?.relice, hero.srcId, this.location, this, offered);
  }
}
