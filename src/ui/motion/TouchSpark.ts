import { Catcher, Component, type Figure, type Finger } from '~/engine';

/** A spark where a finger leaves the screen. The touch itself goes to what lies below. */
export default class TouchSpark extends Component {
  touchEffect!: Figure;

  onLoad(): void {
    const { node } = this.touchEffect;
    this.node.addComponent(Catcher).swallow = false;
    this.node.on('touchend', this.shine, this);
    node.on('complete', () => {
      node.active = false;
    });
  }

  private shine(finger: Finger): void {
    const { node } = this.touchEffect;
    const { x, y } = this.node.toLocal(finger);
    node.setPosition(x, y);
    node.active = true;
    this.touchEffect.play('play', false);
  }
}
