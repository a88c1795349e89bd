/*
 * Takes the place of the city in gameContext and passes panel calls on to a ModuleStack. The stack
 * and the guide layer exist only after onLoad, so no panel can be added before it has run.
 */
import ajustPhoneXUtil from '~/boot/ajustPhoneXUtil';
import { ModuleStack } from '~/city/ModuleStack';
import { Component, Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import type { Hub } from '~/ui/hub';

/** A city with nothing but its panels: for the development page and for tests. */
export default class TestHub extends Component implements Hub {
  stack!: ModuleStack;
  guideLayer!: Node;

  onLoad(): void {
    // The higher number lies on top: the guide at 75 covers the panels at 50.
    const layer = (name: string, z: number) =>
      this.node.addChild(new Node(name, this.node.width, this.node.height), z);
    this.stack = new ModuleStack(layer('moduleLayer', 50));
    this.guideLayer = layer('guideLayer', 75);
    ajustPhoneXUtil.checkPhoneX();
    // Entered last, when both layers are ready for whoever asks for the city.
    gameContext.mainCity = this;
  }

  onDestroy(): void {
    // Another hub may have entered itself meanwhile, and that one must stay.
    if (gameContext.mainCity === this) gameContext.mainCity = undefined;
  }

  get moduleLayer(): Node {
    return this.stack.layer;
  }
  addModule(panel: Node, scaled = true): void {
    this.stack.addModule(panel, scaled);
  }
  removeModule(panel: Node): void {
    this.stack.removeModule(panel);
  }
  removeAllModule(): void {
    this.stack.removeAllModule();
  }
  refreshHand(): void {
    this.stack.refreshHand();
  }
  holdHand(panel: Node): void {
    this.stack.holdHand(panel);
  }
}
