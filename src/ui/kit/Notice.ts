import { Component, touch } from '~/engine';
import { isWithin } from './Shade';

/** Taps that were meant for what lay there before. */
export const DEAF = 0.5;

/** A celebration over everything. A tap closes it, or its time; then it calls on. */
export default abstract class Notice extends Component {
  private hears = false;
  /** Seconds for which it is still to be seen; without any it stays until a tap. */
  private left = 0;

  onEnable(): void {
    this.begin();
  }

  /** What lies over it, such as a victory, takes the touches in its middle. */
  update(seconds: number): void {
    if (!this.left || !isWithin(touch.at(0, 0), this.node)) return;
    this.left = Math.max(0, this.left - seconds);
    if (!this.left) this.close();
  }

  /** Shows it anew: deaf to taps at first, closing by itself once it was seen for a time, where one is given. */
  protected begin(seconds = 0): void {
    this.unscheduleAll();
    this.hears = false;
    this.scheduleOnce(() => {
      this.hears = true;
    }, DEAF);
    this.left = seconds;
  }

  onClose(): void {
    if (this.hears) this.close();
  }

  protected abstract close(): void;
}
