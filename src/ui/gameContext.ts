import { type Component, isValid, type Node } from '~/engine';
import { guard } from '~/engine/guard';
import type { Hub } from './hub';

/** What a panel's component may have besides the hooks of `Component`. */
export interface OnStack {
  /**
   * The title of the common bar above this panel, a frame of the common atlas; '' where the bar would be in the way.
   * A dialog has none, and what lies below it decides. The newest panel that says something has its way.
   */
  readonly topBar?: string;
  /** The button at the bottom of the city that is lit, from 0; without one that of the road or the country. */
  readonly litButton?: number;
  /** It is about the player's legion, and closes once he belongs to another one, or to none. */
  readonly ofLegion?: boolean;
  /** Nothing of the city is seen behind it. */
  readonly isFull?: boolean;
  /**
   * Once the panel is closed, whoever closed it: its cross, a button, the city's bottom bar. What it leads to stands
   * here: a reward, a record, the next panel.
   */
  afterClose?(): void;
  /** Where the pages of a hub stand. They end with their tab or with the hub, and what closes one closes the hub. */
  readonly hubPages?: Node;
}

const partsOf = ({ components }: Node): readonly (Component & OnStack)[] => components;

/** Nothing of the city is seen behind this panel. */
export const isPage = (panel: Node): boolean => panel.active && partsOf(panel).some(({ isFull }) => isFull);

/** A panel's components, after those of the pages in it. */
const allParts = (panel: Node): (Component & OnStack)[] => [
  ...partsOf(panel).flatMap(({ hubPages }) => hubPages?.children.flatMap(allParts) ?? []),
  ...partsOf(panel),
];

/** Takes a panel away with `remove` and lets its components go on. One that is gone already stays silent. */
export function endPanel(panel: Node | undefined, remove: () => void): void {
  const parts = isValid(panel) && panel.parent ? allParts(panel) : [];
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

  /** Takes a panel off the screen, a page with its hub; before the city is there nobody else keeps it. */
  closePanel(page: Node): void {
    let panel = page;
    for (let above = page.parent; above; above = above.parent)
      if (partsOf(above).some(({ hubPages }) => hubPages)) panel = above;
    if (this.mainCity?.removeModule) this.mainCity.removeModule(panel);
    else endPanel(panel, () => panel.destroy());
  }
}

export type { GameContext };
export default new GameContext();
