import ajustPhoneXUtil from '~/boot/ajustPhoneXUtil';
import config from '~/boot/config';
import PlatformType from '~/data/enums/PlatformType';
import { isValid, type Node, timers } from '~/engine';
import { endPanel, type OnStack } from '~/ui/gameContext';
import audioPlayer from '~/ui/sound/audioPlayer';

/** What happens around the stack in the city that owns it. */
export interface StackOwner {
  /** The guide hand of the task bar. */
  taskHand?(): Node | undefined;
  /** Before a panel is attached. */
  opening?(): void;
  /** The first panel lies on the city. */
  filled?(): void;
  /** The last panel has gone and nothing new came with the same step. */
  emptied?(): void;
  /** After each closing. */
  closed?(): void;
  /** Other panels are open, and those that have gone are done. */
  changed?(): void;
}

interface Entry {
  panel: Node;
  /** The task hand was hidden when this panel opened. */
  hand: boolean;
}

/** Panels that may lie on one of their own kind. */
const STACKABLE = new Set(['toastStrengtheningLayer', 'newBagGeneralUI', 'confirmLayer']);

/** Panels of two features may share a name, never a path. */
const isSame = (open: Node, panel: Node) => open.name === panel.name && open.resName === panel.resName;

/** Mini-games stay silent here. */
function play(sound: string): void {
  if (config.platform !== PlatformType.miniGame) audioPlayer.loadSound(sound);
}

/** The open panels of the city, the newest on top. */
export class ModuleStack {
  readonly entries: Entry[] = [];
  /** The next panel closes all that are open. */
  isEndBtn = false;
  /** The hand was hidden for a panel that is still to come. */
  private hidHand = false;

  constructor(
    readonly layer: Node,
    private readonly owner: StackOwner = {},
  ) {}

  get moduleList(): Node[] {
    return this.entries.map(entry => entry.panel);
  }

  /** Hides the task hand; the next panel brings it back when it closes. */
  refreshHand(): void {
    const hand = this.owner.taskHand?.();
    if (!isValid(hand) || !hand.active) return;
    hand.active = false;
    this.hidHand = true;
  }

  /** The same for a panel that stands outside the stack. */
  holdHand(panel: Node): void {
    if (!this.hidHand) return;
    this.hidHand = false;
    panel.once('destroyed', () => this.returnHand(0));
  }

  /** Opens a panel. One whose name is open already is refused: the first stays. */
  addModule(panel: Node, scaled = true): void {
    const at = this.entries.findIndex(entry => entry.panel === panel);
    if (at >= 0) this.hidHand = this.entries.splice(at, 1)[0]!.hand || this.hidHand;
    else if (!STACKABLE.has(panel.name) && this.layer.children.some(open => isSame(open, panel))) {
      if (!panel.isRetain) panel.destroy();
      return;
    }
    this.owner.opening?.();
    play('audio/panelOpen');
    this.layer.active = true;
    if (this.isEndBtn) {
      this.isEndBtn = false;
      this.removeAllModule();
      this.refreshHand();
    }
    const first = !this.entries.length;
    this.entries.push({ panel, hand: this.hidHand });
    this.hidHand = false;
    panel.active = true;
    if (scaled) panel.scale = ajustPhoneXUtil.getGameScale();
    panel.setPosition(0, 0);
    this.layer.addChild(panel);
    if (first) this.owner.filled?.();
    const banner = ajustPhoneXUtil.isPhoneX && panel.getChildByName('banner');
    if (banner) banner.active = false;
    this.owner.changed?.();
  }

  /** Closes a panel, wherever it lies in the stack or outside. */
  removeModule(panel: Node | undefined): void {
    endPanel(panel, () => this.remove(panel));
    this.owner.changed?.();
  }

  private remove(panel: Node | undefined): void {
    play('audio/panelOut');
    const at = this.entries.findIndex(entry => entry.panel === panel);
    const entry = at >= 0 ? this.entries.splice(at, 1)[0] : undefined;
    if (isValid(panel)) {
      if (panel.isRetain) panel.removeFromParent();
      else panel.destroy();
    }
    if (!entry) return;
    if (entry.hand) this.returnHand(at);
    if (!this.entries.length) timers.nextStep(this, this.settle);
    this.owner.closed?.();
  }

  /** What the newest panel that says something says. */
  newest<K extends keyof OnStack>(key: K): OnStack[K] | undefined {
    const said = this.entries.map(({ panel }) =>
      (panel.components as OnStack[]).find(part => part[key] !== undefined),
    );
    return said.findLast(part => part)?.[key];
  }

  removeOneModule(): void {
    this.removeModule(this.entries.at(-1)?.panel);
  }

  /** Closes the panels that are open now, from the top down. */
  removeAllModule(): void {
    for (const { panel } of this.entries.slice().reverse()) this.removeModule(panel);
  }

  /** The hand comes back when no panel lies above; else the next one above takes over the promise. */
  private returnHand(at: number): void {
    const above = this.entries[at];
    if (above) {
      above.hand = true;
      return;
    }
    const hand = this.owner.taskHand?.();
    if (isValid(hand)) hand.active = true;
  }

  private settle = (): void => {
    if (this.entries.length || !this.layer.isValid) return;
    for (const left of this.layer.children.slice()) {
      if (left.isRetain) left.removeFromParent();
      else left.destroy();
    }
    this.owner.emptied?.();
  };
}
