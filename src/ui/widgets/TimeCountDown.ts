import timeUtil from '~/data/timeUtil';
import { Component, Label } from '~/engine';
import { countDown } from '../kit/countDown';

type Ended = (() => void) | undefined;

/** Seconds of "01:02:03" or "02:03"; 0 for anything else. */
function read(clock: string): number {
  const parts = clock.split(':').map(part => Number.parseInt(part, 10));
  if (parts.length < 2 || parts.length > 3) return 0;
  return parts.reduce((sum, part) => 60 * sum + part, 0) || 0;
}

/** Counts the label on its node down. The end comes a second after 00:00:00. */
export default class TimeCountDown extends Component {
  /** Hours are shown even when they are 0. */
  showHour = true;
  leftTimeSec = 0;
  callback: Ended;
  callback2: Ended;
  /** Told the text, every second. */
  doEveryCallBack?: (text: string) => void;

  init(ended?: () => void): void {
    this.callback = ended;
  }
  init2(ended?: () => void): void {
    this.callback2 = ended;
  }
  initEverySecond(told?: (text: string) => void): void {
    this.doEveryCallBack = told;
  }

  /** Shows one second less at once; without seconds goes on from the label's own text, a second later. */
  startCount(seconds?: number): void {
    this.stop();
    const own = seconds === undefined ? read(this.label.string) : undefined;
    const until = timeUtil.getCurTime() + (own === undefined ? seconds! : own + 1);
    let isOwn = own !== undefined;
    this.leftTimeSec = own ?? seconds!;
    countDown(
      this,
      until,
      left => {
        if (left && !isOwn) this.show(left - 1);
        isOwn = false;
      },
      () => this.end(),
    );
  }

  stop(): void {
    this.unscheduleAll();
  }

  private get label(): Label {
    return this.node.getComponent(Label)!;
  }

  private show(left: number): void {
    this.leftTimeSec = left;
    this.label.string = timeUtil.second2Str(left, this.showHour);
    this.doEveryCallBack?.(this.label.string);
  }

  private end(): void {
    this.leftTimeSec = -1;
    const { callback, callback2 } = this;
    if (!callback && !callback2) this.label.string = '00:00:00';
    callback?.();
    callback2?.();
  }
}
