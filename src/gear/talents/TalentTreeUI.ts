/*
 * Shows a page of talents, the player's own or those of another team, and raises the chosen one.
 * Changing the page, choosing a place, purchases and answers all lead to initList, which draws the
 * items, dots, light and sums and then the details of the chosen talent. Whether others is set
 * decides throughout which list is read and whether anything can be raised.
 */
import config from '~/boot/config';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import TalentTreeVo from '~/data/vo/TalentTreeVo';
import type TeamVo from '~/data/vo/TeamVo';
import { Component, type Label, type Node, type RichText, type ToggleGroup } from '~/engine';
import talentTreeData from '~/gear/TalentTreeData';
import type CostLine from '~/ui/kit/CostLine';
import type ItemFace from '~/ui/kit/ItemFace';
import { glide } from '~/ui/motion/feel';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';
import type TalentTreeItem from './TalentTreeItem';
import { talentFace } from './TalentTreeItem';
import { shineOf } from './tree';

/**
 * Also the page that opens when none is given.
 */
const PAGES = 3;
const RAISE = 2;
/** The offer that sells what talents cost. */
const OFFER = 19;
const WAYS = { page: 41, tab: 40, gift: 10 };
const rows = [Lang[101875], Lang[101876], Lang[101877]];

const levelsOf = (talents: readonly TalentTreeVo[]): number =>
  talents.reduce((sum, { level }) => sum + level, 0);

/** The talent that hangs in a place: each has its own, learned or not. */
function talentAt(page: number, place: number, all: readonly TalentTreeVo[]): TalentTreeVo {
  // Ids follow from page and place: page 2, place 0 gives 201.
  const talentId = 100 * page + place + 1;
  const known = talentTreeData.findTalentVoById(talentId, all);
  if (known) return known;
  // Stands in for a talent not yet learned, so that each place has something to draw; it is not
  // added to the list.
  const talent = new TalentTreeVo();
  talent.init({ talentId, level: 0 });
  return talent;
}

/** What a talent does at a level. */
export function describe({ xmlInfo: row }: TalentTreeVo, level: number): string {
  // The base holds for level 1 and each further level adds once: 10 and 5 give 20 at level 3.
  const grown = (base = 0, add = 0) => base + add * (level - 1);
  const values = [
    row.name,
    uiUtils.returnShowAttr(row.addAttr, level)[0]?.value ?? '',
    grown(row.param1Base, row.param1Add),
    grown(row.param2Base, row.param2Add),
  ];
  // The number in braces is the position in values, so their order matters. Anything but {0} to
  // {3} stays in the text as it is.
  return row.desc.replace(/\{([0-3])\}/g, (_, place) => String(values[Number(place)]));
}

/** Three trees of talents, one for each row of the formation: the player's own, or another's to look at. */
export default class TalentTreeUI extends Component {
  tabs!: ToggleGroup;
  tabDots: Node[] = [];
  levels!: RichText;
  items: TalentTreeItem[] = [];
  /** Shows as much of the shining branches as it is high. */
  light!: Node;

  face!: ItemFace;
  talentName!: Label;
  now!: Label;
  next!: Label;
  /** What must be learned before. */
  locked!: Label;
  /** Holds price and button. */
  raising!: Node;
  price!: CostLine;
  dot!: Node;
  top!: Node;
  more!: Node;

  page = PAGES;
  /** Place of the talent that is told of. */
  chosen = 0;
  /** Another player's talents. */
  others?: readonly TalentTreeVo[];
  private callback?: () => void;

  init(page = 0, callback?: () => void, team?: TeamVo): void {
    // A team without a list still gives an empty one rather than undefined; otherwise its panel
    // would show the player's own talents.
    Object.assign(this, { page: page || PAGES, callback, others: team && (team.talentVoList ?? []) });
  }

  start(): void {
    this.more.active = !config.isAudit && !this.others;
    this.price.quick = OFFER;
    // An arrow field, so it keeps its panel when handed over as a callback.
    this.price.left = this.drawAgain;
    this.onClickToggleHandler(undefined, this.page);
  }
  afterClose(): void {
    this.callback?.();
  }

  /** Purchases and answers may come when the panel has gone. */
  private drawAgain = (): void => {
    if (this.isValid) this.initList();
  };

  onClickToggleHandler(_tab: unknown, page: number): void {
    // The chosen place belonged to the old page, so it goes back to the first.
    Object.assign(this, { page, chosen: 0 });
    commonUtil.resetToggleState(PAGES, this.tabs, page);
    this.initList();
  }

  choose(place: number): void {
    this.chosen = place;
    this.initList();
  }

  initList(): void {
    const { page, others, items } = this;
    const all = others ?? talentTreeData.talentList;
    const ofPage = talentTreeData.getTalentsListByTarget(page, all);
    // One talent for each item, in the same order, so that chosen serves as index for both.
    const talents = items.map((_, place) => talentAt(page, place, all));
    items.forEach((item, place) => void item.initPrefab(talents[place]!, place, this));
    // Counts the learned talents of this page only, whatever their levels: five of them give a
    // height of 270.
    this.shine(shineOf(talents.filter(({ level }) => level > 0).length));
    this.tabDots.forEach((tabDot, i) => {
      // The tabs count from 0, the pages from 1.
      tabDot.active = !others && talentTreeData.getTalentRedByType(i + 1);
    });
    const { RICH_TAVRIN_WHITE: white, RICH_TAVRIN_YELLOW: yellow } = ColorType;
    const level = (sum: number) => `${sum}${Lang[101100]}`;
    const ofRow = `（${rows[page - 1]}${level(levelsOf(ofPage))}）`;
    // First the sum over all pages, then in brackets the one of this page.
    this.levels.string = `<color=${white}>${Lang[104349]}</c><color=${yellow}>${level(levelsOf(all))} ${ofRow}</c>`;
    this.showChildInfo(talents[this.chosen]!);
  }

  /** The light climbs with each talent that is learned, and begins where it was. */
  private shine(height: number): void {
    const { light } = this;
    const from = light.height;
    // Redraws that change nothing in the number of learned talents start no movement.
    if (from === height) return;
    glide(light, 0.6, share => {
      // Half way from 120 to 270 the height is 195.
      light.height = from + (height - from) * share;
    });
  }

  private showChildInfo(talent: TalentTreeVo): void {
    const { others } = this;
    const { level, xmlInfo } = talent;
    // No row for the next level means that the talent is at its highest.
    const next = modelData.getTalentInfoByStarAndLevel(xmlInfo.star, level + 1);
    // For a talent already learned this is about its next level, so even that one can be held
    // back.
    const isOpen = talentTreeData.isActivation(talent, others);
    const told = (shown: number) =>
      `${shown ? `${shown}${Lang[101100]}` : Lang[100666]}　${describe(talent, shown)}`;
    this.face.show(talentFace(talent));
    this.talentName.string = xmlInfo.name;
    this.now.string = told(level);
    this.next.string = next ? told(level + 1) : Lang[101879];
    // At most one of these three shows: the price, the mark for the highest level, or what is
    // missing. For another player's talents only the last can appear.
    this.raising.active = !!next && isOpen && !others;
    this.top.active = !next && !others;
    this.locked.node.active = !!next && !isOpen;
    // The demand grows with each level: with an unLockLevel of 5, going from level 1 to 2 needs
    // 10.
    const needed = (level + 1) * (xmlInfo.unLockLevel ?? 0);
    this.locked.string = talentTreeData
      .returnFrontList(talent, others)
      .map(before => `${before.xmlInfo.name}${Lang[101878]}${needed}${Lang[101100]}`)
      .join('\n');
    // At the highest level there is no cost to read, and the price is already hidden.
    if (!next) return;
    this.price.show(readItems(next.costNum).slice(0, 1));
    this.dot.active = talentTreeData.getTalentRedByType(xmlInfo.target, [talent]);
  }

  upLevel(): void {
    // The item's talent comes from the last drawing, so items must have been drawn before this is
    // called.
    const { talent } = this.items[this.chosen]!;
    const raised = () => {
      this.drawAgain();
      uicreator.showfetterUI();
    };
    // Both callbacks draw again; only the first goes on to showfetterUI.
    talentTreeData.requestByType(RAISE, talent.id, raised, this.drawAgain, this);
  }

  showDes(): void {
    uicreator.showHowToPlay(Lang[101880] + Lang[101881] + Lang[101882] + Lang[101883]);
  }

  btn_getAway(): void {
    uicreator.showActiveUI(WAYS.page, undefined, WAYS.tab, WAYS.gift);
  }
}
