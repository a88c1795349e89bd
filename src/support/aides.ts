import { upward } from '~/data/attr/lines';
import modelData from '~/data/modelData';
import type HeroVo from '~/data/vo/HeroVo';
import Lang from '~/words/Lang';

/** What an aide adds to everything of each hero. */
const share = ({ xmlId, awakenLevel }: HeroVo): number =>
  modelData.getGeneralAidePropModel(xmlId, awakenLevel)?.aideAllEffect ?? 0;

/** As percentages are shown: each rounded up. */
export const aideBonus = (hero: HeroVo): string => `+${upward(share(hero))}`;
export const allBonus = (aides: readonly HeroVo[]): string =>
  `+${aides.reduce((sum, hero) => sum + Number.parseInt(upward(share(hero)), 10), 0)}%`;

export const tellAide = (hero: HeroVo): string[] => [
  `${Lang[100675]}+${hero.awakenLevel}`,
  Lang[100676] + aideBonus(hero),
];
