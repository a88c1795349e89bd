import { glyphs } from './glyphs';

/** The small fonts hold the characters of the first scenes, the others the whole simplified script. */
const files = {
  start: {
    HeroTextStart: new URL('./fonts/text-start.woff2', import.meta.url).href,
    HeroTitleStart: new URL('./fonts/title-start.woff2', import.meta.url).href,
  },
  all: {
    HeroText: new URL('./fonts/text.woff2', import.meta.url).href,
    HeroTitle: new URL('./fonts/title.woff2', import.meta.url).href,
  },
};

const loads = new Map<keyof typeof files, Promise<void>>();

/**
 * Loads the fonts of the first scenes, or all characters: before the first text from players or tables is shown.
 * Texts that stand already are drawn anew. A font that doesn't come is asked for again at the next call.
 */
export function loadFonts(which: keyof typeof files): Promise<void> {
  let load = loads.get(which);
  if (!load) {
    load = fetchFonts(which);
    loads.set(which, load);
    load.catch(() => loads.delete(which));
  }
  return load;
}

async function fetchFonts(which: keyof typeof files): Promise<void> {
  if (typeof FontFace === 'undefined') return;
  // One weight stands for all, so that no browser thickens the letters.
  const weight = { weight: '100 900' };
  const fonts = Object.entries(files[which]).map(
    ([name, url]) => new FontFace(name, `url("${url}")`, weight),
  );
  await Promise.all(fonts.map(font => font.load()));
  for (const font of fonts) document.fonts.add(font);
  glyphs.reset();
}
