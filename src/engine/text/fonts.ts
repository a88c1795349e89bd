import { paintAnew } from '../ahead';
import { wallClock } from '../clock';
import { glyphs } from './glyphs';

/**
 * First the characters of the first scenes, then all that the game itself writes; these fonts are cut when the page is
 * made. The whole script comes once somebody has written something else.
 */
const files = {
  start: {
    HeroTextStart: new URL('../../../build/fonts/text-start.woff2', import.meta.url).href,
    HeroTitleStart: new URL('../../../build/fonts/title-start.woff2', import.meta.url).href,
  },
  all: {
    HeroText: new URL('../../../build/fonts/text.woff2', import.meta.url).href,
    HeroTitle: new URL('../../../build/fonts/title.woff2', import.meta.url).href,
  },
  whole: { HeroTextWhole: new URL('./fonts/text.woff2', import.meta.url).href },
};
const written = new URL('../../../build/fonts/text.txt', import.meta.url).href;

const loads = new Map<keyof typeof files, Promise<void>>();

/** What was lost once: until it came, the device's own letters may have stood in pictures. */
const late = new Set<keyof typeof files>();

const PAUSE_MS = 5000;
/** Ends the pause before another attempt. */
const pauses = new Map<keyof typeof files, () => void>();

/**
 * Loads the fonts of the first scenes, or those for all texts: before the first one from players or tables is shown.
 * Texts that stand already are drawn anew, and so are pictures that may have done without these letters. A font that
 * doesn't come is asked for again at the next call, or by itself after some seconds.
 */
export function loadFonts(which: keyof typeof files): Promise<void> {
  let load = loads.get(which);
  if (!load) {
    load = fetchFonts(which);
    loads.set(which, load);
    load.catch(() => {
      loads.delete(which);
      late.add(which);
      pauses.get(which)?.();
      pauses.set(
        which,
        wallClock.after(PAUSE_MS, () => loadFonts(which).catch(() => {})),
      );
    });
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
  const [characters] = await Promise.all([
    which === 'all' ? fetch(written).then(answer => answer.text()) : '',
    ...fonts.map(font => font.load()),
  ]);
  for (const font of fonts) document.fonts.add(font);
  if (which === 'whole') glyphs.drawRareAgain();
  else {
    glyphs.reset();
    if (late.has(which)) paintAnew();
  }
  if (characters) glyphs.expect(characters, () => loadFonts('whole').catch(() => {}));
}
