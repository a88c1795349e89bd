import type { Span } from '~/data/events/spans';
import { DAY } from '~/data/kit/days';
import timeUtil from '~/data/timeUtil';
import { Component, type Label, type Name, type Options, prefab, type Tree } from '~/engine';
import Lang from '~/words/Lang';
import { flow, label, use } from './blocks';
import { countDown } from './countDown';
import { perLook } from './perLook';

/** Days and hours, the last day as a clock. */
export const timeLeft = (seconds: number): string =>
  seconds >= DAY ? timeUtil.toStr(seconds) : timeUtil.second2Str(seconds, true);

/** A caption and the time until a deadline. */
export default class TimeLine extends Component {
  caption!: Label;
  time!: Label;
  /** How the seconds left are written. */
  write = timeLeft;
  private stop?: () => void;

  /** Counts down to an instant of the server's clock; `over` runs there. Without one it tells that nothing is on. */
  until(deadline: number | undefined, over?: () => void): void {
    this.say('--');
    if (!deadline) return;
    this.stop = countDown(
      this,
      deadline,
      left => {
        this.time.string = this.write(left);
      },
      over,
    );
  }

  /** Counts down to midnight, when what is counted by days begins anew, then to the next one. */
  untilMidnight(): void {
    this.until(timeUtil.getZoreTime(1), () => this.untilMidnight());
  }

  /** The time of an event: how much of it is left, its last minute, or all of it. One that isn't open says so. */
  of(event: Span | undefined, form: 'left' | 'end' | 'span' = 'left', over?: () => void): void {
    if (!event) this.say(Lang[100077]);
    else if (form === 'left') this.until(event.endTime, over);
    else {
      const end = timeUtil.activeUseTime(event.endTime - 1);
      this.say(form === 'end' ? end : `${timeUtil.activeUseTime(event.beginTime)}-${end}`);
    }
  }

  /** In place of a clock. */
  say(text: string): void {
    this.stop?.();
    this.stop = undefined;
    this.time.string = text;
  }
}

interface Look {
  size?: number;
  /** Its middle stays where it is, else its beginning. */
  centred?: boolean;
  /** Where both don't fit beside one another, the time stands below the caption. */
  wrap?: number;
}

const linePrefab = perLook(({ size = 20, centred, wrap, text }: Look & { text: string }) =>
  prefab(
    TimeLine,
    flow(
      wrap
        ? { w: wrap, h: 2 * (size + 10), gap: 4, wrap: true }
        : { h: size + 10, gap: 6, justify: centred ? 'center' : 'start', align: 'center' },
      label('caption', text, { size }),
      label('time', '00:00:00', { size, quality: 5 }),
    ),
  ),
);

/**
 * "剩余时间：2天13小时": `this.time.until(deadline, () => this.refresh())`, or for an event
 * `this.time.of(activeData.getInfoByType(78), 'end')`.
 */
export const timeLine = <C>(
  name: Name<C, TimeLine>,
  text = '剩余时间：',
  { size, centred, wrap, ...box }: Omit<Options, 'wrap'> & Look = {},
): Tree<C> => use<C, TimeLine>(name, () => linePrefab({ size, centred, wrap, text }), box);
