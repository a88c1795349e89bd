/*
 * Shows the state of the altar and starts all that can be done with it: opening boxes, casting,
 * building and changing the theme. The state lives in `altarData.altarInfo`; `initList` draws it
 * whole and is run again after each answer or closed panel that may have changed it. Other altar
 * panels use `showTheme` and `themes` from here or call `initList` on this panel.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import { imageOf, infoOf } from '~/data/itemKinds';
import type { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import type { AltarLevelRow } from '~/data/rows';
import { onNewDay } from '~/data/server/newDay';
import activeData from '~/data/stores/activeData';
import altarData from '~/data/stores/altarData';
import { type Button, Component, type Label, type Node, type Sprite } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type BoxBar from '~/ui/kit/BoxBar';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

const LAST = 10;
/**
 * The VIP level from which the theme may be changed.
 */
const THEME_VIP = 8;
/**
 * The theme whose icon is the id of a hero; the icons of the others are ids of things.
 */
const HEROES = 1;
const BADGE = 7;

/**
 * Types count from 1, so type 1 reads index 0, here and in `sayings`.
 */
export const themes = [Lang[100627], Lang[100628], Lang[100629], Lang[100630]];
const sayings = [Lang[100631], Lang[100632], Lang[100633], Lang[100634]];

/** Shows what a theme stands for: a hero, or a thing that floats. */
export function showTheme(type: number, holder: Node, scale?: number): void {
  const icon = modelData.data?.Altars?.[type]?.icon;
  const hero = icon && type === HEROES ? modelData.getHeroXmlInfo(icon) : undefined;
  const thing = icon ? infoOf(icon) : undefined;
  // If no hero is found for the icon, it is tried as a thing; with neither, the holder is emptied.
  if (hero) activeData.heroEffect({ xmlInfo: hero }, holder, BADGE, 1, scale);
  else if (thing) activeData.imgEffect(imageOf(thing), holder);
  else holder.clear();
}

/** The altar: built by the day's tasks, it opens boxes, rises, and gives something every day. */
export default class AltarUI extends Component {
  level!: Label;
  emblem!: Sprite;
  title!: Label;
  saying!: Label;
  theme!: Node;
  changeButton!: Node;
  locked!: Node;
  exp!: Label;
  boxes!: BoxBar;
  castButton!: Button;
  casts!: Label;
  buildDot!: Node;
  /**
   * The type whose theme was drawn last; 0 is no type, so the first draw shows one.
   */
  private shown = 0;

  start(): void {
    altarData.getAltarInfoRequest(() => this.initList());
    onNewDay(this, () => altarData.ask(() => this.initList()));
  }
  afterClose(): void {
    gameContext.mainCity?.refreshAltarsRed?.();
  }

  private get row(): AltarLevelRow | undefined {
    const { type = 0, level = 0 } = altarData.altarInfo ?? {};
    return altarData.getAltarVo(type, level);
  }

  initList(): void {
    const { altarInfo } = altarData;
    const { row } = this;
    // An answer may come after closing, and without info or a row there is nothing to draw.
    if (!this.isValid || !altarInfo || !row) return;
    const { type, level, exp, sacrifice, changeFlag } = altarInfo;
    // The effect is built again only when the type has changed, not on each redraw.
    if (type !== this.shown) showTheme(type, this.theme, 1);
    this.shown = type;
    this.title.string = themes[type - 1] ?? '';
    this.saying.string = sayings[type - 1] ?? '';
    this.level.string = level < LAST ? `${level}级 → ${level + 1}级` : `${level}级 ${Lang[100596]}`;
    this.emblem.setFrame('tavrin_altar', `altar_level_icon-${level}`);
    this.exp.string = `${Lang[100624]}${exp}/${altarData.getNextExp(type, level)}`;
    // In the order of `altarData.boxes`, so each state meets its own threshold.
    const needs = [row.box1Exp, row.box2Exp];
    this.boxes.show(
      exp,
      altarData.boxes.map((state, i) => ({ at: needs[i]!, state })),
    );
    // With a `castValue` of 3 and one cast made, 2 are left and the text ends in 2/3. It never
    // falls below 0.
    const left = Math.max(0, row.castValue - sacrifice);
    this.castButton.interactable = left > 0;
    this.casts.string = `今日可祭祀：${left}/${row.castValue}`;
    const mayChange = gameRoleDataManager.roleVo.vipLv >= THEME_VIP;
    this.locked.active = !mayChange;
    // Below VIP 8 the lock shows; from there on the button does, until the theme has been changed,
    // and then neither.
    this.changeButton.active = mayChange && !changeFlag;
    this.buildDot.active = altarData.hasMissed;
  }

  openBox(index: number): void {
    const { row } = this;
    const state: Claim = altarData.boxes[index] ?? 0;
    // Boxes count from 1 in the reward panel, so index 0 opens box 1 with `box1Reward`.
    if (row) uicreator.showAltarRewardPanel(this, index + 1, state, index ? row.box2Reward : row.box1Reward);
  }

  cast(): void {
    act(this, {
      send: ['castAltarDaily'],
      ok: ({ itemVoList }) => {
        globalManager.receiveAndShow(itemVoList);
        // Counted here as well, so that the redraw shows one cast fewer without asking for the
        // info again.
        if (altarData.altarInfo) altarData.altarInfo.sacrifice++;
      },
      redraw: () => this.initList(),
      toasts: { [-2]: Lang[100636] },
    });
  }

  build(): void {
    // The tasks open only once the info has come, and closing them draws the altar with the
    // experience gained.
    altarData.getAltarInfoRequest(() => uicreator.showAltarTaskUI(() => this.initList()));
  }
  changeTheme(): void {
    if (altarData.altarInfo?.changeFlag) uicreator.showToast(Lang[100635]);
    else uicreator.showAltarChangeTitle(this);
  }
  showAwards(): void {
    if (this.row) uicreator.showAltarAwardUI(this.row);
  }
  showHelp(): void {
    uicreator.showHowToPlay(Lang[100637] + Lang[100638]);
  }
}
