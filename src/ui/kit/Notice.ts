import { Component } from '~/engine';

/** Taps that were meant for what lay there before. */
export const DEAF = 0.5;

/** A celebration over everything. A tap closes it, or its time; then it calls on. */
export default abstract class Notice extends Component {
  private hears = false;

  onEnable(): void {
    this.begin();
  }

  /** Shows it anew: deaf to taps at first, closing by itself where a time is given. */
  protected begin(seconds = 0): void {
    this.unscheduleAll();
    this.hears = false;
    this.scheduleOnce(() => {
      this.hears = true;
    }, DEAF);
    if (seconds) this.scheduleOnce(() => this.close(), seconds);
  }

  onClose(): void {
    if (this.hears) this.close();
  }

  protected abstract close(): void;
}
