/** One line of a text: characters `from` up to (not with) `to`. */
export interface Line {
  from: number;
  to: number;
  width: number;
}

const NEW_LINE = 10;
const BLANK = 32;
const codes = (text: string) => new Set([...text].map(c => c.charCodeAt(0)));
/** Never first on a line. */
const CLOSING = codes('!%),.:;?]}¢°·’”‰′″›℃、。々〉》」』】〕〗！％），．：；？］｝～…—');
/** Never last on a line. */
const OPENING = codes('$([{£¥‘“‹〈《「『【〔〖（［｛￥');

/** Letters and digits hold together; everything from the Chinese block on may be parted. */
const isWord = (code: number) => code > BLANK && code < 0x2010;

function mayBreak(before: number, after: number): boolean {
  if (after === BLANK || CLOSING.has(after) || OPENING.has(before)) return false;
  return before === BLANK || !isWord(before) || !isWord(after);
}

/**
 * Breaks characters of known widths into lines no wider than `max`. New-line characters always break; blanks at
 * a break that the width forced count for nothing.
 */
export function breakLines(text: readonly number[], widths: readonly number[], max = Infinity): Line[] {
  const lines: Line[] = [];
  let from = 0;
  let width = 0;
  /** Where the line may end, and its width up to there. */
  let end = 0;
  let endWidth = 0;
  for (let i = 0; i < text.length; i++) {
    const code = text[i]!;
    if (code === NEW_LINE) {
      lines.push({ from, to: i, width });
      from = end = i + 1;
      width = endWidth = 0;
      continue;
    }
    if (i > from && mayBreak(text[i - 1]!, code)) {
      end = i;
      endWidth = width;
    }
    if (code !== BLANK && width + widths[i]! > max + 0.01 && i > from) {
      if (end === from) {
        end = i;
        endWidth = width;
      }
      lines.push(withoutBlanks(text, widths, { from, to: end, width: endWidth }));
      from = end;
      width -= endWidth;
    }
    width += widths[i]!;
  }
  lines.push({ from, to: text.length, width });
  return lines;
}

function withoutBlanks(text: readonly number[], widths: readonly number[], line: Line): Line {
  while (line.to > line.from && text[line.to - 1] === BLANK) line.width -= widths[--line.to]!;
  return line;
}
