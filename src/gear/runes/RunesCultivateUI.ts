/*
 * Runs the three ways of raising one rune, a tab for each, with the seal drawn by a panel of its
 * own. Control goes from showRune, which settles the tabs that are open, through openTab to
 * initList, which reads the rune from the bag and draws the current part. Successful steps come
 * back to initList, so picked food and chosen runes last only until the next drawing. Requests
 * read both at the moment of sending.
 */
import { pieces } from '~/data/bag/pieces';
import { apartRune, type Tagged } from '~/data/bag/runeLists';
import { runes } from '~/data/bag/stores';
import globalManager from '~/data/globalManager';
import { type Growth, growth } from '~/data/growth';
import { runeRoom, runeWorth } from '~/data/growth/gear';
import { Picks } from '~/data/kit/picks';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import runeData from '~/data/player/RuneData';
import timeUtil from '~/data/timeUtil';
import type ItemVo from '~/data/vo/ItemVo';
import RuneVo from '~/data/vo/RuneVo';
import {
  Component,
  forever,
  type Label,
  moveBy,
  type Node,
  type ProgressBar,
  sequence,
  type Toggle,
  type ToggleGroup,
} from '~/engine';
import type Attributes from '~/ui/kit/Attributes';
import { act } from '~/ui/kit/act';
import { askPrecious } from '~/ui/kit/askPrecious';
import type ExpItem from '~/ui/kit/ExpItem';
import type GrowthStep from '~/ui/kit/GrowthStep';
import type NowNext from '~/ui/kit/NowNext';
import type tableView from '~/ui/list/tableView';
import { fillTo } from '~/ui/motion/feel';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { fresh, levelLines, runeFace, runeLines, SEALED_STAR } from './rune';

const { runeLevel, runeGrade, runeSeal } = growth;

/**
 * Tabs count from 1: ways takes these numbers as they are, while the list of open tabs in showRune
 * needs one less.
 */
const LEVEL = 1;
const GRADE = 2;
const SEAL = 3;
const ways: { readonly [tab: number]: Growth<RuneVo> | undefined } = {
  [LEVEL]: runeLevel,
  [GRADE]: runeGrade,
  [SEAL]: runeSeal,
};
const SEAL_FUNCTION = 47;
/** The one key picks so many. */
const AT_ONCE = 10;
/** Runes from this star on are fed to others only when the player agrees. */
const PRECIOUS = 7;
/** What `rebirth` calls runes. */
const RUNE = 5;

type Food = ItemVo | RuneVo;

/**
 * The experience one piece gives. An item's value goes through Number so that the sums below add
 * rather than join text.
 */
const worthOf = (food: Food): number =>
  food instanceof RuneVo ? runeWorth(food) : Number(food.xmlInfo.usePara);

/** Raises a rune: by experience, by grades that take other runes, by its seal. */
export default class RunesCultivateUI extends Component {
  /** The rune now, and after the next step. */
  faces!: NowNext;
  change!: Node;
  tabs!: ToggleGroup;

  levelPart!: Node;
  /** What can be fed, and the buttons for it. */
  feeding!: Node;
  foods!: tableView<ExpItem>;
  noFood!: Node;
  oneKey!: Toggle;
  /** How far the level has come, and how far it will. */
  fed!: ProgressBar;
  ahead!: ProgressBar;
  fedText!: Label;
  levelStep!: GrowthStep;
  levelTop!: Node;

  gradePart!: Node;
  /** Its step draws them, though they stand above what it needs. */
  gradeLines!: Attributes;
  gradeText!: Label;
  gradeStep!: GrowthStep;
  gradeTop!: Node;

  /** The seal's part stands here. */
  otherPanel!: Node;

  dataVo!: RuneVo;
  currentType = LEVEL;
  /**
   * Replaced whenever the level part is drawn, so read it from the panel each time instead of
   * keeping a reference.
   */
  food = new Picks<Food>();
  private callback?: () => void;
  private staysWithIt = false;
  /** Runes for the next grade. */
  private costs: Tagged<RuneVo>[] = [];

  /** `hideChange`: it is all about this one rune. */
  init(rune: RuneVo, callback?: () => void, hideChange = false): void {
    Object.assign(this, { dataVo: rune, callback, staysWithIt: hideChange });
  }

  start(): void {
    this.change.active = !this.staysWithIt;
    // Has to be set before showRune below, which may already draw the grade step and its lines.
    this.gradeStep.rows = this.gradeLines;
    const { node } = this.faces;
    node.runAction(forever(sequence(moveBy(2, 0, 12), moveBy(2, 0, -12))));
    this.showRune(this.dataVo);
  }

  private showRune(rune: RuneVo): void {
    const isSealed = rune.xmlInfo.star >= SEALED_STAR;
    // Levels are open to any rune, seals need both the star and the function: a rune of star 5
    // gives true, false, false.
    const open = [true, isSealed, isSealed && timeUtil.functionOpen(SEAL_FUNCTION).isOpen];
    this.tabs.node.children.forEach((tab, i) => {
      tab.active = open[i]!;
    });
    this.dataVo = rune;
    // The current tab stays if the new rune has it; otherwise the level tab opens, as when a plain
    // rune follows on the grade tab.
    this.openTab(undefined, open[this.currentType - 1] ? this.currentType : LEVEL);
  }

  openTab(_tab: unknown, tab: number): void {
    this.currentType = tab;
    commonUtil.resetToggleState(SEAL, this.tabs, tab);
    this.initList();
  }

  /** Reads all anew. */
  initList(hasGrown = false): void {
    // Steps change the bag, so the rune is looked up by id again; one that is no longer there
    // stays as it was last known.
    const rune = fresh(this.dataVo);
    const { currentType: type } = this;
    const way = ways[type]!;
    this.dataVo = rune;
    // At the top there is no next rune to ask for, and only the present one is shown.
    this.faces.show(runeFace(rune), way.level(rune) < way.top(rune) ? runeFace(way.next(rune)) : undefined);
    this.levelPart.active = type === LEVEL;
    this.gradePart.active = type === GRADE;
    this.otherPanel.active = type === SEAL;
    if (type === LEVEL) this.showLevel(hasGrown);
    else if (type === GRADE) this.showGrade();
    else uicreator.showRunesSealCutting(rune, this);
    if (hasGrown) this.faces.shine();
  }

  // Levels

  private showLevel(hasGrown: boolean): void {
    const { dataVo: rune, levelStep: step } = this;
    const { id, LV, exp, xmlInfo } = rune;
    // A missing row or a cost of 0 both mean that the top is reached, which hides the feeding and
    // fills the bar.
    const need = modelData.getRuneLevels(LV, xmlInfo.star)?.cost ?? 0;
    this.feeding.active = step.grow.node.active = need > 0;
    this.levelTop.active = !need;
    // The bar moves only after a step; opening, changing tabs or rebirth sets it at once. With 300
    // of 1200 it stands at 0.25.
    if (hasGrown) fillTo(this.fed, need ? exp / need : 1);
    else this.fed.progress = need ? exp / need : 1;
    step.show({
      way: runeLevel,
      thing: rune,
      lines: vo => levelLines(vo.LV, vo),
      caption: Lang[101151],
      dot: false,
      check: () => (this.food.list.length ? undefined : Lang[101166]),
      ask: go => {
        const isPrecious = this.food.list.some(
          ({ vo }) => vo instanceof RuneVo && vo.xmlInfo.star >= PRECIOUS,
        );
        askPrecious(go, Lang[101151], [
          '被消耗的道具中有',
          isPrecious ? '珍贵道具' : undefined,
          '，请确认是否消耗。',
        ]);
      },
      send: () => {
        // Each pick is one piece, so nine pieces of the same item become nine entries of num 1.
        // The two lists below split the picks by kind, each dropping the other's with an empty
        // array.
        const fed = this.food.list.map(({ vo }) => vo);
        return [
          'runeLevelUp',
          {
            id,
            consumeItems: fed.flatMap(vo => (vo instanceof RuneVo ? [] : { itemId: vo.xmlId, num: 1 })),
            consumeRuneIds: fed.flatMap(vo => (vo instanceof RuneVo ? vo.id : [])),
          },
        ];
      },
      redraw: () => this.initList(true),
    });
    this.offerFood(need);
  }

  private offerFood(need: number): void {
    const array = need ? runeData.reverseRuneEXPList(this.dataVo.id) : [];
    // The new picks must stand before pickTen fills them and before the list receives them, or
    // both would work on the old ones. The function carries this rune's need into the texts.
    this.food = new Picks<Food>(() => this.tellFood(need));
    this.noFood.active = !array.length;
    this.oneKey.node.active = array.length > 0;
    this.pickTen(array);
    this.foods.show({ array, picks: this.food as Picks<never> });
  }

  /** What the picked things will give. */
  private tellFood(need: number): void {
    const given = this.food.list.reduce((sum, { vo }) => sum + worthOf(vo), 0);
    const { exp } = this.dataVo;
    // The bar ends at 1 though the text tells the full sum: 900 and 600 towards 1000 fill it and
    // read 900+600/1000.
    this.ahead.progress = need ? Math.min(1, (exp + given) / need) : 0;
    this.fedText.string = need ? `${exp}${given ? `+${given}` : ''}/${need}` : '';
  }

  /** Picks the first ten while the box is ticked, but no more than the rune can use; else none. */
  private pickTen(array: readonly Tagged<Food>[]): void {
    // An unticked box leaves no room, so nothing is picked and earlier picks are cleared.
    let room = this.oneKey.isChecked ? runeRoom(this.dataVo) : 0;
    const picked = array.slice(0, AT_ONCE).filter(({ vo }) => {
      // Room is tested before the piece is taken off, so the last one may go over. With 250 left
      // and pieces of 100 the room falls to 150, 50 and -50: three are picked and the fourth is
      // not.
      const isOfUse = room > 0;
      room -= worthOf(vo);
      return isOfUse;
    });
    this.food.set(picked);
  }
  oneKeyChoice(): void {
    this.pickTen(runeData.reverseRuneEXPList(this.dataVo.id));
    // The cells show what is picked, so they are drawn again after the picks have changed.
    this.foods.reload();
  }

  // Grades

  private candidates(): Tagged<RuneVo>[] {
    const { id, xmlInfo } = this.dataVo;
    return apartRune(packageData.getAllKindsByStar(4, xmlInfo.star, id), true, true);
  }

  /** Without a choice of the player's the first runes that fit are taken, the plainest. */
  private showGrade(costs?: Tagged<RuneVo>[]): void {
    const { dataVo: rune, gradeStep: step } = this;
    const { id, enhanceLevel } = rune;
    const need = runeGrade.price(rune)?.spares ?? 0;
    // May hold fewer than needed; the step then gets the smaller number as held and can tell that
    // runes are short.
    this.costs = costs ?? this.candidates().slice(0, need);
    this.gradeText.string = need ? format(Lang[101159], enhanceLevel + 1) : '';
    this.gradeTop.active = !need;
    step.grow.node.active = need > 0;
    step.show({
      way: runeGrade,
      thing: rune,
      lines: runeLines,
      caption: Lang[101152],
      dot: false,
      spares: {
        held: this.costs.length,
        thing: this.costs[0] && { ...runeFace(this.costs[0].vo), count: undefined },
        empty: '符文',
        change: () => this.chooseCosts(need),
        short: Lang[100133],
      },
      // Sends the ids in costs at the time of the press, after any change made in the chooser.
      send: () => ['runeEnhance', { id, costIds: this.costs.map(({ vo }) => vo.id) }],
      news: { 1: Lang[101161] },
      toasts: {
        [-1]: Lang[101160],
        [-2]: Lang[101162],
        [-3]: Lang[101163],
        [-4]: Lang[101164],
        [-2000]: Lang[101165],
      },
      redraw: () => this.initList(true),
    });
  }

  private chooseCosts(need: number): void {
    uicreator.showChoseRunePanel({ need, list: this.candidates(), chosen: this.costs }, chosen => {
      // The chooser may answer after this panel has closed. Without a choice showGrade falls back
      // to its own pick.
      if (this.isValid) this.showGrade(chosen);
    });
  }

  // The rune itself

  /** Another one. What was picked for the first stays behind. */
  changeRune(): void {
    // The spread hands over a new array, so ranking cannot reorder the bag's own list.
    const all = pieces(runeData.rankRuneList([...runes.list]));
    const chosen = (id: number) => {
      const rune = runes.find(id);
      // Only an id comes back, and later: the rune may be gone by then, or the panel closed, and
      // then nothing changes.
      if (rune && this.isValid) this.showRune(rune);
    };
    uicreator.createChoiceGeneral(18, all, chosen, true);
  }

  /** Makes it as it was when it was new. */
  rebirth(): void {
    const { id } = this.dataVo;
    const reborn = () =>
      act(this, {
        send: ['rebirth', { type: RUNE, id }],
        ok: ({ itemVoList }) => {
          if (itemVoList?.length) globalManager.receiveAndShow(itemVoList);
        },
        toasts: { [-1]: Lang[103079], [-2]: Lang[103080] },
        // Nothing has grown here, so the faces do not shine and the bar jumps to its new place.
        redraw: () => this.initList(),
      });
    uicreator.showConfirmLayer(Lang[103081], reborn, undefined, Lang[100832]);
  }

  afterClose(): void {
    // Runs however the panel was left, and whether or not the rune was raised.
    this.callback?.();
  }
}
