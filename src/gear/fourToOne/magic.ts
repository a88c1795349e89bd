import { nearest } from '~/data/attr/numbers';
import { getAttrName } from '~/data/attr/texts';
import { getMagicNumByxmlId } from '~/data/bag/gearLists';
import modelData from '~/data/modelData';
import Lang from '~/words/Lang';
import type { Joining } from './FourToOne';

const FIRST = 85_001;
const KIND = 100;
const RECIPES = 10;

/** A share in percent, with at most two decimals. */
const rate = (share: number) => `${nearest(1e4 * share) / 100}%`;

/** Magic becomes stronger: its chance in one line, all else that it gives in another. */
export const magicJoining: Joining = {
  type: 11,
  title: Lang[104023],
  kinds: [Lang[104026], Lang[104027], Lang[104028], Lang[104029]],
  products: kind => Array.from({ length: RECIPES }, (_, step) => FIRST + KIND * kind + step + 1),
  held: getMagicNumByxmlId,
  tell(id) {
    const { rage = 0, allAttr = 0, ...chances } = modelData.getMagicXmlInfo(id)?.attr ?? {};
    const [chance] = Object.entries(chances).filter(([, value]) => value);
    const more = [rage && `${Lang[100029]}+${rage}`, allAttr && Lang[100673] + rate(allAttr)];
    return [
      chance ? `${getAttrName(chance[0]) ?? ''}+${rate(chance[1] ?? 0)}` : '',
      more.filter(Boolean).join(' '),
    ];
  },
  short: Lang[104024],
};
