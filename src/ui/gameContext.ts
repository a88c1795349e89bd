import { type Component, isValid, type Node } from '~/engine';
import { guard } from '~/engine/guard';
import type { Hub } from './hub';

/** What a panel's component may have besides the hooks of `Component`. */
export interface Closing {
  /**
   * Once the panel is closed, whoever closed it: its cross, a button, the city's bottom bar. What it leads to stands
   * here: a reward, a record, the next panel.
   */
  afterClose?(): void;
}

/** Takes a panel away with `remove` and lets its components go on. One that is gone already stays silent. */
export function endPanel(panel: Node | undefined, remove: () => void): void {
  const parts: (Component & Closing)[] = isValid(panel) && panel.parent ? panel.components.slice() : [];
  remove();
  for (const part of parts) guard(part.afterClose, part);
}

/** The one record through which features reach the city and the battle that is played. */
class GameContext {
  mainCity?: Hub & { isValid?: boolean };
  /** The battle scene's component, while a battle scene exists. */
  fight?: { init?(context: unknown, ended: () => void): void; onFightOverHandler?(): void };
  /** The stage panel, while it is open. */
  fightPanel?: { setMonsterProgress?(): void };
  onhookMap?: {
    /** Shows the map of the present stage. */
    initData?(): void;
    /** Begins anew with the present formation. */
    startFight?(reload?: boolean): void;
    hideAllUnits?(): void;
    showAllUnits?(): void;
    killMonsterCount?: number;
    checkNeedToChangeMap?(): void;
    resetKillMonsterCount?(): void;
  };
  /** The dialogue of the opening story, and how often it has opened: 1, then 2. */
  smallPlotUI?: { node: Node };
  guideStep?: number;
  /** A named role stands before its first battle. */
  notToWatch = false;
  /** The guide points at the task bar. */
  isFocussing = false;
  /** A full-screen panel asked for the common top bar. */
  top = false;

  /** Takes a panel off the screen; before the city is there nobody else keeps it. */
  closePanel(panel: Node): void {
    if (this.mainCity?.removeModule) this.mainCity.removeModule(panel);
    else endPanel(panel, () => panel.destroy());
  }

  /** Shows the top bar over panels; a title is a frame of the common atlas, without one the last stays. */
  fadeInTopLayer(title?: string): void {
    this.top = true;
    const hub = this.mainCity;
    if (!hub || !isValid(hub.common_topLayer)) return;
    hub.common_topLayer.active = true;
    if (title) hub.setTopTitle?.(title);
  }

  fadeOutTopLayer(): void {
    this.top = false;
    const bar = this.mainCity?.common_topLayer;
    if (!isValid(bar)) return;
    bar.active = false;
    bar.offset = false;
  }
}

export type { GameContext };
export default new GameContext();
