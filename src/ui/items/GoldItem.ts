import { Component, jumpBy, random } from '~/engine';

/** A coin that jumps out to one side and falls. */
export default class GoldItem extends Component {
  onEnable(): void {
    const far = random() * 100;
    const x = Math.trunc(far) % 2 ? -far : far;
    this.node.runAction(jumpBy(1, x, -50 - Math.floor(random() * 100), 150));
  }
}
