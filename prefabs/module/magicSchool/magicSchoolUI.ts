/*
 * Lays out the magic school page: one tappable card for each tier in the growth data, a panel of
 * bonuses, and buttons for the rules and the skills. The cards repeat the names tiers[], locks[],
 * bars[] and counts[], so the same index means the same tier in all four.
 */
import { tiers } from '~/data/growth/school';
import { prefab } from '~/engine';
import magicSchoolUI from '~/support/magicSchoolUI';
import { bar, button, column, dot, iconButton, label, page, row, skin, sprite, tapArea } from '~/ui/kit';
import { attributes } from '~/ui/kit/Attributes';
import Lang from '~/words/Lang';

/**
 * Height of one tier card.
 */
const TIER = 148;
/**
 * Name and picture by tier index. It needs at least as many rows as tiers has entries.
 */
const looks = [
  ['初级魔法', 'sign/book'],
  ['中级魔法', 'sign/scroll'],
  ['高级魔法', 'sign/magic'],
] as const;

/**
 * Used as the callback of tiers.map; the tier's own data is ignored and only its position counts.
 */
const tier = (_: unknown, i: number) => {
  // The ! only quiets the type check: a fourth tier without a row in looks would throw here while
  // the module loads.
  const [name, picture] = looks[i]!;
  // study gets the tier counted from 1, so the first card passes 1 although its index is 0. The
  // lock starts hidden.
  return tapArea<magicSchoolUI>(
    '@tiers[]',
    'study',
    { h: TIER, arg: i + 1, pressed: 0.98 },
    skin(
      'card',
      { grow: 1, dir: 'row', pad: [0, 20], gap: 20, align: 'center' },
      column(
        { w: 96, h: 96, justify: 'center', align: 'center' },
        sprite('', picture, { w: 96, h: 96 }),
        skin('lock', { name: 'locks[]', hidden: true, at: { right: -6, bottom: -6 } }),
      ),
      column(
        { grow: 1, gap: 10 },
        label('', name, { size: 26 }),
        bar('bars[]', 'Gold'),
        label('counts[]', '', { size: 20 }),
      ),
    ),
  );
};

/**
 * The tier cards come first in the page, so the number of tiers decides how much room is left for
 * the bonuses and buttons below.
 */
export default prefab(
  magicSchoolUI,
  page(
    '',
    { underBar: true },
    ...tiers.map(tier),
    skin(
      'panel',
      { pad: [16, 24], gap: 8 },
      label('', Lang[105107], { size: 22, quality: 5 }),
      attributes('bonus', { w: 560, lines: 4 }),
    ),
    row(
      { h: 64, gap: 20, justify: 'center', align: 'center' },
      iconButton('', 'ui:btnHelp', 'showRules'),
      button('', '专精', 'showSkills', { w: 200 }, dot('dot')),
    ),
  ),
);
