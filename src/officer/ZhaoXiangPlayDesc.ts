import { Component, type Label } from '~/engine';

/** Tells the rules of something. */
export default class ZhaoXiangPlayDesc extends Component {
  desc!: Label;

  init(text: string): void {
    this.desc.string = text;
  }
}
