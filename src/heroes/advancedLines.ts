import type { AttrLine } from '~/data/attr/lines';
import { exact } from '~/data/attr/numbers';
import type ShownHero from '~/data/attr/ShownHero';
import { isVariant } from '~/data/bag/orders';
import modelData from '~/data/modelData';
import type HeroVo from '~/data/vo/HeroVo';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** Bonus that a hero gives as an assistant, in percent with one digit. */
export function helpBonus(hero: HeroVo): number {
  const { star, rarity } = hero.xmlInfo;
  const row = modelData.getGeneralIntensifysByStarAndLevel(star, hero.getCountIntensifyLevel(), rarity);
  const share = (isVariant(hero) ? row?.helpAllAdd2 : row?.helpAllAdd) ?? 0;
  return Math.floor(exact(1000 * share)) / 10;
}

/** What an advancement changes: the hero's attributes, and what it gives as an assistant. */
export const advancedLines = (shown: ShownHero | undefined, hero: HeroVo): AttrLine[] => [
  ...(shown?.after(hero).lines ?? []),
  { name: Lang[101356], value: format(Lang[101371], helpBonus(hero)) },
];
