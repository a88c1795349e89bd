import { Component, type Name, type Options, prefab, type ScrollView, type Tree } from '~/engine';
import { column, label, scroll, skin, use } from '~/ui/kit';

const W = 96;
/** Of a digit; three are seen, the middle one is chosen. */
const H = 56;
const SECONDS = 0.1;

/** A wheel with the digits 0 to 9, turned by the finger. */
export default class DigitWheel extends Component {
  scroll!: ScrollView;
  /** It stands on a digit. */
  isReady = true;
  /** Told the digit on which the finger has left it. */
  stopped?: (digit: number) => void;
  private isOwn = false;

  onLoad(): void {
    this.scroll.scrollEvents.push((_: unknown, event: string) => {
      if (event === 'began') this.isOwn = this.isReady = false;
      if (event === 'ended') this.rest();
    });
  }

  private rest(): void {
    this.isReady = this.isOwn;
    if (!this.isOwn) this.stopped?.(Math.round(this.scroll.getScrollOffset().y / H));
  }

  /** Turns to a digit, faster to a near one; without steps it stands there at once. */
  turn(digit: number, steps = 0): void {
    const { y } = this.scroll.getScrollOffset();
    this.isOwn = true;
    this.isReady = !steps || Math.abs(y - digit * H) < 0.5;
    this.scroll.scrollToOffset({ y: digit * H }, this.isReady ? 0 : SECONDS * steps);
  }
}

const wheel = prefab(
  DigitWheel,
  skin(
    'panelInset',
    { w: W, h: 3 * H },
    skin('selected', { at: { left: 4, top: H }, w: W - 8, h: H }),
    scroll(
      'scroll',
      { at: { left: 0, right: 0, top: 0, bottom: 0 } },
      column({ h: H }),
      ...Array.from({ length: 10 }, (_, digit) =>
        column<DigitWheel>(
          { h: H, justify: 'center' },
          label('', String(digit), { size: 40, font: 'title', align: 'center' }),
        ),
      ),
      column({ h: H }),
    ),
  ),
);

/** `this.tens.turn(3)`; `this.tens.stopped` is told where the finger has left it. */
export const digitWheel = <C>(name: Name<C, DigitWheel>, options: Options = {}): Tree<C> =>
  use<C, DigitWheel>(name, () => wheel, options);
