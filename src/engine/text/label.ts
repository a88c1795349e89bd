import type { Pen } from './glyphPen';
import { glyphs } from './glyphs';
import { breakLines, type Line } from './lines';
import { advance, codesOf } from './measure';
import { BASELINE, BOLD, type Outline, RIM, TextComponent } from './textComponent';

/**
 * How text and box meet: `none` gives the node the text's size, `wrap` breaks at the node's width and sets its
 * height, `shrink` makes the letters small enough for the box, `clip` cuts off what stands out.
 */
export type Overflow = 'none' | 'wrap' | 'shrink' | 'clip';

/** A caption may shrink to this share of its size before it is broken into lines instead. */
const ONE_LINE = 0.7;

/** A text in one style. Its node has the right size as soon as the text is set. */
export class Label extends TextComponent {
  private text = '';
  private codes: number[] = [];
  private lines: Line[] = [];
  /** Size and line height as drawn: smaller than asked for where the text had to shrink. */
  private drawnSize = 24;
  private drawnHeight = 30;
  /** The node's size that the lines were made for. */
  private boxWidth = 0;
  private boxHeight = 0;
  /** The size that others gave the node: what counts as soon as the text no longer decides. */
  private givenWidth = 0;
  private givenHeight = 0;
  private rim?: Outline;
  private heavy = false;
  private mode: Overflow = 'none';
  private level: 'top' | 'center' | 'bottom' = 'center';

  get string(): string {
    return this.text;
  }
  set string(value: string | number | null | undefined) {
    const text = value == null ? '' : String(value);
    if (text === this.text) return;
    this.text = text;
    this.codes = codesOf(text);
    this.layout();
  }

  get outline(): Outline | undefined {
    return this.rim;
  }
  set outline(value: Outline | undefined) {
    this.rim = value;
    this.redraw(value?.width);
  }

  get bold(): boolean {
    return this.heavy;
  }
  set bold(value: boolean) {
    if (value === this.heavy) return;
    this.heavy = value;
    this.drawing.change();
  }

  get overflow(): Overflow {
    return this.mode;
  }
  set overflow(value: Overflow) {
    if (value === this.mode) return;
    const free = this.mode === 'none';
    this.mode = value;
    if (free) this.node.setSize(this.givenWidth, this.givenHeight);
    this.layout();
  }

  get valign(): 'top' | 'center' | 'bottom' {
    return this.level;
  }
  set valign(value: 'top' | 'center' | 'bottom') {
    if (value === this.level) return;
    this.level = value;
    this.drawing.change();
  }

  override attached(): void {
    this.givenWidth = this.node.width;
    this.givenHeight = this.node.height;
    super.attached();
  }

  protected layout(): void {
    const { node, mode } = this;
    this.breakAt(this.fontSize, mode === 'wrap' ? node.width : Infinity);
    if (mode === 'shrink') this.shrink();
    this.boxWidth = mode === 'none' ? this.textWidth : node.width;
    this.boxHeight = mode === 'none' || mode === 'wrap' ? this.textHeight : node.height;
    node.setSize(this.boxWidth, this.boxHeight);
    this.redraw(this.rim?.width);
  }

  protected fit(): void {
    const { node } = this;
    if (node.width === this.boxWidth && node.height === this.boxHeight) {
      this.redraw(this.rim?.width);
      return;
    }
    this.givenWidth = node.width;
    this.givenHeight = node.height;
    this.layout();
  }

  private get textWidth(): number {
    let width = 0;
    for (const line of this.lines) width = Math.max(width, line.width);
    return width;
  }
  private get textHeight(): number {
    return this.lines.length * this.drawnHeight;
  }

  private breakAt(size: number, width: number): void {
    const { codes, face, spacing } = this;
    this.drawnSize = size;
    this.drawnHeight = (this.lineHeight * size) / this.fontSize;
    this.lines = breakLines(
      codes,
      codes.map(code => advance(face, code) * size + spacing),
      width,
    );
    for (const line of this.lines) if (line.to > line.from) line.width -= spacing;
  }

  private shrink(): void {
    const { width, height } = this.node;
    const fits = () => this.textWidth <= width && this.textHeight <= height;
    let size = this.fontSize;
    while (!fits() && size > 1) {
      size--;
      this.breakAt(size, size < this.fontSize * ONE_LINE ? width : Infinity);
    }
  }

  protected write(pen: Pen): void {
    const { face, rim, drawnSize: size } = this;
    const fat = this.heavy ? size * BOLD : 0;
    if (this.mode === 'clip')
      pen.clip = { left: 0, top: 0, right: this.node.width, bottom: this.node.height };
    if (rim && rim.width > 0) {
      pen.use(glyphs.set(face, size, fat + rim.width * RIM), rim.color);
      this.writeLines(pen);
      pen.layer();
    }
    pen.use(glyphs.set(face, size, fat), this.node.color);
    this.writeLines(pen);
  }

  private writeLines(pen: Pen): void {
    const { codes, face, spacing, drawnSize: size, drawnHeight: height } = this;
    const rest = this.node.height - this.textHeight;
    let y = this.level === 'top' ? 0 : this.level === 'center' ? rest / 2 : rest;
    y += (height - size) / 2 + size * BASELINE;
    for (const line of this.lines) {
      let x = this.indent(line.width);
      for (let i = line.from; i < line.to; i++) {
        const code = codes[i]!;
        pen.put(code, x, y);
        x += advance(face, code) * size + spacing;
      }
      y += height;
    }
  }
}
