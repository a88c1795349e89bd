/*
 * Draws the field picture of the current stage and sets the formation's heroes on it. While loaded
 * it is registered as `gameContext.onhookMap`, through which other code can reach it. Each
 * enabling and each `checkNeedToChangeMap` draws the whole scene again from current data.
 */
import instanceData from '~/campaign/InstanceData';
import { standing } from '~/data/bag/formation';
import modelData from '~/data/modelData';
import { Component, Figure, Node, type Sprite } from '~/engine';
import gameContext from '~/ui/gameContext';

/**
 * Stands in when there is no stage, no map row for it, or no name in that row.
 */
const FIRST_MAP = 10001;
/** Where the heroes of the formation stand, and how large. The nearest come last. */
const places = [
  [96, -6, 0.64],
  [-46, -48, 0.68],
  [70, -124, 0.74],
  [-104, -166, 0.8],
  [18, -244, 0.86],
] as const;

/** The road of the player's region with the own heroes on it. */
export default class CityBackdrop extends Component {
  ground!: Sprite;
  heroes!: Node;

  onLoad(): void {
    gameContext.onhookMap = this;
  }

  onDestroy(): void {
    // A successor may have registered already, and its entry must survive the end of this one.
    if (gameContext.onhookMap === this) gameContext.onhookMap = undefined;
  }

  onEnable(): void {
    this.initData();
  }

  initData(): void {
    const stage = instanceData.getInstancesCity();
    const map = modelData.getOnhookMapXmlInfo(stage?.onhookMapId)?.mapName ?? FIRST_MAP;
    this.ground.setPicture(`fight/field/${map}`);
    // Without this, each further call would add the same heroes a second time.
    this.heroes.clear();
    standing().forEach((hero, i) => {
      // A sixth hero (i = 5) wraps round to the first place rather than reading past the table.
      const [x, y, scale] = places[i % places.length]!;
      const model = modelData.getModelXmlInfo(hero.xmlInfo.model);
      if (!model) return;
      const node = new Node(hero.xmlInfo.name);
      node.addComponent(Figure).load(`fight/spine/${model.atlas}`);
      node.scale = scale * model.gs;
      // The order rises as y falls: -6 gives 6 and -244 gives 244, so nearer heroes rank above
      // those farther back.
      this.heroes.addChild(node, -Math.round(y));
      node.setPosition(x, y);
    });
  }

  hideAllUnits(): void {
    this.heroes.active = false;
  }

  showAllUnits(): void {
    this.heroes.active = true;
  }

  checkNeedToChangeMap(): void {
    this.initData();
  }
}
