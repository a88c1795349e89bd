import { newGetTableAwardList, type Reward } from '../uiUtils/rewards';
import { getHeroNameUrl } from '../uiUtils/texts';
import type { Thing } from './ItemFace';

/** Advancement in signs of the quality digits: the letter of the rebirth, then "+" and the level. */
export const advanced = (reborn = 0, level = 0): string =>
  getHeroNameUrl(reborn) + (level ? `+${level}` : '');

const thing = ({ itemId, type, num, xmlInfo, reincarnateLevel, intensifyLevel }: Reward): Thing => ({
  id: itemId,
  info: xmlInfo,
  kind: type,
  count: num,
  grade: type === 4 ? advanced(reincarnateLevel, intensifyLevel) : '',
});

/** What a reward text of the tables stands for: "10002_50,4_101_1_23". */
export const thingsOf = (text: string): Thing[] => newGetTableAwardList(text.split(',')).map(thing);
