import { Component } from '~/engine';

/** Units a second that appear of a line. */
const PACE = 620;

/** Writes its lines one after the other. Emits "over" on its node once all are there. */
export default class TextReveal extends Component {
  private widths: number[] = [];
  private at = Number.POSITIVE_INFINITY;

  /** Each line is a window on its text. */
  private get lines() {
    return this.node.children;
  }

  play(): void {
    this.widths = this.lines.map(({ children }) => children[0]!.width + 4);
    for (const line of this.lines) line.width = 0;
    this.at = 0;
  }

  /** Shows everything at once, without a word. */
  finish(): void {
    this.lines.forEach((line, i) => {
      line.width = this.widths[i] ?? line.width;
    });
    this.at = Number.POSITIVE_INFINITY;
  }

  update(seconds: number): void {
    const line = this.lines[this.at];
    if (!line) return;
    const full = this.widths[this.at]!;
    line.width = Math.min(full, line.width + PACE * seconds);
    if (line.width < full) return;
    this.at++;
    if (this.at === this.lines.length) this.node.emit('over');
  }
}
