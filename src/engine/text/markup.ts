import { Color } from 'pixi.js';
import type { Outline } from './textComponent';

/** A stretch of text in one style; what a tag left unsaid is missing. */
export interface Run {
  text: string;
  color?: number;
  size?: number;
  bold?: true;
  underline?: true;
  outline?: Outline;
}
type Style = Omit<Run, 'text'>;

const TAG = /<(\/?)(color|c|size|outline|br|b|u)\b([^<>]*)>|<\/[a-z]*>|\n/gi;

/**
 * Reads text with the tags `color`, `size`, `outline`, `b`, `u` and `br`. `</c>` ends a colour too, an outline ends
 * with its line at the latest, closers without an opener are passed over, and everything else is text.
 */
export function parseMarkup(markup: string): Run[] {
  const runs: Run[] = [];
  let open: { tag: string; style: Style }[] = [];
  const add = (text: string) => {
    if (!text) return;
    const style: Style = Object.assign({}, ...open.map(o => o.style));
    runs.push({ text, ...style });
  };
  let at = 0;
  for (const match of markup.matchAll(TAG)) {
    add(markup.slice(at, match.index));
    at = match.index + match[0].length;
    const [whole, closes, name = '', values = ''] = match;
    const tag = name.toLowerCase() === 'c' ? 'color' : name.toLowerCase();
    if (whole === '\n' || tag === 'br') {
      open = open.filter(o => o.tag !== 'outline');
      add('\n');
    } else if (closes || !tag) {
      const last = open.findLastIndex(o => o.tag === tag);
      if (last >= 0) open.splice(last, 1);
    } else open.push({ tag, style: styleOf(tag, values) });
  }
  add(markup.slice(at));
  return runs;
}

function styleOf(tag: string, values: string): Style {
  if (tag === 'b') return { bold: true };
  if (tag === 'u') return { underline: true };
  const value = (name: string) => values.match(new RegExp(`${name}\\s*=\\s*["']?([^\\s"'/]+)`, 'i'))?.[1];
  if (tag === 'color') return colored(value(''));
  if (tag === 'size') {
    const size = Number(value(''));
    return size > 0 && size <= 200 ? { size } : {};
  }
  const width = Number(value('width') ?? 1);
  return {
    outline: { color: colored(value('color')).color ?? 0, width: width >= 0 && width <= 20 ? width : 1 },
  };
}

function colored(name: string | undefined): { color?: number } {
  if (!name) return {};
  try {
    return { color: new Color(name).toNumber() };
  } catch {
    return {};
  }
}

/** Makes text from other people (names, chat, notices) safe to stand in markup: it shows as it was typed. */
export function escapeMarkup(text: string): string {
  return text.replaceAll('<', '<\u200b');
}
