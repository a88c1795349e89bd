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

  /** Takes the window's size and works out what is seen. */
  measure(windowWidth: number, windowHeight: number, pixelRatio = this.pixelRatio): void {
    this.windowWidth = Math.max(1, windowWidth);
    this.windowHeight = Math.max(1, windowHeight);
    this.pixelRatio = pixelRatio;
    this.apply(this.fit);
  }

  apply(fit: Fit): void {
    this.fit = fit;
    const byWidth = this.windowWidth / DESIGN.width;
    const byHeight = this.windowHeight / DESIGN.height;
    this.scale = Math.min(byWidth, byHeight);
    this.width = fit === 'height' ? this.windowWidth / this.scale : DESIGN.width;
    this.height = fit === 'width' ? this.windowHeight / this.scale : DESIGN.height;
    this.events.emit('changed', this);
  }
}

export const screen = new Screen();
