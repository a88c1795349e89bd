import { glyphs } from './glyphs';
import { codesOf, type Face } from './measure';
import { RIM } from './textComponent';

/** Draws the characters of a text ahead of time, with and without an outline: for panels that are about to open. */
export function warm(text: string, size: number, outline = 0, face: Face = 'text'): void {
  if (typeof document === 'undefined') return;
  const sets = [glyphs.set(face, size, 0)];
  if (outline) sets.push(glyphs.set(face, size, outline * RIM));
  const codes = new Set(codesOf(text));
  for (const set of sets) for (const code of codes) set.get(code);
}
