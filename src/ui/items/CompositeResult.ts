import { Component, type Label } from '~/engine';

/** A line that tells a result and goes. */
export default class CompositeResult extends Component {
  tips!: Label;

  init(text: string): void {
    this.tips.string = text;
    this.scheduleOnce(() => this.node.destroy(), 2);
  }
}
