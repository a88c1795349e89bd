import { Events } from './events';

/**
 * Which side of the design fills the window: the canvas then shows more along the other one, never less.
 * `both` keeps the design's own proportions.
 */
export type Fit = 'width' | 'height' | 'both';

/** The game is drawn for this size; everything is told in its units. */
export const DESIGN = { width: 640, height: 1136 };

class Screen {
  readonly events = new Events();
  fit: Fit = 'width';
  /** The window in CSS pixels. */
  windowWidth = DESIGN.width;
  windowHeight = DESIGN.height;
  /** Device pixels a CSS pixel. */
  pixelRatio = 1;
  /** What the canvas shows, in design units. */
  width = DESIGN.width;
  height = DESIGN.height;
  /** CSS pixels a design unit. */
  scale = 1;
  /** Strips at the top and bottom that a notch or a gesture bar takes, in design units. */
  safeTop = 0;
  safeBottom = 0;
  /** How much at the bottom a phone's keyboard hides; "covered" tells when that changes. */
  covered = 0;

  /** The window is larger or smaller now, or turned: what is seen stays, in another size. */
  measure(windowWidth: number, windowHeight: number, pixelRatio = this.pixelRatio): void {
    this.windowWidth = Math.max(1, windowWidth);
    this.windowHeight = Math.max(1, windowHeight);
    this.pixelRatio = pixelRatio;
    this.settle();
  }

  /** Works out what is seen in a window like this one: before a scene is laid out. */
  apply(fit: Fit): void {
    this.fit = fit;
    const { windowWidth, windowHeight } = this;
    const whole = Math.min(windowWidth / DESIGN.width, windowHeight / DESIGN.height);
    this.width = fit === 'height' ? windowWidth / whole : DESIGN.width;
    this.height = fit === 'width' ? windowHeight / whole : DESIGN.height;
    this.settle();
  }

  /** A keyboard hides so many CSS pixels. */
  cover(pixels: number): void {
    // Browsers round the page's height
    const covered = Math.max(0, Math.floor(pixels)) / this.scale;
    if (covered === this.covered) return;
    this.covered = covered;
    this.events.emit('covered');
  }

  private settle(): void {
    this.scale = Math.min(this.windowWidth / this.width, this.windowHeight / this.height);
    this.events.emit('changed', this);
  }
}

export const screen = new Screen();
