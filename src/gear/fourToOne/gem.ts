/*
 * Describes gems to the joining panel: which ones can be made, how many are free to use and what
 * each gives.
 */
import { countOf, isFree } from '~/data/bag/pieces';
import { gems } from '~/data/bag/stores';
import modelData from '~/data/modelData';
import timeUtil from '~/data/timeUtil';
import Lang from '~/words/Lang';
import { gemLines } from '../choiceDetails';
import type { Joining } from './FourToOne';

const FIRST = 60_001;
const KIND = 1000;
const RECIPES = 10;
/** Opens the last recipe of each kind. */
const LAST_RECIPE = 66;

/** Attack, both defences and life; rage gems are worn elsewhere. */
export const WORN_KINDS = [0, 1, 2, 3] as const;

export const gemJoining: Joining = {
  type: 4,
  title: Lang[101346],
  kinds: [Lang[101340], Lang[101341], Lang[101342], Lang[101343], Lang[103126]],
  // The first id of a kind has no recipe, being only material. Kind 2 starts at 60001 + 2000 + 0 +
  // 1 = 62002 and ends at 62011, or at 62010 while the last recipe is closed.
  products: kind =>
    Array.from(
      { length: timeUtil.functionOpen(LAST_RECIPE).isOpen ? RECIPES : RECIPES - 1 },
      (_, step) => FIRST + KIND * kind + step + 1,
    ),
  held: id => countOf(gems.list.filter(gem => gem.xmlId === id && isFree(gem))),
  tell(id) {
    const info = modelData.getGemXmlInfo(id);
    // A value may bring its own plus sign, which would otherwise stand twice.
    return info ? gemLines(info).map(({ name, value }) => `${name}+${value}`.replace('++', '+')) : [];
  },
  short: Lang[101347],
};
