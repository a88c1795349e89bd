/*
 * Runs a panel with two modes: joining two stones into one, and breaking a joined stone apart. The
 * choices are kept as bare ids in one object. Each pick merges into it and redraws, and drawing
 * looks the ids up again and writes back just what it still finds. The main button sends those ids
 * through act, whose callbacks either show the resulting stone or clear the choice. Changing the
 * tab clears the choice as well.
 */
import globalManager from '~/data/globalManager';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import lawMasterData from '~/data/stores/LawMasterData';
import type LawMasterVo from '~/data/vo/LawMasterVo';
import { Component, type Label, type Node, type Sprite, type ToggleGroup } from '~/engine';
import { act } from '~/ui/kit/act';
import type SlotCell from '~/ui/kit/SlotCell';
import type { SlotShown } from '~/ui/kit/SlotCell';
import { ownedThing } from '~/ui/kit/things';
import commonUtil from '~/ui/tools/commonUtil';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { stoneLines } from './MeridiansItem';

const MELTING = 1;
const BREAKING = 2;
const grounds = { [MELTING]: 'stoneMelt_smelt', [BREAKING]: 'stoneMelt_resolve' };
/**
 * Zero means nothing chosen. The object is shared as a starting point but not altered, because
 * picking and drawing spread it into new objects.
 */
const NONE = { main: 0, second: 0, agent: 0, melted: 0 };

/**
 * Gives undefined for an id that is not found, so each caller has to cope with a missing stone.
 */
const stoneOf = (id: number): LawMasterVo | undefined => lawMasterData.findStoneVoById(id);
const shown = (stone?: LawMasterVo): SlotShown => ({ thing: stone && ownedThing(stone) });
/** To look at: nothing can be put in. */
const given = (id?: number): SlotShown => ({ thing: id ? { id } : undefined, closed: true });

/** Melts two stones of the formation into one with the attributes of both, and breaks that one again. */
export default class StoneMelt extends Component {
  tabs!: ToggleGroup;
  ground!: Sprite;
  /** What comes of it, or what is broken. */
  middle!: SlotCell;
  middleName!: Label;
  /** The main stone, the second one, and what helps; or what comes back. */
  corners: SlotCell[] = [];
  names: Label[] = [];
  /** Holds what melting tells. */
  melting!: Node;
  rate!: Label;
  /** Holds what breaking tells. */
  breaking!: Node;
  ownText!: Label;
  secondText!: Label;
  buttonText!: Label;
  type = MELTING;
  /** Ids of what is chosen. */
  private chosen = NONE;
  private callback?: () => void;

  init(type?: number, callback?: () => void): void {
    // With || a type of 0 opens melting too, not just a missing one.
    this.type = type || MELTING;
    this.callback = callback;
  }

  start(): void {
    // Needs the type from init, since the tab, the ground and the first drawing all follow from
    // it.
    this.chooseTab(undefined, this.type);
  }

  chooseTab(_tab: unknown, type: number): void {
    this.type = type;
    commonUtil.resetToggleState(2, this.tabs, type);
    this.ground.setPicture(`module/meridians/${grounds[type as 1 | 2]}`);
    // NONE has every key, so the merge overwrites all four ids and nothing picked in one mode
    // stays for the other.
    this.pick(NONE);
  }

  private pick(chosen: Partial<typeof NONE>): void {
    // Choosers and answers call this later, when the panel may have gone; there is nothing left to
    // draw on then.
    if (!this.isValid) return;
    // Keys that are not given keep their value: with main 5 chosen, picking { second: 7 } leaves
    // main at 5.
    this.chosen = { ...this.chosen, ...chosen };
    this.draw();
  }

  /** Everything is looked up: what has gone meanwhile is chosen no more. */
  private draw(): void {
    const isMelting = this.type === MELTING;
    this.melting.active = isMelting;
    this.breaking.active = !isMelting;
    this.buttonText.string = isMelting ? Lang[101843] : Lang[101844];
    if (isMelting) this.drawMelting();
    else this.drawBreaking();
  }

  private drawMelting(): void {
    const { chosen } = this;
    const main = lawMasterData.getStoneSmeltList(0)?.find(({ id }) => id === chosen.main);
    // The second stone is sought only among those that fit the main one. Without a main stone
    // there is no list, so the second is dropped too, and another main drops a second that does
    // not fit it.
    const fitting = main && lawMasterData.getStoneSmeltList(main);
    const second = fitting?.find(({ id }) => id === chosen.second);
    const agent = packageData.getAllMeltCard().find(({ xmlId }) => xmlId === chosen.agent);
    // Written back so that the buttons send what is drawn. Starting from NONE also clears the id
    // of the other mode.
    this.chosen = { ...NONE, main: main?.id ?? 0, second: second?.id ?? 0, agent: agent?.xmlId ?? 0 };
    this.fill([
      [shown(main), main?.xmlInfo.name ?? Lang[101848]],
      [shown(second), second?.xmlInfo.name ?? Lang[101849]],
      [{ thing: agent && { id: agent.xmlId } }, agent?.xmlInfo.name ?? '祝福道具'],
    ]);
    // The main stone stands for the result, and only once both are in; closed, as it is just a
    // preview.
    this.middle.show({ thing: main && second && ownedThing(main), closed: true });
    this.middleName.string = '';
    // The agent may be missing, the two stones may not: until both are there the rate reads 0.
    const rate = main && second ? modelData.getStoneSuccessRate(main.xmlInfo.level, agent) : '0';
    this.rate.string = format(Lang[101851], rate);
  }

  private drawBreaking(): void {
    const stone = stoneOf(this.chosen.melted);
    // Only a stone that carries a second one can be broken; a plain stone counts as nothing
    // chosen.
    const melted = stone?.secondaryAttr1 ? stone : undefined;
    this.chosen = { ...NONE, melted: melted?.id ?? 0 };
    // Takes the first entry with an id other than 0.
    const found = readItems(melted?.xmlInfo.show).find(({ id }) => id);
    this.fill([
      [given(melted?.xmlId), Lang[101848]],
      [given(melted?.secondaryAttr1), Lang[101849]],
      [given(found?.id), Lang[101850]],
    ]);
    this.middle.show(shown(melted));
    this.middleName.string = melted ? Lang[100773] : '';
    // With no stone both lists are empty, so stoneLines is not called without one.
    const { own, second } = melted ? stoneLines(melted) : { own: [], second: [] };
    const tell = (lines: typeof own) => lines.map(({ key, value }) => key + value).join('\n');
    this.ownText.string = melted ? format(Lang[101852], tell(own)) : Lang[101846];
    this.secondText.string = melted ? format(Lang[101853], tell(second)) : '';
  }

  /**
   * Goes by position: corners and names must each have a place for every entry, in the same order,
   * or the access fails.
   */
  private fill(corners: readonly (readonly [SlotShown, string])[]): void {
    for (const [at, [slot, name]] of corners.entries()) {
      this.corners[at]!.show(slot);
      this.names[at]!.string = name;
    }
  }

  // What is put in

  private choose(
    type: 24 | 25,
    list: readonly LawMasterVo[] | undefined,
    picked: (stone: LawMasterVo) => void,
  ): void {
    // A missing list and an empty one are treated alike: a toast, worded for the mode, instead of
    // an empty chooser.
    if (list?.length) uicreator.createChoiceGeneral(type, undefined, picked, undefined, undefined, list);
    else uicreator.showToast(type === 25 ? Lang[101295] : Lang[101294]);
  }

  /** By its corner: the main stone, the second one, what helps. */
  chooseCorner(_slot: unknown, corner: number): void {
    // When breaking, the corners just show what would come back.
    if (this.type === BREAKING) return;
    const [main, second] = [stoneOf(this.chosen.main), stoneOf(this.chosen.second)];
    if (corner === 2) this.chooseAgent();
    else if (corner === 0)
      this.choose(24, lawMasterData.getStoneSmeltList(second ?? 0), ({ id }) => this.pick({ main: id }));
    else if (!main) uicreator.showToast(Lang[101854]);
    else this.choose(24, lawMasterData.getStoneSmeltList(main), ({ id }) => this.pick({ second: id }));
  }

  private chooseAgent(): void {
    const agents = packageData
      .getAllMeltCard()
      .map(({ xmlId, xmlInfo, num }) => ({ type: 2, itemId: xmlId, xmlInfo, num }));
    // If the chooser hands back nothing, the agent's id becomes 0, which takes it out again.
    if (!agents.length) uicreator.showToast(Lang[101855]);
    else uicreator.showCommonChoiceUI(agents, agent => this.pick({ agent: agent?.itemId ?? 0 }));
  }

  chooseMelted(): void {
    // The middle takes a stone only when breaking; when melting it shows the result and a click
    // does nothing.
    if (this.type === BREAKING)
      this.choose(25, lawMasterData.getStoneSmeltList(undefined, true), ({ id }) =>
        this.pick({ melted: id }),
      );
  }

  // What is done

  goBtn(): void {
    if (this.type === MELTING) this.melt();
    else this.breakUp();
  }

  /** Shows a stone as it is now, after what has come besides. */
  private tell(id: number, given: Parameters<typeof globalManager.receiveAndShow>[0] = []): void {
    // Read again after the answer, so that secondaryAttr1 is the one the stone has by then. If the
    // stone is not found, only the given things are shown.
    const stone = stoneOf(id);
    const { xmlId, secondaryAttr1 } = stone ?? { xmlId: 0, secondaryAttr1: 0 };
    const itself = stone ? [{ type: 10, itemId: xmlId, xmlId, secondaryAttr1, num: 1 }] : [];
    globalManager.receiveAndShow([...given, ...itself]);
  }

  private melt(): void {
    // Taken out before sending: a redraw may reset this.chosen, but the callbacks still need the
    // id of the main stone.
    const { main, second, agent } = this.chosen;
    act(this, {
      // A text stops the request, undefined lets it go. The main stone is asked for first; the
      // agent is optional and goes out as 0.
      check: () => (!main ? Lang[101856] : second ? undefined : Lang[101857]),
      send: [
        'meltMatrixStone',
        { firstMeltMatrixStoneId: main, secondMeltMatrixStoneId: second, meltCardId: agent },
      ],
      ok: () => this.tell(main),
      toasts: {
        [-1]: Lang[101858],
        [-2]: Lang[101859],
        [-3]: Lang[101860],
        [-4]: Lang[101860],
        [-5]: Lang[101861],
        [-6]: Lang[101862],
        2: Lang[101863],
      },
      // A failed melting can use up the second stone, so the choice starts afresh.
      failed: () => this.pick(NONE),
      redraw: () => this.pick(NONE),
    });
  }

  private breakUp(): void {
    const { melted } = this.chosen;
    act(this, {
      check: () => (melted ? undefined : Lang[101864]),
      send: ['breakDownMatrixStone', { matrixStoneId: melted }],
      // What comes back is listed first, then the stone that was broken.
      ok: ({ itemVoList }) => this.tell(melted, itemVoList),
      toasts: { other: Lang[101865] },
      redraw: () => this.pick(NONE),
    });
  }

  helpBtn(): void {
    const melting = [Lang[101866], Lang[101867], Lang[101868], Lang[101869], Lang[101870], Lang[101871]];
    const breaking = [Lang[101872], Lang[101873], Lang[103016]];
    uicreator.showHowToPlay((this.type === MELTING ? melting : breaking).join('\n'));
  }

  afterClose(): void {
    this.callback?.();
  }
}
