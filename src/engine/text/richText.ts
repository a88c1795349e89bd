import type { Pen } from './glyphPen';
import { glyphs } from './glyphs';
import { breakLines, type Line } from './lines';
import { parseMarkup, type Run } from './markup';
import { advance, codesOf } from './measure';
import { BASELINE, BOLD, RIM, TextComponent } from './textComponent';

const DOTS = '…'.charCodeAt(0);

interface RichLine extends Line {
  height: number;
  /** Its largest letters, which set the baseline. */
  size: number;
}

/** Text with tags for colour, size, weight, underlines and outlines. Its node has the text's size at once. */
export class RichText extends TextComponent {
  private markup = '';
  private runs: Run[] = [];
  private codes: number[] = [];
  private widths: number[] = [];
  /** The run that each character belongs to. */
  private owners: Run[] = [];
  private lines: RichLine[] = [];
  private most = 0;
  /** So many lines at most: a longer text ends with "…". Set before the text. */
  maxLines = Number.POSITIVE_INFINITY;
  /** The node's width before the text gave it its own. */
  room = 0;

  override attached(): void {
    this.room = this.node.width;
    super.attached();
  }

  get string(): string {
    return this.markup;
  }
  set string(value: string | number | null | undefined) {
    const markup = value == null ? '' : String(value);
    if (markup === this.markup) return;
    this.markup = markup;
    this.runs = parseMarkup(markup);
    this.layout();
  }

  /** Lines break at this width; 0 lets them run on. The node is as wide as the widest line. */
  get maxWidth(): number {
    return this.most;
  }
  set maxWidth(value: number) {
    if (value === this.most) return;
    this.most = value;
    this.layout();
  }

  protected layout(): void {
    const { face, fontSize, lineHeight, spacing, most } = this;
    const codes: number[] = [];
    const widths: number[] = [];
    const owners: Run[] = [];
    for (const run of this.runs) {
      for (const code of codesOf(run.text)) {
        codes.push(code);
        widths.push(advance(face, code) * (run.size ?? fontSize) + spacing);
        owners.push(run);
      }
    }
    Object.assign(this, { codes, widths, owners });
    let width = 0;
    let height = 0;
    const lines = breakLines(codes, widths, most > 0 ? most : Infinity);
    if (lines.length > this.maxLines) this.shorten(lines);
    this.lines = lines.map(line => {
      let size = line.to > line.from ? 0 : fontSize;
      for (let i = line.from; i < line.to; i++) size = Math.max(size, owners[i]!.size ?? fontSize);
      const high = Math.max(lineHeight, (lineHeight * size) / fontSize);
      width = Math.max(width, line.width);
      height += high;
      return { ...line, size, height: high };
    });
    this.node.setSize(width, this.markup ? height : 0);
    this.redraw(2);
  }

  /** Ends the last line that there is room for. */
  private shorten(lines: Line[]): void {
    const { codes, widths, owners, most } = this;
    lines.length = this.maxLines;
    const last = lines.at(-1)!;
    const dots = advance(this.face, DOTS) * (owners[last.from]?.size ?? this.fontSize) + this.spacing;
    while (last.to > last.from && last.width + dots > most) last.width -= widths[--last.to]!;
    codes[last.to] = DOTS;
    widths[last.to] = dots;
    last.to++;
    last.width += dots;
    owners[last.to] ??= owners[last.to - 1]!;
  }

  protected fit(): void {
    this.redraw(2);
  }

  protected write(pen: Pen): void {
    if (this.runs.some(run => run.outline)) {
      this.writeLines(pen, true);
      pen.layer();
    }
    this.writeLines(pen, false);
  }

  private writeLines(pen: Pen, outlines: boolean): void {
    const { codes, widths, owners, face, fontSize } = this;
    let top = 0;
    for (const line of this.lines) {
      let x = this.indent(line.width);
      const y = top + (line.height - line.size) / 2 + line.size * BASELINE;
      let last: Run | undefined;
      for (let i = line.from; i < line.to; i++) {
        const run = owners[i]!;
        const size = run.size ?? fontSize;
        const color = outlines ? run.outline?.color : (run.color ?? this.node.color);
        if (color !== undefined) {
          const fat = (run.bold ? size * BOLD : 0) + (outlines ? run.outline!.width * RIM : 0);
          if (run !== last) pen.use(glyphs.set(face, size, fat), color);
          pen.put(codes[i]!, x, y);
          if (run.underline && !outlines) pen.rule(x, y + size * 0.1, widths[i]!, Math.max(1, size / 16));
        }
        last = run;
        x += widths[i]!;
      }
      top += line.height;
    }
  }
}
