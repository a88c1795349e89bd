import { Component } from '~/engine';

const LEAST = 300;
const MOST = 500;
/** For the ribbon's two ends. */
const ENDS = 120;

/** Makes a title's ground as wide as its text needs; a very long title gets smaller. */
export default class Ribbon extends Component {
  attached(): void {
    this.node.children[0]!.on('size', this.fit, this);
    this.fit();
  }

  private fit(): void {
    const title = this.node.children[0]!;
    this.node.width = Math.max(LEAST, Math.min(MOST, title.width + ENDS));
    title.scale = Math.min(1, (MOST - ENDS) / Math.max(1, title.width));
  }
}
