/** What the text layout needs to know of a font file. */
export interface FontFacts {
  /**
   * Ascent, descent and advances are in font units: divided by this and multiplied by the font
   * size they become pixels.
   */
  unitsPerEm: number;
  ascent: number;
  descent: number;
  /** Advance of each character that the font has, by code point. */
  advances: Map<number, number>;
}

/** Reads characters and their advances out of an unpacked TrueType font. */
export function readFont(font: Uint8Array): FontFacts {
  // The bytes may be a view into a larger buffer, as Node's often are; without the offset each
  // position would count from the wrong start.
  const view = new DataView(font.buffer, font.byteOffset, font.byteLength);
  const tables = new Map<string, number>();
  // The table directory begins at byte 12 with 16 bytes for each table: the tag in the first four,
  // the position in the file from the ninth.
  for (let i = 0, at = 12; i < view.getUint16(4); i++, at += 16) {
    tables.set(String.fromCharCode(...font.subarray(at, at + 4)), view.getUint32(at + 8));
  }
  const table = (name: string) => {
    const at = tables.get(name);
    if (at === undefined) throw new Error(`The font has no table "${name}"`);
    return at;
  };
  const hhea = table('hhea');
  const hmtx = table('hmtx');
  // Only so many glyphs have an entry of their own in hmtx, and later ones share the last advance:
  // with 3 measured, glyph 7 reads entry 2.
  const measured = view.getUint16(hhea + 34);
  const advances = new Map<number, number>();
  for (const [code, glyph] of readCharacters(view, table('cmap'))) {
    advances.set(code, view.getUint16(hmtx + 4 * Math.min(glyph, measured - 1)));
  }
  return {
    unitsPerEm: view.getUint16(table('head') + 18),
    ascent: view.getInt16(hhea + 4),
    descent: view.getInt16(hhea + 6),
    advances,
  };
}

/** Code points with their glyph numbers, from the widest character map in the font. */
function readCharacters(view: DataView, cmap: number): Map<number, number> {
  // Keyed by format, so of two maps with the same format the later one counts.
  const maps = new Map<number, number>();
  for (let i = 0; i < view.getUint16(cmap + 2); i++) {
    const at = cmap + view.getUint32(cmap + 4 + 8 * i + 4);
    maps.set(view.getUint16(at), at);
  }
  const found = new Map<number, number>();
  // Format 12 goes first because format 4 ends at U+FFFF and would miss characters beyond it, such
  // as emoji.
  const groups = maps.get(12);
  const segments = maps.get(4);
  if (groups !== undefined) {
    for (let i = 0, at = groups + 16; i < view.getUint32(groups + 12); i++, at += 12) {
      const first = view.getUint32(at);
      for (let c = first; c <= view.getUint32(at + 4); c++) found.set(c, view.getUint32(at + 8) + c - first);
    }
  } else if (segments !== undefined) {
    // This is twice the number of segments, hence the steps of 2, and also the length in bytes of
    // each of the four arrays.
    const size = view.getUint16(segments + 6);
    for (let i = 0; i < size; i += 2) {
      const end = view.getUint16(segments + 14 + i);
      const start = view.getUint16(segments + 16 + size + i);
      const delta = view.getUint16(segments + 16 + 2 * size + i);
      const offsetAt = segments + 16 + 3 * size + i;
      const offset = view.getUint16(offsetAt);
      // 0xffff is left out: it belongs to the segment that merely closes the list.
      for (let c = start; c <= end && c < 0xffff; c++) {
        // An offset counts from the place where it stands itself; with 0 the code is used
        // directly.
        const raw = offset ? view.getUint16(offsetAt + offset + 2 * (c - start)) : c;
        // The sum wraps at 16 bits, which is how a delta can be negative: code 65 with delta 65508
        // gives glyph 37. A raw 0 means no glyph and must not be shifted.
        const glyph = raw && (raw + delta) & 0xffff;
        if (glyph) found.set(c, glyph);
      }
    }
  }
  return found;
}
