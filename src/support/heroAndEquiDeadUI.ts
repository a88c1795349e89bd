/*
 * Drives the panel in which heroes or equipment are given up to raise a sacrifice level. A refresh
 * reads the level from the player's data, derives the requirements with a first choice for each,
 * and hands the step its price, texts and callbacks. The callbacks read the choice when they run,
 * so a cell that changes it needs no new `show`. After a success `told` raises the stored level,
 * and `redraw` builds the panel again from it.
 */
import { type AttrLine, attrLines } from '~/data/attr/lines';
import { isVariant } from '~/data/bag/orders';
import type { Tagged } from '~/data/bag/runeLists';
import { growth } from '~/data/growth';
import { HEROES, type Sacrifice } from '~/data/growth/school';
import { down, order } from '~/data/kit/order';
import modelData from '~/data/modelData';
import type { GeneralRow } from '~/data/rows';
import activeData from '~/data/stores/activeData';
import { Component, type Label, type Node } from '~/engine';
import { requestsOf } from '~/ui/kit/act';
import { askPrecious } from '~/ui/kit/askPrecious';
import type GrowthStep from '~/ui/kit/GrowthStep';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import Lang from '~/words/Lang';
import type fairyDeadUI from './fairyDeadUI';
import type heroAndEquiDeadItem from './heroAndEquiDeadItem';
import {
  type Offering,
  type Requirement,
  raiseSacrifice,
  requirementsOf,
  sacrificed,
  stageOf,
} from './sacrifice';

const way = growth.sacrifice;
/** Seconds for which the next set can't be offered: a double tap offers one. */
const REST = 1;

/**
 * Stars decide first, and rarity only between rows of equal stars.
 */
const strongest = order<GeneralRow>(
  down(row => row.star),
  down(row => row.rarity),
);

/** What a level gives. */
function linesOf({ type, level }: Sacrifice): AttrLine[] {
  const row = modelData.getFeteByTypeAndLevel(type, level) || undefined;
  // A level without a row still gives the rage line, with a value of 0.
  return [...attrLines(row?.prop), { name: Lang[104157], value: row?.reduceRage ?? 0 }];
}

/** Offers heroes or equipment for something that helps all heroes. */
export default class heroAndEquiDeadUI extends Component {
  titleT!: Label;
  /** Holds the figure of who is offered. */
  figure!: Node;
  altar!: Node;
  /** Holds the light of a sacrifice that succeeded. */
  light!: Node;
  level!: Label;
  step!: GrowthStep;
  needs: heroAndEquiDeadItem[] = [];
  type = HEROES;
  requirements: Requirement[] = [];
  private hub?: fairyDeadUI;

  /**
   * The level passed in is not used: `refresh` reads it from the player's data, so it is right
   * after every sacrifice too.
   */
  init(type: number, _level?: number, hub?: fairyDeadUI): void {
    this.type = type;
    this.hub = hub;
  }

  start(): void {
    const isOfHeroes = this.type === HEROES;
    this.titleT.string = isOfHeroes ? Lang[105305] : Lang[105306];
    this.altar.active = !isOfHeroes;
    // `Object.values` makes a new array, so sorting it leaves the table's own order alone.
    const [hero] = Object.values(modelData.data?.Generals ?? {}).sort(strongest);
    if (isOfHeroes && hero)
      uiUtils.loadGeneralAnimation(hero.model, this.figure, figure => activeData.addEffect(figure, 1));
    else activeData.addEffect(this.altar, 1);
    this.refresh();
  }

  /**
   * Flat, in the order of the requirements. A requirement that can't be met adds nothing.
   */
  private get chosen(): Tagged<Offering>[] {
    return this.requirements.flatMap(({ chosen }) => chosen);
  }

  refresh(): void {
    const thing = { type: this.type, level: sacrificed(this.type) };
    // At the top level nothing is asked for, so the cells get `undefined` and `chosen` is empty.
    this.requirements = way.level(thing) < way.top(thing) ? requirementsOf(thing) : [];
    this.level.string = stageOf(thing.level);
    this.drawNeeds();
    this.step.show({
      way,
      thing,
      lines: linesOf,
      caption: Lang[100625],
      topCaption: Lang[100737],
      closes: true,
      dot: false,
      // Too few offerings are told by the server
      check: () => (this.chosen.length ? this.step.price!.missing() : Lang[105312]),
      ask: go => {
        // A single variant among the chosen is enough to name the precious kind in the question.
        const precious = this.chosen.some(({ vo }) => isVariant(vo)) ? '珍贵道具' : undefined;
        askPrecious(go, Lang[105309], ['被消耗的道具中有', precious, '，请确认是否消耗']);
      },
      send: () => ['fete', { type: thing.type, ids: this.chosen.map(({ vo }) => vo.id) }],
      toasts: { [-1]: Lang[105312], [-1000]: Lang[100133] },
      news: { 1: Lang[105311] },
      // The hub may have been closed while the request was under way, so it is told only if it
      // still stands.
      told: () => {
        raiseSacrifice(thing.type);
        if (this.hub?.isValid) this.hub.initXianjiInfo();
      },
      redraw: () => {
        this.refresh();
        uiUtils.intensifyEffect(this.light);
        this.rest();
      },
    });
  }

  private rest(): void {
    const { grow } = this.step;
    // A button that is already off stays as it is. Without this the timer would switch on a button
    // that was disabled for another reason.
    if (!grow.interactable) return;
    grow.interactable = false;
    this.scheduleOnce(() => {
      grow.interactable = true;
    }, REST);
  }

  private drawNeeds(): void {
    this.needs.forEach((cell, i) => {
      cell.show(this.type, this.requirements[i], () => this.choose(i));
    });
  }

  /** What the last sacrifice has taken must be known before. */
  private choose(at: number): void {
    const requirement = this.requirements[at];
    if (!requirement || requestsOf(this.step).isBusy) return;
    const { num: need, list, chosen } = requirement;
    uicreator.showChoseCaiLiaoUI({ need, list, chosen, short: Lang[105319] }, picked => {
      // The chooser may end without a pick, or after this panel was closed.
      if (!picked || !this.isValid) return;
      // Set on the requirement itself, so the next press checks, asks about and sends exactly
      // these.
      requirement.chosen = picked;
      this.drawNeeds();
    });
  }
}
