import { getCanUseFirstGemId } from '~/data/bag/gemLists';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import taskData from '~/data/stores/TaskData';
import timeUtil from '~/data/timeUtil';
import EquipVo from '~/data/vo/EquipVo';
import HeroVo from '~/data/vo/HeroVo';
import LawMasterVo from '~/data/vo/LawMasterVo';
import { type Button, Component, Label, type Node, type Toggle } from '~/engine';
import { showDetails } from '~/gear/choiceDetails';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type Chooser from '~/ui/kit/Chooser';
import type { Owned } from '~/ui/kit/Chooser';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { type Asked, type Asking, type Choice, choices } from './choices';

/** First ordinary task: a hero for the second slot. */
const HERO_TASK = 1002;
const BREACH = 19;
const ENCHANTMENT = 43;
/** From this star on equipment is refined and enchanted. */
const BEST = 7;

/** Lets the player choose a hero or a piece of gear, for whoever asks; gems, runes, stones and magic are put in at once. */
export default class ChoiceGeneral extends Component {
  titleT!: Label;
  chooser!: Chooser;
  /** Leaves out what is worn. */
  toggle!: Toggle;
  empty!: Node;
  /** Takes the chosen thing, or strengthens the one that is worn already. */
  sure!: Button;
  sureText!: Label;
  /** Leads to where the chosen thing is refined, or grows otherwise. */
  refine!: Node;
  refineText!: Label;
  breach!: Node;
  enchant!: Node;
  type = 0;
  /** The guide's hand, while it points here. */
  hand?: Node;
  private asked: Asked = { position: undefined, Id: undefined };
  /** From the panel that asks; it counts until the player changes something. */
  private list?: readonly Owned[];
  private callback?: (...picked: never[]) => void;
  private closed?: () => void;

  init(...[type, position, callback, Id, closed, list, rarity]: Asking): void {
    this.type = type;
    this.asked = { position, Id, rarity };
    this.callback = callback;
    this.closed = closed;
    this.list = list;
  }

  private get choice(): Choice {
    return choices[this.type]!;
  }
  /** Id of the thing that is in the place now. */
  private get worn(): number {
    const { wears, isThere } = this.choice;
    return (wears || isThere) && typeof this.asked.Id === 'number' ? this.asked.Id : 0;
  }
  private get heroInfo(): Owned | undefined {
    return this.chooser.chosen;
  }

  start(): void {
    const { title, twin, twinText = Lang[100689], none } = this.choice;
    this.titleT.string = title;
    this.toggle.node.active = twin !== undefined;
    this.toggle.node.getComponentInChildren(Label)!.string = twinText;
    if (this.build()) this.refreshGuide();
    else {
      uicreator.showToast(none);
      gameContext.closePanel(this.node);
    }
  }

  /** Answers whether there is something to choose. */
  private build(): boolean {
    const { asked, choice, worn } = this;
    const array = (this.list ?? choice.list(asked)) as readonly (Owned & { id: number; status: number })[];
    const first = choice.fromTop ? 0 : getCanUseFirstGemId(array, worn);
    this.empty.active = !array.length;
    this.chooser.show({
      array,
      first,
      dot: choice.dot?.(array, asked, first),
      tell: choice.tell,
      chosen: thing => this.drawButtons(thing),
      explain: thing => this.enterDetial(thing),
    });
    return array.length > 0;
  }

  private drawButtons(thing?: Owned): void {
    const { worn, sure, refine, breach, enchant, choice } = this;
    const isWorn = !!thing && 'id' in thing && thing.id === worn;
    const equip = thing instanceof EquipVo ? thing : undefined;
    const isBest = !!equip && equip.xmlInfo.star >= BEST;
    sure.node.active = !!thing;
    refine.active = choice.raises ? !!thing : isBest && isWorn;
    this.refineText.string = choice.raises ? Lang[100655] : Lang[101284];
    breach.active =
      !!equip &&
      (equip.breachLevel > 0 || !!modelData.getBreachByEquipId(equip.xmlId, equip.breachLevel + 1));
    enchant.active = isBest && timeUtil.functionOpen(ENCHANTMENT).isOpen;
    this.sureText.string = this.wordFor(isWorn, !!equip);
  }

  /** What the main button does with the chosen thing. */
  private wordFor(isWorn: boolean, isEquip: boolean): string {
    const { wears, joins, word = Lang[101282] } = this.choice;
    if (isWorn && isEquip) return Lang[101285];
    if (joins) return Lang[101280];
    if (!wears) return word;
    const [on, off, change] = wears.words;
    return isWorn ? off : this.worn ? change : on;
  }

  toggleClick(): void {
    const { type, choice, asked } = this;
    if (choice.twin === type) asked.Id = !this.toggle.isChecked;
    else this.type = choice.twin!;
    this.rebuild();
  }

  /** What the asking panel knew is old by now. */
  private rebuild = (): void => {
    this.list = undefined;
    if (this.isValid) this.build();
  };

  // Buttons

  sureBtn(): void {
    const { heroInfo: thing, choice, worn } = this;
    if (!thing || !('id' in thing)) return;
    if (thing instanceof EquipVo && thing.id === worn) this.QHBtn();
    else if (choice.joins) choice.joins(this, this.rebuild);
    else if (choice.wears) this.wear(thing as Owned & { id: number }, choice.wears);
    else {
      const picked = thing instanceof LawMasterVo ? [thing] : [thing.id, this.asked.position];
      this.callback?.(...(picked as never[]));
      this.close();
    }
  }

  /** What is worn already is taken off. */
  private wear(
    thing: Owned & { id: number },
    { send, check, limit, done }: NonNullable<Choice['wears']>,
  ): void {
    const { worn, callback, asked } = this;
    const id = thing.id === worn ? 0 : thing.id;
    act(this, {
      check: () => check?.(thing, worn),
      send: send(asked.position, id),
      ok: () => {
        done(asked.position, id);
        callback?.(...([id] as never[]));
      },
      failed: () => this.close(),
      toasts: { [-3]: limit },
      redraw: () => this.close(),
    });
  }

  private enterDetial(thing: Owned): void {
    if (thing instanceof EquipVo) uicreator.showEquipDetailsUI(thing);
    if (thing instanceof HeroVo) showDetails(thing);
  }

  QHBtn(): void {
    this.leaveFor(equip => uicreator.createEquipment(equip, true));
  }
  JLBtn(): void {
    const { heroInfo, choice } = this;
    if (heroInfo && choice.raises) choice.raises(heroInfo, this.rebuild);
    else this.leaveFor(equip => uicreator.createEquipment(equip, false));
  }
  btn_equip_breach(): void {
    if (timeUtil.functionOpen(BREACH, true).isOpen)
      this.leaveFor(equip => uicreator.showEquipBreachUI(equip));
  }
  btn_equip_enchat(): void {
    this.leaveFor(equip => uicreator.showEnchantmentUI(equip));
  }

  private leaveFor(open: (equip: EquipVo) => void): void {
    const { heroInfo } = this;
    const equip = heroInfo instanceof EquipVo ? packageData.findEquipVoById(heroInfo.id) : undefined;
    if (!equip) return;
    this.close();
    open(equip);
  }

  // The first days

  private refreshGuide(): void {
    if (this.type !== 1 || taskData.ordinaryTask[0]?.taskId !== HERO_TASK) return;
    taskData.newTask?.refreshHand(this, undefined, this.sure.node, 1, Lang[101310]);
  }

  close(): void {
    gameContext.closePanel(this.node);
  }
  afterClose(): void {
    taskData.newTask?.removeHand(this);
    this.closed?.();
  }
}
