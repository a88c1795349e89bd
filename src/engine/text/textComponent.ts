import { Component } from '../component';
import type { Pen } from './glyphPen';
import { GlyphText } from './glyphText';
import type { Face } from './measure';

export type Align = 'left' | 'center' | 'right';

export interface Outline {
  /** 0xRRGGBB */
  color: number;
  /** In design units; fractions are fine. */
  width: number;
}

/** Where the baseline runs, in parts of the font size from the letters' upper edge. */
export const BASELINE = 0.88;
/** Extra stroke of bold letters, in parts of the font size. */
export const BOLD = 0.012;
/** An outline stands out by this share of its width: more would fill small characters. */
export const RIM = 0.75;
/** Lines stand so many font sizes apart unless told otherwise. */
const LINE = 1.25;

/** What labels and rich texts share: the looks, and a drawing that follows the node's box. */
export abstract class TextComponent extends Component {
  protected drawing!: GlyphText;
  private size = 24;
  private height = 0;
  private family = 'text';
  private side: Align = 'left';
  private gap = 0;

  override attached(): void {
    this.drawing = new GlyphText(pen => this.write(pen));
    this.node.draw(this.drawing);
    // The colour goes to the letters alone, so that outlines keep theirs.
    this.node.view.tint = 0xffffff;
    this.node.paint = () => this.drawing.change();
    this.node.resized = () => this.fit();
    this.layout();
  }

  override onDestroy(): void {
    if (!this.node.isValid) return;
    this.node.undraw(this.drawing);
    this.node.paint = this.node.resized = undefined;
    this.drawing.destroy();
  }

  /** Breaks the text into lines and gives the node its size. */
  protected abstract layout(): void;
  /** Draws the lines; y grows downwards from the upper left corner of the node's box. */
  protected abstract write(pen: Pen): void;
  /** The node's size or anchor is another. */
  protected abstract fit(): void;

  /** Puts the drawing on the node's box and has it drawn afresh. */
  protected redraw(margin = 0): void {
    const { node, drawing } = this;
    drawing.position.set(node.left, -node.bottom - node.height);
    const { area } = drawing;
    area.left = area.top = -margin;
    area.right = node.width + margin;
    area.bottom = node.height + margin;
    drawing.change();
  }

  /** Where a line of that width begins. */
  protected indent(width: number): number {
    const rest = this.node.width - width;
    return this.side === 'left' ? 0 : this.side === 'center' ? rest / 2 : rest;
  }

  protected get face(): Face {
    return this.family === 'title' ? 'title' : 'text';
  }

  get fontSize(): number {
    return this.size;
  }
  set fontSize(value: number) {
    if (value === this.size) return;
    this.size = value;
    this.layout();
  }

  /** Distance between the lines; 0 lets the font size decide. */
  get lineHeight(): number {
    return this.height || Math.round(this.size * LINE);
  }
  set lineHeight(value: number) {
    if (value === this.height) return;
    this.height = value;
    this.layout();
  }

  /** 'title' is the brush-like face; every other name stands for the bold sans. */
  get font(): string {
    return this.family;
  }
  set font(value: string) {
    if (value === this.family) return;
    this.family = value;
    this.layout();
  }

  get align(): Align {
    return this.side;
  }
  set align(value: Align) {
    if (value === this.side) return;
    this.side = value;
    this.drawing.change();
  }

  /** Extra room between the letters. */
  get spacing(): number {
    return this.gap;
  }
  set spacing(value: number) {
    if (value === this.gap) return;
    this.gap = value;
    this.layout();
  }
}
