import { standing } from '~/data/bag/formation';
import modelData from '~/data/modelData';

/** The player's picture: that of the chosen hero, or of the first who stands in the formation. */
export const headImage = (hero: number | string): string | undefined =>
  (modelData.getHeroXmlInfo(Number(hero)) ?? standing()[0]?.xmlInfo)?.image;
