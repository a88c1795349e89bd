/*
 * Edits the terms on which others can join and returns them to the opener as one object. The panel
 * starts from the legion's present terms and sends nothing to the server; the opener's callback
 * decides what becomes of the result. The level is checked just on confirming, so the field may
 * hold anything until then.
 */
import { JoinWay, limits } from '~/data/legions';
import legionData from '~/data/stores/legionData';
import { Component, type EditBox, type Label, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { needsReadyWords } from './LegionAdminUI';

/** How others can come in. */
export interface JoinTerms {
  joinWay: number;
  lvLimit: number;
  manifesto: string;
}

const DECLARATIONS = 2;

/** What a level text says against it. */
export function levelFault(text: string): string | undefined {
  // Comes first, since "30.5" would otherwise pass as a number within the limits.
  if (text.includes('.')) return Lang[101803];
  const level = Number(text);
  // Blank text is refused by `trim`, as `Number` would make it 0. "abc" becomes NaN, which fails
  // both comparisons.
  return text.trim() && level >= limits.from && level <= limits.to ? undefined : Lang[101804];
}

/** Who may join, from which level on, and what the legion says to others. */
export default class SetCorpsJoinWayPanel extends Component {
  manifesto!: EditBox;
  level!: EditBox;
  wayT!: Label;
  /** Leads to ready declarations. */
  declarationBtn!: Node;
  private joinWay: number = JoinWay.FREE;
  private callback?: (terms: JoinTerms) => void;

  init(callback?: (terms: JoinTerms) => void): void {
    this.callback = callback;
  }

  start(): void {
    const { manifesto, lvLimit, joinWay } = legionData.corpsVo;
    this.manifesto.string = manifesto;
    this.level.string = lvLimit;
    this.joinWay = joinWay;
    this.declarationBtn.active = needsReadyWords();
    this.draw();
  }

  private draw(): void {
    this.wayT.string = this.joinWay === JoinWay.FREE ? Lang[101801] : Lang[101802];
  }

  topChangeMethod(): void {
    this.joinWay = this.joinWay === JoinWay.FREE ? JoinWay.APPROVAL : JoinWay.FREE;
    this.draw();
  }

  downChangeMethod(_touch: unknown, by: number): void {
    const text = this.level.string;
    // Text without a leading number counts as 0, so "abc" with a step of 10 becomes 10. The sum
    // isn't held within the limits here; `levelFault` refuses it later.
    if (text.includes('.')) uicreator.showToast(Lang[101803]);
    else this.level.string = (Number.parseInt(text, 10) || 0) + by;
  }

  legionDeclarationBtn(): void {
    uicreator.showLegionNoticeUI((text: string) => {
      // The choice can come back after this panel has closed, and then there is no field to fill.
      if (this.isValid) this.manifesto.string = text;
      uicreator.showToast(Lang[104053]);
    }, DECLARATIONS);
  }

  sureBtn(): void {
    const fault = levelFault(this.level.string);
    if (fault) {
      uicreator.showToast(fault);
      return;
    }
    const { joinWay, callback } = this;
    // Read before the panel closes, because the values live in its edit boxes.
    const terms = {
      joinWay: joinWay === JoinWay.FREE ? JoinWay.FREE : JoinWay.APPROVAL,
      lvLimit: Number(this.level.string),
      manifesto: this.manifesto.string,
    };
    gameContext.closePanel(this.node);
    callback?.(terms);
  }
}
