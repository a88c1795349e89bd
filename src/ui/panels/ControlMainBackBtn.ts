import { Component } from '~/engine';

export default class ControlMainBackBtn extends Component {
  /** What the button with the data "1" does; nothing unless a derived class says so. */
  playDetial?(): void;

  clickHandler(_event: unknown, data: string): void {
    if (Number.parseInt(data, 10) === 1) this.playDetial?.();
  }
}
