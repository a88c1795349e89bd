import { Component, moveTo, removeSelf, sequence } from '~/engine';

/** Its node slides in from the right and out again. */
export default class AnimMoveInAndOut extends Component {
  onLoad(): void {
    const { node } = this;
    node.opacity = 0;
    node.setPosition(node.width, 0);
    node.runAction(moveTo(0.3, 0, 0));
    this.scheduleOnce(() => {
      node.opacity = 255;
    });
  }

  animateAndDestroy(): void {
    this.node.runAction(sequence(moveTo(0.3, this.node.width, 0), removeSelf()));
  }
}
