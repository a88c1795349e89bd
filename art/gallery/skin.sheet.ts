/*
 * Lays the parts of the interface skin out on a board in the order of SKIN, captioned with their
 * names, and starts a new line where another family of names begins.
 */
import { pictures } from '~art/index';
import { SKIN, type SkinName } from '~art/skin/names';
import type { Sheet } from './board';

/** Sizes at which stretching parts are shown. */
const stretched: Partial<Record<SkinName, [number, number]>> = {
  panel: [380, 220],
  panelInset: [220, 140],
  card: [380, 130],
  cardLight: [380, 130],
  dialog: [420, 300],
  ribbon: [340, 76],
  sign: [180, 56],
  titleBar: [640, 96],
  parchment: [260, 140],
  input: [220, 52],
  toast: [420, 60],
  tip: [180, 90],
  tabOn: [140, 56],
  tabOff: [140, 56],
  bubbleOther: [260, 76],
  bubbleOwn: [260, 76],
  divider: [300, 8],
  selected: [116, 116],
};

const sheet: Sheet = board => {
  let family = '';
  for (const name of SKIN) {
    const start = /^(btn|quality|bar|rank|arrow|tab|glow)/.exec(name)?.[0] ?? '';
    if (start && start !== family) board.line();
    // A name without a prefix leaves the family as it was, so in btnGold, card, btnBlue the second
    // button starts no new line.
    family = start || family;
    const picture = pictures.frame('ui', name);
    // A size in `stretched` wins; the empty list leaves width and height undefined.
    const [width, height] =
      stretched[name] ??
      (/^btn.*[a-z]{3}/.test(name) && picture?.border ? [140, 64] : /^bar/.test(name) ? [200, 24] : []);
    board.put(picture, { width, height, caption: name });
  }
};
export default sheet;
